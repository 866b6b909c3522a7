import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Sua conta foi excluída.',
  activeWebSession:
    'Você já tem uma sessão ativa na web. Você pode sair dela ou iniciar uma nova sessão.\n\nAo iniciar uma nova sessão, você sairá automaticamente da sessão ativa no momento.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Você instalou o Quorel em outro dispositivo usando o mesmo número. O aplicativo neste dispositivo foi redefinido.',
  authenticatingWithServer: 'Conectando...',
  browser: 'Navegador: {{name}}',
  cantContinueWithRegistrationWhenOffline: 'Não é possível continuar o registro porque o dispositivo está off-line.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Não é possível continuar o registro porque o dispositivo está off-line. Verifique se você está conectado à internet.',
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    'Não é possível alterar o número de telefone porque o dispositivo está off-line.',
  cantEditProfile: 'Não é possível editar o perfil',
  cantSaveProfile: 'Não é possível salvar o perfil',
  cantSendFeedback: 'Não é possível enviar o feedback',
  cantSendVerificationCode: 'Não é possível enviar o código de verificação',
  cantSubmitProblem: 'Não é possível relatar o problema',
  changesNeverArrived: 'As últimas alterações nestes alarmes não chegaram à sua conta:\n\n{{alarmNames}}',
  checkingConnection: 'Verificando a conexão',
  closedAt: 'Encerrado em {{dateTimeString}}',
  confirmWebSessionLogout:
    'Você sairá da sua sessão atual na web. Para iniciar uma nova sessão, escaneie o código novamente.',
  creatingUserProfile: 'Configurando...',
  deleteAccountWarningHeader: 'Atenção: esta ação é irreversível. Ao excluir sua conta:',
  deleteAccountDeleteAlarms: '• Todos os alarmes que você criou serão excluídos',
  deleteAccountDeleteRecipientAlarms: '• Todos os Alarmes Buddy em que você é o beneficiário serão excluídos',
  deleteAccountRemoveFromGroups: '• Você será removido de todos os grupos',
  deleteAccountWarningFooter:
    'Se você está trocando de telefone, basta instalar o aplicativo no novo telefone e se registrar com o mesmo número. Depois, pode remover o aplicativo deste telefone.\n\nDepois de excluir sua conta, não será possível restaurá-la.',
  deletingAccount: 'Excluindo sua conta',
  deletingImageFromServer: 'Excluindo a imagem do servidor',
  deviceAlreadyRegistered: 'Este número de telefone já foi verificado neste dispositivo.',
  deviceOs: 'Dispositivo: {{name}}',
  errorSendingAccountData: 'Erro ao exportar os dados dos alarmes: {{error}}',
  existingAccountDataRestored: {
    zero: 'Parabéns, todos os dados foram restaurados do backup.',
    one: 'Parabéns, todos os dados foram restaurados do backup.',
    other: 'Parabéns, todos os dados foram restaurados do backup.',
  },
  getAccountDataConfirmation: 'Enviaremos um arquivo de texto com todos os seus alarmes para {{email}}.',
  haventReceivedCodeYet: {
    one: 'Ainda não recebeu o código? Você pode solicitá-lo novamente em 1 segundo.',
    other: 'Ainda não recebeu o código? Você pode solicitá-lo novamente em {{count}} segundos.',
  },
  havingTroubleRegisteringMessage:
    'O Quorel não conseguiu verificar o código após várias tentativas.\n\nVocê quer pular o registro e começar a usar o aplicativo?',
  howCanWeImprove: 'É uma pena ver você partir. Como podemos melhorar?',
  incorrectNumber: 'Número incorreto?',
  internalErrorDuringRegistration: 'Ocorreu um erro interno durante o registro. Tente novamente em alguns minutos',
  internalErrorWhileUpdatingPhoneNumber:
    'Ocorreu um erro interno ao alterar o número de telefone. Tente novamente em alguns minutos',
  invalidQrCodeScanned: 'O código QR escaneado não é válido.',
  invalidUid: 'Esta conta de usuário não existe mais. O Quorel neste dispositivo foi redefinido.',
  unknownAccount:
    'O servidor do Quorel não conhece mais sua conta. Seus alarmes ainda tocam neste telefone. Excluí-los e começar de novo?',
  loggedInUsingEmail: 'Conectado com o e-mail {{email}}.',
  loggingOut: 'Saindo.',
  logOut: 'Sair',
  newTicketReceived:
    'Obrigado por escrever para nós. Criamos o chamado #{{ticketId}} para acompanhar sua solicitação.\n\nResponderemos no endereço de e-mail que você informou: {{email}}. Se ele não estiver correto, envie seu feedback novamente com o endereço certo.\n\nAdicione também {{helpDeskEmail}} aos seus contatos de e-mail para receber nossas respostas. Enviaremos ainda uma notificação aqui quando respondermos à sua solicitação.',
  phoneNumberRequired: 'Número de telefone necessário',
  recaptchaFailed: 'A verificação do reCAPTCHA falhou. {{error}}',
  registrationRequired: 'Registro necessário',
  responseReceivedForTicket:
    'Respondemos ao seu chamado #{{ticketId}} em: {{email}}. Se a resposta não estiver na caixa de entrada, procure um e-mail de {{helpDeskEmail}} na pasta de spam.',
  scanQrCode: 'Abra {{address}} em um navegador e escaneie o código QR que aparece lá.',
  sendingVerificationCode: 'Enviando o código de verificação para {{formattedMobileNumber}}.',
  sentAccountBackup:
    'Enviamos os dados dos seus alarmes para {{email}}. Se não estiverem na caixa de entrada, procure um e-mail de {{mailServiceEmail}} na pasta de spam.',
  sentAccountData: 'Dados dos alarmes enviados para {{email}}.',
  shareAppMessage:
    'Faço tudo na hora certa criando lembretes no aplicativo Quorel. Com ele, também podemos incluir um ao outro nos nossos lembretes. Recomendo baixar este aplicativo inovador de alarmes e lembretes. {{downloadLink}}',
  specifyEmailId: 'O endereço de e-mail é obrigatório.',
  specifyFeedback: 'O feedback é obrigatório.',
  specifyProblem: 'A descrição do problema é obrigatória.',
  startNewSession: 'Iniciar nova sessão',
  typeConfirmationStringToDeleteAccount: 'Digite {{confirmationString}} para excluir sua conta',
  unabeToCreateUserProfile: 'Não é possível configurar uma conta no momento. Tente novamente em instantes.',
  unableToDeleteAccount: 'Não é possível excluir a conta. {{error}}',
  unableToRegisterPreVerifiedUser: 'Não é possível registrar o usuário já verificado.',
  unableToRegisterUserWithoutMobileNumber: 'Não é possível concluir a configuração. {{error}}',
  unableToScanCode: 'Não é possível escanear o código',
  unableToScanCodeMessage:
    'Houve um problema ao escanear o código. Tente novamente. Se os problemas continuarem, escreva para nós pelo aplicativo em "Configurações > Feedback".',
  unableToSendVerificationCode: 'Não é possível enviar o código de verificação. {{error}}',
  unableToUpdatePhoneNumber: 'Não é possível alterar o número de telefone: {{error}}. Entre em contato com o suporte.',
  unableToVerifyCode: 'Não é possível verificar o código. {{error}}',
  updateUnsupportedVersion: 'É necessária uma versão atualizada do aplicativo para continuar usando o Quorel.',
  uploadingImageToServer: 'Enviando a imagem para o servidor.',
  verificationCodeSent: 'Código de verificação enviado para {{formattedMobileNumber}}.',
  verifyNumberCall: 'Você receberá uma ligação com o código de verificação no número:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Enviaremos um SMS com o código de verificação para o número:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Olá, {{name}}',
  wrongPassword: 'Senha incorreta',

  // First steps
  welcomeAlarmsTitle: 'Vamos começar!',
  welcomeAlarmsMessage: 'Aqui estão alguns alarmes comuns:',
  welcomeToQuorel: 'Boas-vindas ao Quorel',
  appTagline: 'Nunca perca nada',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Ao continuar, você aceita os Termos de serviço e a Política de privacidade do Quorel.',
  termsOfService: 'Termos de serviço',
  privacyPolicy: 'Política de privacidade',
  usePreviousBackup: 'Já tenho registro >',
  enterNameAndUploadPhotoForUser: 'Digite seu nome abaixo e, se quiser, envie uma foto de perfil',
  enterUserName: 'Digite seu nome',
  selectSmallerImage: 'A imagem tem mais de 10 MB. Selecione uma imagem menor.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Confirme o código do país e digite seu número de telefone.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Confirme o código do país e digite seu novo número de telefone. Sua conta será vinculada a esse número depois que você concluir a verificação.',
  enterMobileNumber: 'Digite seu número',
  verficationCodeInfo: 'Você receberá uma mensagem de texto ou uma ligação com um código de 4 dígitos.',
  carrierChargesMayApply: 'Sua operadora pode cobrar tarifas.',
  enterValidMobileNumber: 'Digite um número de telefone válido para se registrar.',
  proceedAnyway: 'Continuar assim mesmo',
  editNumber: 'Editar número',
  editCountryCode: 'Editar código do país',
  phoneNumberAutoFilled: 'O Quorel usará o número de telefone selecionado na sua conta do Google.',

  phoneNumberUpdated: 'Número de telefone alterado.',
  phoneNumberUpdatedMessage:
    'Você pode usar o aplicativo normalmente. Peça aos seus contatos que atualizem seu número de telefone na agenda deles.',

  // Verification code
  enterVerificationCode: 'Digite o código de 4 dígitos abaixo:',
  resendCode: 'Reenviar código',
  didntGetCodeNewUser:
    'Não recebeu o código?\n\nVocê pode solicitá-lo novamente ou pular o registro por enquanto. Você pode se registrar mais tarde.',
  didntGetCodeExistingUser:
    'Não recebeu o código?\n\nVocê pode solicitá-lo novamente ou cancelar o registro. Você pode se registrar mais tarde.',
  didntGetCodeUpdatePhoneNumber: 'Não recebeu o código?\n\nVocê pode solicitá-lo novamente ou tentar mais tarde.',
  sendCodeOnCall: 'Receber o código por ligação',
  sendCodeOnSmsAgain: 'Enviar o código novamente',
  registerLater: 'Pular registro',
  cancelRegistration: 'Cancelar registro',
  alreadySentCodeAgain:
    'Reenviamos o código para você. Se estiver com dificuldade para recebê-lo, pule o registro por enquanto e registre-se mais tarde.',
  sendingCodeOnCall: 'Ligando para você com o código.',
  verifyingCode: 'Verificando o código.',
  verificationCompleted: 'Verificação concluída',
  existingAccountFound: 'Backup restaurado',
  noExistingAccountFound: 'Nenhum backup encontrado',
  createdNewAccount: 'Este número de telefone ainda não estava registrado no Quorel. Criamos uma nova conta com ele.',
  accountAlreadyExists: 'Conta existente encontrada',
  accountsMerged: 'Encontramos uma conta existente associada a este número de telefone. Juntamos as duas contas.',
};
