import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useMovingHeight } from './useMovingHeight';

export type CollapsibleProps = { collapsed: boolean; testID?: string; children?: ReactNode };

/** Draws its content when it first opens, and keeps it after that. */
export function Collapsible({ collapsed, testID, children }: CollapsibleProps) {
  const { isMoving, height, measure } = useMovingHeight(collapsed);
  const [isDrawn, setIsDrawn] = useState(!collapsed);
  if (!collapsed && !isDrawn) setIsDrawn(true);

  return (
    <View testID={testID} role="group" aria-label={collapsed ? 'closed' : 'open'}>
      <Animated.View style={isMoving && [styles.clipped, { height }]}>
        {isDrawn && (
          // Removed from the layout, so that keyboards and screen readers can't reach it either.
          <View onLayout={measure} style={collapsed && !isMoving && styles.hidden}>
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  hidden: { display: 'none' },
});
