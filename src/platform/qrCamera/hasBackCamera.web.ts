/** Any camera will do: a computer's looks at its user, who holds up the code. */
export async function hasBackCamera(): Promise<boolean> {
  // Browsers offer no cameras to pages without encryption.
  if (!('mediaDevices' in navigator)) return false;
  const devices = await navigator.mediaDevices.enumerateDevices();
  return devices.some(({ kind }) => kind === 'videoinput');
}
