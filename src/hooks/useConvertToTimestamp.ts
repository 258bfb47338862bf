import dayjs from 'dayjs';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * The units of time, the longest first: each with its texts for one and for several, and the name of their number. Years
 * and months go by the calendar, the others by their length in milliseconds, whether or not the clocks changed meanwhile.
 */
const units = [
  ['year', 'common.useConvertToTimestampYearText', 'common.useConvertToTimestampYearsText', 'Y'],
  ['month', 'common.useConvertToTimestampMonthText', 'common.useConvertToTimestampMonthsText', 'M'],
  [7 * DAY, 'common.useConvertToTimestampWeekText', 'common.useConvertToTimestampWeeksText', 'W'],
  [DAY, 'common.useConvertToTimestampDayText', 'common.useConvertToTimestampDaysText', 'D'],
  [HOUR, 'common.useConvertToTimestampHourText', 'common.useConvertToTimestampHoursText', 'H'],
  [MINUTE, 'common.useConvertToTimestampMinuteText', 'common.useConvertToTimestampMinutesText', 'M'],
] as const;

/** Reads seconds since 1970, also as a text, and date texts. Unlike for `Number`, null and an empty text aren't 0. */
function toMoment(time: number | string) {
  const text = `${time}`.trim();
  const seconds = text ? Number(text) : NaN;
  return dayjs.unix(Number.isNaN(seconds) ? dayjs(text).unix() : seconds);
}

/** The age of a comment, a video or a post, such as "2 weeks ago"; empty when the time can't be read. */
export function useConvertToTimestamp() {
  const { t } = useTranslation();

  const convertUTCToTimestamp = useCallback(
    (time: number | string): string => {
      const moment = toMoment(time);
      if (!moment.isValid()) return '';
      const now = dayjs();
      for (const [unit, one, several, name] of units) {
        const count = typeof unit === 'number' ? Math.floor(now.diff(moment) / unit) : now.diff(moment, unit);
        if (count > 0) return t(count === 1 ? one : several, { [name]: count });
      }
      return t('common.useConvertToTimestampJustNowText');
    },
    [t],
  );

  return { convertUTCToTimestamp };
}
