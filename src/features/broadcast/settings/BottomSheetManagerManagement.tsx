import { useQueryClient } from '@tanstack/react-query';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { showDismissal, useDeleteChannelMangerMutation, useGetChannelMangerQuery } from '@/api/queries/channels';
import { toFailureText } from '@/api/toFailureText';
import { EmptyAnswer } from '@/components/empty/EmptyAnswer';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { SheetList } from '@/components/sheets/SheetList';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { BottomSheetUserListItem } from '@/design/rows/BottomSheetUserListItem';
import { useToast } from '@/design/toast/useToast';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

/** Mounted while the sheet is open. */
function Managers() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const managers = useGetChannelMangerQuery({ limit: 9999, page: 1 });
  const dismiss = useDeleteChannelMangerMutation({
    onSuccess(...answer) {
      showDismissal(...answer);
      void client.invalidateQueries({ queryKey: ['channel-manager'] });
      addToast({ message: t('broadcast.channelManagerDismissSuccessToastMsg') });
    },
    onError: (error) => addToast({ message: toFailureText(error) }),
  });
  return (
    <SheetList
      title={t('broadcast.bottomSheetManagerManagememtTitle')}
      guide={t('broadcast.bottomSheetManagerManagememtSubTitle')}
      rows={managers.data?.channelManagerList}
      keyOf={({ channelId }) => channelId}
      renderRow={({ channelId }) => (
        <BottomSheetUserListItem
          label={channelId}
          activeButtonText={t('broadcast.dismissButtonText')}
          onPressButtom={() => dismiss.mutate({ managerChannelId: channelId })}
        />
      )}
      empty={<EmptyAnswer query={managers} text={t('broadcast.channelManagerEmptyBoxText')} />}
    />
  );
}

/** Who keeps the streamer's chat in order. */
export function BottomSheetManagerManagement({ ref }: { ref?: Ref<SheetHandle> }) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <BottomSheet ref={ref} style={sides} snapPoints={[horizontalMode ? '90%' : '70%']}>
      <Managers />
    </BottomSheet>
  );
}
