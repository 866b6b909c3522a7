import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Feedback',
  enterFeedback: 'Como podemos melhorar?',
  describeProblem: 'Descreva o problema',
  emailId: 'Seu endereço de e-mail',
  enterEmailIdForFeedback: 'Para respostas e novidades',
  submit: 'Enviar',
  specifyValidEmailId: 'O endereço de e-mail não é válido.',
  thanksForFeedback: 'Obrigado por nos ajudar a melhorar.',
  updateAppAfterFeedback:
    'Notamos que você está usando uma versão antiga do aplicativo. Atualize-o para ter uma experiência melhor.',

  // About and help
  version: 'Versão',
  updateAvailable: 'Atualização disponível',
  alarmDidntRingHelp: 'Socorro! Meu alarme não tocou',
  resetAlarms: 'Atualizar alarmes',
  resetAlarmsTooltipMessage:
    'Atualize todos os alarmes se eles não se comportarem como esperado, por exemplo, se alarmes excluídos ainda tocarem. Se o problema continuar, conte para nós usando "Relatar problema".',
  resetAlarmsAlert:
    'Todos os alarmes foram atualizados. Se os problemas continuarem, escreva para nós usando "Relatar problema".',
  usingIosFocus: 'Como usar o Foco do iOS',
  onboardingAlarms: 'Alarmes para começar',
  faq: 'Perguntas frequentes',
  howtoVideos: 'Vídeos de instruções',
  tervaniTrademark: 'Quorel é uma marca registrada da Tervani.',
  licensesHeader:
    'O Quorel inclui software licenciado por terceiros. Os créditos e as licenças estão na nossa página de licenças.',
  showLicenses: '> Licenças de terceiros',
  privacyPolicyHeader:
    'Seus dados são seus, e nós nunca os vendemos.\n\nSeus alarmes são vistos pelas pessoas que participam deles e por aquelas a quem você envia um link.\n\nO Quorel lê a agenda do seu telefone para preencher a aba de contatos, para que você encontre as pessoas que conhece, e para nada mais.\n\nA câmera e as fotos são usadas para as imagens que você escolhe para si, para seus grupos e seus alarmes, e para ler o código que conecta um navegador.\n\nCada solicitação aos nossos servidores leva o endereço público do seu telefone e um identificador único. Nós os usamos somente para detectar abusos.\n\nEste é um resumo. Você encontra tudo na nossa política de privacidade:',
  showPrivacyPolicy: '> Política de privacidade',
  termsOfServiceHeader:
    'Ao usar o Quorel, você concorda com os termos de serviço.\n\nO Quorel serve para alarmes pessoais e de grupo, para que você e as pessoas ao seu redor nunca percam um evento.\n\nUse o Quorel somente se concordar com os termos. Eles estão aqui:',
  showTermsOfService: '> Termos de serviço',

  // Taking the alarms along
  getAccountData: 'Exportar dados dos alarmes',
  getAccountDataPrompt:
    'Informe um endereço de e-mail para onde enviaremos um arquivo de texto com todos os seus alarmes.',
  sendingAccountData: 'Exportando os dados dos alarmes...',
  accountDataMailSubject: 'Seus alarmes',
  accountDataMailText: 'O arquivo contém todos os seus alarmes.',

  // When alarms do not ring
  troubleshootingHelperText:
    'As configurações a seguir podem estar impedindo que os alarmes toquem como esperado. Confira essas configurações.',
  autoStartSetting: 'Início automático',
  autoStartSettingHelperText:
    'Se o seu telefone tiver uma configuração de início automático, certifique-se de que ela esteja ativada para o Quorel.',
  drawOverOtherApps: 'Sobrepor a outros aplicativos',
  drawOverOtherAppsHelperText: 'Permitir que o Quorel mostre os alarmes por cima de tudo',
  batteryOptimization: 'Otimização da bateria',
  batteryOptimizationHelperText: 'Desativar a otimização da bateria para o Quorel',
  dndAccess: 'Acesso ao Não perturbe',
  dndHelperText: 'Permitir que o Quorel toque os alarmes quando o telefone estiver no modo Não perturbe.',
  getMoreHelpText: 'Ainda com problemas?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Veja novidades sobre atualizações do aplicativo, dicas de uso, próximos recursos e as principais avaliações. Lá você também pode conversar com a equipe do Quorel.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Carregando as notas da versão. Verifique se você está conectado à internet.',
  currentRelease: '(instalada)',
};
