import {textsFrom} from '@kvt/base/texts'
import {filterOptions} from '../filterOptions'
import type {MicroChannelCombination} from '../FiltersModel'
import {Choices} from './Choices'

const t = textsFrom({show_properties: 'Show me'})

interface CombinedSearchProps {
  combination: MicroChannelCombination | null
  onChange: (combination: MicroChannelCombination) => void
}

/** What somebody who buys wants to see: all, or homes of owners, new launches or auctions only. */
export const CombinedSearch = ({combination, onChange}: CombinedSearchProps) => (
  <Choices
    title={t('show_properties')}
    options={filterOptions.channel}
    chosen={combination ?? filterOptions.channel[0].id}
    onChange={onChange}
  />
)
