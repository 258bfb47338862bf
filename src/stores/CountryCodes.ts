/** Countries with the digits that calls from abroad begin with. */
export const CountryCodes = [
  { code: 'KR', dialCode: '82' },
  { code: 'TH', dialCode: '66' },
  { code: 'TW', dialCode: '886' },
  { code: 'HK', dialCode: '852' },
  { code: 'CN', dialCode: '86' },
  { code: 'JP', dialCode: '81' },
  { code: 'US', dialCode: '1' },
  { code: 'CA', dialCode: '1' },
];
