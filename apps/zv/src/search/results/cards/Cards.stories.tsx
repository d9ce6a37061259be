/*
 * Shows sample listings as result cards, promoted ones in one story and ordinary ones in the
 * other. A story passes the names as one string, and the loaded samples are looked up by name.
 */
import {use} from 'react'
import {View} from 'react-native'
import {sampleListings} from '../../../listing-card/sampleListings'
import {cardTexts} from '../../../listing-card/texts/cardTexts'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {PromotedCard} from './PromotedCard'
import {SRPCardV2} from './SRPCardV2'

/**
 * The cast lets two flags stand for the whole view model.
 */
const results = {isWalkingDistanceAvailable: true, isPromoteExplainerLabelSupported: true} as SearchResultsViewModel
const kinds = 'verified house studio room auction land office company maskedAddress withoutPictures videoPage priceOnRequest longText'

function Cards({names, promoted}: {names: string; promoted?: boolean}) {
  use(cardTexts.load())
  // `use` suspends until its promise is fulfilled, so the cards below find texts and listings
  // ready. A name without a sample draws nothing.
  const listings = use(sampleListings())
  const Card = promoted ? PromotedCard : SRPCardV2
  return (
    <View style={{marginHorizontal: -16, gap: 16}}>
      {names
        .split(' ')
        .map(name => (listings[name] ? <Card key={name} item={listings[name]} viewModel={results} onItemPress={() => {}} /> : null))}
    </View>
  )
}

export const stories = [
  {title: 'Promoted', render: () => <Cards promoted names="promoted promotedPrice" />},
  {title: 'Ordinary', render: () => <Cards names={kinds} />},
]
