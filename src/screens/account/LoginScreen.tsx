import { useState } from 'react';
import { ActionButton } from '../../ui/controls/ActionButton';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import type { ScreenProps } from '../../ui/navigation/stack';

type LoginScreenProps = ScreenProps<'LoginScreen'> & { onLoginUser?: (username: string) => void };

/** Takes the name of a user, for whoever gives it something to do with it. */
export function LoginScreen({ onLoginUser }: LoginScreenProps) {
  const [username, setUsername] = useState('');
  return (
    <TilePage>
      <Tile>
        <LabelledTextInput
          labelText="User Name"
          placeholder="Enter your name"
          value={username}
          onValueChange={setUsername}
        />
      </Tile>
      <ActionButton label="Load" onPress={() => onLoginUser?.(username)} containerStyle={{ margin: 10 }} />
    </TilePage>
  );
}
