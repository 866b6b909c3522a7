import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector, makeAlarmsInCategorySelector } from '../../state/selectors/alarms/categories';
import type { Dispatch } from '../../state/store';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { NewAlarmFab } from '../../widgets/alarmList/NewAlarmFab';
import { UnifiedAlarmList } from '../../widgets/alarmList/UnifiedAlarmList';
import { showCategoryMenu } from './categoryMenu';

/** The alarms of one category. The page closes when that is deleted or hidden, here or elsewhere. */
export function CategorizedAlarmListScreen({ navigation, route }: ScreenProps<'CategorizedAlarmListScreen'>) {
  const { id } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const category = useSelector((state: RootState) => alarmCategoriesSelector(state)[id]);
  const [selectAlarms] = useState(() => makeAlarmsInCategorySelector());
  const alarms = useSelector((state: RootState) => selectAlarms(state, { id }));
  const [isFabExpanded, setIsFabExpanded] = useState(false);

  const [opened] = useState(category);
  const isGone = !category || (category.disabled === true && !opened?.disabled);
  const close = useEffectEvent(() => removeRoute(navigation, route.key));
  useEffect(() => {
    if (isGone) {
      close();
    }
  }, [isGone]);

  const { name = '' } = category ?? opened ?? {};
  const title = name === opened?.name ? name : I18n.t('alarmByCategories', { name });
  const hasMenu = id !== UNCATEGORIZED_ALARM_CATEGORY_ID;
  useLayoutEffect(() => {
    const showMenu = () => dispatch(showCategoryMenu(id, navigation));
    navigation.setOptions({
      headerTitle: () => <HeaderTitle title={title} />,
      headerRight: () => hasMenu && <HeaderButton label={I18n.t('more')} icon="ic_more_vert" onPress={showMenu} />,
    });
  }, [navigation, dispatch, id, title, hasMenu]);

  return (
    <AppCanvas>
      <UnifiedAlarmList alarms={alarms} hideNoAlarmsMessage={isFabExpanded || isGone} />
      <NewAlarmFab
        onFabStateChange={setIsFabExpanded}
        getStart={() => ({ alarmCategoryId: category ? id : UNCATEGORIZED_ALARM_CATEGORY_ID })}
      />
    </AppCanvas>
  );
}
