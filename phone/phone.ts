/** The phone that the browser plays. `window.phone` reaches all of it, for tests and curious people. */
import { EventSources } from '../src/core/constants/analytics.ts';
import { I18n, loadTranslation } from '../src/core/I18n.ts';
import { phone as core } from '../src/core/phone.ts';
import { makeAlarmClock } from './alarms/alarmClock.ts';
import { makeApp } from './app/app.ts';
import { makeBackgroundRuns } from './app/backgroundRuns.ts';
import { receiveCall } from './messages/calls.ts';
import { startClock } from './clock.ts';
import { ask } from './screens/dialogs.ts';
import { find } from './screens/elements.ts';
import { makeHomeScreen } from './screens/homeScreen.ts';
import { makeIphone } from './iphone/iphone.ts';
import { makeKeyboard, realPhone } from './screens/keyboard.ts';
import { bindKeys } from './screens/keys.ts';
import { makeLinks } from './services/links.ts';
import { openLine, type FromBackend } from './wire.ts';
import { makeMail, readActions } from './messages/mail.ts';
import { openMemory, prepareStorage } from './memory.ts';
import { openMessages } from './messages/messages.ts';
import { callModule, makeModules } from './services/modules.ts';
import { takeOver } from './screens/onlyWindow.ts';
import { makeNavigation } from './screens/navigation.ts';
import { makeNotifications } from './services/notifications.ts';
import { makePanels } from './screens/panels.ts';
import { openSettings, type Change } from './settings.ts';
import { makeSettingsScreen } from './screens/settingsScreen.ts';
import { makeShortcuts } from './services/shortcuts.ts';
import { isAllowed, unlock } from './services/sound.ts';
import { askBackend, friendsOf, ownerName, pageName } from './start.ts';
import { makeUserVerification } from './services/userVerification.ts';

document.title = `${ownerName}'s phone`;
const start = await askBackend();
const { number, deviceId, pushToken, storage, phoneBook = {} } = start.phone;
const friends = friendsOf(start);
const nameOf = (other: string): string => Object.keys(friends).find((name) => friends[name] === other) ?? other;

const memory = openMemory(localStorage);
await prepareStorage(memory, start.phone);
const settings = openSettings(memory, 'uid' in storage);
const isIphone = (): boolean => settings.now.os === 'ios';

/** The phone draws some of the app's texts by itself. */
async function speak(): Promise<void> {
  await loadTranslation(settings.now.language).catch(console.warn);
  core.locales = [settings.now.language];
  document.documentElement.lang = I18n.textLanguage();
}
await speak();

// Time, and the line to the backend

const clock = startClock(start.turned, () => beat());
const now = (): number => clock.now();
const line = openLine(pageName, (message) => void hear(message));
const connected = Promise.withResolvers<void>();
const turns: (() => void)[] = [];

async function hear(message: FromBackend): Promise<void> {
  const { turned, round, turnedTo, mail, call, undelivered } = message;
  // The backend has started on an emptied folder, where this name has another phone.
  if (message.pushToken && message.pushToken !== pushToken) return location.reload();
  if (turned !== undefined) {
    clock.turned = turned;
    if (turned < memory.read('turned', 0)) turnBack(); // the backend has started anew
    memory.write('turned', turned);
    connected.resolve();
    beat();
    await app.idle(); // whoever turns the clock waits for what follows from it
    line.tell({ nextRing: Math.min(nextRing(), runs.next()), round });
  }
  if (turnedTo !== undefined) turns.shift()?.();
  if (mail) await post.receive(mail);
  if (call) await receiveCall(call, settings.now);
  if (undelivered)
    await ask({ title: 'Message not sent', text: `No phone has the number ${undelivered}.`, buttons: ['OK'] });
}

/** Turns the clock of all phones and the backend forward, from ring to ring. */
async function turnTo(time: number): Promise<void> {
  await connected.promise;
  if (!line.tell({ turnTo: time })) throw new Error('The backend keeps the time, and it cannot be reached.');
  await new Promise<void>((done) => turns.push(done));
}

