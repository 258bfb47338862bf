import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomSheetInfo } from '@/components/sheets/BottomSheetInfo';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { keyboard } from '@/platform/keyboard';

const topics = {
  region: {
    title: 'broadcast.bottomSheetInfoRegionTitle',
    description: ['broadcast.bottomSheetInfoRegionDescription1', 'broadcast.bottomSheetInfoRegionDescription2'],
  },
  language: {
    title: 'broadcast.bottomSheetInfoLanguageTitle',
    description: ['broadcast.bottomSheetInfoLanguageDescription1', 'broadcast.bottomSheetInfoLanguageDescription2'],
  },
  adultRestriction: {
    title: 'broadcast.bottomSheetInfoAdultTitle',
    description: ['broadcast.bottomSheetInfoAdultDescription1', 'broadcast.bottomSheetInfoAdultDescription2'],
  },
};

/** What the fields of the stream's information are for. */
export function useInfoTopics() {
  const { t } = useTranslation();
  const sheet = useRef<SheetHandle>(null);
  const [topic, setTopic] = useState<keyof typeof topics>('region');
  const { title, description } = topics[topic];
  return {
    handleBottomSheetBcInfo(topic: keyof typeof topics) {
      keyboard.dismiss();
      setTopic(topic);
      sheet.current?.present();
    },
    renderTopic: () => <BottomSheetInfo ref={sheet} title={t(title)} description={description.map((line) => t(line))} />,
  };
}
