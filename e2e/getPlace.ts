import type { Page } from '@playwright/test';

/** How far the list in the middle of the window is scrolled. */
export const getPlace = (page: Page) =>
  page.evaluate(() => {
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    while (element && element.scrollTop === 0) element = element.parentElement;
    return element?.scrollTop ?? 0;
  });
