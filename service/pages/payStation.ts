/*
 * Shows an order of gems and lets the visitor pay or leave. Both routes find the order by the
 * token in the query, and the form posts back to the same address, so the token comes along.
 * `paidAt` decides what is shown and where the visitor goes next.
 */
import type { FastifyInstance } from 'fastify';
import { signOf } from '../world/prices';
import { payGems } from '../world/items';
import type { World } from '../world/World';
import { standInPage } from './standInPage';

interface Visit {
  Querystring: { token?: string };
  Body: { choice?: string } | null;
}

const OWNER = 'Xsolla';

/** Where gems are paid: `/pay-station/paystation4/?token=…`. A paid order is booked before the page returns. */
export async function payStation(server: FastifyInstance, { world }: { world: World }) {
  // The check of `token` keeps a request without one from matching an order that has none either.
  const findOrder = (token?: string) => world.gemOrders.find((order) => token && order.token === token);
  const nothing = standInPage({ owner: OWNER, title: 'Nothing to pay', content: '<p>Nobody knows this payment.</p>' });
  const unpaid = standInPage({
    owner: OWNER,
    title: 'Nothing was paid',
    content: '<p>You can close this window.</p><script>close()</script>',
  });

  server.get<Visit>('/pay-station/paystation4', ({ query }, reply) => {
    // A kept page could still offer to pay after the order is paid.
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store');
    const order = findOrder(query.token);
    if (!order) return reply.code(404).send(nothing);
    const { gems, price, currency, paidAt } = order;
    // A paid order has no pay button, only the way back.
    const pay = paidAt ? '' : `<button name="choice" value="pay">Pay ${signOf(currency)}${price}</button>`;
    const content = `
      <p>${paidAt ? 'This is paid.' : 'No money moves, whatever you press.'}</p>
      <form method="post">${pay}<button name="choice" value="leave">${paidAt ? 'Back' : 'Cancel'}</button></form>`;
    return reply.send(standInPage({ owner: OWNER, title: `${gems} Gems`, content }));
  });

  server.post<Visit>('/pay-station/paystation4', ({ query, body }, reply) => {
    const order = findOrder(query.token);
    if (!order) return reply.code(404).type('text/html; charset=utf-8').send(nothing);
    if (body?.choice === 'pay') payGems(world, order);
    // Asked after `payGems`, so it holds for an order paid just now and for one paid earlier:
    // `Back` on a paid order also returns to the shop, while `Cancel` on an unpaid one closes the
    // window.
    if (!order.paidAt) return reply.type('text/html; charset=utf-8').send(unpaid);
    // Status 303 makes the browser fetch the return address with GET instead of posting the form
    // again.
    return reply.redirect(`${order.returnAddress}?invoice_id=${encodeURIComponent(order.orderNo)}`, 303);
  });
}
