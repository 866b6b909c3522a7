type Handler<Values extends unknown[]> = (...values: Values) => void;

/** Calls the listeners of a named event at once, in the order in which they came. */
export class EventEmitter<Events extends Record<keyof Events, unknown[]>> {
  private readonly handlers: { [Name in keyof Events]?: Handler<Events[Name]>[] } = {};

  addListener<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>): { remove(): void } {
    this.handlers[name] = [...(this.handlers[name] ?? []), handler];
    return { remove: () => this.removeListener(name, handler) };
  }

  removeListener<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>): void {
    this.handlers[name] = this.handlers[name]?.filter((known) => known !== handler);
  }

  removeAllListeners(name: keyof Events): void {
    delete this.handlers[name];
  }

  emit<Name extends keyof Events>(name: Name, ...values: Events[Name]): void {
    for (const handler of this.handlers[name] ?? []) {
      handler(...values);
    }
  }
}
