/*
 * Plays a vector animation in the browser with lottie-web. One effect loads the player and builds
 * an animation for the document. Storing that in state triggers the second effect, which applies
 * the speed and starts or stops it.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import type { VectorAnimationProps } from './contract';
import { getSpeed } from './speed';

/** Loads the player when the first animation is mounted, before it has to play. */
const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

export function VectorAnimation({ document, roundMs, isPlaying, style }: VectorAnimationProps) {
  const place = useRef<HTMLDivElement>(null);
  const [animation, setAnimation] = useState<AnimationItem>();

  useEffect(() => {
    let made: AnimationItem | undefined;
    // Loading takes time, so the component may be gone or have another document by then. Without
    // this flag the late load would build an animation that no cleanup destroys.
    let isGone = false;
    const make = async () => {
      const player = await loadPlayer();
      if (isGone || !place.current) return;
      made = player.loadAnimation({
        container: place.current,
        // A copy, since the player changes the object it gets.
        animationData: structuredClone(document),
        autoplay: false,
        rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
      });
      setAnimation(made);
    };
    make().catch((error: unknown) => console.log('The animation could not be loaded', error));
    return () => {
      isGone = true;
      made?.destroy();
    };
  }, [document]);

  // Frames 0 to 60 at 30 per second last 2000 ms, so a `roundMs` of 1000 gives speed 2.
  const speed = getSpeed({ document, roundMs });
  useEffect(() => {
    animation?.setSpeed(speed);
    if (isPlaying) animation?.goToAndPlay(0, true);
    else animation?.goToAndStop(0, true);
  }, [animation, isPlaying, speed]);

  return (
    <View style={style}>
      <div ref={place} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
