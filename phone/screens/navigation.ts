/** The ways between home screen, app and what lies over them. */
import type { App } from '../app/app.ts';
import { dismissQuestion } from './dialogs.ts';
import { find } from './elements.ts';
import type { Keyboard } from './keyboard.ts';
import type { Panels } from './panels.ts';
import { putAsideFresh } from './shade.ts';

export type Navigation = ReturnType<typeof makeNavigation>;

type Parts = { app: App; panels: Panels; keyboard: Keyboard; hasBackKey(): boolean };

export function makeNavigation({ app, panels, keyboard, hasBackKey }: Parts) {
  const { classList } = document.body;
  const isShadeOpen = (): boolean => classList.contains('shade-open');
  const showShade = (isShown: boolean): void => {
    classList.toggle('shade-open', isShown);
    find('#screen').inert = isShown;
    if (isShown) putAsideFresh();
  };
  const clear = (): void => {
    panels.close();
    showShade(false);
  };
  return {
    /** The user sees the app. */
    isInFront: (): boolean => app.state() === 'open' && !panels.isOpen(),
    /** Tells the page whether anything lies over the home screen. */
    drawCover: (): void => void classList.toggle('covered', app.state() === 'open' || panels.isOpen()),
    openApp(): void {
      clear();
      app.open();
    },
    goHome(): void {
      app.home(); // first: it need not hear that a panel no longer covers it
      clear();
    },
    closeApp(): void {
      app.home(); // nobody ends an app without leaving it
      clear();
      app.close();
    },
    openPanel(title: string, content: () => Node[]): void {
      showShade(false);
      panels.open(title, content);
    },
    pullShade: (): void => showShade(!isShadeOpen()),
    /** Whether the back key has anything to do. */
    isBusy: (): boolean => app.state() === 'open' || panels.isOpen() || isShadeOpen(),
    back(): void {
      if (dismissQuestion()) return;
      if (isShadeOpen()) showShade(false);
      else if (keyboard.isOpen()) keyboard.close();
      else if (panels.isOpen()) panels.close();
      else if (hasBackKey() && app.state() === 'open' && !app.emit('hardwareBackPress', null)) app.home();
    },
  };
}
