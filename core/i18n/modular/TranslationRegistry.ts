import type {ModularTables} from '../tables'

/** Container token under which every feature of the modular layer binds its own texts. */
export abstract class TranslationRegistry {
  abstract namespace(): string
  abstract resource(): ModularTables
}
