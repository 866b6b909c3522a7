import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Запуск',
  tryAgain: 'Повторить попытку',
  alarms: 'Сигналы тревоги',
  checklists: 'Задачи',
  contacts: 'Контакты',
  notificationsTab: 'Уведомления',
  settings: 'Настройки',
  back: 'Назад',
  search: 'Поиск',
  clearSearch: 'Очистить',
  refresh: 'Обновить',
  more: 'Ещё',
  createNewChecklist: 'Новый список задач',

  // Above the alarm list
  alarmsAreMuted: 'Все ваши сигналы сейчас без звука. Нажмите, чтобы включить звук.',
  yourAlarmsMayNotRingTapToFix: 'Сигналы могут не прозвучать. Нажмите, чтобы исправить.',
  setNotificationsStyle: 'Задать стиль уведомлений',
  setNotificationsStyleToDetailed: 'Выберите стиль уведомлений "Подробно"',
  setBannerStyle: 'Задать стиль баннеров',
  setBannerStyleToPersistent: 'Выберите стиль баннеров "Постоянно"',

  // The menu of the alarm list
  switchToListView: 'Показать списком',
  switchToSummaryView: 'Показать сводку',
  muteAlarms: 'Выключить звук сигналов',
  unmuteAlarms: 'Включить звук сигналов',
  viewRecentlyDeletedAlarms: 'Недавно удалённые сигналы',
  alarmsHaveBeenMuted: 'Звук сигналов выключен. Они не прозвучат, пока вы его не включите.',
  alarmsHaveBeenUnmuted: 'Звук сигналов включён. Они прозвучат, как настроено.',

  // After an update, a journey or a long absence
  summaryView: 'Попробовать сводку?',
  summaryViewDescription:
    'Сигналы будут разложены по датам и категориям.\n\nВернуться к списку можно кнопкой ⋮ справа вверху.',
  deviceRestartRequired: 'Нужен перезапуск приложения',
  timezoneMismatchDetected:
    'Похоже, вы сейчас в другом часовом поясе, чем в прошлый раз, когда пользовались Quorel.\n\nПожалуйста, перезапустите Quorel, чтобы перейти на новый часовой пояс.',
  restartApp: 'Перезапустить',
  userInactiveTitle: 'С возвращением!',
  userInactiveMessage: 'Вы давно не ставили сигналов. Создать новый?',
  createAlarm: 'Создать сигнал тревоги',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Сигналы при выключенном звуке',
  criticalAlertsMessageDescription:
    'Quorel может использовать критические предупреждения iPhone, чтобы сигналы звучали, даже когда звук телефона выключен.\n\nВключить их для всех сигналов?\n\nИх можно включить и для отдельного сигнала в его настройках звука.',
  enableCriticalAlertsForAllAlarms: 'Да, включить для всех сигналов',
  selectivelyEnableCriticalAlerts: 'Нет, включу выборочно',

  // An alarm from somebody else
  respond: 'Ответить',
  today: 'сегодня',
  on: '',
  onWeekdays: 'по будням',
  onWeekends: 'по выходным',
  createNewAlarmCategory: 'Чтобы создать категорию, нажмите кнопку + справа внизу',
  editAlarmCategoryTitle: 'Изменить категорию',
  newAlarmCategoryNamePlaceholder: 'Укажите название',
  color: 'Цвет',
  setValidName: 'Укажите допустимое название',
};
