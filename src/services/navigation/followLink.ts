type Follow = (link: string) => void;

let current: Follow | undefined;
let kept: string | undefined;

/** Goes where a link leads, by the same way as one that reaches the app from outside. */
export const followLink: Follow = (link) => (current ?? keepLink)(link);

/** For one that comes before there are any pages. The last of several counts. */
export const keepLink: Follow = (link) => void (kept = link);

/** What was kept, once. */
export function takeKeptLink(): string | undefined {
  const link = kept;
  kept = undefined;
  return link;
}

/** Says how links are followed, until the returned function is called. */
export function setLinkFollower(follow: Follow): () => void {
  current = follow;
  return () => {
    if (current === follow) current = undefined;
  };
}
