import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'A sua conta foi eliminada.',
  activeWebSession:
    'Já tem uma sessão web ativa. Pode terminá-la ou iniciar uma nova sessão.\n\nAo iniciar uma nova sessão, a sessão web atualmente ativa termina automaticamente.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Instalou o Quorel noutro dispositivo com o mesmo número. A aplicação neste dispositivo foi reposta.',
  authenticatingWithServer: 'A ligar...',
  browser: 'Navegador: {{name}}',
  cantContinueWithRegistrationWhenOffline: 'Não é possível continuar o registo porque o dispositivo está offline.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Não é possível continuar o registo porque o dispositivo está offline. Certifique-se de que está ligado à internet.',
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    'Não é possível alterar o número de telefone porque o dispositivo está offline.',
  cantEditProfile: 'Não é possível editar o perfil',
  cantSaveProfile: 'Não é possível guardar o perfil',
  cantSendFeedback: 'Não é possível enviar o feedback',
  cantSendVerificationCode: 'Não é possível enviar o código de verificação',
  cantSubmitProblem: 'Não é possível comunicar o problema',
  changesNeverArrived: 'As últimas alterações a estes alarmes não chegaram à sua conta:\n\n{{alarmNames}}',
  checkingConnection: 'A verificar a ligação',
  closedAt: 'Fechado em {{dateTimeString}}',
  confirmWebSessionLogout:
    'A sua sessão web atual vai terminar. Pode iniciar uma nova sessão se ler novamente o código.',
  creatingUserProfile: 'A configurar...',
  deleteAccountWarningHeader: 'Aviso: esta ação é irreversível. Ao eliminar a conta:',
  deleteAccountDeleteAlarms: '• São eliminados todos os alarmes que criou',
  deleteAccountDeleteRecipientAlarms: '• São eliminados todos os Alarmes Buddy de que é destinatário',
  deleteAccountRemoveFromGroups: '• É removido de todos os grupos',
  deleteAccountWarningFooter:
    'Se vai mudar de telemóvel, basta instalar a aplicação no novo telemóvel e registar-se com o mesmo número. Depois, pode remover a aplicação deste telemóvel.\n\nUma vez eliminada, a conta não pode ser restaurada.',
  deletingAccount: 'A eliminar a sua conta',
  deletingImageFromServer: 'A eliminar a imagem do servidor',
  deviceAlreadyRegistered: 'Este número de telefone já foi verificado neste dispositivo.',
  deviceOs: 'Dispositivo: {{name}}',
  errorSendingAccountData: 'Erro ao exportar os dados dos alarmes: {{error}}',
  existingAccountDataRestored: {
    zero: 'Parabéns, todos os dados foram restaurados da cópia de segurança.',
    one: 'Parabéns, todos os dados foram restaurados da cópia de segurança.',
    other: 'Parabéns, todos os dados foram restaurados da cópia de segurança.',
  },
  getAccountDataConfirmation: 'Vamos enviar um ficheiro de texto com todos os seus alarmes para {{email}}.',
  haventReceivedCodeYet: {
    one: 'Ainda não recebeu o código? Pode voltar a pedi-lo dentro de 1 segundo.',
    other: 'Ainda não recebeu o código? Pode voltar a pedi-lo dentro de {{count}} segundos.',
  },
  havingTroubleRegisteringMessage:
    'O Quorel não conseguiu verificar o código após várias tentativas.\n\nPretende saltar o registo e começar a utilizar a aplicação?',
  howCanWeImprove: 'Temos pena de que se vá embora. Como podemos melhorar?',
  incorrectNumber: 'Número incorreto?',
  internalErrorDuringRegistration:
    'Ocorreu um erro interno durante o registo. Tente novamente dentro de alguns minutos',
  internalErrorWhileUpdatingPhoneNumber:
    'Ocorreu um erro interno ao alterar o número de telefone. Tente novamente dentro de alguns minutos',
  invalidQrCodeScanned: 'O código QR lido não é válido.',
  invalidUid: 'Esta conta de utilizador já não existe. O Quorel neste dispositivo foi reposto.',
  unknownAccount:
    'O servidor do Quorel já não conhece a sua conta. Os seus alarmes ainda tocam neste telemóvel. Eliminá-los e começar de novo?',
  loggedInUsingEmail: 'Sessão iniciada com o e-mail {{email}}.',
  loggingOut: 'A terminar sessão.',
  logOut: 'Terminar sessão',
  newTicketReceived:
    'Obrigado por nos escrever. Criámos o pedido n.º {{ticketId}} para acompanhar o seu caso.\n\nResponderemos para o endereço de e-mail que indicou: {{email}}. Se não estiver correto, envie novamente o seu feedback com o endereço certo.\n\nAdicione também {{helpDeskEmail}} aos seus contactos de e-mail para garantir que recebe as nossas respostas. Enviaremos ainda uma notificação aqui quando respondermos ao seu pedido.',
  phoneNumberRequired: 'Número de telefone necessário',
  recaptchaFailed: 'A verificação reCAPTCHA falhou. {{error}}',
  registrationRequired: 'Registo necessário',
  responseReceivedForTicket:
    'Respondemos ao seu pedido n.º {{ticketId}} para: {{email}}. Se a resposta não estiver na caixa de entrada, procure um e-mail de {{helpDeskEmail}} na pasta de spam.',
  scanQrCode: 'Abra {{address}} num navegador e leia o código QR aí mostrado.',
  sendingVerificationCode: 'A enviar o código de verificação para {{formattedMobileNumber}}.',
  sentAccountBackup:
    'Enviámos os dados dos seus alarmes para {{email}}. Se não estiverem na caixa de entrada, procure um e-mail de {{mailServiceEmail}} na pasta de spam.',
  sentAccountData: 'Dados dos alarmes enviados para {{email}}.',
  shareAppMessage:
    'Faço tudo a tempo e horas porque crio lembretes com a aplicação Quorel. Com ela, também nos podemos incluir um ao outro nos nossos lembretes. Recomendo esta aplicação inovadora de alarmes e lembretes. {{downloadLink}}',
  specifyEmailId: 'O endereço de e-mail é obrigatório.',
  specifyFeedback: 'O feedback é obrigatório.',
  specifyProblem: 'A descrição do problema é obrigatória.',
  startNewSession: 'Iniciar nova sessão',
  typeConfirmationStringToDeleteAccount: 'Escreva {{confirmationString}} para eliminar a conta',
  unabeToCreateUserProfile: 'Não é possível configurar uma conta neste momento. Tente novamente dentro de momentos.',
  unableToDeleteAccount: 'Não é possível eliminar a conta. {{error}}',
  unableToRegisterPreVerifiedUser: 'Não é possível registar o utilizador já verificado.',
  unableToRegisterUserWithoutMobileNumber: 'Não é possível concluir a configuração. {{error}}',
  unableToScanCode: 'Não é possível ler o código',
  unableToScanCodeMessage:
    'Ocorreu um problema ao ler o código. Tente novamente. Se os problemas persistirem, escreva-nos na aplicação do telemóvel em "Definições > Feedback".',
  unableToSendVerificationCode: 'Não é possível enviar o código de verificação. {{error}}',
  unableToUpdatePhoneNumber: 'Não é possível alterar o número de telefone: {{error}}. Contacte o apoio técnico.',
  unableToVerifyCode: 'Não é possível verificar o código. {{error}}',
  updateUnsupportedVersion: 'É necessária uma versão atualizada da aplicação para continuar a utilizar o Quorel.',
  uploadingImageToServer: 'A carregar a imagem para o servidor.',
  verificationCodeSent: 'Código de verificação enviado para {{formattedMobileNumber}}.',
  verifyNumberCall: 'Vai receber uma chamada com o código de verificação no número:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Vamos enviar um SMS com o código de verificação para o número:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Olá, {{name}}',
  wrongPassword: 'Palavra-passe errada',

  // First steps
  welcomeAlarmsTitle: 'Vamos começar!',
  welcomeAlarmsMessage: 'Eis alguns alarmes habituais:',
  welcomeToQuorel: 'Bem-vindo ao Quorel',
  appTagline: 'Nunca perca nada',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Ao continuar, aceita os Termos de serviço e a Política de privacidade do Quorel.',
  termsOfService: 'Termos de serviço',
  privacyPolicy: 'Política de privacidade',
  usePreviousBackup: 'Já tenho registo >',
  enterNameAndUploadPhotoForUser: 'Introduza o seu nome abaixo e, se quiser, carregue uma fotografia de perfil',
  enterUserName: 'Introduza o seu nome',
  selectSmallerImage: 'A imagem tem mais de 10 MB. Selecione uma imagem mais pequena.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Confirme o indicativo do país e introduza o seu número de telefone.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Confirme o indicativo do país e introduza o seu novo número de telefone. A sua conta ficará associada a este número depois de concluir a verificação.',
  enterMobileNumber: 'Introduza o seu número',
  verficationCodeInfo: 'Vai receber uma mensagem de texto ou uma chamada com um código de 4 dígitos.',
  carrierChargesMayApply: 'A sua operadora pode cobrar uma tarifa.',
  enterValidMobileNumber: 'Introduza um número de telefone válido para se registar.',
  proceedAnyway: 'Continuar mesmo assim',
  editNumber: 'Editar número',
  editCountryCode: 'Editar indicativo do país',
  phoneNumberAutoFilled: 'O Quorel vai utilizar o número de telefone selecionado da sua conta Google.',

  phoneNumberUpdated: 'Número de telefone alterado.',
  phoneNumberUpdatedMessage:
    'Pode continuar a utilizar a aplicação normalmente. Peça aos seus contactos que atualizem o seu número de telefone na lista telefónica deles.',

  // Verification code
  enterVerificationCode: 'Introduza abaixo o código de 4 dígitos:',
  resendCode: 'Reenviar código',
  didntGetCodeNewUser:
    'Não recebeu o código?\n\nPode voltar a pedi-lo ou saltar o registo por agora. Pode registar-se mais tarde.',
  didntGetCodeExistingUser:
    'Não recebeu o código?\n\nPode voltar a pedi-lo ou cancelar o registo. Pode registar-se mais tarde.',
  didntGetCodeUpdatePhoneNumber: 'Não recebeu o código?\n\nPode voltar a pedi-lo ou tentar novamente mais tarde.',
  sendCodeOnCall: 'Receber o código por chamada',
  sendCodeOnSmsAgain: 'Enviar o código novamente',
  registerLater: 'Saltar registo',
  cancelRegistration: 'Cancelar registo',
  alreadySentCodeAgain:
    'Voltámos a enviar-lhe o código. Se tiver dificuldade em recebê-lo, salte o registo por agora e registe-se mais tarde.',
  sendingCodeOnCall: 'Estamos a ligar-lhe com o código.',
  verifyingCode: 'A verificar o código.',
  verificationCompleted: 'Verificação concluída',
  existingAccountFound: 'Cópia de segurança restaurada',
  noExistingAccountFound: 'Nenhuma cópia de segurança encontrada',
  createdNewAccount: 'Este número de telefone não estava registado no Quorel. Criámos uma nova conta com este número.',
  accountAlreadyExists: 'Conta existente encontrada',
  accountsMerged: 'Encontrámos uma conta já associada a este número de telemóvel. Juntámos as duas contas.',
};
