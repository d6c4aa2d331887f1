import type { RouteName } from './routeNames';
import type { RouteKind, RouteParams } from './routeUri';

/** This app's pages, and what each is opened with: a screen adds its own entry, beside the reader of its parameters. */
// biome-ignore lint/suspicious/noEmptyInterface: a type could not be extended
export interface OwnPages {}

/** A page without an entry takes nothing; of several pages each has to know a parameter. What is not ours may take all. */
type KnownBy<Name extends string> = [Name] extends [keyof OwnPages]
  ? keyof OwnPages[Name]
  : [Name] extends [RouteName]
    ? never
    : string;

export type ParamsOf<Name extends RouteName> = Partial<Record<KnownBy<Name>, unknown>>;

/** What the compiler says of a parameter that is misspelt. */
interface NoSuchParameterOfThisPage {
  never: never;
}
/** Parameters without any other than these, wherever they come from. */
export type Only<Known, Params> = Params & { [Unknown in Exclude<keyof Params, Known>]: NoSuchParameterOfThisPage };

/** A page with parameters that it knows. Their names count alone: it reads values with tolerance. */
export type To<Name extends string, Params extends RouteParams> = [
  name: Name,
  params?: Only<KnownBy<Name>, Params>,
  kind?: RouteKind,
  extras?: RouteParams,
];

/** Opens a page: at once, by a press, or when an answer that leads there has its turn. */
export type Open<Opened = void> = <Name extends string, Params extends RouteParams>(...to: To<Name, Params>) => Opened;
