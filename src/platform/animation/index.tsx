/*
 * Plays a vector animation with the native Lottie player. The speed is passed as a prop, while
 * starting and stopping are commands sent through a ref.
 */
import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { ComponentRef } from 'react';

import type { VectorAnimationProps } from './contract';
import { getSpeed } from './speed';

export function VectorAnimation({ document, roundMs, isPlaying, style }: VectorAnimationProps) {
  const player = useRef<ComponentRef<typeof LottieView>>(null);

  // Runs after mounting, when the ref is filled, so an animation that is mounted with `isPlaying`
  // starts too.
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.reset();
  }, [isPlaying]);

  return (
    <LottieView
      ref={player}
      source={document}
      speed={getSpeed({ document, roundMs })}
      loop
      resizeMode="cover"
      style={style}
    />
  );
}
