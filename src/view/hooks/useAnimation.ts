import {useCallback, useRef} from 'react';

interface Playable {
  play: () => void;
}

/** Starts each animation once, as soon as its player exists: hand `setAnimation` over as the player's `ref`. */
export function useAnimation<Player extends Playable>() {
  const started = useRef<Player>(null);
  const setAnimation = useCallback((player: Player | null) => {
    if (!player || player === started.current) return;
    started.current = player;
    player.play();
  }, []);
  return {setAnimation};
}
