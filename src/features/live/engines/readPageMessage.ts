import type { PageMessages, PlayerBridgeMessage } from './PlayerBridgeMessage';

export type PageMessage = PlayerBridgeMessage<PageMessages>;

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const hasTexts = (...names: string[]) => (data: Fields) => names.every((name) => typeof data[name] === 'string');
const hasTrack = (value: unknown) => isRecord(value) && typeof value.trackId === 'number';

/** Whether a message brings what its action needs. */
const checks: { [Action in keyof PageMessages]: (data: Fields) => boolean } = {
  'web-webview-load': () => true,
  'web-load-complete': () => true,
  'pip-mode-leave': () => true,
  'web-isPlaying': ({ isPlaying }) => typeof isPlaying === 'boolean',
  'web-player-quality': ({ qualityList, showQuality, currentQualityList }) =>
    Array.isArray(qualityList) &&
    qualityList.every((entry) => isRecord(entry) && hasTexts('text')(entry)) &&
    hasTrack(showQuality) &&
    hasTrack(currentQualityList),
  'web-buffer-info': hasTexts('channelInsessinId'),
  'web-dumpLog-messages': hasTexts('dumpLogMessage', 'dumpLogFileName'),
  'web-dumpEventLog-messages': hasTexts('dumpEventLogMessage', 'dumpEventLogFileName'),
};

const isKnown = (action: unknown): action is keyof PageMessages => typeof action === 'string' && action in checks;

function parse(text: string): Fields {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : {};
  } catch {
    return {};
  }
}

/** What the player's page has sent; nothing when it is of no use. */
export function readPageMessage(text: string): PageMessage | undefined {
  const { action, data } = parse(text);
  if (isKnown(action) && checks[action](isRecord(data) ? data : {})) return { action, data } as PageMessage;
  console.warn('player page: unreadable message', action);
  return undefined;
}
