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

declare global {
  /** For whatever a test runs in the page. */
  var eyes: {
    /** What can be seen of a node, itself and all below it; what lies on top comes last. */
    all<Node extends Seen>(from: Node | undefined): Node[];
    placeOf(node: Seen): Place;
  };
}

/** Runs in the page before the app. */
export function openEyes() {
  const all = <Node extends Seen>(from: Node | undefined): Node[] =>
    from?.visible && from.alpha >= 0.1 ? [from, ...from.children.flatMap(all)] : [];
  function placeOf(node: Seen) {
    const { x, y } = node.toGlobal({ x: 0, y: 0 });
    const scale = innerWidth / globalThis.quillmoor.stage.width;
    return { x: x * scale, y: y * scale };
  }
  globalThis.eyes = { all, placeOf };
}
