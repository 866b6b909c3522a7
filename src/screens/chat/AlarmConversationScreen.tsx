import { useLayoutEffect } from 'react';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { HearingEachChange } from '../../ui/frames/HearingEachChange';
import { SafeAreaScreenContainer, ScreenContainer } from '../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../ui/navigation/stack';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { Chat } from './Chat';

/** What the participants of an alarm write to each other. Of an alarm that is off or deleted it can only be read. */
export function AlarmConversationScreen({ navigation, route }: ScreenProps<'AlarmConversationScreen'>) {
  const { alarmId, alarmName, status = false } = route.params;
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: () => <HeaderTitle title={alarmName} /> }),
    [navigation, alarmName],
  );
  return (
    <ScreenContainer>
      <AppCanvas>
        <SafeAreaScreenContainer edges={['bottom']} style={{ backgroundColor: 'transparent' }}>
          <HearingEachChange>
            <Chat key={alarmId} alarmId={alarmId} isActive={status} />
          </HearingEachChange>
        </SafeAreaScreenContainer>
      </AppCanvas>
    </ScreenContainer>
  );
}
