import type {RowsProps} from '@/core/list/Rows.types'
import type {Listing} from '../Listing'

/** Phones use rows again and draw them in time. */
export const renderCardPreview: RowsProps<Listing>['renderPreview'] = undefined
