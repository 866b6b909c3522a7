import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { makeGroupSelector } from '../../state/selectors/groups';
import type { Dispatch } from '../../state/store';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { FullPicture } from '../../ui/people/FullPicture';
import { changeGroupPicture } from './groupPicture';

/** The picture of a group, as large as the screen. It closes once there is another one, or none. */
export function ShowGroupImageScreen({ navigation, route }: ScreenProps<'ShowGroupImageScreen'>) {
  const { groupId } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [selectGroup] = useState(makeGroupSelector);
  const group = useSelector((state: RootState) => selectGroup(state, { groupId }));

  const edit = useEffectEvent(() => {
    const onDone = () => removeRoute(navigation, route.key);
    dispatch(changeGroupPicture(groupId, { canDelete: true, onDone }));
  });
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderButton label={I18n.t('edit')} onPress={() => edit()} /> });
  }, [navigation]);

  return (
    <ScreenContainer>
      <FullPicture
        images={group.id ? group.images : undefined}
        label={I18n.t('groupImage')}
        fallback="ic_group_avatar"
      />
    </ScreenContainer>
  );
}
