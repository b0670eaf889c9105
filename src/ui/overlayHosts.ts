// How code outside React reaches an overlay: its mounted host leaves a handle here and takes it back when it
// unmounts. Without one, every call does nothing.

/** For an overlay with one host. */
export function hostHolder<Handle>() {
  let host: Handle | null = null;

  return {
    get: () => host,
    set: (handle: Handle | null) => {
      host = handle;
    },
  };
}

/** For an overlay that may have several hosts: the one that was mounted last answers. */
export function hostStack<Handle>() {
  let hosts: Handle[] = [];

  return {
    add: (host: Handle) => {
      hosts = [...hosts, host];
    },
    remove: (host: Handle) => {
      hosts = hosts.filter((other) => other !== host);
    },
    newest: () => hosts.at(-1),
  };
}
