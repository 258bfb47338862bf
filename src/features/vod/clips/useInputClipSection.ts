import { useState } from 'react';
import { SHORTEST_CLIP } from './clipRange';
import { checkTimeFormat, timeToSecond } from './clipTime';

/** Start and end of a clip as texts. A reset puts the given text into both. */
export function useInputClipSection(text: string) {
  const [clipStartTime, onChangeValueClipStartTime] = useState('0:0.00');
  const [clipEndTime, onChangeValueClipEndTime] = useState('0:0.20');

  const onResetClipTime = () => {
    onChangeValueClipStartTime(text);
    onChangeValueClipEndTime(text);
  };

  /** Clears a typed text when its field loses the focus, if it is no time or makes the clip too short. */
  const onBlurStartTime = () => {
    if (!checkTimeFormat(clipStartTime)) onChangeValueClipStartTime('');
  };
  const onBlurEndTime = () => {
    const length = (timeToSecond(clipEndTime) ?? NaN) - (timeToSecond(clipStartTime) ?? NaN);
    if (!checkTimeFormat(clipEndTime) || length < SHORTEST_CLIP) onChangeValueClipEndTime('');
  };

  return {
    clipStartTime,
    clipEndTime,
    onChangeValueClipStartTime,
    onChangeValueClipEndTime,
    onResetClipTime,
    onBlurStartTime,
    onBlurEndTime,
  };
}
