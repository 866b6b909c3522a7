import { useNavigation } from '@react-navigation/native';
import { I18n } from '../core/I18n';
import { HeaderButton } from '../ui/controls/HeaderButton';
import { pop } from '../ui/navigation/stack';

/** For modal pages: on iPhones the stack gives them no arrow of its own. */
export function BackButton() {
  const navigation = useNavigation();
  return <HeaderButton label={I18n.t('back')} icon="ic_arrow_back" onPress={() => pop(navigation)} />;
}
