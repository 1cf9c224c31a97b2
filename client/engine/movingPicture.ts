import { Skeleton } from './skeleton';
import { loadSkeleton } from './skeletonData';

/** A picture that moves, by the path of its skeleton. It is decoration: until it is loaded nothing is seen of it. */
export class MovingPicture extends Skeleton {
  private begin?: () => void;

  constructor(path: string) {
    super();
    void loadSkeleton(path).then((data) => {
      if (this.destroyed || !data) return;
      this.data = data;
      this.begin?.();
    });
  }

  /** The first once, and the other from then on. Whoever comes late sees the first too. */
  playInto(opening: string, lasting: string) {
    this.begin = () => {
      this.begin = undefined;
      this.onEnd = () => {
        this.onEnd = undefined;
        this.play(lasting, true);
      };
      this.play(opening);
    };
    if (this.data) this.begin();
  }
}
