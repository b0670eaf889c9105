/*
 * Lists what is held to a limit, each entry with the code that finds its figure. The caller picks
 * entries by their names, repeats each measurement as often as it asks, and compares the median
 * with the limit. The count of modules comes from a bundle that is built and started in Node; the
 * others work on a page in a browser. Where an entry needs a certain screen, it opens that first
 * and measures afterwards, so that opening it stays out of the figure. Data that the back end must
 * have beforehand goes along as switches.
 */
import type { Page, Request } from '@playwright/test';
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { linkTable } from '../../src/app/navigation/linkTable';
import { ONBOARDING_SHOWN_KEY } from '../../src/services/storage/storageKeys';
import { parameters } from '../../test/phones/parameters';
import { exportApp } from '../export';
import { MOST_MODULES, startOnPhone } from '../phones/startOnPhone';
import { developmentSettings } from '../settings';
import { channelCard, rest, type SlowPhone } from './slowPhone';

/** Starts the app on a phone and a back end of its own, after some of the back end's switches. */
export type WithPhone = (
  use: (slowPhone: SlowPhone) => Promise<number>,
  switches?: Record<string, object>,
  watch?: (page: Page) => void,
) => Promise<number>;

export interface Measurement {
  /**
   * A word on the command line picks the entries whose name contains it, in the same upper and
   * lower case.
   */
  what: string;
  /**
   * The median is rounded before it is compared, and the limit itself still passes: with 75
   * allowed, 75.4 is well and 75.6 is too much.
   */
  allowed: number;
  unit: 'ms' | '%' | 'modules' | 'requests';
  /** How often it is measured; the median counts. Once, where nothing varies. */
  tries?: number;
  /**
   * Gives one figure in the unit above. With five tries the third smallest counts, with three the
   * second, so a single slow run does not decide.
   */
  measure: (withPhone: WithPhone) => Promise<number>;
}

/**
 * The name is also typed as a search term and looked for on a button, so it has to be spelled as
 * the app shows it.
 */
const longMenu = { storeId: 'yesilce-kavaklidere', name: 'Yeşilce Kavaklıdere' };
const bigPlate = { storeId: 'tombul-burger-kizilay', slug: 'tombul-burger-big-plate' };

