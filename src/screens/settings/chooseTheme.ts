import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { COLOR_SCHEME_DISPLAY_NAMES, COLOR_SCHEMES, type ColorScheme } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import type { AsyncAction } from '../../state/store';
import { updateColorScheme } from '../../sync/user/appearance';
import { ContextMenu } from '../../ui/ContextMenu';

const changeTheme =
  (colorScheme: ColorScheme): AsyncAction =>
  (dispatch) => {
    if (colorScheme !== GlobalConfig.colorScheme) {
      dispatch(updateColorScheme(colorScheme));
      void logEvent(UserAnalyticsEvents.CHANGE_COLOR_SCHEME, {
        [UserAnalyticsEventParameters.COLOR_SCHEME]: colorScheme,
      });
    }
  };

export const chooseTheme = (): AsyncAction => (dispatch) => {
  const { LIGHT, DARK, AUTO_LIGHT, AUTO_DARK } = COLOR_SCHEMES;
  const entries = [LIGHT, DARK, phone.dark ? AUTO_DARK : AUTO_LIGHT].map((scheme) => ({
    text: COLOR_SCHEME_DISPLAY_NAMES[scheme],
    onPress: () => dispatch(changeTheme(scheme)),
  }));
  ContextMenu.show(entries, I18n.t('chooseTheme'));
};
