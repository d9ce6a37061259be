import {use, type ComponentProps} from 'react'
import {sampleListings} from '../sampleListings'
import {cardTexts} from '../texts/cardTexts'
import {ListingCardInfo} from './ListingCardInfo'

function Project(props: Partial<ComponentProps<typeof ListingCardInfo>>) {
  use(cardTexts.load())
  return <ListingCardInfo listing={use(sampleListings()).project} {...props} />
}

export const stories = [
  {title: 'All there is to say', render: () => <Project headerSubText={[{text: 'New launch'}, {text: '99 years'}]} />},
  {title: 'An advertisement of the developer’s', render: () => <Project isDslAds />},
  {
    title: 'Its name alone',
    render: () => <Project isShowPriceInfo={false} isShowInteriorInfo={false} isShowWalkingDistance={false} isShowFooter={false} />,
  },
]
