import type {KeyOf, TextParams} from '@/core/i18n/tables'

/**
 * Kelmora speaks English only: the texts of a topic are a table beside its screens, and travel with them.
 *
 *   const t = textsFrom({homes_one: '{{count}} home', homes_other: '{{count}} homes'})
 *   t('homes', {count: 3})
 */
export function textsFrom<const Table extends Readonly<Record<string, string>>>(table: Table) {
  return (key: KeyOf<Table>, params: TextParams = {}): string => {
    const text = table[key] ?? table[`${key}_${params.count === 1 ? 'one' : 'other'}`]
    return text.replaceAll(/{{(\w+)}}/g, (_, name: string) => String(params[name] ?? ''))
  }
}
