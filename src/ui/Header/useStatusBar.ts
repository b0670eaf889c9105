import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, StatusBar } from 'react-native';

/** Keeps the clock and the signs of an Android status bar legible on the header's colour. */
export function useStatusBar(isLight: boolean): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (Platform.OS !== 'android' || !isFocused) return;
    StatusBar.setBarStyle(isLight ? 'dark-content' : 'light-content');
  }, [isFocused, isLight]);
}
