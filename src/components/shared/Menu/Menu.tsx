import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ICON_SIZE, MenuRow } from './MenuRow';
import type { MenuItem } from './MenuRow';
import { themes } from './themes';
import type { ThemeName } from './themes';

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
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={[styles.list, { backgroundColor: themes[theme].background }]}
    >
      {header}
      <View role="menu">
        {data.map((item, index) => (
          <MenuRow
            key={`${item.title} ${item.subTitle}`}
            item={item}
            theme={themes[theme]}
            iconColumn={iconColumn}
            isLast={index === data.length - 1}
            hideRightIcon={hideRightIcons}
          />
        ))}
      </View>
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
