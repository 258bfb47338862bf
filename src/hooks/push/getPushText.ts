import type { PushPayload } from './types';

interface Details {
  channelName?: string;
  broadTitle?: string;
}

interface PushText {
  title: string;
  body: string;
}

type ToText = (details: Required<Details>) => PushText;

/** The texts of push messages, by their code and then by language. Code 1: a channel has started a live stream. */
const lang: Record<string, Record<string, ToText>> = {
  1: {
    'en-US': ({ channelName, broadTitle }) => ({ title: 'Start Live Stream', body: `${channelName}'s ${broadTitle}` }),
    'th-TH': ({ channelName, broadTitle }) => ({ title: 'เริ่มสตรีม', body: `${channelName} ของ ${broadTitle}` }),
    'zh-CN': ({ channelName, broadTitle }) => ({ title: '开始直播', body: `${channelName}的${broadTitle}` }),
    'zh-TW': ({ channelName, broadTitle }) => ({ title: '開始直播', body: `${channelName}的${broadTitle}` }),
  },
};

/** What a push message says; nothing for a kind that is unknown here. Throws when its details can't be read. */
export function getPushText({ code, params = '' }: Partial<PushPayload>, language: string): PushText | undefined {
  const { channelName = '', broadTitle = '' }: Details = JSON.parse(params);
  return lang[Number(code)]?.[language]?.({ channelName, broadTitle });
}
