import type { FastifyInstance } from 'fastify';
import type { PlayedProduct, PlayedPurchase } from '@/platform/purchases/types';
import { read, text, written } from '../http/fields';
import { currencyOf, signOf } from '../world/prices';
import { SUBSCRIPTION_ID, subscriptionPrice } from '../world/seed/items';
import type { StorePurchase } from '../world/Store';
import type { World } from '../world/World';

interface Bought {
  Params: { account: string; transactionId: string };
}

const toPurchase = ({ account: _, price: __, currency: ___, isFinished, ...purchase }: StorePurchase): PlayedPurchase =>
  purchase;

/** The store of the played phone. Real phones ask their own. */
export async function storeRoutes(server: FastifyInstance, { world }: { world: World }) {
  server.get<{ Params: { productId: string } }>('/store/products/:productId', ({ params }, reply) => {
    if (params.productId !== SUBSCRIPTION_ID) return reply.code(404).send({});
    const currency = currencyOf(world);
    const price = subscriptionPrice[currency];
    const product: PlayedProduct = {
      title: 'Channel subscription, 30 days (KIVO)',
      currency,
      price,
      displayPrice: `${signOf(currency)}${price.toFixed(2)}`,
    };
    return reply.send(product);
  });

  server.get<Bought>('/store/:account/purchases', ({ params }) => world.store.unfinished(params.account).map(toPurchase));

  server.put<Bought>('/store/:account/dialog', ({ params: { account }, body }) => {
    world.store.ask(account, read(body, { requestId: text }).requestId);
    return {};
  });

  server.post<Bought>('/store/:account/purchases', ({ params: { account }, body }, reply) => {
    const order = read(body, { productId: written(100), requestId: text });
    if (!world.store.takeAnswer(account, order.requestId)) return reply.code(409).send({});
    const currency = currencyOf(world);
    return toPurchase(world.store.buy({ ...order, account, currency, price: subscriptionPrice[currency] }));
  });

  server.delete<Bought>('/store/:account/purchases/:transactionId', ({ params }) => {
    world.store.finish(params.account, params.transactionId);
    return {};
  });
}
