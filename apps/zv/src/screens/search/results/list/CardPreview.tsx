import type {RowsProps} from '@/core/list/Rows.types'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** Phones use rows again and draw them in time. */
export const renderPreview: RowsProps<ListingRecord>['renderPreview'] = undefined
