import type {ActiveListings} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Chip} from '@/design-system/chip/Chip'
import {agentText} from '../../texts/agentText'

type ListingType = 'sale' | 'rent'

interface ListingTypeFilterProps {
  selectedListingType: ListingType
  onListingTypeChange: (listingType: ListingType) => void
  listingTypeCounts?: ActiveListings['counts']
}

/** Homes to buy or to rent, with how many there are of each once that is known. */
export const ListingTypeFilter = ({selectedListingType, onListingTypeChange, listingTypeCounts = {}}: ListingTypeFilterProps) =>
  (['sale', 'rent'] as const).map(type => (
    <Chip key={type} active={type === selectedListingType} onPress={() => onListingTypeChange(type)}>
      <Chip.Text>{listingTypeCounts[type] === undefined ? agentText(type) : `${agentText(type)} (${listingTypeCounts[type]})`}</Chip.Text>
    </Chip>
  ))
