import { Hono } from 'hono';
import type { Nursery } from './nursery.ts';
import { anyRecord, anything, check, flag, json, number, oneOf, optional, text } from './shapes.ts';

const wish = json({
  operation: text,
  failure: {
    hold: optional(flag),
    delay: optional(number),
    cut: optional(flag),
    status: optional(number),
    body: optional(anything),
    done: optional(flag),
  },
  /** Without a number the failure stays until it is lifted. */
  times: optional(number),
});

const letter = json({ email: text, title: text, extras: optional(anyRecord) });

/** What tests of the running app ask of the nursery, under "/nursery". */
export function createControl(nursery: Nursery) {
  const { failures } = nursery;
  const app = new Hono().basePath('/nursery');

  app.get('/journal', (c) => {
    const operation = c.req.query('operation');
    return c.json(operation ? nursery.requests(operation) : nursery.journal);
  });
  app.post('/failures', async (c) => {
    const { operation, failure, times } = check(wish, await c.req.text(), 'body');
    const { id } = times
      ? failures.next(operation, failure, times)
      : failures.every(operation, failure);
    return c.json({ id });
  });
  app.delete('/failures/:id', (c) => {
    failures.lift(Number(c.req.param('id')));
    return c.json({});
  });
  app.delete('/failures', (c) => {
    failures.liftAll();
    return c.json({});
  });
  app.post('/push', async (c) => {
    const { email, title, extras } = check(letter, await c.req.text(), 'body');
    nursery.push([{ email }], title, extras);
    return c.json({});
  });
  app.post('/expire-tokens', (c) => {
    nursery.expireTokens();
    return c.json({});
  });
  app.post('/reset', (c) => {
    const { size } = check({ size: optional(oneOf('usual', 'large')) }, c.req.query(), 'query');
    nursery.reset(size);
    return c.json({});
  });
  app.onError((error, c) => c.json({ message: error.message }, 400));
  return app;
}