const nextRing = (): number => Math.min(alarms.next(), iphone.planned.next());

let lastBeat = now();

/** What has rung may be ahead once more. */
function turnBack(): void {
  lastBeat = now();
  alarms.rings.turnBack();
  iphone.fetchSoon();
  tellOfTime();
}

function beat(): void {
  if (now() < lastBeat - 60_000) turnBack(); // the computer's clock was put right
  lastBeat = now();
  alarms.beat();
  iphone.beat();
  runs.beat();
  line.mend();
  home.draw();
}

// The app, and what lies over it

const panels = makePanels(() => {
  drawCover();
  app.tellState();
});
const keyboard = makeKeyboard(() => app.emit('insetsChanged', insets(), false));

function drawCover(): void {
  navigation.drawCover();
  if (!app.isInFront()) alarms.takeBack();
}

function insets() {
  const heightOf = (selector: string): number => find(selector).getBoundingClientRect().height;
  return { top: heightOf('#status'), bottom: keyboard.isOpen() ? 0 : heightOf('#keys') };
}

const app = makeApp({
  memory,
  place: find('#screen'),
  time: { now, timezone: () => settings.now.timezone, language: () => settings.now.language },
  isOffline: () => settings.now.offline,
  isDark: () => settings.now.dark,
  isCovered: panels.isOpen,
  focused: keyboard.show,
  facts() {
    const { os, maker, model, systemVersion, language, fontScale, dark } = settings.now;
    const device = { id: deviceId, pushToken, maker, model, systemVersion };
    return { os, locales: [language], fontScale, dark, insets: insets(), device, build: start.build };
  },
  changed() {
    sessionStorage.setItem('phone:open', String(app.state() === 'open'));
    drawCover();
    iphone.appChanged();
  },
  ended() {
    alarms.takeBack();
    modules.sound.stopAll();
    verification.stopListeningForOtp();
  },
  call: (name, operation, args) => callModule(settings.now.os, modules, name, operation, args),
});

const navigation = makeNavigation({ app, panels, keyboard, hasBackKey: () => !isIphone() });
const { isInFront, openApp } = navigation;

const links = makeLinks({ domain: start.build.dynamicLinkDomain, app, openApp });

const settingsScreen = makeSettingsScreen({
  settings,
  now,
  turnTo,
  next: nextRing,
  openPanel: navigation.openPanel,
  redraw: panels.redraw,
});

// Alarms, notifications and messages

const notifications = makeNotifications({
  memory,
  now,
  settings,
  app,
  openApp,
  openMessages: (number) => messages.open(number),
});
const { shade, notify } = notifications;
const alarms = makeAlarmClock({
  memory,
  now,
  settings,
  app,
  isInFront: app.isInFront,
  openApp,
  notify,
  drawWidget: () => home.draw(),
});
const iphone = makeIphone({
  memory,
  now,
  settings,
  app,
  notifications,
  rung: alarms.rung,
  drawBadge: () => home.draw(),
});
const runs = makeBackgroundRuns({ memory, now, settings, app });
const messages = openMessages({
  memory,
  now,
  line,
  panels,
  friends,
  nameOf,
  seen: (number) => shade.remove(`sms ${number}`),
  openLink: links.open,
});
const verification = makeUserVerification(number);
const post = makeMail({
  app,
  line,
  notify,
  messages,
  isOffline: () => settings.now.offline,
  isInFront,
  mayStart: iphone.mayStart,
  buttonsOf: (data) => (isIphone() ? iphone.planned.buttonsOf(String(data.category)) : readActions(data)),
  isListeningForSms: verification.isListening,
  nameOf,
});

const shortcuts = makeShortcuts(memory, (item) => {
  if (app.state() === 'closed') shortcuts.launchWith(item);
  else app.emit('quickActionShortcut', item);
  openApp();
});

