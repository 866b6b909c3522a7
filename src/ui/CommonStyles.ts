import { StyleSheet } from 'react-native';

/** Layouts that many screens share; screens add the colours. */
export const CommonStyles = StyleSheet.create({
  /** The card of an alarm in lists. */
  tileContainer: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginVertical: 5,
    marginHorizontal: 10,
    borderRadius: 10,
    elevation: 1,
    shadowOpacity: 0.5,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 1,
  },
  /** The body of a page below the header. */
  sceneContainer: { flex: 1 },
  listItemContainer: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  /** A message or spinner in the middle of an empty page. */
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
  alarmDetailsButtons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 10,
  },
  alarmAlertButtons: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 10 },
  /** A row to tap, with an icon and a text. */
  listItemSummaryContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 10 },
  /** In place of a missing picture. */
  editProfileImage: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 5,
  },
  settingLabelStyle: { flex: 1, marginHorizontal: 10, marginVertical: 12 },
  /** The backdrop of overlay screens. */
  overlayOuterContainer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** The panel of overlay screens. */
  overlayInnerContainer: {
    alignSelf: 'stretch',
    marginHorizontal: 25,
    padding: 10,
    borderRadius: 5,
    alignItems: 'center',
  },
});
