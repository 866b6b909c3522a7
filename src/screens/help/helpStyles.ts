import { StyleSheet } from 'react-native';

export const helpStyles = StyleSheet.create({ tile: { padding: 15, gap: 10 } });
