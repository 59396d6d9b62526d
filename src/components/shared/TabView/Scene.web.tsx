import type { CSSProperties, ReactNode } from 'react';

type SceneProps = { isActive: boolean; children: ReactNode };

/** The scenes stand side by side, and the keyboard would walk into those beside the window. */
export function Scene({ isActive, children }: SceneProps) {
  return (
    <div inert={!isActive} style={fill}>
      {children}
    </div>
  );
}

const fill: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
