import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { ActionButton } from '../controls/ActionButton';
import { MediumText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { ScreenContainer } from './ScreenContainer';

type EntityNotFoundProps = {
  /** What is missing, in the user's language. */
  entityType: string;
  goBack: () => void;
};

/** Stands in place of the details of an alarm, group or contact that is not there any more, or not yet. */
export function EntityNotFound({ entityType, goBack }: EntityNotFoundProps) {
  const { darkTint } = useColorTheme();
  const navigation = useNavigation();

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: undefined });
    void logEvent(UserAnalyticsEvents.ENTITY_NOT_FOUND);
  }, [navigation]);

  return (
    <ScreenContainer>
      <MediumText style={{ color: darkTint, margin: 20 }}>{I18n.t('entityNotFound', { entityType })}</MediumText>
      <ActionButton label={I18n.t('goBack')} onPress={goBack} />
    </ScreenContainer>
  );
}
