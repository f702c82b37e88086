/** Shows what a camera sees until the signal comes, and gives the camera's track. */
export async function showCamera(
  video: HTMLVideoElement,
  facingMode: 'user' | 'environment',
  signal: AbortSignal,
): Promise<MediaStreamTrack | undefined> {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
  const stop = () => stream.getTracks().forEach((track) => track.stop());
  // Closed while the browser was still asking its user.
  if (signal.aborted) {
    stop();
    return undefined;
  }
  signal.addEventListener('abort', stop);
  video.srcObject = stream;
  await video.play();
  return stream.getVideoTracks()[0];
}
