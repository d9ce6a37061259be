/*
 * Shows the cards of the results list with sample listings, one story for each kind or situation.
 * The components suspend until texts and samples have loaded, so a Suspense boundary has to stand
 * above them. The other stories pass names and a kind to one shared component, while the
 * introduction has a component of its own.
 */
import {use} from 'react'
import {View} from 'react-native'
import {sampleListings} from '@zv/listing-card/sampleListings'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {PromotedCard} from './PromotedCard'
import {ResultCard} from './ResultCard'
import {SRPCardV2} from './SRPCardV2'

/**
 * Holds just two flags, and the cast keeps the compiler from asking for the others. A story whose
 * card needs more adds it, as FirstVerified does.
 */
const results = {isWalkingDistanceAvailable: true, isPromoteExplainerLabelSupported: true} as SearchResultsViewModel
const kinds =
  'verified house studio room auction land office company maskedAddress withoutPictures videoFile videoPage priceOnRequest longText'

const cards = {ordinary: SRPCardV2, promoted: PromotedCard, older: ResultCard}

function Cards({names, kind}: {names: string; kind: keyof typeof cards}) {
  // React needs the same promise on every render here; a new one each time would suspend again and
  // again.
  use(cardTexts.load())
  const listings = use(sampleListings())
  const Card = cards[kind]
  return (
    <View style={{marginHorizontal: -16, gap: 16}}>
      {names
        .split(' ')
        .map(name => (listings[name] ? <Card key={name} item={listings[name]} viewModel={results} onItemPress={() => {}} /> : null))}
    </View>
  )
}

/** The card for somebody who has never seen a verified home. */
function FirstVerified() {
  use(cardTexts.load())
  const {verified} = use(sampleListings())
  // The getter goes on answering false whatever the setter is told, so the story stays at the
  // moment before the introduction was seen.
  const introduced = {isVerifiedListingIntroductionWidgetShown: () => false, setIsVerifiedListingIntroductionWidgetShown() {}}
  const viewModel = {...results, ...introduced, data: [verified]} as unknown as SearchResultsViewModel
  return (
    <View style={{marginHorizontal: -16, gap: 16}}>
      {[SRPCardV2, ResultCard].map((Card, index) => (
        <Card key={index} item={verified} viewModel={viewModel} onItemPress={() => {}} toggleVerifiedListingModal={() => {}} />
      ))}
    </View>
  )
}

export const stories = [
  {title: 'What "verified" means', render: () => <FirstVerified />},
  {title: 'Promoted', render: () => <Cards kind="promoted" names="promoted promotedPrice" />},
  {title: 'Ordinary', render: () => <Cards kind="ordinary" names={kinds} />},
  {title: 'Projects', render: () => <Cards kind="older" names="project anotherProject" />},
  {title: 'Older', render: () => <Cards kind="older" names={kinds} />},
]
