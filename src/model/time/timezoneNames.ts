/**
 * The zones of the time-zone database (release 2026d) under all their names, with the abbreviations that it gives
 * them, by offset in minutes east of UTC. Platforms know neither for sure: their lists leave names out and their
 * abbreviations depend on the language. An offset without an entry is written as digits, as the database does.
 */
export const timezones: readonly { abbreviations: Readonly<Record<number, string>>; names: readonly string[] }[] = [
  { abbreviations: { [-660]: 'SST' }, names: ['Pacific/Midway', 'Pacific/Pago_Pago', 'Pacific/Samoa', 'US/Samoa'] },
  { abbreviations: { [-600]: 'HST' }, names: ['HST', 'Pacific/Honolulu', 'Pacific/Johnston', 'US/Hawaii'] },
  { abbreviations: { [-600]: 'HST', [-540]: 'HDT' }, names: ['America/Adak', 'America/Atka', 'US/Aleutian'] },
  {
    abbreviations: { [-540]: 'AKST', [-480]: 'AKDT' },
    names: [
      'America/Anchorage', 'America/Juneau', 'America/Metlakatla', 'America/Nome', 'America/Sitka', 'America/Yakutat',
      'US/Alaska',
    ],
  },
  {
    abbreviations: { [-480]: 'PST', [-420]: 'MST' },
    names: [
      'America/Dawson', 'America/Vancouver', 'America/Whitehorse', 'Canada/Pacific', 'Canada/Yukon',
    ],
  },
  {
    abbreviations: { [-480]: 'PST', [-420]: 'PDT' },
    names: [
      'America/Ensenada', 'America/Los_Angeles', 'America/Santa_Isabel', 'America/Tijuana', 'Mexico/BajaNorte',
      'PST8PDT', 'US/Pacific',
    ],
  },
  {
    abbreviations: { [-420]: 'MST' },
    names: [
      'America/Creston', 'America/Dawson_Creek', 'America/Fort_Nelson', 'America/Hermosillo', 'America/Phoenix', 'MST',
      'US/Arizona',
    ],
  },
  {
    abbreviations: { [-420]: 'MST', [-360]: 'CST' },
    names: [
      'America/Chihuahua', 'America/Edmonton', 'America/Inuvik', 'America/Yellowknife', 'Canada/Mountain',
    ],
  },
  { abbreviations: { [-420]: 'MST', [-360]: 'CST', [-300]: 'CDT' }, names: ['America/Ojinaga'] },
  {
    abbreviations: { [-420]: 'MST', [-360]: 'MDT' },
    names: [
      'America/Boise', 'America/Cambridge_Bay', 'America/Ciudad_Juarez', 'America/Denver', 'America/Mazatlan',
      'America/Shiprock', 'MST7MDT', 'Mexico/BajaSur', 'Navajo', 'US/Mountain',
    ],
  },
  {
    abbreviations: { [-360]: 'CST' },
    names: [
      'America/Belize', 'America/Costa_Rica', 'America/El_Salvador', 'America/Guatemala', 'America/Managua',
      'America/Regina', 'America/Swift_Current', 'America/Tegucigalpa', 'Canada/Saskatchewan',
    ],
  },
  {
    abbreviations: { [-360]: 'CST', [-300]: 'CDT' },
    names: [
      'America/Bahia_Banderas', 'America/Chicago', 'America/Indiana/Knox', 'America/Indiana/Tell_City',
      'America/Knox_IN', 'America/Matamoros', 'America/Menominee', 'America/Merida', 'America/Mexico_City',
      'America/Monterrey', 'America/North_Dakota/Beulah', 'America/North_Dakota/Center',
      'America/North_Dakota/New_Salem', 'America/Rainy_River', 'America/Rankin_Inlet', 'America/Resolute',
      'America/Winnipeg', 'CST6CDT', 'Canada/Central', 'Mexico/General', 'US/Central', 'US/Indiana-Starke',
    ],
  },
  { abbreviations: { [-300]: 'CST', [-240]: 'CDT' }, names: ['America/Havana', 'Cuba'] },
  {
    abbreviations: { [-300]: 'EST' },
    names: [
      'America/Atikokan', 'America/Cancun', 'America/Cayman', 'America/Coral_Harbour', 'America/Jamaica',
      'America/Panama', 'EST', 'Jamaica',
    ],
  },
  {
    abbreviations: { [-300]: 'EST', [-240]: 'EDT' },
    names: [
      'America/Detroit', 'America/Fort_Wayne', 'America/Grand_Turk', 'America/Indiana/Indianapolis',
      'America/Indiana/Marengo', 'America/Indiana/Petersburg', 'America/Indiana/Vevay', 'America/Indiana/Vincennes',
      'America/Indiana/Winamac', 'America/Indianapolis', 'America/Iqaluit', 'America/Kentucky/Louisville',
      'America/Kentucky/Monticello', 'America/Louisville', 'America/Montreal', 'America/Nassau', 'America/New_York',
      'America/Nipigon', 'America/Pangnirtung', 'America/Port-au-Prince', 'America/Thunder_Bay', 'America/Toronto',
      'Canada/Eastern', 'EST5EDT', 'US/East-Indiana', 'US/Eastern', 'US/Michigan',
    ],
  },
  {
    abbreviations: { [-240]: 'AST' },
    names: [
      'America/Anguilla', 'America/Antigua', 'America/Aruba', 'America/Barbados', 'America/Blanc-Sablon',
      'America/Curacao', 'America/Dominica', 'America/Grenada', 'America/Guadeloupe', 'America/Kralendijk',
      'America/Lower_Princes', 'America/Marigot', 'America/Martinique', 'America/Montserrat', 'America/Port_of_Spain',
      'America/Puerto_Rico', 'America/Santo_Domingo', 'America/St_Barthelemy', 'America/St_Kitts', 'America/St_Lucia',
      'America/St_Thomas', 'America/St_Vincent', 'America/Tortola', 'America/Virgin',
    ],
  },
  {
    abbreviations: { [-240]: 'AST', [-180]: 'ADT' },
    names: [
      'America/Glace_Bay', 'America/Goose_Bay', 'America/Halifax', 'America/Moncton', 'America/Thule',
      'Atlantic/Bermuda', 'Canada/Atlantic',
    ],
  },
  { abbreviations: { [-210]: 'NST', [-150]: 'NDT' }, names: ['America/St_Johns', 'Canada/Newfoundland'] },
  {
    abbreviations: { 0: 'GMT' },
    names: [
      'Africa/Abidjan', 'Africa/Accra', 'Africa/Bamako', 'Africa/Banjul', 'Africa/Bissau', 'Africa/Conakry',
      'Africa/Dakar', 'Africa/Freetown', 'Africa/Lome', 'Africa/Monrovia', 'Africa/Nouakchott', 'Africa/Ouagadougou',
      'Africa/Timbuktu', 'America/Danmarkshavn', 'Atlantic/Reykjavik', 'Atlantic/St_Helena', 'Etc/GMT', 'Etc/GMT+0',
      'Etc/GMT-0', 'Etc/GMT0', 'Etc/Greenwich', 'GMT', 'GMT+0', 'GMT-0', 'GMT0', 'Greenwich', 'Iceland',
    ],
  },
  {
    abbreviations: { 0: 'GMT', 60: 'BST' },
    names: [
      'Europe/Belfast', 'Europe/Guernsey', 'Europe/Isle_of_Man', 'Europe/Jersey', 'Europe/London', 'GB', 'GB-Eire',
    ],
  },
  { abbreviations: { 0: 'GMT', 60: 'IST' }, names: ['Eire', 'Europe/Dublin'] },
  { abbreviations: { 0: 'GMT', 60: 'WAT' }, names: ['Africa/Sao_Tome'] },
  {
    abbreviations: { 0: 'UTC' },
    names: [
      'Etc/UCT', 'Etc/UTC', 'Etc/Universal', 'Etc/Zulu', 'UCT', 'UTC', 'Universal', 'Zulu',
    ],
  },
  {
    abbreviations: { 0: 'WET', 60: 'WEST' },
    names: [
      'Atlantic/Canary', 'Atlantic/Faeroe', 'Atlantic/Faroe', 'Atlantic/Madeira', 'Europe/Lisbon', 'Portugal', 'WET',
    ],
  },
  { abbreviations: { 60: 'CET' }, names: ['Africa/Algiers', 'Africa/Tunis'] },
  {
    abbreviations: { 60: 'CET', 120: 'CEST' },
    names: [
      'Africa/Ceuta', 'Arctic/Longyearbyen', 'Atlantic/Jan_Mayen', 'CET', 'Europe/Amsterdam', 'Europe/Andorra',
      'Europe/Belgrade', 'Europe/Berlin', 'Europe/Bratislava', 'Europe/Brussels', 'Europe/Budapest', 'Europe/Busingen',
      'Europe/Copenhagen', 'Europe/Gibraltar', 'Europe/Ljubljana', 'Europe/Luxembourg', 'Europe/Madrid', 'Europe/Malta',
      'Europe/Monaco', 'Europe/Oslo', 'Europe/Paris', 'Europe/Podgorica', 'Europe/Prague', 'Europe/Rome',
      'Europe/San_Marino', 'Europe/Sarajevo', 'Europe/Skopje', 'Europe/Stockholm', 'Europe/Tirane', 'Europe/Vaduz',
      'Europe/Vatican', 'Europe/Vienna', 'Europe/Warsaw', 'Europe/Zagreb', 'Europe/Zurich', 'MET', 'Poland',
    ],
  },
  {
    abbreviations: { 60: 'WAT' },
    names: [
      'Africa/Bangui', 'Africa/Brazzaville', 'Africa/Douala', 'Africa/Kinshasa', 'Africa/Lagos', 'Africa/Libreville',
      'Africa/Luanda', 'Africa/Malabo', 'Africa/Ndjamena', 'Africa/Niamey', 'Africa/Porto-Novo',
    ],
  },
  { abbreviations: { 60: 'WAT', 120: 'CAT' }, names: ['Africa/Windhoek'] },
  {
    abbreviations: { 120: 'CAT' },
    names: [
      'Africa/Blantyre', 'Africa/Bujumbura', 'Africa/Gaborone', 'Africa/Harare', 'Africa/Kigali', 'Africa/Lubumbashi',
      'Africa/Lusaka', 'Africa/Maputo',
    ],
  },
  { abbreviations: { 120: 'CAT', 180: 'EAT' }, names: ['Africa/Juba', 'Africa/Khartoum'] },
  { abbreviations: { 120: 'EET' }, names: ['Africa/Tripoli', 'Europe/Kaliningrad', 'Libya'] },
  {
    abbreviations: { 120: 'EET', 180: 'EEST' },
    names: [
      'Africa/Cairo', 'Asia/Amman', 'Asia/Beirut', 'Asia/Damascus', 'Asia/Famagusta', 'Asia/Gaza', 'Asia/Hebron',
      'Asia/Istanbul', 'Asia/Nicosia', 'EET', 'Egypt', 'Europe/Athens', 'Europe/Bucharest', 'Europe/Chisinau',
      'Europe/Helsinki', 'Europe/Istanbul', 'Europe/Kiev', 'Europe/Kyiv', 'Europe/Mariehamn', 'Europe/Nicosia',
      'Europe/Riga', 'Europe/Sofia', 'Europe/Tallinn', 'Europe/Tiraspol', 'Europe/Uzhgorod', 'Europe/Vilnius',
      'Europe/Zaporozhye', 'Turkey',
    ],
  },
  { abbreviations: { 120: 'IST', 180: 'IDT' }, names: ['Asia/Jerusalem', 'Asia/Tel_Aviv', 'Israel'] },
  { abbreviations: { 120: 'SAST' }, names: ['Africa/Johannesburg', 'Africa/Maseru', 'Africa/Mbabane'] },
  {
    abbreviations: { 180: 'EAT' },
    names: [
      'Africa/Addis_Ababa', 'Africa/Asmara', 'Africa/Asmera', 'Africa/Dar_es_Salaam', 'Africa/Djibouti',
      'Africa/Kampala', 'Africa/Mogadishu', 'Africa/Nairobi', 'Indian/Antananarivo', 'Indian/Comoro', 'Indian/Mayotte',
    ],
  },
  {
    abbreviations: { 180: 'MSK' },
    names: [
      'Europe/Kirov', 'Europe/Moscow', 'Europe/Simferopol', 'Europe/Volgograd', 'W-SU',
    ],
  },
  { abbreviations: { 300: 'PKT' }, names: ['Asia/Karachi'] },
  { abbreviations: { 330: 'IST' }, names: ['Asia/Calcutta', 'Asia/Kolkata'] },
  { abbreviations: { 420: 'WIB' }, names: ['Asia/Jakarta', 'Asia/Pontianak'] },
  { abbreviations: { 480: 'AWST' }, names: ['Australia/Perth', 'Australia/West'] },
  {
    abbreviations: { 480: 'CST' },
    names: [
      'Asia/Chongqing', 'Asia/Chungking', 'Asia/Harbin', 'Asia/Macao', 'Asia/Macau', 'Asia/Shanghai', 'Asia/Taipei',
      'PRC', 'ROC',
    ],
  },
  { abbreviations: { 480: 'HKT' }, names: ['Asia/Hong_Kong', 'Hongkong'] },
  { abbreviations: { 480: 'PST' }, names: ['Asia/Manila'] },
  { abbreviations: { 480: 'WITA' }, names: ['Asia/Makassar', 'Asia/Ujung_Pandang'] },
  { abbreviations: { 510: 'KST', 540: 'KST' }, names: ['Asia/Pyongyang'] },
  { abbreviations: { 540: 'JST' }, names: ['Asia/Tokyo', 'Japan'] },
  { abbreviations: { 540: 'KST' }, names: ['Asia/Seoul', 'ROK'] },
  { abbreviations: { 540: 'WIT' }, names: ['Asia/Jayapura'] },
  { abbreviations: { 570: 'ACST' }, names: ['Australia/Darwin', 'Australia/North'] },
  {
    abbreviations: { 570: 'ACST', 630: 'ACDT' },
    names: [
      'Australia/Adelaide', 'Australia/Broken_Hill', 'Australia/South', 'Australia/Yancowinna',
    ],
  },
  { abbreviations: { 600: 'AEST' }, names: ['Australia/Brisbane', 'Australia/Lindeman', 'Australia/Queensland'] },
  {
    abbreviations: { 600: 'AEST', 660: 'AEDT' },
    names: [
      'Antarctica/Macquarie', 'Australia/ACT', 'Australia/Canberra', 'Australia/Currie', 'Australia/Hobart',
      'Australia/Melbourne', 'Australia/NSW', 'Australia/Sydney', 'Australia/Tasmania', 'Australia/Victoria',
    ],
  },
  { abbreviations: { 600: 'ChST' }, names: ['Pacific/Guam', 'Pacific/Saipan'] },
  {
    abbreviations: { 720: 'NZST', 780: 'NZDT' },
    names: [
      'Antarctica/McMurdo', 'Antarctica/South_Pole', 'NZ', 'Pacific/Auckland',
    ],
  },
  {
    abbreviations: {},
    names: [
      'Africa/Casablanca', 'Africa/El_Aaiun', 'America/Araguaina', 'America/Argentina/Buenos_Aires',
      'America/Argentina/Catamarca', 'America/Argentina/ComodRivadavia', 'America/Argentina/Cordoba',
      'America/Argentina/Jujuy', 'America/Argentina/La_Rioja', 'America/Argentina/Mendoza',
      'America/Argentina/Rio_Gallegos', 'America/Argentina/Salta', 'America/Argentina/San_Juan',
      'America/Argentina/San_Luis', 'America/Argentina/Tucuman', 'America/Argentina/Ushuaia', 'America/Asuncion',
      'America/Bahia', 'America/Belem', 'America/Boa_Vista', 'America/Bogota', 'America/Buenos_Aires',
      'America/Campo_Grande', 'America/Caracas', 'America/Catamarca', 'America/Cayenne', 'America/Cordoba',
      'America/Coyhaique', 'America/Cuiaba', 'America/Eirunepe', 'America/Fortaleza', 'America/Godthab',
      'America/Guayaquil', 'America/Guyana', 'America/Jujuy', 'America/La_Paz', 'America/Lima', 'America/Maceio',
      'America/Manaus', 'America/Mendoza', 'America/Miquelon', 'America/Montevideo', 'America/Noronha', 'America/Nuuk',
      'America/Paramaribo', 'America/Porto_Acre', 'America/Porto_Velho', 'America/Punta_Arenas', 'America/Recife',
      'America/Rio_Branco', 'America/Rosario', 'America/Santarem', 'America/Santiago', 'America/Sao_Paulo',
      'America/Scoresbysund', 'Antarctica/Casey', 'Antarctica/Davis', 'Antarctica/DumontDUrville', 'Antarctica/Mawson',
      'Antarctica/Palmer', 'Antarctica/Rothera', 'Antarctica/Syowa', 'Antarctica/Troll', 'Antarctica/Vostok',
      'Asia/Aden', 'Asia/Almaty', 'Asia/Anadyr', 'Asia/Aqtau', 'Asia/Aqtobe', 'Asia/Ashgabat', 'Asia/Ashkhabad',
      'Asia/Atyrau', 'Asia/Baghdad', 'Asia/Bahrain', 'Asia/Baku', 'Asia/Bangkok', 'Asia/Barnaul', 'Asia/Bishkek',
      'Asia/Brunei', 'Asia/Chita', 'Asia/Choibalsan', 'Asia/Colombo', 'Asia/Dacca', 'Asia/Dhaka', 'Asia/Dili',
      'Asia/Dubai', 'Asia/Dushanbe', 'Asia/Ho_Chi_Minh', 'Asia/Hovd', 'Asia/Irkutsk', 'Asia/Kabul', 'Asia/Kamchatka',
      'Asia/Kashgar', 'Asia/Kathmandu', 'Asia/Katmandu', 'Asia/Khandyga', 'Asia/Krasnoyarsk', 'Asia/Kuala_Lumpur',
      'Asia/Kuching', 'Asia/Kuwait', 'Asia/Magadan', 'Asia/Muscat', 'Asia/Novokuznetsk', 'Asia/Novosibirsk',
      'Asia/Omsk', 'Asia/Oral', 'Asia/Phnom_Penh', 'Asia/Qatar', 'Asia/Qostanay', 'Asia/Qyzylorda', 'Asia/Rangoon',
      'Asia/Riyadh', 'Asia/Saigon', 'Asia/Sakhalin', 'Asia/Samarkand', 'Asia/Singapore', 'Asia/Srednekolymsk',
      'Asia/Tashkent', 'Asia/Tbilisi', 'Asia/Tehran', 'Asia/Thimbu', 'Asia/Thimphu', 'Asia/Tomsk', 'Asia/Ulaanbaatar',
      'Asia/Ulan_Bator', 'Asia/Urumqi', 'Asia/Ust-Nera', 'Asia/Vientiane', 'Asia/Vladivostok', 'Asia/Yakutsk',
      'Asia/Yangon', 'Asia/Yekaterinburg', 'Asia/Yerevan', 'Atlantic/Azores', 'Atlantic/Cape_Verde',
      'Atlantic/South_Georgia', 'Atlantic/Stanley', 'Australia/Eucla', 'Australia/LHI', 'Australia/Lord_Howe',
      'Brazil/Acre', 'Brazil/DeNoronha', 'Brazil/East', 'Brazil/West', 'Chile/Continental', 'Chile/EasterIsland',
      'Etc/GMT+1', 'Etc/GMT+10', 'Etc/GMT+11', 'Etc/GMT+12', 'Etc/GMT+2', 'Etc/GMT+3', 'Etc/GMT+4', 'Etc/GMT+5',
      'Etc/GMT+6', 'Etc/GMT+7', 'Etc/GMT+8', 'Etc/GMT+9', 'Etc/GMT-1', 'Etc/GMT-10', 'Etc/GMT-11', 'Etc/GMT-12',
      'Etc/GMT-13', 'Etc/GMT-14', 'Etc/GMT-2', 'Etc/GMT-3', 'Etc/GMT-4', 'Etc/GMT-5', 'Etc/GMT-6', 'Etc/GMT-7',
      'Etc/GMT-8', 'Etc/GMT-9', 'Europe/Astrakhan', 'Europe/Minsk', 'Europe/Samara', 'Europe/Saratov',
      'Europe/Ulyanovsk', 'Indian/Chagos', 'Indian/Christmas', 'Indian/Cocos', 'Indian/Kerguelen', 'Indian/Mahe',
      'Indian/Maldives', 'Indian/Mauritius', 'Indian/Reunion', 'Iran', 'Kwajalein', 'NZ-CHAT', 'Pacific/Apia',
      'Pacific/Bougainville', 'Pacific/Chatham', 'Pacific/Chuuk', 'Pacific/Easter', 'Pacific/Efate',
      'Pacific/Enderbury', 'Pacific/Fakaofo', 'Pacific/Fiji', 'Pacific/Funafuti', 'Pacific/Galapagos',
      'Pacific/Gambier', 'Pacific/Guadalcanal', 'Pacific/Kanton', 'Pacific/Kiritimati', 'Pacific/Kosrae',
      'Pacific/Kwajalein', 'Pacific/Majuro', 'Pacific/Marquesas', 'Pacific/Nauru', 'Pacific/Niue', 'Pacific/Norfolk',
      'Pacific/Noumea', 'Pacific/Palau', 'Pacific/Pitcairn', 'Pacific/Pohnpei', 'Pacific/Ponape',
      'Pacific/Port_Moresby', 'Pacific/Rarotonga', 'Pacific/Tahiti', 'Pacific/Tarawa', 'Pacific/Tongatapu',
      'Pacific/Truk', 'Pacific/Wake', 'Pacific/Wallis', 'Pacific/Yap', 'Singapore',
    ],
  },
];

