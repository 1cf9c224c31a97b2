/** What may move on a cell; a replay shows what came to pass while nobody looked. */
export type ShowKind = 'fade' | 'claim' | 'build' | 'replay';

type End = (isDone: boolean) => void;

/** One thing at a time is played on a cell. Whatever ends it, its end runs once. */
export class CellShow {
  kind?: ShowKind;
  private onEnd?: End;
  private number = 0;

  /** Ends what is played now. The function that is returned tells whether the new one still goes on. */
  begin(kind: ShowKind, onEnd: End): () => boolean {
    this.end();
    const number = ++this.number;
    this.kind = kind;
    this.onEnd = onEnd;
    return () => this.kind !== undefined && this.number === number;
  }

  end(isDone = false) {
    const { onEnd } = this;
    this.kind = undefined;
    this.onEnd = undefined;
    onEnd?.(isDone);
  }
}
