/** The full-screen alarm that the phone shows by itself. */
import { I18n } from '../../src/core/I18n.ts';
import { countHours } from '../../src/model/time/clocks.ts';
import type { RingRequest } from '../../src/platform/modules.ts';
import type { AlarmPreferences } from './alarmPreferences.ts';
import { offersOf, type Answer } from './answers.ts';
import { tellComputer } from '../screens/computer.ts';
import { find, isShown, make, sign } from '../screens/elements.ts';
import type { RingingAlarm } from './ringing.ts';
import type { Settings } from '../settings.ts';
import { isSpeaking, play, speak, stopSpeaking, stopVibration, vibrate } from '../services/sound.ts';

type Surroundings = {
  settings(): Settings;
  preferences(): AlarmPreferences;
  answer(answer: Answer): void;
  /** Opens the app at the alarm. */
  view(ring: RingRequest): void;
};

const SLIDE = 60;

/** A tap or a key in the first moment was meant for the alarm before, or for something else. */
const FIRST_LOOK = 1000;

export function makeAlarmScreen({ settings, preferences, answer, view }: Surroundings) {
  const dialog = find<HTMLDialogElement>('#alarm');
  const pageTitle = document.title;
  let silence = (): void => {};

  // For browsers that do not know `closedby`: an alarm without its screen could not be answered.
  dialog.addEventListener('cancel', (event) => event.preventDefault());

  const sound = (ring: RingRequest): void => {
    const { ringerMode, language } = settings();
    const isLoud = ringerMode === 'normal' || ring.ringOnVibrate === 'true';
    const { gradually } = preferences();
    const tune = isLoud ? play(ring.ringtonePath, { volume: ring.volume / 100, gradually, loop: true }) : undefined;
    const repeat = (): void => {
      if (ring.vibrate === 'true') vibrate([0, 500, 500, 500]);
      // A long name is not finished yet when its turn comes again.
      const isAnnounced = isLoud && ring.announceAlarmName === 'true' && !isSpeaking();
      if (isAnnounced) void speak(ring.alarmName, language).catch(() => {}); // the tune plays in any case
    };
    repeat();
    const repeating = setInterval(repeat, 4000);
    silence = () => {
      clearInterval(repeating);
      tune?.stop();
      stopSpeaking();
      stopVibration();
    };
  };

  const buttonsOf = (ring: RingRequest): HTMLButtonElement[] =>
    offersOf(ring).map(({ answer: given, label, icon }) => {
      const button = make(`button.${given}`, { type: 'button' }, sign(icon), label);
      if (preferences().gesture === 'slide') onSlide(button, () => answer(given));
      else button.onclick = () => answer(given);
      return button;
    });

  return {
    silence: (): void => silence(),
    isOpen: (): boolean => dialog.open,
    show(alarm: RingingAlarm | undefined, snoozes: number): void {
      silence();
      silence = () => {};
      document.title = pageTitle;
      if (!alarm) return dialog.close();

      const { ring } = alarm;
      const { language, timezone, hours24 } = settings();
      const time = new Intl.DateTimeFormat(language, {
        month: 'short',
        day: 'numeric',
        hour: 'numeric',
        minute: '2-digit',
        timeZone: timezone,
        ...countHours(language, !(preferences().hours24 ?? hours24)),
      });
      document.title = `⏰ ${ring.alarmName}`;
      tellComputer(document.title, ring.shortAlarmAlert ?? '');
      const answers = make('div.answers', { inert: true }, ...buttonsOf(ring));
      setTimeout(() => (answers.inert = false), FIRST_LOOK);
      const parts = [
        make('div.pulse', {}, make('img', { src: '/phone/icons/quorel_logo.svg', alt: '' })),
        make('p', {}, ring.shortAlarmAlert),
        make('h2', { tabIndex: -1 }, ring.alarmName),
        make('p.when', {}, time.format(ring.alarmDate ?? ring.fireDate)),
        snoozes > 0 && make('p.snoozes', {}, sign('ic_snooze'), String(snoozes)),
        answers,
        make('button.open', { type: 'button', onclick: () => view(ring) }, I18n.t('view')),
      ];
      dialog.replaceChildren(...parts.filter(isShown));
      dialog.classList.toggle('slide', preferences().gesture === 'slide');
      if (!dialog.open) dialog.showModal();
      // Not on a button: a key pressed at that moment would answer the alarm.
      find('h2', dialog).focus();
      sound(ring);
    },
  };
}

/** A tap does nothing, so that nobody answers half asleep. Keyboards have no slide: there a press counts. */
function onSlide(button: HTMLButtonElement, act: () => void): void {
  let from = 0;
  button.onpointerdown = (event) => {
    from = event.clientX;
    button.setPointerCapture(event.pointerId);
  };
  button.onpointermove = (event) => {
    if (from) button.style.translate = `${event.clientX - from}px`;
  };
  button.onpointerup = (event) => {
    if (from && Math.abs(event.clientX - from) > SLIDE) act();
    from = 0;
    button.style.translate = '';
  };
  button.onclick = (event) => {
    if (event.detail === 0) act();
  };
}
