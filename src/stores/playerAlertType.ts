/** What a floating player shows in place of its picture. */
export type PlayerAlertType = 'age-limit' | 'region-limit' | 'network-error' | 'live-end' | 'nondisclosure';
