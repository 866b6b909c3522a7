import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Обратная связь',
  enterFeedback: 'Что нам улучшить?',
  describeProblem: 'Опишите проблему',
  emailId: 'Ваш адрес эл. почты',
  enterEmailIdForFeedback: 'Для ответа и новостей',
  submit: 'Отправить',
  specifyValidEmailId: 'Неверный адрес электронной почты.',
  thanksForFeedback: 'Спасибо, что помогаете нам стать лучше.',
  updateAppAfterFeedback:
    'Мы заметили, что у вас установлена старая версия приложения. Пожалуйста, обновите его, чтобы всё работало как следует.',

  // About and help
  version: 'Версия',
  updateAvailable: 'Доступно обновление',
  alarmDidntRingHelp: 'Помогите! Мой будильник не прозвенел',
  resetAlarms: 'Обновить сигналы тревоги',
  resetAlarmsTooltipMessage:
    'Обновите все сигналы, если они ведут себя не так, как ожидалось, например если удалённые сигналы продолжают звучать. Если проблема не исчезнет, напишите нам через "Сообщить о проблеме".',
  resetAlarmsAlert: 'Все сигналы обновлены. Если проблемы не исчезнут, напишите нам через "Сообщить о проблеме".',
  usingIosFocus: 'Фокусирование на iOS',
  onboardingAlarms: 'Сигналы для начала',
  faq: 'Частые вопросы',
  howtoVideos: 'Обучающие видео',
  tervaniTrademark: 'Quorel является товарным знаком Tervani.',
  licensesHeader:
    'Quorel содержит программное обеспечение, лицензированное у других разработчиков. Их имена и лицензии указаны на нашей странице лицензий.',
  showLicenses: '> Лицензии третьих сторон',
  privacyPolicyHeader:
    'Ваши данные принадлежат вам, и мы никогда их не продаём.\n\nВаши сигналы видят те, кто в них участвует, и те, кому вы отправили ссылку.\n\nQuorel читает вашу телефонную книгу, чтобы заполнить вкладку контактов и показать ваших знакомых, и ни для чего другого.\n\nКамера и фотографии используются для изображений, которые вы выбираете для себя, своих групп и сигналов, а также для считывания кода при входе в браузере.\n\nКаждый запрос к нашим серверам содержит публичный адрес вашего телефона и уникальный идентификатор. Мы используем их только для выявления злоупотреблений.\n\nЭто краткое изложение. Полный текст вы найдёте в нашей политике конфиденциальности:',
  showPrivacyPolicy: '> Политика конфиденциальности',
  termsOfServiceHeader:
    'Используя Quorel, вы соглашаетесь с условиями использования.\n\nQuorel предназначен для личных и групповых сигналов, чтобы вы и ваши близкие никогда ничего не пропускали.\n\nПожалуйста, используйте Quorel, только если вы согласны с условиями. Вы найдёте их здесь:',
  showTermsOfService: '> Условия использования',

  // Taking the alarms along
  getAccountData: 'Экспорт данных сигналов',
  getAccountDataPrompt:
    'Укажите адрес электронной почты, на который мы отправим текстовый файл со всеми вашими сигналами.',
  sendingAccountData: 'Экспорт данных сигналов...',
  accountDataMailSubject: 'Ваши сигналы',
  accountDataMailText: 'В файле все ваши сигналы.',

  // When alarms do not ring
  troubleshootingHelperText:
    'Следующие настройки могут мешать сигналам звучать как положено. Пожалуйста, проверьте их.',
  autoStartSetting: 'Автозапуск',
  autoStartSettingHelperText:
    'Если в вашем телефоне есть настройка автозапуска, убедитесь, что автозапуск включён для Quorel.',
  drawOverOtherApps: 'Поверх других приложений',
  drawOverOtherAppsHelperText: 'Разрешите Quorel показывать сигналы поверх других приложений',
  batteryOptimization: 'Экономия заряда батареи',
  batteryOptimizationHelperText: 'Отключите экономию заряда батареи для Quorel',
  dndAccess: 'Доступ к режиму "Не беспокоить"',
  dndHelperText: 'Разрешите Quorel подавать сигналы, когда телефон в режиме "Не беспокоить".',
  getMoreHelpText: 'Проблемы остались?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Узнавайте новости об обновлениях, возможностях приложения и планах на будущее, читайте главные отзывы. Там же можно пообщаться с командой Quorel.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Загружаем сведения о версиях. Пожалуйста, проверьте подключение к интернету.',
  currentRelease: '(установлена сейчас)',
};
