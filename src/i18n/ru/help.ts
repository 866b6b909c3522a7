import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Сигналы не звучат, когда переключатель звука на телефоне выключен или громкость звонка равна 0.\n\nЧтобы телефон молчал, но некоторые приложения могли вас уведомлять, Apple рекомендует Фокусирование. Пожалуйста, настройте его для Quorel по этим шагам.',
  settingFocus: 'Настройка Фокусирования:',
  enablingFocus: 'Включение Фокусирования:',
  iosFocusModePara2: 'Подробная инструкция со снимками экрана: {{website}}/ios-focus',
  settingFocusFootNotes:
    'Для Фокусирования нужна iOS 15 или новее.\n\nЕсли у вас есть вопросы или отзывы, напишите нам: "Настройки > Обратная связь".',
  openAppSettings: 'Открыть настройки приложения',
};
