import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useMovingHeight } from './useMovingHeight';

export type CollapsibleProps = { collapsed: boolean; testID?: string; children?: ReactNode };

/** Its content is drawn when it is first opened, and kept from then on. */
export function Collapsible({ collapsed, testID, children }: CollapsibleProps) {
  const { isMoving, height, measure } = useMovingHeight(collapsed);
  const [isDrawn, setIsDrawn] = useState(!collapsed);
  if (!collapsed && !isDrawn) setIsDrawn(true);

  return (
    <View testID={testID} role="group" aria-label={collapsed ? 'closed' : 'open'}>
      <Animated.View style={isMoving && [styles.clipped, { height }]}>
        {/* Out of the layout, it is out of the reach of keyboard and screen readers too. */}
        <View onLayout={measure} style={collapsed && !isMoving && styles.hidden}>
          {isDrawn && children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  hidden: { display: 'none' },
});
