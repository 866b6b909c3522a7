const STYLE = { position: 'absolute', inset: 'min(0px, 50% - 24px)' } as const;

/** Makes what it stands in react on 48 by 48 points at least, however small it is drawn. */
export function TouchArea() {
  return <div aria-hidden style={STYLE} />;
}
