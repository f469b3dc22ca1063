/** Stops a video that can be heard, but no longer seen: another page covers it, or it was scrolled away. */
export function silenceUnseen(video: HTMLVideoElement): () => void {
  const sight = new IntersectionObserver(entries => {
    if (!entries.at(-1)?.isIntersecting && !video.muted) video.pause();
  });
  sight.observe(video);
  return () => sight.disconnect();
}
