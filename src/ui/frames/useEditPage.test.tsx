import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { LabelledTextInput } from '../forms/LabelledTextInput';
import { useEditPage } from './useEditPage';

const Stack = createNativeStackNavigator();

test('Enter saves as the header does, once, and what is refused stays on the page', async () => {
  const saved: string[] = [];
  let isSent = () => {};
  const EditName = () => {
    const [name, setName] = useState('');
    const onSave = async () => {
      if (!name) {
        return false;
      }
      saved.push(name);
      return new Promise<void>((resolve) => (isSent = resolve));
    };
    const save = useEditPage({ isChanged: name !== '', onSave });
    return (
      <LabelledTextInput
        labelText="Name"
        value={name}
        onValueChange={setName}
        textInputProps={{ onSubmitEditing: save }}
      />
    );
  };
  await render(
    <NavigationContainer initialState={{ routes: [{ name: 'Home' }, { name: 'EditName' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={() => null} />
        <Stack.Screen name="EditName" component={EditName} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Save'));
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Anna');
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  await fireEvent.press(screen.getByText('Save'));
  expect(saved).toEqual(['Anna']);
  isSent();
  await expect.poll(() => screen.queryByLabelText('Name')).toBeNull();
});
