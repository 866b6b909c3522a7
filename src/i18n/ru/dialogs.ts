import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'ОК',
  cancel: 'Отмена',
  delete: 'Удалить',
  select: 'Выбрать',
  name: 'Имя',
  save: 'Сохранить',
  next: 'Далее',
  changesAreLost: 'Есть несохранённые изменения.\n\nСохранить их перед выходом?',
  edit: 'Редактировать',
  update: 'Обновить',
  continue: 'Продолжить',
  notNow: 'Не сейчас',
  goBack: 'Назад',
  register: 'Регистрация',
  resend: 'Отправить снова',
  invited: 'Приглашение отправлено',
  warning: 'Внимание',
  alreadyDone: 'Готово',
  changeRefused:
    'Ваше изменение в "{{name}}" не принято, и другие его не видят. Пожалуйста, проверьте его и повторите попытку.',

  // Times and durations
  chooseHours: 'Выберите часы',
  chooseMins: 'Выберите минуты',
  changeHours: 'Изменить часы',
  chooseSnoozeInterval: 'Напомнить снова через',
  chooseDifferentDuration: 'Выбрать другое время',

  noActionItems: 'Нет доступных действий.',
  entityAlarm: 'сигнал',
  entityGroup: 'группа',
  entityContact: 'контакт',

  // Permissions
  openSettings: 'Открыть настройки',
  enableNotification: 'Включить',
  quorelRequiresAccessToAudioFilesPermission:
    'Для некоторых сигналов выбрана музыка с телефона. Пожалуйста, разрешите доступ к аудиофайлам, чтобы они звучали с выбранной мелодией.',
  quorelRequiresAccessToContactsPermission:
    'Quorel просит разрешения на доступ к вашим контактам. Эти сведения отправляются на серверы Quorel, чтобы определить, кто из ваших контактов пользуется приложением. Этих людей можно добавлять участниками в сигналы.',
  autoDetectVerificationCode:
    'Чтобы упростить регистрацию, Quorel может сам определить код подтверждения, если вы разрешите просмотр SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Участники подстраховывают вас: они получат напоминание, если вы не ответите на этот сигнал.\n\nЧтобы пользоваться этой и многими другими возможностями, пожалуйста, зарегистрируйтесь с номером телефона.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'Групповой сигнал напоминает о чём-то сразу нескольким людям.\n\nЧтобы пользоваться этой и многими другими возможностями, пожалуйста, зарегистрируйтесь с номером телефона.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'Сигнал для приятеля напоминает друзьям и близким о том, что им нужно сделать.\n\nЧтобы пользоваться этой и многими другими возможностями, пожалуйста, зарегистрируйтесь с номером телефона.',
};
