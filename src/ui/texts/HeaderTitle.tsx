import { colors } from '../../core/colorThemes';
import { GlobalConfig } from '../../core/GlobalConfig';
import { shorten } from '../../core/texts/StringUtils';
import { MyText } from './MyText';

/** Cuts a title that is longer than the header holds, three dots included. */
export function shortenTitle(title: string, length: number = GlobalConfig.maxAlarmNameLengthForScreenTitle): string {
  return shorten(title, length);
}

/** The title in the header bar of a screen. It is read out whole. */
export function HeaderTitle({ title = '' }: { title?: string }) {
  return title === '' ? null : (
    <MyText
      role="heading"
      aria-label={title}
      numberOfLines={1}
      style={{ color: colors.white, fontSize: 18, fontWeight: 'bold' }}
    >
      {shortenTitle(title)}
    </MyText>
  );
}