/** What people wait for, and how long they may have to. */
export const measurements: Measurement[] = [
  {
    what: 'modules that a phone runs before the start page',
    allowed: MOST_MODULES,
    unit: 'modules',
    // This one needs no browser, so it leaves the given phone unused.
    measure: async () => {
      const folder = path.resolve('build/speed-phone');
      const settings = {
        ...developmentSettings('https://backend.example'),
        EXPO_PUBLIC_ENV: 'PROD',
      };
      // The start on a phone reads the bundle as text, and finds modules by lines that begin with
      // __d( and by the names of their exports. Bytecode could not be read that way, and minified
      // code would lose these marks.
      exportApp(['android'], folder, settings, ['--no-bytecode', '--no-minify']);
      const bundles = path.join(folder, '_expo/static/js/android');
      // The bundle's file name is not fixed here, so the first entry of the folder is taken.
      const [name = ''] = readdirSync(bundles);
      const { modules } = await startOnPhone({
        platform: 'android',
        bundle: path.join(bundles, name),
        kept: { [ONBOARDING_SHOWN_KEY]: true },
        text: 'Nasıl sipariş vermek istersin?',
      });
      return modules;
    },
  },
  {
    what: 'tap on a channel until its home can be scrolled',
    allowed: 1000,
    unit: 'ms',
    tries: 5,
    // Having no scroller does not count, nor does the one from before the tap: the wait ends with
    // a new one.
    measure: (withPhone) =>
      withPhone(({ page, timeFrom }) =>
        timeFrom(
          () => channelCard(page).tap(),
          ({ scroller, scrollerBefore }) => ![undefined, scrollerBefore].includes(scroller()),
        ),
      ),
  },
  {
    what: 'menu of 1,000 products: tap until it can be scrolled',
    allowed: 700,
    unit: 'ms',
    tries: 5,
    // The search is done before the clock starts, so the figure covers the tap on the result and
    // the menu, not the search. While there is no scroller yet, the check is false.
    measure: (withPhone) =>
      withPhone(async ({ page, open, timeFrom }) => {
        await open('SearchRestaurant', { searchTerm: longMenu.name });
        return timeFrom(
          () => page.getByRole('button', { name: `QR ${longMenu.name}` }).tap(),
          ({ scroller }) => scroller()?.matches('[data-testid=menu]') ?? false,
        );
      }),
  },
  {
    what: 'menu: longest pause while it is scrolled from top to bottom',
    allowed: 50,
    unit: 'ms',
    tries: 3,
    measure: (withPhone) =>
      withPhone(async ({ open, longestPause, scrollToEnd }) => {
        await open('RestaurantDetail', longMenu);
        // The scrolling is handed over uncalled, so that it runs within the measurement.
        return longestPause(scrollToEnd);
      }),
  },
  {
    what: 'menu: last tab pressed until its section shows',
    allowed: 300,
    unit: 'ms',
    tries: 5,
    measure: (withPhone) =>
      withPhone(async ({ page, open, timeFrom }) => {
        await open('RestaurantDetail', longMenu);
        const tab = page.getByRole('tab').last();
        // The tab's text is later compared with the headings, so a tab and its section must be
        // named exactly alike.
        const section = await tab.innerText();
        // Bringing the tab into view moves the page. That has to be over before the tap, or it
        // would count as part of the wait.
        await tab.scrollIntoViewIfNeeded();
        await rest(page);
        return timeFrom(
          () => tab.tap(),
          (_sight, wanted) =>
            [...document.querySelectorAll('[data-testid=menu] [role=heading]')].some((title) => {
              // The heading must begin inside the window: in one 800 pixels high, a top of 1 or
              // 799 counts, but 0 or 800 does not.
              const { top } = title.getBoundingClientRect();
              return title.textContent === wanted && top > 0 && top < innerHeight;
            }),
          section,
        );
      }),
  },
  {
    what: 'menu: a letter in its search until the rows change',
    allowed: 100,
    unit: 'ms',
    tries: 5,
    measure: (withPhone) =>
      withPhone(async ({ page, open, timeFrom }) => {
        await open('RestaurantDetail', longMenu);
        await page.getByRole('button', { name: 'Restoranda Ara' }).tap();
        const field = page.locator('input:focus');
        // The first letter is typed and settled beforehand, so what is timed is a search that
        // narrows from a to ac.
        await field.press('a');
        await rest(page);
        // The menu's text, the last argument, is read before the field is pressed. The two
        // searches must find different rows, or the check would never hold.
        return timeFrom(
          () => field.press('c'),
          (_sight, rows) => document.querySelector('[data-testid=menu]')?.textContent !== rows,
          await page.getByTestId('menu').textContent(),
        );
      }),
  },
  {
    what: 'list of 300 restaurants: longest pause while scrolling',
    allowed: 50,
    unit: 'ms',
    tries: 3,
    // The switch reaches the back end before the page is used, so the long list is there when the
    // screen opens.
    measure: (withPhone) =>
      withPhone(
        async ({ open, longestPause, scrollToEnd }) => {
          await open('Restaurants', { slug: 'free-service-fee' });
          return longestPause(scrollToEnd);
        },
        { crowd: { restaurants: 300 } },
      ),
  },
  {
    what: 'product with 12 groups of 20 options: a tap until the price changes',
    allowed: 75,
    unit: 'ms',
    tries: 5,
    measure: (withPhone) =>
      withPhone(async ({ page, open, timeFrom }) => {
        await open('RestaurantProduct', bigPlate);
        const closed = page.locator('[aria-expanded=false]:visible');
        // The locator is asked anew each time, as what has been opened no longer matches. The
        // option tapped below may lie in a closed group.
        while ((await closed.count()) > 0) await closed.first().tap();
        // To look for it anew with each picture would take longer than the app does.
        await page
          .getByRole('button', { name: /^Sepete Ekle/ })
          .evaluate((button) => Object.assign(button, { id: 'total' }));
        await rest(page);
        // The button has to show 480,00 before the tap. With another price in the test data the
        // check would hold at once and measure nothing.
        return timeFrom(
          () => page.getByRole('checkbox', { name: 'Limonlu Ekmek, Az' }).tap(),
          () => !document.getElementById('total')?.textContent?.includes('480,00'),
        );
      }),
  },
  {
    what: 'plus in the basket until the number changes',
    allowed: 75,
    unit: 'ms',
    tries: 5,
    // The basket's first line has to start with a number other than 2, as the check waits for
    // exactly that text.
    measure: (withPhone) =>
      withPhone(
        async ({ page, open, timeFrom }) => {
          await open('Basket');
          return timeFrom(
            () => page.getByRole('button', { name: 'Artır' }).first().tap(),
            // Beside the line's plus.
            () =>
              document.querySelector('[aria-label^=Artır]')?.previousElementSibling?.textContent ===
              '2',
          );
        },
        { basket: { userId: '1', channel: 'Delivery' } },
      ),
  },
  {
    what: 'memory after 100 screens opened and left, against after 10',
    allowed: 10,
    unit: '%',
    measure: (withPhone) =>
      withPhone(async ({ page, open, memory }) => {
        const visit = async (times: number) => {
          for (let visited = 0; visited < times; visited += 1) {
            // The remainder starts the list over: visit 10 opens entry 0 again.
            await open(...screensToVisit[visited % screensToVisit.length]!);
            await page.keyboard.press('Escape');
          }
          return memory();
        };
        // The first round loads each screen once, so that what a screen keeps from its first
        // opening is not taken for growth.
        const before = await visit(10);
        // The first 10 visits make these 90 up to 100. Memory that goes from 50 to 54 gives 8
        // percent, which passes; 56 gives 12, which is too much.
        return ((await visit(90)) / before) * 100 - 100;
      }),
  },
  {
    what: 'requests while nothing happens, on all pages that a link can open',
    allowed: 0,
    unit: 'requests',
    // The count runs over all the pages together, so a single request anywhere breaks the limit of
    // 0. The printed address shows which one it was.
    measure: (withPhone) =>
      withPhone(async ({ page, open }) => {
        let count = 0;
        const look = (request: Request) => {
          // On phones the app's own pictures came with it.
          if (new URL(request.url()).pathname.startsWith('/assets/')) return;
          count += 1;
          console.log(`  ${request.url()}`);
        };
        for (const name of Object.keys(linkTable.screens)) {
          if (ASKS_BY_ITSELF.includes(name)) continue;
          await open(name, parameters[name as keyof typeof parameters]);
          // Pictures beyond the window are still on their way.
          await page.waitForTimeout(2000);
          // Listening starts only after the page has had two seconds to load, and stops before the
          // next one opens, whose own requests would count otherwise.
          page.on('request', look);
          await page.waitForTimeout(6000);
          page.off('request', look);
        }
        return count;
      }),
  },
];

/** Follows a courier. */
const ASKS_BY_ITSELF = ['CourierTracking'];

/**
 * There are ten entries because memory is first read after ten visits. An eleventh would be opened
 * for the first time after that, and its loading would pass for growth.
 */
const screensToVisit: [string, object?][] = [
  ['RestaurantDetail', { storeId: 'tombul-burger-kizilay' }],
  ['RestaurantProduct', { storeId: 'tombul-burger-kizilay', slug: 'tombul-burger-menu' }],
  ['Restaurants'],
  ['OrderDetail', { orderId: '810001' }],
  ['Basket'],
  ['CampaignsAndCoupons'],
  ['Profile'],
  ['MyAddresses'],
  ['SelectAddressFromMap'],
  ['WalletMainTab'],
];
