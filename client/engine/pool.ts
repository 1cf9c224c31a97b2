import type { Node } from './node';

/** Nodes that come and go all the time, kept for the next who needs one. They come back as they were left. */
export class NodePool<Kind extends Node = Node> {
  private readonly idle = new Set<Kind>();

  constructor(
    private readonly create: () => Kind,
    private capacity = 8,
  ) {}

  get size() {
    return this.idle.size;
  }

  get(): Kind {
    for (const node of this.idle) {
      this.idle.delete(node);
      if (node.isValid) return node;
    }
    return this.create();
  }

  put(node: Kind) {
    if (!node.isValid || this.idle.has(node)) return;
    node.removeFromParent();
    if (this.idle.size < this.capacity) this.idle.add(node);
    else node.destroy();
  }

  setCapacity(capacity: number) {
    this.capacity = capacity;
    for (const node of [...this.idle].slice(capacity)) {
      this.idle.delete(node);
      node.destroy();
    }
  }
}
