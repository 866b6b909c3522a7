import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { phone } from '../../../core/phone';
import { modules } from '../../../platform/phone';
import { readOfferedNumber, type EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';

/** Lets an Android phone offer its own number when the screen opens. Who picks none types one. */
export function useOfferedNumber(isWanted: boolean, onPicked: (number: EnteredNumber) => void): void {
  const take = useEffectEvent((text: string) => {
    void logEvent(UserAnalyticsEvents.USER_CHOSE_PHONE_NUMBER_HINT);
    const number = readOfferedNumber(text);
    if (number) {
      onPicked(number);
    }
  });
  useEffect(() => {
    if (!isWanted || phone.os !== 'android') {
      return undefined;
    }
    let isOpen = true;
    modules.UserVerificationModule.requestPhoneNumbers().then(
      (text) => isOpen && take(text),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [isWanted]);
}
