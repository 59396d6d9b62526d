import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { IconName } from '@/components/shared/Icon';

import { ICON_SIZE, MenuRow } from './MenuRow';
import { themes, type ThemeName } from './themes';

export type MenuItem = {
  title: string;
  subTitle?: string;
  leftIcon?: IconName;
  /** An element to show instead of `leftIcon`. */
  leftIconComponent?: ReactElement;
  rightIcon?: IconName;
  isSelected?: boolean;
  onPress?: () => void;
};

export type MenuProps = {
  theme?: ThemeName;
  data: readonly MenuItem[];
  /** Shown above the rows, and scrolls with them. */
  header?: ReactElement;
  /** Shown below the rows, and scrolls with them. */
  footer?: ReactElement;
  hideRightIcons?: boolean;
};

/** Icons that are handed over ready-made are flags. */
const FLAG_SIZE = 24;

/** All texts of a menu start at the same edge, whether their row has a flag, an icon or nothing. */
function getIconColumn(data: readonly MenuItem[]): number {
  if (data.some(({ leftIconComponent }) => leftIconComponent)) return FLAG_SIZE;
  return data.some(({ leftIcon }) => leftIcon) ? ICON_SIZE : 0;
}

export function Menu({ theme = 'dark', data, header, footer, hideRightIcons = false }: MenuProps) {
  const iconColumn = getIconColumn(data);
  return (
    <FlatList
      role="menu"
      data={data}
      keyExtractor={({ title, subTitle }) => `${title} ${subTitle}`}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderItem={({ item, index }) => (
        <MenuRow
          item={item}
          theme={themes[theme]}
          iconColumn={iconColumn}
          isLast={index === data.length - 1}
          hideRightIcon={hideRightIcons}
        />
      )}
      bounces={false}
      overScrollMode="never"
      style={[styles.list, { backgroundColor: themes[theme].background }]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
