import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Feedback',
  enterFeedback: 'Como podemos melhorar?',
  describeProblem: 'Descreva o problema',
  emailId: 'O seu endereço de e-mail',
  enterEmailIdForFeedback: 'Para respostas e novidades',
  submit: 'Submeter',
  specifyValidEmailId: 'O endereço de e-mail não é válido.',
  thanksForFeedback: 'Obrigado por nos ajudar a melhorar.',
  updateAppAfterFeedback:
    'Reparámos que está a utilizar uma versão antiga da aplicação. Atualize-a para uma melhor experiência.',

  // About and help
  version: 'Versão',
  updateAvailable: 'Atualização disponível',
  alarmDidntRingHelp: 'Ajuda! O meu alarme não tocou',
  resetAlarms: 'Atualizar alarmes',
  resetAlarmsTooltipMessage:
    'Atualize todos os alarmes se não se comportarem como esperado, por exemplo, se alarmes eliminados continuarem a tocar. Se o problema persistir, fale-nos dele em "Comunicar problema".',
  resetAlarmsAlert:
    'Todos os alarmes foram atualizados. Se os problemas persistirem, escreva-nos através de "Comunicar problema".',
  usingIosFocus: 'Utilizar a Concentração do iOS',
  onboardingAlarms: 'Alarmes para começar',
  faq: 'Perguntas frequentes',
  howtoVideos: 'Vídeos explicativos',
  tervaniTrademark: 'Quorel é uma marca registada da Tervani.',
  licensesHeader:
    'O Quorel inclui software licenciado por terceiros. As atribuições e as licenças estão na nossa página de licenças.',
  showLicenses: '> Licenças de terceiros',
  privacyPolicyHeader:
    'Os seus dados são seus, e nunca os vendemos.\n\nOs seus alarmes são vistos pelas pessoas que neles participam e por aquelas a quem envia uma ligação.\n\nO Quorel lê a lista telefónica do telemóvel para preencher o separador dos contactos, de modo a que encontre as pessoas que conhece, e para mais nada.\n\nA câmara e as fotografias são utilizadas para as imagens que escolhe para si, para os seus grupos e para os seus alarmes, e para ler o código que inicia sessão num navegador.\n\nCada pedido aos nossos servidores leva o endereço público do seu telemóvel e um identificador único. Utilizamo-los apenas para detetar abusos.\n\nIsto é um resumo. Encontra tudo na nossa política de privacidade:',
  showPrivacyPolicy: '> Política de privacidade',
  termsOfServiceHeader:
    'Ao utilizar o Quorel, aceita os respetivos termos de serviço.\n\nO Quorel destina-se a alarmes pessoais e de grupo, para que nem o utilizador nem as pessoas à sua volta percam um evento.\n\nUtilize o Quorel apenas se aceitar os termos. Encontra-os aqui:',
  showTermsOfService: '> Termos de serviço',

  // Taking the alarms along
  getAccountData: 'Exportar dados dos alarmes',
  getAccountDataPrompt:
    'Indique um endereço de e-mail para onde enviaremos um ficheiro de texto com todos os seus alarmes.',
  sendingAccountData: 'A exportar os dados dos alarmes...',
  accountDataMailSubject: 'Os seus alarmes',
  accountDataMailText: 'O ficheiro contém todos os seus alarmes.',

  // When alarms do not ring
  troubleshootingHelperText:
    'As definições seguintes podem estar a impedir que os alarmes toquem como esperado. Reveja estas definições.',
  autoStartSetting: 'Arranque automático',
  autoStartSettingHelperText:
    'Se o seu telemóvel tiver uma definição de arranque automático, certifique-se de que está ativada para o Quorel.',
  drawOverOtherApps: 'Sobrepor a outras aplicações',
  drawOverOtherAppsHelperText: 'Permitir que o Quorel mostre os alarmes por cima de tudo',
  batteryOptimization: 'Otimização da bateria',
  batteryOptimizationHelperText: 'Desativar a otimização da bateria para o Quorel',
  dndAccess: 'Acesso a Não incomodar',
  dndHelperText: 'Permitir que o Quorel toque os alarmes quando o telemóvel está em Não incomodar.',
  getMoreHelpText: 'Ainda tem problemas?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Veja novidades sobre atualizações, sugestões de utilização, funcionalidades futuras e as principais críticas à aplicação. Também pode falar aí com a equipa do Quorel.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'A carregar as notas da versão. Certifique-se de que está ligado à internet.',
  currentRelease: '(instalada)',
};
