import type {LocaleCode} from '@/core/config/markets'

/** Texts by key; a widget with many texts may have a group of its own. */
export interface TextTable {
  [key: string]: string | TextTable | readonly TextTable[]
}

/** A table that arrives as a file of its own, so that a language nobody reads is never loaded. */
export type TableLoader = () => Promise<{default: TextTable}>
export type TableLoaders = Readonly<Partial<Record<LocaleCode, TableLoader>>>

export type TextParams = Readonly<Record<string, unknown>>

type PluralStem<Key extends string> = Key extends `${infer Stem}_one` | `${infer Stem}_other` ? Stem : Key

/** What a lookup takes: plural texts by the name that their forms share, texts in groups by dotted path. */
export type KeyOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string | readonly unknown[] ? PluralStem<Key> : Key | `${Key}.${KeyOf<Table[Key]>}`
}[keyof Table & string]
