import type {RowKeys, Rows} from './rowKeys.types'

/** Fingers choose a row; the keyboard has but its submit key. */
export function useRowKeys({preset}: Rows): RowKeys {
  return {marked: preset, isChosen: false, inputProps: {}, listProps: {}, rowProps: () => ({role: 'button'})}
}
