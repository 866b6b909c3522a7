import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getColorForAlarmCategory } from '../../core/colorThemes';
import { UNCATEGORIZED_ALARM_CATEGORY_ID as NONE } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import type { AlarmCategory } from '../../model/records/category';
import type { RootState } from '../../state/rootReducer';
import { enabledAlarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import type { Dispatch } from '../../state/store';
import { createAlarmCategory } from '../../sync/alarms/categories/alarmCategories';
import { CommonStyles } from '../../ui/CommonStyles';
import { Fab } from '../../ui/controls/Fab';
import { Touchable } from '../../ui/controls/Touchable';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { openOnTop, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type CategoryRowProps = AlarmCategory & { chosenId: string; onChoose: (id: string) => void };

function CategoryRow({ id, name, color, chosenId, onChoose }: CategoryRowProps) {
  const { listItemSelectedColor, darkTint } = useColorTheme();
  const scheme = useSelector(({ userSettings }: RootState) => userSettings.colorScheme);
  const isChosen = id === chosenId;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={() => onChoose(id)}
      style={[CommonStyles.listItemSummaryContainer, isChosen && { backgroundColor: listItemSelectedColor }]}
    >
      <View style={[styles.dot, { backgroundColor: getColorForAlarmCategory(scheme, color) }]} />
      <MyText style={styles.name}>{name}</MyText>
      {isChosen && <Icon name="ic_done" size={15} color={darkTint} />}
    </Touchable>
  );
}

/**
 * Puts an alarm into a category, or takes it out. It stays in the one that it came with until the user chooses another or
 * leaves with none.
 */
export function AlarmCategoriesListScreen({ navigation, route }: ScreenProps<'AlarmCategoriesListScreen'>) {
  const { selectedAlarmCategoryId: givenId, onSelectAlarmCategory, onUnselectAlarmCategory } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const { darkTint } = useColorTheme();
  const enabled = useSelector((state: RootState) => enabledAlarmCategoriesSelector(state));
  const categories = Object.values(enabled).sort((a, b) => a.name.localeCompare(b.name));
  const [chosenId, setChosenId] = useState(givenId);
  const isDone = useRef(false);

  const leaveGiven = () => {
    if (givenId !== NONE) {
      onUnselectAlarmCategory(givenId);
    }
  };
  const put = (id: string) => {
    if (isDone.current) {
      return;
    }
    isDone.current = true;
    leaveGiven();
    onSelectAlarmCategory(id);
    removeRoute(navigation, route.key);
  };
  const choose = (id: string) => (id === chosenId ? setChosenId(NONE) : put(id));

  const onLeave = useEffectEvent(() => {
    if (!isDone.current && chosenId === NONE) {
      leaveGiven();
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => onLeave()), [navigation]);

  const create = () =>
    openOnTop(navigation, 'EditAlarmCategoryScreen', (onClose) => ({
      onClose,
      onSave: (fields) => void dispatch(createAlarmCategory(fields)).then(({ id }) => put(id)),
    }));
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {categories.length > 0 ? (
        <ComponentListView
          data={categories}
          component={CategoryRow}
          otherProps={{ chosenId, onChoose: choose }}
          keyExtractor={({ id }) => id}
          renderSeparator
          footer={<View style={{ height: 100 }} />}
        />
      ) : (
        <View style={CommonStyles.center}>
          <MyText style={[styles.hint, { color: darkTint }]}>{I18n.t('createNewAlarmCategory')}</MyText>
        </View>
      )}
      <Fab
        label={I18n.t('newAlarmCategoryTitle')}
        choices={[{ label: I18n.t('newAlarmCategoryTitle'), icon: 'ic_new', onPress: create }]}
      />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  dot: { width: 32, height: 32, borderRadius: 16 },
  name: { flex: 1, minWidth: 0, marginHorizontal: 10, paddingVertical: 5 },
  hint: { textAlign: 'center' },
});
