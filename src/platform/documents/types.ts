export interface PickedDocument {
  /** On Android an address that another app gives out. */
  path: string;
  name?: string | null;
  /** The MIME type. */
  type?: string | null;
  /** Bytes, where the device tells. */
  size?: number | null;
}

export interface DocumentOptions {
  /** MIME types; "image/*" stands for all of a kind. */
  types: readonly string[];
  multiple: boolean;
}

export interface Documents {
  /** Opens the system's window for documents; rejects with a `PickFailure` when the user closes it. */
  choose(options: DocumentOptions): Promise<PickedDocument[]>;
}
