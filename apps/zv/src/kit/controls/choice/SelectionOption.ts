import type {GlyphName} from '../../icons/font/Icon'

/** One choice of a filter or a form. Controls write `selected` into the record: hand them fresh ones, never shared constants. */
export interface SelectionOption {
  code: string | number
  description: string
  selected?: boolean
  /** Some of its children are selected, not all. */
  partialSelected?: boolean
  children?: SelectionOption[]
  prefixIcon?: GlyphName
  suffixIcon?: GlyphName
  onSuffixIconPress?: () => void
}
