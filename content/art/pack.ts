// Lays boxes on pages: each goes where its upper edge comes to lie highest, tall ones first.

export interface Box {
  w: number;
  h: number;
}
export interface Spot {
  page: number;
  x: number;
  y: number;
}

/** The upper limit of free room: runs from left to right, each as high as what lies there. */
interface Run {
  x: number;
  y: number;
  w: number;
}

class Page {
  private skyline: Run[];

  constructor(private readonly size: number) {
    this.skyline = [{ x: 0, y: 0, w: size }];
  }

  /** Where a box of this width would lie if it starts at the run, or nothing if it reaches beyond the page. */
  private topAt(first: number, { w, h }: Box): number | undefined {
    const start = this.skyline[first];
    if (!start || start.x + w > this.size) return undefined;
    let top = 0;
    for (let i = first, room = w; room > 0; i++) {
      const run = this.skyline[i];
      if (!run) return undefined;
      top = Math.max(top, run.y);
      room -= run.w;
    }
    return top + h > this.size ? undefined : top;
  }

  place(box: Box): { x: number; y: number } | undefined {
    let best: { x: number; y: number } | undefined;
    this.skyline.forEach((run, i) => {
      const y = this.topAt(i, box);
      if (y !== undefined && (!best || y < best.y)) best = { x: run.x, y };
    });
    if (best) this.fill(best.x, best.y, box);
    return best;
  }

  private fill(x: number, y: number, { w, h }: Box): void {
    const end = x + w;
    const left = this.skyline.flatMap((run) => (run.x < x ? [{ ...run, w: Math.min(run.w, x - run.x) }] : []));
    const right = this.skyline.flatMap((run) => {
      const from = Math.max(run.x, end);
      return run.x + run.w > end ? [{ x: from, y: run.y, w: run.x + run.w - from }] : [];
    });
    this.skyline = [...left, { x, y: y + h, w }, ...right];
  }
}

/** A spot for each box, in the same order. */
export function pack(boxes: readonly Box[], size: number): Spot[] {
  const pages: Page[] = [];
  const spots: Spot[] = [];
  const order = boxes.map((box, i) => ({ box, i })).sort((a, b) => b.box.h - a.box.h || b.box.w - a.box.w);
  for (const { box, i } of order) {
    if (box.w > size || box.h > size) throw new Error(`${box.w} x ${box.h} does not fit a page of ${size}`);
    let spot: { x: number; y: number } | undefined;
    let page = 0;
    for (; !spot; page++) {
      pages[page] ??= new Page(size);
      spot = pages[page]?.place(box);
    }
    spots[i] = { page: page - 1, ...spot };
  }
  return spots;
}
