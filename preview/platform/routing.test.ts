import { createRouter } from './routing';

const say = (text: string) => () => text;
const answersOf = (...areas: Parameters<typeof createRouter>[0]) => {
  const answer = createRouter(areas);
  return (request: string) => {
    const [method = '', url = ''] = request.split(' ');
    const { status, body } = answer({ method, url });
    return status === 200 ? body : status;
  };
};

test('a fixed segment goes before a parameter, whichever operation was named first', () => {
  const answer = answersOf(
    { 'GET /orders/:id/detail': say('one'), 'GET /orders/:id': ({ params }) => params.id },
    { 'GET /orders/list': say('list'), 'GET /orders/list/:page': say('page') },
  );
  const asked = [
    'GET /orders/list',
    'GET /orders/A%26B',
    'GET /orders/list/detail',
    'GET /orders/',
    'PUT /orders/list',
  ];
  expect(asked.map(answer)).toEqual(['list', 'A&B', 'page', 404, 404]);
  expect(answer('GET /orders/7/detail')).toBe('one');
});

test.each([
  ['GET /orders/:id', 'GET /orders/:orderId'],
  ['POST /orders', 'POST /orders'],
])('two operations for the same requests are a mistake: %s, %s', (one, other) => {
  expect(() => answersOf({ [one]: say('') }, { [other]: say('') })).toThrow(`${one}, ${other}`);
});
