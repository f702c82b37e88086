export interface DownloadRequest {
  url: string;
  /** Without folders; a file of that name is replaced. */
  fileName: string;
  signal?: AbortSignal;
  /** The total is 0 or less when the server does not tell it. */
  onProgress?: (receivedBytes: number, totalBytes: number) => void;
}

export interface DownloadAnswer {
  /** What the server has answered; its error pages are saved too. */
  status: number;
  path: string;
}

/** Files in the app's own documents folder. */
export interface Downloads {
  /** Rejects with a message that holds "cancel" once the signal is raised. */
  save(request: DownloadRequest): Promise<DownloadAnswer>;
  remove(path: string): Promise<void>;
  /** Shows the file in the system's document preview; rejects when that knows no such files. */
  preview(path: string): Promise<void>;
}
