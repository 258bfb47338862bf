/*
 * Shows the help centre from the texts in `articles`: a home page that links to each one, and a
 * page per article.
 */
import type { FastifyInstance } from 'fastify';
import { escape, standInPage } from '../standInPage';
import { articles } from './articles';

const HOME = '/help';
const FOLDER = `${HOME}/hc/en/3-kivo/faq`;

const toPage = (title: string, content: string) => standInPage({ title, owner: 'the help centre', content });

/**
 * 14 and `What is a gem?` give `14-what-is-a-gem/`. A title needs at least one letter or digit, or
 * `match` returns null and this throws.
 */
const toAddress = (number: string, title: string) =>
  `${FOLDER}/${number}-${title.toLowerCase().match(/\w+/g)!.join('-')}/`;

/** The help centre: its home page and articles, found by number whatever words follow it. */
export async function helpPages(server: FastifyInstance) {
  // Fastify would send the returned strings as plain text.
  server.addHook('onRequest', async (_, reply) => void reply.type('text/html; charset=utf-8'));

  server.get(HOME, () => {
    const links = Object.entries(articles).map(
      ([number, { title }]) => `<li><a href="${toAddress(number, title)}">${escape(title)}</a></li>`,
    );
    return toPage('How can we help?', `<ul>${links.join('')}</ul>`);
  });

  server.get<{ Params: { article: string } }>(`${FOLDER}/:article`, ({ params }, reply) => {
    // `13-terms-of-sale` is looked up as `13`; without leading digits no article is found.
    const article = articles[/^\d+/.exec(params.article)?.[0] ?? ''];
    const home = `<p><a href="${HOME}">All articles</a></p>`;
    if (!article) return reply.code(404).send(toPage('There is no such article', home));
    return toPage(article.title, article.text.map((paragraph) => `<p>${escape(paragraph)}</p>`).join('') + home);
  });
}
