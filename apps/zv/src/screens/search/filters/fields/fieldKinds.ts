import type {ComponentType} from 'react'
import type {FilterFieldType} from '@zv/criteria/config/filterRows'
import {CheckboxFilter} from './CheckboxFilter'
import {DistanceSelectionField} from './DistanceSelectionField'
import type {FieldProps} from './FieldProps'
import {MultiChipsFilter} from './MultiChipsFilter'
import {MultiOptionsFilter} from './MultiOptionsFilter'
import {MultiSwitchFilter} from './MultiSwitchFilter'
import {RadioFilter} from './RadioFilter'
import {RangeFilter} from './RangeFilter'
import {SearchFilter} from './SearchFilter'
import {SegmentedMultiChipFilter} from './SegmentedMultiChipFilter'
import {SingleChipFilter} from './SingleChipFilter'
import {SwitchFilter} from './SwitchFilter'
import {TextFilter} from './TextFilter'

/** What a filter of each kind is set with, on the filter screen and below a pill. Buttons set nothing. */
export const fieldKinds: Record<Exclude<FilterFieldType, 'button' | 'save-search'>, ComponentType<FieldProps>> = {
  switch: SwitchFilter,
  'multi-chip': MultiChipsFilter,
  'single-chip': SingleChipFilter,
  'segmented-multi-chip': SegmentedMultiChipFilter,
  'multi-options': MultiOptionsFilter,
  range: RangeFilter,
  input: TextFilter,
  'search-bar': SearchFilter,
  slider: DistanceSelectionField,
  radio: RadioFilter,
  checkbox: CheckboxFilter,
  'multi-switch': MultiSwitchFilter,
}
