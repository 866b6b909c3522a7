import { I18n } from '../core/I18n';
import { phone } from '../core/phone';

// Phones press by touch or by their screen reader.
export const pressedByEnter = {};
export const pressedByKeys = {};
export const holdPresses = () => () => {};

/** The screen reader of an iPhone offers it among what can be done there. */
export const pressedByMenuKey = (onLongPress: ((event: never) => void) | null | undefined) =>
  onLongPress && phone.os === 'ios'
    ? {
        accessibilityActions: [{ name: 'longpress', label: I18n.t('more') }],
        onAccessibilityAction: (event: unknown) => onLongPress(event as never),
      }
    : {};

export const steppedByArrows = (_step: (by: 1 | -1) => void) => ({});
export const movedByArrows = (_move: (by: number) => void, _width: number) => ({});
export const reachedByTab = (_isStop: boolean) => ({});
export const pressedByDelete = (_onDelete: () => void) => ({});
