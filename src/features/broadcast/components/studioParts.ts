import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import type { SheetHandle } from '@/components/sheets/Sheet';
import type { CategoryInfo } from '@/api/records/category';
import type { SponsorRankingRow } from '@/features/chat/SponsorRankingRow';
import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { BottomLayerBroadcastCameraSetting } from '../settings/BottomLayerBroadcastCameraSetting';
import { BottomLayerEntrySetting } from '../settings/BottomLayerEntrySetting';
import { BottomSheetBackgroundFilter } from '../settings/BottomSheetBackgroundFilter';
import { BottomSheetBcCategoryEdit } from '../settings/BottomSheetBcCategoryEdit';
import { BottomSheetBcChat } from '../chat/BottomSheetBcChat';
import { BottomSheetBcChatAddMenu } from '../chat/BottomSheetBcChatAddMenu';
import { BottomSheetBcEditInfo } from '../settings/BottomSheetBcEditInfo';
import { BottomSheetBcNewsFeed } from '../feed/BottomSheetBcNewsFeed';
import { BottomSheetBcParticipantList } from '../chat/BottomSheetBcParticipantList';
import { BottomSheetSponsorRanking } from '../feed/BottomSheetSponsorRanking';
import type { BroadcastInfo, CameraSetting, CameraSide } from '../state/createBroadcastSlice';

type Sheet<Props = object> = ComponentType<Props & { ref?: Ref<SheetHandle> }>;
type Layer<Props> = ComponentType<Props & { ref?: Ref<BottomLayerHandle> }>;

interface StudioParts {
  BottomSheetBcChat?: ComponentType<{
    initIndex: number;
    snapPoints: number[];
    isEmoticonKeyboard: boolean;
    /** Its bottom padding is what the bottom bar covers. */
    style: StyleProp<ViewStyle>;
  }>;
  BottomSheetBcChatAddMenu?: Sheet<{
    nickName: string;
    isGemActive: boolean;
    onClickSponsorRanking: () => void;
    onClickNotice: () => void;
    onClickMsgPin: () => void;
  }>;
  BottomSheetSponsorRanking?: Sheet<{
    weeklyRankingList: SponsorRankingRow[];
    monthlyRankingList: SponsorRankingRow[];
  }>;
  BottomSheetBcNewsFeed?: Sheet;
  BottomSheetBackgroundFilter?: Sheet<{ value: number; onChangeValue: (value: number) => void }>;
  BottomSheetBcParticipantList?: Sheet<{
    streamerListData: ChatViewerInfo[];
    managerListData: ChatViewerInfo[];
    vipListData: ChatViewerInfo[];
    activeViewrListData: ChatViewerInfo[];
  }>;
  BottomSheetBcEditInfo?: Sheet<{ onBackClick: () => void }>;
  BottomSheetBcCategoryEdit?: Sheet<{
    selectCategory: CategoryInfo;
    onChangeCategorySelet: (category?: CategoryInfo) => void;
  }>;
  BottomLayerEntrySetting?: Layer<{
    live: boolean;
    broadcastInfo: BroadcastInfo;
    /** Title and category, for which a live picture has no room. */
    infoCard: ReactNode;
  }>;
  BottomLayerBroadcastCameraSetting?: Layer<{
    cameraSetting: CameraSetting;
    onChangeCameraSide: (cameraSide: CameraSide) => void;
    onChangeMic: (isOn: boolean) => void;
    onChangeCameraView: (isShown: boolean) => void;
    onChangeUseFlash: (isOn: boolean) => void;
    onChangeUseInversionView: (isOn: boolean) => void;
  }>;
}

/** The chat, the sheets and the layers of the studio's other rooms, where its overlay places them. */
export const studioParts: StudioParts = {
  BottomLayerBroadcastCameraSetting,
  BottomLayerEntrySetting,
  BottomSheetBackgroundFilter,
  BottomSheetBcCategoryEdit,
  BottomSheetBcChat,
  BottomSheetBcChatAddMenu,
  BottomSheetBcEditInfo,
  BottomSheetBcNewsFeed,
  BottomSheetBcParticipantList,
  BottomSheetSponsorRanking,
};
