/** In the window's pixels. */
export interface Place {
  x: number;
  y: number;
}

/** What of the app's nodes can be seen from a test. */
export interface Seen {
  visible: boolean;
  alpha: number;
  label?: string;
  string?: unknown;
  children: readonly this[];
  toGlobal(at: Place): Place;
}

/**
 * What somebody looks for: words that can be read, or names of nodes, each somewhere within the one before, as in
 * "CommonAlert/rightBtn". The highest page that has it counts.
 */
export type Wanted = string | RegExp;

declare global {
  /** For whatever a test runs in the page. */
  var eyes: {
    /** What can be seen of a node, itself and all below it; what lies on top comes last. */
    all<Node extends Seen>(from: Node | undefined): Node[];
    placeOf(node: Seen): Place;
    /** All that can be read, the uppermost last. */
    read(): string[];
    find(what: Wanted): Place | undefined;
    /** The names of what a finger would touch there, from the page inwards. */
    touchAt(place: Place): string;
    /** Whether the app has yet to start, or holds all touches. */
    isHeld(): boolean;
  };
}

/** Runs in the page before the app. */
export function openEyes() {
  const all = <Node extends Seen>(from: Node | undefined): Node[] =>
    from?.visible && from.alpha >= 0.1 ? [from, ...from.children.flatMap(all)] : [];
  const getScale = () => innerWidth / globalThis.quillmoor.stage.width;
  function placeOf(node: Seen) {
    const { x, y } = node.toGlobal({ x: 0, y: 0 });
    const scale = getScale();
    return { x: x * scale, y: y * scale };
  }

  const getRoot = () => globalThis.quillmoor?.stage.root as unknown as Seen | undefined;
  const plain = (words: unknown) => (typeof words === 'string' ? words.replace(/<.*?>/g, '') : '');
  const read = () => all(getRoot()).flatMap(({ string }) => plain(string) || []);
  function find(what: Wanted) {
    const isMeant = (words: string) => (what instanceof RegExp ? what.test(words) : words === plain(what));
    const written = all(getRoot()).findLast(({ string }) => string && isMeant(plain(string)));
    if (written || what instanceof RegExp) return written && placeOf(written);
    const pages = getRoot()?.children.flatMap((one) => (one.label === 'pages' ? one.children : one)) ?? [];
    for (let page: Seen | undefined = pages.pop(); page; page = pages.pop()) {
      const follow = (from: Seen | undefined, name: string) => all(from).find(({ label }) => label === name);
      const node = what.split('/').reduce(follow, page);
      if (node) return placeOf(node);
    }
  }

  function touchAt({ x, y }: Place) {
    const { fingers, root, width, height } = globalThis.quillmoor.stage;
    const path = fingers.pathAt(x / getScale() - width / 2, height / 2 - y / getScale());
    const names = path.slice(path.indexOf(root) + 1).flatMap(({ label }) => label || []);
    return names.slice(1).join('/');
  }

  function isHeld() {
    const { vlt, PageID } = globalThis.quillmoor ?? {};
    return !vlt?.ui || [PageID.WaitingAlert, PageID.BlockView].some((page) => vlt.ui.isPageOpen(page));
  }
  globalThis.eyes = { all, placeOf, read, find, touchAt, isHeld };
}
