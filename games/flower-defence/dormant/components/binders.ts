import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import * as loading from '../../pages/components/loading';
import * as game from './game-package';
import * as gardenCards from './garden-cards';
import * as gardenScene from './garden-scene';
import { packages } from './urls';

type ComponentClass = new (engine: Engine) => Area;
export type PackageName = keyof typeof packages;

/** The classes of each package by their names. Two packages may use the same name for different things. */
export const classes: { readonly [P in PackageName]: Readonly<Record<string, ComponentClass>> } = {
  loading,
  game: { ...game, fui_mainscene: game.fui_MainScene },
  garden: { ...gardenScene, ...gardenCards },
};

/** What is built in the place of a component's own class. */
const substitutes = new Map<ComponentClass, ComponentClass>();

/** From now on layouts that name this class ask what to build, whether it is a part of another one or a row of a list. */
function watch(known: ComponentClass): void {
  const base: ComponentClass = Object.getPrototypeOf(known);
  const construct = (made: ComponentClass, args: [Engine], asked: ComponentClass): Area => {
    const other = asked === known ? substitutes.get(known)! : known;
    return other === known ? Reflect.construct(made, args, asked) : new other(...args);
  };
  Object.setPrototypeOf(known, new Proxy(base, { construct: construct as ProxyHandler<ComponentClass>['construct'] }));
}

/** Which class is built for which address. */
export class Binders {
  private readonly registered = new Map<string, ComponentClass>();
  /** The class that the layouts name. */
  private readonly own = new Map<string, ComponentClass>();

  constructor(private readonly engine: Engine) {}

  /** Registers all classes of a package. Each learns its address, and to make one of itself. */
  bindAll(name: PackageName): void {
    const { id, items } = packages[name];
    for (const [item, address] of Object.entries(items)) {
      const made = classes[name][`fui_${item}`]!;
      const URL = `ui://${id}${address}`;
      Object.assign(made, { URL, createInstance: () => this.create(URL) });
      this.register(URL, made);
    }
  }

  /** From now on this class is built here, also inside others. */
  register(url: string, made: ComponentClass): void {
    const own = this.own.get(url) ?? made;
    this.own.set(url, own);
    this.registered.set(url, made);
    if (!substitutes.has(own)) {
      if (made === own) return;
      watch(own);
    }
    substitutes.set(own, made);
  }

  create(url: string): Area {
    const made = this.registered.get(url);
    if (!made) throw new Error(`Nothing is registered for ${url}`);
    return new made(this.engine);
  }

  get count(): number {
    return this.registered.size;
  }
}
