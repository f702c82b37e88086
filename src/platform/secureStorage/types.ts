/** Secrets, kept encrypted by the device and never among ordinary storage. */
export interface SecureStorage {
  get(entry: string): Promise<string | null>;
  set(entry: string, value: string): Promise<void>;
  remove(entry: string): Promise<void>;
}
