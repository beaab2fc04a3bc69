/*
 * Checks that a dispatch keeps to the listeners it began with, even when one of them changes the
 * list.
 */
import { expect, it } from 'vitest';
import { MessageCenter } from './message-center';

it('each listener hears a message once, oldest first, and changes made meanwhile count from the next one on', () => {
  const center = new MessageCenter();
  const heard: string[] = [];
  const [anna, ben] = [{ name: 'anna' }, { name: 'ben' }];
  function listen(this: { readonly name: string }): void {
    heard.push(this.name);
  }
  const leave = (): void => {
    center.removeByThisObj(ben);
    center.addListener('diamond_update', listen, anna);
  };
  center.addListener('diamond_update', leave, center);
  center.addListener('diamond_update', listen, ben);
  center.addListener('diamond_update', listen, ben);
  center.addListener('gold_update', listen, ben);
  // The first listener swaps ben for anna, yet this round still reaches ben, and once although he
  // was added twice. The later gold_update finds nobody, since ben was removed from that message
  // too.
  center.dispatch('diamond_update');
  expect(heard).toEqual(['ben']);
  center.dispatch('diamond_update');
  center.dispatch('gold_update');
  expect(heard).toEqual(['ben', 'anna']);
});
