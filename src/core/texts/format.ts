declare global {
  interface StringConstructor {
    /** Fills "{0}", "{1}", ... with the values after the template. */
    format?(template: string, ...values: unknown[]): string;
  }
}

/** What no value was given for stays as it is, and so does whatever a value brings in. */
export function format(template: string, ...values: unknown[]): string {
  return template.replace(/\{(\d+)\}/g, (placeholder, index: string) => {
    const value = values[Number(index)];
    return value === undefined ? placeholder : String(value);
  });
}

export function installStringFormat(): void {
  String.format ??= format;
}
