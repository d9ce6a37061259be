/*
 * Draws the body of an agent's profile from agentProfileAtom, in two passes. The first pass shows
 * the about details, the featured review and the highlighted listings; the remaining sections are
 * mounted once afterInteractions has called back. Two of the late sections record where they were
 * laid out in a shared ref, and the press handlers given to the early sections read that ref to
 * scroll the page through onScrollTo.
 */
import {useAtomValue} from 'jotai'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {AboutDetails} from '../sections/about/AboutDetails'
import {FeaturedReview} from '../sections/about/FeaturedReview'
import {AwardsDetails} from '../sections/awards/AwardsDetails'
import {EventDetails} from '../sections/events/EventDetails'
import {ActiveListingsDetails} from '../sections/listings/ActiveListingsDetails'
import {HighlightedListingsDetails} from '../sections/listings/HighlightedListingsDetails'
import {PostsDetails} from '../sections/posts/PostsDetails'
import {OperatesInDetails} from '../sections/skills/OperatesInDetails'
import {SkillsDetails, SpecialisationsDetails} from '../sections/skills/SkillsDetails'
import {TransactionDetails} from '../sections/transactions/TransactionDetails'
import {agentProfileAtom} from '../state/profileResults'
import {TermsAndConditions} from './TermsAndConditions'

interface SectionsProps {
  /** Brings a section, so far below the others' beginning, to the top. */
  onScrollTo: (offset: number) => void
}

/** What the agent tells of themselves, and what others do. */
export function Sections({onScrollTo}: SectionsProps) {
  const agent = useAtomValue(agentProfileAtom)
  // Held in a ref, since a new offset changes nothing that is drawn and so needs no render. Both
  // stay 0 until the late sections have been laid out.
  const offsets = useRef({listings: 0, transactions: 0})
  // The first of them fill the window; the others come when it stands.
  const [isWhole, setWhole] = useState(false)
  // Runs once after mounting. What afterInteractions returns becomes the cleanup of the effect.
  useEffect(() => afterInteractions(() => setWhole(true)), [])
  // Has to come after all the hooks, so that their order stays the same when the agent arrives in
  // a later render.
  if (!agent) return null
  const history = agent.transactionHistory ?? undefined
  // The offset is looked up at the press and not at the render, so a handler made before the
  // layout still finds the newest value. A press before the late sections stand scrolls to 0.
  const goTo = (section: keyof typeof offsets.current) => () => onScrollTo(offsets.current[section])
  // The y of a layout is measured from the parent view, and fragments add no view of their own, so
  // the offset counts from whatever holds Sections. The wrapper is drawn even around null: with
  // active listings switched off, 'listings' still gets a place, at the end of the highlighted
  // ones.
  const placeOf = (section: keyof typeof offsets.current, children: ReactNode) => (
    <View onLayout={({nativeEvent}) => (offsets.current[section] = nativeEvent.layout.y)}>{children}</View>
  )
  return (
    <>
      <AboutDetails agent={agent} onTransactionsPress={goTo('transactions')} />
      <FeaturedReview review={agent.featuredReviews?.[0]} />
      <HighlightedListingsDetails data={agent.highlightedListings ?? []} onViewAllListingPress={goTo('listings')} />
      {isWhole && (
        <>
          {placeOf('listings', agent.shouldShowActiveListings === false ? null : <ActiveListingsDetails />)}
          {placeOf('transactions', <TransactionDetails history={history} />)}
          <SpecialisationsDetails services={agent.services} />
          <SkillsDetails skills={agent.agentSkills} />
          <OperatesInDetails {...agent.operatesIn} />
          <AwardsDetails awards={agent.agentAwards ?? []} />
          <EventDetails events={agent.agentEvents ?? []} />
          <PostsDetails posts={agent.posts ?? []} />
          <TermsAndConditions />
        </>
      )}
    </>
  )
}
