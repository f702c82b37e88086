export interface Size {
  width: number;
  height: number;
}
export interface Box extends Size {
  x: number;
  y: number;
}

/** What the system tells of a face. */
export interface FoundFace {
  trackId: number;
  angleX: number;
  angleY: number;
  /** In the coordinates of the camera, which its view can convert. */
  box: Box;
}

export interface FoundFacesOptions {
  lensType: 'front' | 'back';
  onFaces: (faces: FoundFace[]) => void;
}
