import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Новый сигнал',
  editAlarm: 'Изменить сигнал',
  newPersonalAlarm: 'Личный сигнал',
  editPersonalAlarm: 'Изменить сигнал',
  newGroupAlarm: 'Сигнал группе',
  editGroupAlarm: 'Изменить сигнал',
  newRecipientAlarm: 'Сигнал приятелю',
  editRecipientAlarm: 'Изменить сигнал',

  // What can be done with an alarm from a list
  markAlarmDone: 'Отметить выполненным',
  skipAlarm: 'Пропустить сигнал',
  confirmGroupAlarm: 'Подтвердить участие',
  declineGroupAlarm: 'Отказаться от участия',
  snoozeAlarm: 'Отложить сигнал',
  duplicateAlarm: 'Создать копию',
  deleteAlarmQuickAction: 'Удалить сигнал',
  addPreReminder: 'Добавить предварительное напоминание',
  changeAlarmCategory: 'Изменить категорию',
  shareAlarm: 'Поделиться сигналом',
  deleteAlarm: 'Удалить сигнал тревоги?',
  sharedAlarm: 'Изменить общий сигнал',
  confirmRejectAlarm: 'Отклонить сигнал?',
  confirmDisableAlarm: 'Отключить сигнал?',
  confirmDisableGroupAlarm: 'Если отключить групповой сигнал, он отключится и для других участников. Продолжить?',

  // Too many alarms
  alarmLimitReached: 'Достигнут предел сигналов',
  deletePastAlarms: 'Удалить неактивные сигналы',
  deleteInactiveAlarms: 'Удалить неактивные сигналы',
  deletePastAlarmsTitle: 'Удалить неактивные сигналы старше, чем',
  aWeek: 'Неделя',
  aMonth: 'Месяц',
  allInactiveAlarms: 'Все неактивные сигналы',

  // The summary of the alarm list
  nextFiveAlarms: 'Следующие 5 сигналов',
  missed: 'Без ответа',
  categories: 'Категории',
  newAlarmCategoryTitle: 'Новая категория',

  // Some of the alarms
  viewingAlarmsDueToday: 'Сигналы на сегодня',
  noAlarmsDueToday: 'На сегодня нет сигналов',
  viewingAlarmsDueTomorrow: 'Сигналы на завтра',
  noAlarmsDueTomorrow: 'На завтра нет сигналов',
  viewingAllAlarms: 'Все сигналы',
  viewingExpiredAlarms: 'Истёкшие сигналы',
  noExpiredAlarms: 'Нет истёкших сигналов',
  viewingAlertIncidents: 'Инциденты',
  noAlertIncidents: 'Нет инцидентов',
  viewingRecentlyDeletedAlarms: 'Недавно удалённые сигналы',
  noRecentlyDeletedAlarms: 'Нет недавно удалённых сигналов',
  markAlarmsAsComplete: 'Отметить сигналы выполненными',
  markAlarmsAsCompleteExplanation:
    'Разовые сигналы будут отмечены выполненными и появятся в разделе "Неактивные".\n\nПовторяющиеся сигналы будут отмечены выполненными и перейдут к следующему разу.',
  markedAlarmsAsComplete: { one: '1 сигнал отмечен выполненным.', other: 'Отмечено выполненными: {{count}}.' },

  // What can be done with a category
  editAlarmCategory: 'Изменить категорию',
  deleteAlarmCategory: 'Удалить категорию',
  editAlarmCategoryColor: 'Изменить цвет',
  hideCategory: 'Скрыть категорию',
  unhideCategory: 'Показать категорию',
  enableAllAlarms: 'Включить все сигналы',
  disableAllAlarms: 'Отключить все сигналы',
  deleteAllAlarms: 'Удалить все сигналы',
  deleteCategoryAlertTitle: 'Удалить категорию?',
  hideCategoryAlertTitle: 'Скрыть категорию?',
  enableAllAlarmsInCategory: 'Включить все сигналы в этой категории?',
  disableAllAlarmsInCategory: 'Отключить все сигналы в этой категории?',

  // Durations
  enterDuration: 'Длительность',
  chooseDuration: 'Нажмите на длительность. Можно нажать несколько раз.',
  resetDuration: 'Сбросить',
  preReminder: 'Предварительное напоминание',
  helperTextForPreReminder: 'Чтобы убрать предварительное напоминание, нажмите кнопку сброса вверху.',
  specifySnoozeDuration: 'Укажите, на сколько отложить',
  specifySnoozeUnit: 'Укажите единицу времени',
  snoozeUnit: 'Единица',
  snoozeUnitMinutes: 'Минуты',
  snoozeUnitHours: 'Часы',
  snoozeUnitDays: 'Дни',
  selectMinutes: 'Выберите минуты',
  selectHours: 'Выберите часы',
  selectDays: 'Выберите дни',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Добавлен сигнал "{{alarmName}}": {{dateString}}',
  addedTimerFromVoiceCommand: 'Добавлен таймер: {{duration}}',
  ageOutInactiveAlarmsMessage:
    'Сигналов, неактивных более 60 дней: {{count}}. Большое количество неактивных сигналов может замедлить работу приложения.\n\nУдалить эти сигналы?',
  alarmByCategories: 'Сигналы: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: 'К этой категории относится 1 сигнал. Удалить его?\n\nСигналы, в которых вы участник, не удаляются.',
    other: 'Сигналов в этой категории: {{count}}. Удалить их?\n\nСигналы, в которых вы участник, не удаляются.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, без ответа: {{count}}',
    other: '{{alarmsSummary}}, без ответа: {{count}}',
  },
  alarmCategoryWithSameNameExists: 'Категория с таким названием уже есть. Пожалуйста, укажите другое.',
  alarmCurrentlyDisabled: 'Этот сигнал сейчас отключён',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'Дата окончания сигнала должна быть позже даты начала.',
  restoreDeletedAlarms: 'Восстановление сигналов',
  deleteAlarmAlert:
    'Удалённые сигналы можно найти в меню списка сигналов: "Недавно удалённые сигналы". Они хранятся 30 дней.',
  adjustingAlarmsAfterTimezoneChange: 'Похоже, вы переехали в другой часовой пояс. Мы подстраиваем ваши сигналы.',
  alarmDoesntExist: 'Сигнал не существует.',
  alarmDoesntHaveNextDate: 'У сигнала нет следующей даты.',
  alarmDurationAndroid: 'До сигнала осталось: {{durationString}}.',
  alarmDurationIos: 'До сигнала осталось: {{durationString}}.',
  othersNotToldYet: 'Остальные узнают об этом, когда снова появится связь.',
  alarmEndDateSetOnAlarm: 'Дата окончания сигнала: {{endDateString}}',
  alarmExistsWithDeepLinkMessage: 'На вашем телефоне уже есть сигнал, созданный по этой ссылке.',
  alarmExistsWithDeepLinkTitle: 'Такой сигнал уже есть',
  alarmLinkRelativeToTimezone: 'Создать сигнал в часовом поясе получателя',
  alarmNotFound: 'Сигнал не найден',
  alarmNotFoundMessage:
    'Возможно, этот сигнал недавно удалён. Нажмите "Убрать", чтобы больше не получать уведомления о нём.',
  alarmOverAllowedLimit: {
    zero: '\nВы достигли предела сигналов: {{limit}}.\n\nПожалуйста, удалите или используйте заново один из имеющихся.',
    one: 'Вы достигли предела сигналов: {{limit}}.\n\nУ вас есть 1 неактивный сигнал, который можно удалить или использовать заново.',
    other:
      'Вы достигли предела сигналов: {{limit}}.\n\nНеактивных сигналов, которые можно удалить или использовать заново: {{count}}.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Напоминание: {{durationString}}',
  alarmSubscribers: 'Подписчики сигнала',
  allAlarmsAlreadyDisabled: 'Все сигналы в этой категории уже отключены.',
  allAlarmsAlreadyEnabled: 'Все сигналы в этой категории уже включены.',
  alreadySharedAlarmDescription: {
    zero: 'На этот сигнал никто не подписан.\n\nВы можете и дальше делиться им по ссылке. Когда кто-то нажмёт на ссылку, на его телефоне появится копия этого сигнала.',
    one: 'Подписчиков у этого сигнала: {{count}}.\n\nВы можете и дальше делиться им по ссылке. Когда кто-то нажмёт на ссылку, на его телефоне появится копия этого сигнала.',
    other:
      'Подписчиков у этого сигнала: {{count}}.\n\nВы можете и дальше делиться им по ссылке. Когда кто-то нажмёт на ссылку, на его телефоне появится копия этого сигнала.',
  },
  cannotDuplicateAlarm: 'Невозможно создать копию сигнала',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Невозможно выполнить "Экспорт в календарь": календарь не поддерживает настройку "Повторите" вашего сигнала.',
  cantDeletePastAlarmsInBulk: 'Невозможно удалить неактивные сигналы',
  cantExportToCalendar: 'Невозможно экспортировать в календарь',
  cantRestoreAlarm: 'Невозможно восстановить сигнал',
  cantRestoreInstantAlarmMessage:
    'Срочные сигналы нельзя восстановить. При необходимости вы можете посмотреть чат и другие сведения. Через 30 дней после удаления сигнал исчезнет навсегда.',
  cantSaveAlarm: 'Невозможно сохранить сигнал',
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Удалить {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Вы получите напоминание "{{alarmName}}" в {{alarmTime}}, {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Всё готово!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Вы будете получать напоминание "{{alarmName}}". Повтор: {{repetitionString}}',
    one: 'Вы будете получать напоминание "{{alarmName}}" в {{alarmTime}}. Повтор: {{repetitionString}}. Начало: {{alarmDate}}',
  },
  creatingLink: 'Создаём ссылку.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'Сигнал не создан. Возможно, ссылка устарела или неверна.',
  deepLinkNoLongerValidTitle: 'Ой!',
  defaultInstantAlarmTitleForContact: '{{creatorName}}: оповещение',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: оповещение ({{creatorName}})',
  deleteCategoryAlertMessage: {
    zero: '',
    one: 'К этой категории относится 1 сигнал. Если удалить категорию, он останется без категории.',
    other: 'Сигналов в этой категории: {{count}}. Если удалить категорию, они останутся без категории.',
  },
  deleteSubscribedAlarm: 'Да, удалить',
  deletedOnDate: 'Удалён: {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (сигналов: 0)',
    one: '{{option}} (1 сигнал)',
    other: '{{option}} (сигналов: {{count}})',
  },
  disabledAlarm: 'Сигнал {{name}} отключён',
  disabledAlarmsCount: { one: '1 сигнал отключён.', other: 'Отключено сигналов: {{count}}.' },
  editAlarmCategoryColorTitle: 'Изменить цвет: {{name}}',
  editingPublishedAlarm: {
    one: 'Вы изменяете сигнал, которым раньше поделились по ссылке. Подписчиков сейчас: {{count}}.\n\nЕсли вы что-то измените, подписчики получат уведомление.',
    other:
      'Вы изменяете сигнал, которым раньше поделились по ссылке. Подписчиков сейчас: {{count}}.\n\nЕсли вы что-то измените, подписчики получат уведомление.',
  },
  editingSubscribedAlarm:
    'Вы подписаны на этот сигнал (создатель: {{creatorName}}). Если вы его измените, обновления больше не будут приходить.',
  enabledAlarmsCount: { one: '1 сигнал включён.', other: 'Включено сигналов: {{count}}.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 сигнал включён. Сигналы, у которых больше нет будущих дат, остаются отключёнными.',
    other: 'Включено сигналов: {{count}}. Сигналы, у которых больше нет будущих дат, остаются отключёнными.',
  },
  eventExportedFromQuorel: '"Экспортировано из Quorel {{dateString}} в {{timeString}}."',
  eventWillEndAt: 'Событие закончится в {{timeString}}.',
  groupAlarmDescription:
    'Используйте групповой сигнал для общих дел: поездок, вечеринок и любых других событий. Он звучит у всех участников одновременно, и они могут подтвердить своё участие.',
  groupAlarmsFeatureDescription:
    'Используйте групповой сигнал для общих дел: поездок, вечеринок и любых других событий. Он звучит у всех участников одновременно, и они могут подтвердить своё участие.',
  groupAlarmWillRingAtSameTime: 'Все участники получат оповещение в {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: 'Вы больше не сможете использовать эту категорию.',
    one: 'К этой категории относится 1 сигнал. Если скрыть категорию, он останется без категории.\n  \nВы больше не сможете использовать эту категорию.',
    other:
      'Сигналов в этой категории: {{count}}. Если скрыть категорию, они останутся без категории.\n  \nВы больше не сможете использовать эту категорию.',
  },
  ignoreSubscribedAlarm: 'Нет, не нужно',
  joinedGroupAlarmFromDeepLinkMessage: 'Вы получите напоминание "{{alarmName}}" в {{alarmTime}}, {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Вы будете получать напоминание "{{alarmName}}". Повтор: {{repetitionString}}',
    one: 'Вы будете получать напоминание "{{alarmName}}" в {{alarmTime}}. Повтор: {{repetitionString}}. Начало: {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Нажмите на ссылку, чтобы присоединиться к групповому событию: {{dateString}}',
  nMorePastAlarms: { one: 'Ещё 1 неактивный сигнал', other: 'Ещё неактивных сигналов: {{count}}' },
  noNotificationsScheduledAlarmInPast: 'Время сигнала прошло. Уведомлений не будет.',
  nParticipants: { one: 'Ещё 1 участник', other: 'Ещё участников: {{count}}' },
  nPeopleFollowingAlarm: {
    zero: 'На этот сигнал никто не подписан.',
    one: 'Подписчиков у этого сигнала: {{count}}.',
    other: 'Подписчиков у этого сигнала: {{count}}.',
  },
  numAlarms: { zero: 'Нет сигналов', one: '{{count}} сигнал', other: 'Сигналов: {{count}}' },
  numTasks: { zero: 'Нет задач', one: '1 задача', other: 'Задач: {{count}}' },
  numTasksWithCompleted: {
    one: '1 задача, выполнено: {{completed}}',
    other: 'Задач: {{count}}, выполнено: {{completed}}',
  },
  otherSubscribersCount: {
    one: 'Ещё 1 подписчик не из ваших контактов',
    other: 'Ещё подписчиков не из ваших контактов: {{count}}',
  },
  personalAlarmDescription:
    'Используйте личный сигнал, чтобы проснуться, принять лекарство или выполнить любое другое своё дело. По желанию добавьте участников: если вы не ответите на сигнал, они получат оповещение и смогут вам напомнить. Они также узнают, когда вы отметите сигнал выполненным.',
  personalAlarmsFeatureDescription:
    'Используйте личный сигнал, чтобы проснуться, принять лекарство или выполнить любое другое своё дело. По желанию добавьте участников: если вы не ответите на сигнал, они получат оповещение и смогут вам напомнить. Они также узнают, когда вы отметите сигнал выполненным.',
  preReminderShortAlert: 'Предварительное напоминание: {{duration}}',
  preReminderTitle: '{{alarmName}}: {{date}}',
  preReminderWillRingAt: 'Предварительное напоминание \nпрозвучит в {{timeString}}.',
  quickAlarmName: {
    zero: 'Напоминание: {{minutes}} мин',
    one: 'Напоминание: {{hours}} ч',
    other: 'Напоминание: {{hours}} ч {{minutes}} мин',
  },
  quickAlarmWillRingAt: 'Сигнал прозвучит в {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'Этот сигнал удалён: {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: '{{alarmCreatorName}} добавляет вас как получателя сигнала {{alarmName}}. Вы получите оповещение в {{alarmTimeString}}, {{alarmDateString}}',
    one: '{{alarmCreatorName}} добавляет вас как участника сигнала {{alarmName}}. Вы получите оповещение в {{alarmTimeString}}, {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} добавляет вас как получателя сигнала {{alarmName}}. Вы будете получать оповещение в {{alarmTimeString}}, {{alarmRepetitionString}}. Первый раз: {{alarmDateString}}',
    one: '{{alarmCreatorName}} добавляет вас как участника сигнала {{alarmName}}. Вы будете получать оповещение в {{alarmTimeString}}, {{alarmRepetitionString}}. Первый раз: {{alarmDateString}}',
  },
  restoreAlarm: 'Восстановить сигнал',
  restoreAlarmConfirmation: 'Восстановить сигнал?',
  selectCascadingInterval:
    'Если вы не отметите сигнал выполненным, участники получат оповещения по очереди. После времени сигнала пройдёт: для первого — {{firstParticipantDurationString}}, для второго — {{secondParticipantDurationString}} и так далее.',
  selectRecipientAlarmInterval: {
    zero: 'Вы получите оповещение одновременно с получателем',
    one: 'Если получатель не отметит сигнал "Готово", вы получите оповещение. Время ожидания: {{durationString}}',
    other: 'Если получатель не отметит сигнал "Готово", вы получите оповещение. Время ожидания: {{durationString}}',
  },
  shareAlarmDescription:
    'Вы можете поделиться этим сигналом по ссылке. Когда кто-то нажмёт на ссылку, на его телефоне появится копия сигнала и он станет подписчиком.',
  shareLink: 'Поделиться ссылкой',
  shareParentAlarmDescription:
    'Вы подписаны на этот сигнал (создатель: {{creatorName}}).\n\nВы тоже можете поделиться им по ссылке. Когда кто-то нажмёт на ссылку, на его телефоне появится копия сигнала и он тоже сможет стать подписчиком.',
  sharePersonalAlarmDeepLinkDescription: 'Нажмите на ссылку, чтобы создать сигнал для этого события: {{dateString}}',
  showingAlarmsForDate: 'Сигналы на дату: {{date}}',
  specifyTimeInFutureForAlarm: 'Сигнал не может быть в прошлом.',
  specifyTimeInFutureForPreReminder: 'Предварительное напоминание приходится на прошлое.',
  subscribedAlarmDeleted: 'Сигнал {{alarmName}} удалён (создатель: {{alarmCreatorName}}). Удалить и ваш сигнал?',
  subscribedAlarmDeletedInAlarmDetails: 'Исходный сигнал удалён (создатель: {{creatorName}}).\nУдалить ваш сигнал?',
  subscribedAlarmEdited: 'Сигнал {{alarmName}} изменён (создатель: {{alarmCreatorName}}). Обновить ваш сигнал?',
  subscribedAlarmEditedInAlarmDetails: 'Исходный сигнал изменён (создатель: {{creatorName}}).\nОбновить ваш сигнал?',
  unableToCreateLink: 'Невозможно создать ссылку. {{error}}',
  unableToDeleteAlarm: 'Сейчас невозможно удалить сигнал. Пожалуйста, повторите попытку чуть позже.',
  unableToExportEventToCalendar:
    'Невозможно экспортировать событие в календарь. Убедитесь, что вы разрешили доступ к календарю на устройстве. Если проблема не исчезнет, напишите нам: "Настройки > Обратная связь".',
  unableToShowQuickActions: 'Сейчас невозможно показать быстрые действия. Пожалуйста, повторите попытку чуть позже.',
  updateSubscribedAlarm: 'Да, обновить',
  viewAlarm: 'Посмотреть сигнал',
  youHaveSubscribedToThisAlarm: 'Вы подписаны на этот сигнал (создатель: {{creatorName}}).',
};
