/** Waits for elements to come near the screen, all with one observer. */
const actions = new WeakMap<Element, () => void>();

const observer = new IntersectionObserver(
  entries => {
    for (const { target, isIntersecting } of entries) {
      if (!isIntersecting) continue;
      observer.unobserve(target);
      actions.get(target)?.();
    }
  },
  { rootMargin: "400px", scrollMargin: "400px" },
);

/** Runs an action once, when the element is about to be seen. Returns how to give that up. */
export function whenNear(element: Element, action: () => void): () => void {
  actions.set(element, action);
  observer.observe(element);
  return () => observer.unobserve(element);
}
