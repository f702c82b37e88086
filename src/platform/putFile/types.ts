export interface PutRequest {
  /** A file of the device. */
  path: string;
  url: string;
  headers: Record<string, string>;
  signal?: AbortSignal;
  onProgress?: (sentBytes: number, totalBytes: number) => void;
}

export interface PutAnswer {
  /** A refusal is an answer too. */
  status: number;
  /** The size of the file that was sent. */
  size: number;
}

/**
 * Sends a file as the body of a PUT request, read from its place bit by bit. Rejects when the file
 * cannot be read, the connection breaks off or the signal is raised.
 */
export type PutFile = (request: PutRequest) => Promise<PutAnswer>;