const home = makeHomeScreen({
  owner: ownerName,
  number,
  now,
  settings,
  rings: alarms.rings,
  badge: iphone.badge.get,
  openSettings: settingsScreen.openSettings,
  openAlarm({ alarmId, type }) {
    openApp();
    app.emit('viewAlarmDetailsEvent', { alarmId, type, eventSource: EventSources.ALARM_LIST_APP_WIDGET });
  },
  addAlarm() {
    openApp();
    app.emit('newPersonalAlarmEvent', { eventSource: EventSources.ALARM_LIST_APP_WIDGET });
  },
  apps: {
    Quorel: { icon: 'quorel_logo', open: openApp, more: () => void shortcuts.choose() },
    Messages: { icon: 'ic_chat', open: () => messages.open() },
    Settings: { icon: 'ic_settings', open: settingsScreen.openSettings },
  },
});

const crashes: string[] = [];
const modules = makeModules({
  memory,
  settings,
  app,
  alarms,
  iphone,
  runs,
  shade,
  notify,
  messages,
  links,
  shortcuts,
  verification,
  owner: ownerName,
  friends,
  phoneBook,
  isInFront,
  ...settingsScreen,
  crashes,
});

// Settings take effect

/** A closed app must learn of it, too: its alarms are to ring by the new clock. An iPhone tells it nothing. */
function tellOfTime(): void {
  const { timezone } = settings.now;
  if (!isIphone() && !app.emit('timezoneChanged', { timezone }, false)) {
    app.task('TimezoneChangeHandler', { timezone }).catch(console.warn);
  }
}

const NEED_RESTART = ['os', 'maker', 'model', 'systemVersion', 'language', 'fontScale'] as const;

function apply(change: Change): void {
  const { dark, offline } = settings.now;
  document.body.classList.toggle('dark', dark);
  document.body.classList.toggle('iphone', isIphone());
  if (change.language)
    void speak().then(() => {
      shade.draw();
      alarms.redraw();
    });
  if (change.os) for (const part of isIphone() ? [alarms, runs] : [iphone]) part.forget(); // what it held as another phone
  if (change.timezone) tellOfTime();
  if (change.dark !== undefined) app.setDark(dark);
  if (change.offline !== undefined) {
    app.setOffline(offline);
    if (!offline) line.tell({ collect: true });
  }
  if (NEED_RESTART.some((name) => change[name] !== undefined)) app.restart();
  home.draw();
  panels.redraw();
}
settings.onChange(apply);
apply({});

bindKeys({ ...navigation, closeApp: () => (isIphone() ? void iphone.close() : navigation.closeApp()) });
realPhone.addEventListener('change', () => app.emit('insetsChanged', insets(), false));
addEventListener('pointerdown', () => void unlock().then(home.draw), { once: true });

takeOver(ownerName, () => {
  app.close();
  alarms.silence();
  notifications.silence();
  clock.stop();
  line.close();
  memory.release();
});

const phone = {
  name: pageName,
  pushToken,
  number,
  clock: { now, turnTo },
  settings: () => settings.now,
  set: settings.set,
  app: {
    open: openApp,
    home: navigation.goHome,
    /** As the system ends it: whatever happens starts it again. */
    close: navigation.closeApp,
    /** As its user does it. An iPhone then starts it for nothing but a button on a notification. */
    swipeAway: iphone.swipeAway,
    state: app.state,
    task: app.task,
    window: app.window,
  },
  /** For the app's own frame. */
  connect: app.connect,
  /** Raises any event of the phone; it waits for a listener unless the third value is false. */
  emit: app.emit,
  back: navigation.back,
  modules,
  /** As if they came from the backend. */
  push: post.push,
  sms: post.sms,
  call: (text: string, from = 'Quorel') => receiveCall({ from, text }, settings.now),
  alarms: { ...alarms, next: nextRing },
  iphone,
  notices: shade.all,
  messages: messages.all,
  crashes,
  sound: { isAllowed, unlock },
};
export type Phone = typeof phone;
declare global {
  interface Window {
    phone: Phone;
  }
}
window.phone = phone;

alarms.beat();
alarms.ringing.showFirst(); // what rang when the page was loaded anew
if (sessionStorage.getItem('phone:open') === 'true') openApp();
home.draw();
