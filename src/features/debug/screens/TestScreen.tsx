import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Column } from '@/design/Column';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { BottomSheetRefundSubs } from '../components/BottomSheetRefundSubs';

const pages = [
  ['웹뷰 테스트 프로덕션', DirectRoutes.WEBVIEW_TEST],
  ['웹뷰 테스트 베타', DirectRoutes.WEBVIEW_TEST2],
  ['웹뷰 테스트 개발', DirectRoutes.WEBVIEW_TEST3],
] as const;

/** For testers: how the web pages behave inside the application. No screen leads here. */
export function TestScreen() {
  const { navigation, goBack } = useStackNavigation();
  const refundSheet = useRef<SheetHandle>(null);
  return (
    <BasicContainer>
      <NavigationBarModal title="TEST" showSearchIcon onBackClick={goBack} />
      <Column gap={8} style={styles.menu}>
        {pages.map(([text, route]) => (
          <Button key={route} hierarchy="secondary" text={text} onPress={() => navigation.navigate(route)} />
        ))}
      </Column>
      <BottomSheetRefundSubs ref={refundSheet} />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({ menu: { paddingHorizontal: 12 } });
