import type { CSSProperties, ReactNode } from 'react';

type SceneProps = { isActive: boolean; children: ReactNode };

/** The scenes lie side by side. This keeps the keyboard out of those that aren't visible. */
export function Scene({ isActive, children }: SceneProps) {
  return (
    <div inert={!isActive} style={fill}>
      {children}
    </div>
  );
}

const fill: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
