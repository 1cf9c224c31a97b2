/** One request of a player after the other: at once they would only undo each other's work in a shared database. */
export class Queues {
  /** By token: when the last request that is under way is done. */
  private readonly latest = new Map<string, Promise<unknown>>();

  async run<Result>(token: string, serve: () => Promise<Result>) {
    if (!token) return serve(); // somebody new
    const result = Promise.resolve(this.latest.get(token)).then(serve);
    const done = Promise.allSettled([result]);
    this.latest.set(token, done);
    await done;
    if (this.latest.get(token) === done) this.latest.delete(token);
    return result;
  }
}
