import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Ваш аккаунт удалён.',
  activeWebSession:
    'У вас уже есть активный веб-сеанс. Вы можете завершить его или начать новый.\n\nКогда вы начнёте новый сеанс, текущий завершится автоматически.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Вы установили Quorel на другом устройстве с тем же номером. Приложение на этом устройстве сброшено.',
  authenticatingWithServer: 'Подключение...',
  browser: 'Браузер: {{name}}',
  cantContinueWithRegistrationWhenOffline: 'Невозможно продолжить регистрацию: устройство не в сети.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Невозможно продолжить регистрацию: устройство не в сети. Проверьте подключение к интернету.',
  cantContinueWithUpdatingPhoneNumberWhenOffline: 'Невозможно изменить номер телефона: устройство не в сети.',
  cantEditProfile: 'Невозможно изменить профиль',
  cantSaveProfile: 'Невозможно сохранить профиль',
  cantSendFeedback: 'Невозможно отправить отзыв',
  cantSendVerificationCode: 'Невозможно отправить код подтверждения',
  cantSubmitProblem: 'Ошибка отправки сообщения о проблеме',
  changesNeverArrived: 'Последние изменения этих сигналов не дошли до вашего аккаунта:\n\n{{alarmNames}}',
  checkingConnection: 'Проверка соединения',
  closedAt: 'Сеанс завершён: {{dateTimeString}}',
  confirmWebSessionLogout: 'Текущий веб-сеанс будет завершён. Вы сможете начать новый, снова отсканировав код.',
  creatingUserProfile: 'Настройка...',
  deleteAccountWarningHeader: 'Внимание: это действие необратимо. При удалении аккаунта:',
  deleteAccountDeleteAlarms: '• Удалятся все созданные вами сигналы',
  deleteAccountDeleteRecipientAlarms: '• Удалятся все сигналы для приятеля, в которых вы получатель',
  deleteAccountRemoveFromGroups: '• Вы будете удалены из всех групп',
  deleteAccountWarningFooter:
    'Если вы меняете телефон, просто установите приложение на новый телефон и зарегистрируйтесь с тем же номером. С этого телефона приложение можно удалить.\n\nУдалённый аккаунт восстановить нельзя.',
  deletingAccount: 'Удаляем ваш аккаунт',
  deletingImageFromServer: 'Удаляем изображение с сервера',
  deviceAlreadyRegistered: 'Этот номер телефона уже был подтверждён на этом устройстве.',
  deviceOs: 'Устройство: {{name}}',
  errorSendingAccountData: 'Ошибка экспорта данных сигналов: {{error}}',
  existingAccountDataRestored: {
    zero: 'Поздравляем, все данные восстановлены из резервной копии.',
    one: 'Поздравляем, все данные восстановлены из резервной копии.',
    other: 'Поздравляем, все данные восстановлены из резервной копии.',
  },
  getAccountDataConfirmation: 'Мы отправим текстовый файл со всеми вашими сигналами на адрес {{email}}.',
  haventReceivedCodeYet: {
    one: 'Код ещё не пришёл? Вы сможете запросить его снова через 1 секунду.',
    other: 'Код ещё не пришёл? Вы сможете запросить его снова через {{count}} сек.',
  },
  havingTroubleRegisteringMessage:
    'Quorel не удалось проверить код после нескольких попыток.\n\nПропустить регистрацию и начать пользоваться приложением?',
  howCanWeImprove: 'Жаль, что вы уходите. Что нам улучшить?',
  incorrectNumber: 'Неверный номер?',
  internalErrorDuringRegistration:
    'Во время регистрации произошла внутренняя ошибка. Пожалуйста, повторите попытку через несколько минут',
  internalErrorWhileUpdatingPhoneNumber:
    'При изменении номера телефона произошла внутренняя ошибка. Пожалуйста, повторите попытку через несколько минут',
  invalidQrCodeScanned: 'Отсканирован неверный QR-код.',
  invalidUid: 'Этот аккаунт больше не существует. Приложение Quorel на этом устройстве сброшено.',
  unknownAccount:
    'Сервер Quorel больше не знает ваш аккаунт. Ваши сигналы по-прежнему звучат на этом телефоне. Удалить их и начать заново?',
  loggedInUsingEmail: 'Вход выполнен с адресом {{email}}.',
  loggingOut: 'Выходим.',
  logOut: 'Выйти',
  newTicketReceived:
    'Спасибо, что написали нам. Мы создали заявку № {{ticketId}} по вашему обращению.\n\nМы ответим на указанный вами адрес: {{email}}. Если он неверен, пожалуйста, отправьте отзыв ещё раз с правильным адресом.\n\nДобавьте также {{helpDeskEmail}} в свою адресную книгу, чтобы наши ответы точно дошли. Когда мы ответим, здесь тоже появится уведомление.',
  phoneNumberRequired: 'Нужен номер телефона',
  recaptchaFailed: 'Проверка reCAPTCHA не пройдена. {{error}}',
  registrationRequired: 'Нужна регистрация',
  responseReceivedForTicket:
    'Мы ответили на вашу заявку № {{ticketId}} по адресу {{email}}. Если письма нет во входящих, поищите в папке "Спам" письмо от {{helpDeskEmail}}.',
  scanQrCode: 'Откройте {{address}} в браузере и отсканируйте показанный там QR-код.',
  sendingVerificationCode: 'Отправляем код подтверждения на номер {{formattedMobileNumber}}.',
  sentAccountBackup:
    'Мы отправили данные ваших сигналов на адрес {{email}}. Если письма нет во входящих, поищите в папке "Спам" письмо от {{mailServiceEmail}}.',
  sentAccountData: 'Данные сигналов отправлены на адрес {{email}}.',
  shareAppMessage:
    'Я всё успеваю вовремя благодаря напоминаниям в приложении Quorel. В нём можно также добавлять друг друга в свои напоминания. Советую установить: {{downloadLink}}',
  specifyEmailId: 'Укажите адрес электронной почты.',
  specifyFeedback: 'Напишите отзыв.',
  specifyProblem: 'Опишите проблему.',
  startNewSession: 'Начать новый сеанс',
  typeConfirmationStringToDeleteAccount: 'Введите {{confirmationString}}, чтобы удалить аккаунт',
  unabeToCreateUserProfile: 'Сейчас невозможно создать аккаунт. Пожалуйста, повторите попытку чуть позже.',
  unableToDeleteAccount: 'Невозможно удалить аккаунт. {{error}}',
  unableToRegisterPreVerifiedUser: 'Невозможно зарегистрировать ранее подтверждённого пользователя.',
  unableToRegisterUserWithoutMobileNumber: 'Невозможно выполнить настройку. {{error}}',
  unableToScanCode: 'Невозможно отсканировать код',
  unableToScanCodeMessage:
    'При сканировании кода возникла проблема. Пожалуйста, повторите попытку. Если проблемы не исчезнут, напишите нам из мобильного приложения: "Настройки > Обратная связь".',
  unableToSendVerificationCode: 'Невозможно отправить код подтверждения. {{error}}',
  unableToUpdatePhoneNumber:
    'Невозможно изменить номер телефона: {{error}}. Пожалуйста, обратитесь в службу поддержки.',
  unableToVerifyCode: 'Невозможно проверить код. {{error}}',
  updateUnsupportedVersion: 'Чтобы и дальше пользоваться Quorel, обновите приложение.',
  uploadingImageToServer: 'Загружаем изображение на сервер.',
  verificationCodeSent: 'Код подтверждения отправлен на номер {{formattedMobileNumber}}.',
  verifyNumberCall: 'Вам позвонят и продиктуют код подтверждения по номеру:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Мы отправим SMS с кодом подтверждения на номер:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Добро пожаловать, {{name}}',
  wrongPassword: 'Неверный пароль',

  // First steps
  welcomeAlarmsTitle: 'Давайте начнём!',
  welcomeAlarmsMessage: 'Вот несколько популярных сигналов:',
  welcomeToQuorel: 'Добро пожаловать в Quorel',
  appTagline: 'Ничего не пропустите',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Продолжая, вы принимаете документы Quorel: Условия использования и Политика конфиденциальности.',
  termsOfService: 'Условия использования',
  privacyPolicy: 'Политика конфиденциальности',
  usePreviousBackup: 'У меня уже есть аккаунт >',
  enterNameAndUploadPhotoForUser: 'Введите своё имя и при желании добавьте фото профиля',
  enterUserName: 'Введите своё имя',
  selectSmallerImage: 'Изображение больше 10 МБ. Выберите изображение поменьше.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Пожалуйста, проверьте код страны и введите номер телефона.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Пожалуйста, проверьте код страны и введите новый номер телефона. После подтверждения ваш аккаунт будет привязан к этому номеру.',
  enterMobileNumber: 'Введите номер телефона',
  verficationCodeInfo: 'Вы получите SMS или звонок с кодом из 4 цифр.',
  carrierChargesMayApply: 'Оператор может взимать плату.',
  enterValidMobileNumber: 'Пожалуйста, введите действительный номер телефона для регистрации.',
  proceedAnyway: 'Всё равно продолжить',
  editNumber: 'Изменить номер',
  editCountryCode: 'Изменить код страны',
  phoneNumberAutoFilled: 'Quorel использует выбранный номер телефона из вашего аккаунта Google.',

  phoneNumberUpdated: 'Номер телефона изменён.',
  phoneNumberUpdatedMessage:
    'Вы можете пользоваться приложением как обычно. Попросите своих контактов обновить ваш номер в их адресной книге.',

  // Verification code
  enterVerificationCode: 'Пожалуйста, введите код из 4 цифр:',
  resendCode: 'Отправить код снова',
  didntGetCodeNewUser:
    'Код не пришёл?\n\nВы можете запросить его снова или пока пропустить регистрацию. Зарегистрироваться можно позже.',
  didntGetCodeExistingUser:
    'Код не пришёл?\n\nВы можете запросить его снова или отменить регистрацию. Зарегистрироваться можно позже.',
  didntGetCodeUpdatePhoneNumber: 'Код не пришёл?\n\nВы можете запросить его снова или повторить попытку позже.',
  sendCodeOnCall: 'Получить код по звонку',
  sendCodeOnSmsAgain: 'Отправить код ещё раз',
  registerLater: 'Пропустить регистрацию',
  cancelRegistration: 'Отменить регистрацию',
  alreadySentCodeAgain:
    'Мы отправили вам код ещё раз. Если он не приходит, пропустите пока регистрацию и зарегистрируйтесь позже.',
  sendingCodeOnCall: 'Звоним вам, чтобы сообщить код.',
  verifyingCode: 'Проверяем код.',
  verificationCompleted: 'Проверка завершена',
  existingAccountFound: 'Копия восстановлена',
  noExistingAccountFound: 'Копия не найдена',
  createdNewAccount: 'Этот номер телефона ещё не зарегистрирован в Quorel. Мы создали для него новый аккаунт.',
  accountAlreadyExists: 'Найден аккаунт',
  accountsMerged: 'Мы нашли аккаунт, связанный с этим номером телефона, и объединили оба аккаунта.',
};
