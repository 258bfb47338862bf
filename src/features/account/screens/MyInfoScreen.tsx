import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { Line } from '@/design/rows/Line';
import { LoginGuide } from '@/features/auth/LoginGuide';
import { useBottomTabNavigation } from '@/navigation/useBottomTabNavigation';
import { IsAndroid } from '@/platform/system';
import { useIsSignedIn } from '@/stores/useUserStore';
import { InformationRows } from '../components/InformationRows';
import { LocaleRows } from '../components/LocaleRows';
import { MemberHeader } from '../components/MemberHeader';
import { MemberMenu } from '../components/MemberMenu';

const Guest = () => (
  <>
    <View style={styles.guide}>
      <LoginGuide />
    </View>
    <Line type="tertiary" isMargin />
    <LocaleRows />
    <Line type="tertiary" isMargin />
    <InformationRows />
  </>
);

const Member = () => (
  <>
    <MemberHeader />
    <View style={styles.menu}>
      <MemberMenu />
    </View>
  </>
);

/** The My tab: all that the member owns and sets, or the little that a guest can set. */
export function MyInfoScreen() {
  const { navigation } = useBottomTabNavigation<'my-info'>();
  const isSignedIn = useIsSignedIn();
  const page = useRef<ScrollView>(null);
  useEffect(
    () => navigation.addListener('blur', () => page.current?.scrollTo({ y: 0, animated: false })),
    [navigation],
  );
  return (
    <BasicContainer topInset={IsAndroid} bottomInset={false}>
      <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isSignedIn ? <Member /> : <Guest />}
        <MiniPlayerSpacer />
      </ScrollView>
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 60 },
  guide: { paddingHorizontal: 16, paddingBottom: 8 },
  menu: { marginTop: 16 },
});
