import type {StoredValue} from './columns'
import type {Row, TableScheme} from './StoredRecord'

/** Conditions that must all hold: a field equals the value, or one of the values. */
export type Where<R> = {[Field in keyof R as R[Field] extends StoredValue ? Field : never]?: R[Field] | readonly R[Field][]}

/** Values are compared as the columns hold them, so that a numeric id finds its text. */
export function matcher<R>(where: Where<R>, {columns}: TableScheme): (row: Row) => boolean {
  const conditions = Object.entries(where).map(([field, wanted]) => {
    const encode = field === 'id' ? String : columns[field].encode
    return {field, values: new Set([wanted].flat().map(encode))}
  })
  return row => conditions.every(({field, values}) => values.has(row[field]))
}
