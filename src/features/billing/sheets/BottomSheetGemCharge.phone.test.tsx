import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import * as browser from 'expo-web-browser';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import type { BillingProductList } from '@/api/records/billing';
import { service, signIn } from '@/api/testService';
import { Button } from '@/design/buttons/Button';
import { settings } from '@/platform/settings';
import { useInAppBrowser } from '../hooks/useInAppBrowser';
import { BottomSheetGemCharge } from './BottomSheetGemCharge';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/mock'));
jest.mock('@/components/sheets/BottomSheet', () => ({ BottomSheet: 'View' }));

let payment: Promise<void> | undefined;

function Shop() {
  const { handleInAppBrowserOpen } = useInAppBrowser({});
  return (
    <BottomSheetGemCharge
      productGemInfo={{ item: [{ itemNo: 11 }] } as BillingProductList}
      countryCode="US"
      nickname="Tom"
      isConnected
      onSubsDetailsClick={() => undefined}
      onPaymentWebViewShow={() => undefined}
      onInAppBrowserOpen={(page) => (payment = handleInAppBrowserOpen(page))}
    />
  );
}

it('confirms gems that were paid, whatever web address a build names for the return', async () => {
  settings.XSOLLA_REDIRECT_URL = 'https://pay.example/done';
  // The page pays at once. A phone hears of its return alone if that goes to the address for which it waits.
  jest.spyOn(browser, 'openAuthSessionAsync').mockImplementation(async (url, returnAddress) => {
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const { location } = (await service.pages.inject({ method: 'POST', url, headers, payload: 'choice=pay' })).headers;
    const isHeard = String(location).startsWith(returnAddress!);
    return isHeard ? { type: 'success', url: String(location) } : { type: browser.WebBrowserResultType.DISMISS };
  });
  await signIn('tom');
  const client = new QueryClient({ defaultOptions: { mutations: { gcTime: 0 } } });
  let shop!: ReactTestRenderer;
  await act(async () => {
    shop = create(<QueryClientProvider client={client}><Shop /></QueryClientProvider>);
  });
  await act(async () => {
    shop.root.findAllByType(Button).at(-1)!.props.onPress();
    await payment;
  });
  expect(service.control.requests({ path: '/billing/payment/gem/check' })).toHaveLength(1);
});
