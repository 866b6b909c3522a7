import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { colors } from '../core/colorThemes';
import { I18n } from '../core/I18n';
import { Touchable } from '../ui/controls/Touchable';
import { Icon } from '../ui/icons/Icon';
import { NavigationUtils } from '../ui/NavigationUtils';

/** For modal pages: on iPhones the stack gives them no arrow of its own. */
export function BackButton() {
  const navigation = useNavigation();
  return (
    <Touchable aria-label={I18n.t('back')} style={styles.button} onPress={() => NavigationUtils.pop(navigation)}>
      <Icon name="ic_arrow_back" color={colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' } });
