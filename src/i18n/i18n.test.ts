import { changeLanguage } from './changeLanguage';
import { i18n } from './i18n';
import korean from './texts/ko-KR.json';
import thai from './texts/th-TH.json';
import simplified from './texts/zh-CN.json';
import traditional from './texts/zh-TW.json';

it('fills placeholders, and shows the key or the text that it carries where a text is missing', () => {
  expect(i18n.t('common.useConvertToTimestampHoursText', { H: 3 })).toBe('3 hours ago');
  expect(i18n.t('live.menuPopupChatPinMsgTtile', { nickname: 'A & B' })).toBe("A & B's chat");
  expect(i18n.t('itembilling.subsWaitingTitle', { count: 1 })).toBe(
    i18n.t('itembilling.subsWaitingTitle', { count: 2 }).replace('2', '1'),
  );
  expect(i18n.t('common.nobodyWroteThis')).toBe('common.nobodyWroteThis');
  expect(i18n.t('name~~What it says: all.')).toBe('What it says: all.');
  expect(i18n.t('name~~')).toBe('');
});

it('brings the texts of the language that is chosen', async () => {
  for (const [language, texts] of Object.entries({
    'ko-KR': korean,
    'th-TH': thai,
    'zh-CN': simplified,
    'zh-TW': traditional,
  })) {
    await changeLanguage(language);
    expect(i18n.t('accountmanagement.settingTitle')).toBe(texts.accountmanagement.settingTitle);
  }
});

it('stays in its language when another one has no texts', async () => {
  i18n.addResourceBundle('zh-TW', 'translation', traditional);
  await changeLanguage('zh-TW');
  expect(i18n.t('common.appUpdateTitle')).toBe(traditional.common.appUpdateTitle);
  await expect(changeLanguage('fr-FR')).rejects.toThrow('fr-FR');
  expect(i18n.language).toBe('zh-TW');
  expect(i18n.t('common.nobodyWroteThis')).toBe('common.nobodyWroteThis');
});
