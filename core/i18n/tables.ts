import type {LocaleCode} from '@/core/config/markets'

/** Texts by key; a widget with many texts may have a group of its own. */
export interface TextTable {
  readonly [key: string]: string | TextTable | readonly TextTable[]
}

/** A table that arrives as a file of its own, so that a language nobody reads is never loaded. */
export type TableLoader<Table = TextTable> = () => Promise<{default: Table}>

/** Two tables in one. */
export const joined =
  <Shared, Own>(shared: TableLoader<Shared>, own: TableLoader<Own>): TableLoader<Shared & Own> =>
  async () => {
    const [first, second] = await Promise.all([shared(), own()])
    return {default: {...first.default, ...second.default}}
  }

export type TextParams = Readonly<Record<string, unknown>>

/** Only a pair of forms makes a plural: "enquiry_other" alone is a text of its own. */
type Name<Key extends string, Keys> = Key extends `${infer Stem}_one`
  ? `${Stem}_other` extends Keys
    ? Stem
    : Key
  : Key extends `${infer Stem}_other`
    ? `${Stem}_one` extends Keys
      ? Stem
      : Key
    : Key

/** What a lookup takes: plural texts by the name that their forms share, texts in groups by dotted path. */
export type KeyOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string | readonly unknown[]
    ? Name<Key, keyof Table>
    : Key | `${Key}.${KeyOf<Table[Key]>}`
}[keyof Table & string]

/** The same keys with other texts: a translation that forgets one does not compile. */
export type Translated<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends string
    ? string
    : Table[Key] extends readonly unknown[]
      ? readonly TextTable[]
      : Translated<Table[Key]>
}

/**
 * One language for two markets: what is not written for Malaysia or for English readers in Thailand reads as in Singapore. English comes
 * with the code that shows it, since every language falls back on it.
 */
export interface OlderTables<Table> {
  'en-SG': Table
  'en-MY'?: Partial<Translated<Table>>
  'en-TH'?: Partial<Translated<Table>>
  'th-TH': TableLoader<Translated<Table>>
}

export type ModularTables = Readonly<Record<LocaleCode, TextTable | TableLoader>>

/** The texts of a table, once they are there. */
export async function textsOf(table?: object | TableLoader<object>): Promise<object | undefined> {
  return typeof table === 'function' ? (await table()).default : table
}
