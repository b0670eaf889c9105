type Follow = (link: string) => void;

let current: Follow | undefined;

/** Goes where a link leads, by the same way as one that reaches the app from outside. */
export const followLink: Follow = (link) => current?.(link);

/** Says how links are followed, until the returned function is called. */
export function setLinkFollower(follow: Follow): () => void {
  current = follow;
  return () => {
    if (current === follow) current = undefined;
  };
}
