const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** A text that may hold anything, as part of a page. */
export const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => entities[sign]!);

interface StandIn {
  title: string;
  /** Who owns the real page. */
  owner: string;
  /** HTML. */
  content: string;
}

/** A page that somebody else owns, played by the local service, which says so at the top. */
export const standInPage = ({ title, owner, content }: StandIn) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escape(title)}</title>
    <link rel="icon" href="data:," />
    <style>
      :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif; scrollbar-width: none;
        --ground: #fff; --text: #1c1c20; --quiet: #62626b; --line: #dcdce1; }
      @media (prefers-color-scheme: dark) {
        :root { --ground: #17171a; --text: #ededf0; --quiet: #a2a2ab; --line: #3a3a41; }
      }
      /* The same for browsers of 2023. */
      ::-webkit-scrollbar { display: none; }
      body { max-width: 480px; margin: 0 auto; padding: 20px; color: var(--text); background: var(--ground); }
      aside { padding: 10px 14px; border: 1px dashed var(--quiet); border-radius: 10px; font-size: 14px; }
      h1 { margin: 24px 0 12px; font-size: 24px; line-height: 1.25; }
      h2 { margin: 24px 0 8px; font-size: 14px; color: var(--quiet); }
      a { color: inherit; }
      ul { margin: 0; padding: 0; list-style: none; }
      li a, button { display: block; box-sizing: border-box; width: 100%; margin: 0 0 8px; padding: 12px 14px;
        border: 1px solid var(--line); border-radius: 10px; background: none; color: inherit; font: inherit;
        text-align: start; text-decoration: none; cursor: pointer; }
      li a:hover, button:hover { border-color: var(--quiet); }
      small { display: block; color: var(--quiet); font-size: 14px; overflow-wrap: anywhere; }
    </style>
  </head>
  <body>
    <aside>This is a stand-in, not ${escape(owner)}. The local service plays this page for trying out KIVO.</aside>
    <h1>${escape(title)}</h1>
    ${content}
  </body>
</html>
`;
