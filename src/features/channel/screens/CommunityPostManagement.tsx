import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/alerts/Alert';
import { FirstAnswers } from '@/components/containers/FirstAnswers';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { LostAnswer } from '@/components/empty/LostAnswer';
import { BottomSheetRows } from '@/components/sheets/BottomSheetRows';
import { Loading } from '@/design/Loading';
import { Row } from '@/design/Row';
import { Button } from '@/design/buttons/Button';
import { ChipFilter } from '@/design/chips/ChipFilter';
import { IcoEdit } from '@/design/icons';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { PostManagementItemList } from '../components/PostManagementItemList';
import { usePostManagement } from '../hooks/usePostManagement';

/** The owner's list of the channel's posts. */
export function CommunityPostManagement() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { sort, setSort, mutatedPosts, ...management } = usePostManagement();
  const write = () => navigation.navigate(DirectRoutes.CHANNEL_POST_EDIT);
  const hasPosts = Boolean(mutatedPosts?.length);
  return (
    <TitledScreen title={t('channeledit.communityTitle')}>
      {hasPosts && (
        <Row alignItems="center" gap={8} style={styles.head}>
          <ChipFilter
            size="sm"
            text={t('channeledit.postManagementChipRecentText')}
            isActive={sort === 'recently'}
            onPress={() => setSort('recently')}
          />
          <ChipFilter
            size="sm"
            text={t('channeledit.postManagementChipPopularityText')}
            isActive={sort === 'like'}
            onPress={() => setSort('like')}
          />
          <View style={styles.space} />
          <Button
            hierarchy="secondary"
            size="40"
            alignSelf="center"
            icon={IcoEdit}
            text={t('channeledit.postManagementPostButtonText')}
            onPress={write}
          />
        </Row>
      )}
      <View style={styles.space}>
        {mutatedPosts && (
          <PostManagementItemList
            data={mutatedPosts}
            isContent={hasPosts}
            onClick={write}
            onEndReached={management.onEndReached}
          />
        )}
        <LostAnswer queries={[management.query]} />
        <FirstAnswers queries={[management.query]} cover={<Loading />} />
      </View>
      <BottomSheetRows ref={management.bottomSheetRef} rows={management.postControlList} />
      <Alert
        {...management.alertProp}
        buttonType="b"
        visible={management.isAlert}
        onClose={() => management.setIsAlert(false)}
      />
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 8 },
  space: { flex: 1 },
});
