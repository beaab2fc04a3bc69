/*
 * Checks which addresses the service asks for: a recording function takes the place of the
 * network, notes each address and answers with an empty text.
 */
import { expect, it } from 'vitest';
import { platform } from './platform';
import { RedService } from './red-service';

/** What is asked, by a service at this address. */
function start(serverURL: string, openid = 'a&b=c') {
  const asked: string[] = [];
  const common = { config: { gameid: 0 }, mpsdk: { openid }, settings: { ...platform, serverURL } };
  const ask = async (address: string): Promise<string> => {
    asked.push(address);
    return '';
  };
  return { asked, service: new RedService(common as never, ask) };
}

it('writes what it sends so that no value can pass for another', async () => {
  const { asked, service } = start('https://example.org/data/');
  await service.draw(3);
  // The amount 10.1600001 is expected as 10.16, and the id a&b=c as a%26b%3Dc, so that its signs
  // can't begin a parameter of their own.
  service.report(10.160_000_1, 4);
  expect(asked).toEqual([
    'https://example.org/data/redMoneyDraw.action?openId=a%26b%3Dc&cashId=3&channel=QQ&gameId=0',
    'https://example.org/data/%20?openId=a%26b%3Dc&money=10.16&level=1&barrier=4&gameId=0',
  ]);
});

// At such addresses report must pass without throwing, while draw has to reject.
it.each(['', 'http://example.org/', 'javascript:'])('sends nothing to "%s"', async (address) => {
  const { asked, service } = start(address);
  service.report(1, 1);
  await expect(service.draw(1)).rejects.toThrow();
  expect([asked, service.isThere]).toEqual([[], false]);
});