/** Older names under which platforms report a zone, and its main name. */
export const olderTimezoneNames: Readonly<Record<string, string>> = {
  'Africa/Asmera': 'Africa/Asmara',
  'America/Buenos_Aires': 'America/Argentina/Buenos_Aires',
  'America/Catamarca': 'America/Argentina/Catamarca',
  'America/Coral_Harbour': 'America/Atikokan',
  'America/Cordoba': 'America/Argentina/Cordoba',
  'America/Godthab': 'America/Nuuk',
  'America/Indianapolis': 'America/Indiana/Indianapolis',
  'America/Jujuy': 'America/Argentina/Jujuy',
  'America/Louisville': 'America/Kentucky/Louisville',
  'America/Mendoza': 'America/Argentina/Mendoza',
  'Asia/Calcutta': 'Asia/Kolkata',
  'Asia/Katmandu': 'Asia/Kathmandu',
  'Asia/Rangoon': 'Asia/Yangon',
  'Asia/Saigon': 'Asia/Ho_Chi_Minh',
  'Atlantic/Faeroe': 'Atlantic/Faroe',
  'Europe/Kiev': 'Europe/Kyiv',
  'Pacific/Enderbury': 'Pacific/Kanton',
  'Pacific/Ponape': 'Pacific/Pohnpei',
  'Pacific/Truk': 'Pacific/Chuuk',
  GMT: 'Etc/GMT',
  UTC: 'Etc/UTC',
};
