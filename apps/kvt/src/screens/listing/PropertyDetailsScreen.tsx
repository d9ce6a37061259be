import {useEffect, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {Loaded} from '@/core/loading/Loaded'
import {useLoad} from '@/core/loading/useLoad'
import {unescapeHtml} from '@/core/text/masking'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logScreen} from '@kvt/analytics/logEvent'
import {formatDateText} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import {Notice} from '@kvt/kit/Notice'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import {badgeOf, propertyTypeOf} from '@kvt/listings/listingFacts'
import {listingParameters} from '@kvt/listings/listingParameters'
import {CalculatorSnippet} from '@kvt/listings/page/CalculatorSnippet'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {LabelValueList} from '@kvt/listings/page/LabelValueList'
import {ListingPage} from '@kvt/listings/page/ListingPage'
import {MapSection} from '@kvt/listings/page/MapSection'
import {GonePage, PageFailure} from '@kvt/listings/page/PageFailure'
import {PageToCome} from '@kvt/listings/page/PageToCome'
import {Section} from '@kvt/listings/page/Section'
import {Summary} from '@kvt/listings/page/Summary'
import {tellOfPage} from '@kvt/listings/tellOfPage'
import {useVainVisit} from '@kvt/listings/useVainVisit'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import {allAttributes} from './allAttributes'
import {facilitiesIn, unitFeaturesIn} from './codedFeatures'
import {Highlights} from './Highlights'
import {ListerInfo} from './ListerInfo'
import {type PropertyDetails, loadProperty} from './PropertyDetails'
import {ReportListing} from './ReportListing'
import {TransactionHistory} from './TransactionHistory'

declare module '@kvt/base/routes' {
  interface RouteParams {
    PropertyDetails: {id: string}
    PropertyDetailsMore: {home: PropertyDetails}
  }
}

const t = textsFrom({
  negotiable: 'Negotiable',
  view_to_offer: 'View to offer',
  published_on: 'Posted on {{date}}',
  description: 'About this property',
  property_details: 'Details',
  more: 'See all details',
  property_features: 'Features',
  facilities: 'Facilities',
})

const SHOWN = 6

const priceWords: Record<string, 'negotiable' | 'view_to_offer'> = {NEG: 'negotiable', VTO: 'view_to_offer'}

/** A home that a link leads to, whatever it is offered for. */
export function PropertyDetailsScreen({route}: ScreenProps<'PropertyDetails'>) {
  const home = useLoad(loadProperty, route.params.id)
  useVainVisit(home, 'pdp')
  return (
    <Loaded load={home} loading={<PageToCome />} failed={PageFailure} empty={<GonePage />}>
      {found => <Home home={found} />}
    </Loaded>
  )
}

function Home({home}: {home: PropertyDetails}) {
  const openDetails = usePush('PropertyDetailsMore')
  const {description, prices, unitFeatures, buildingFacilities} = home
  const entities = entitiesOf(home)
  const isReachable = entities.length > 0
  const facts = allAttributes(home)
  const more = facts.length > SHOWN ? {text: t('more'), onPress: () => openDetails({home})} : undefined
  const posted = formatDateText(home.updatedAt)
  const priceWord = priceWords[prices?.[0]?.unifiedType ?? '']
  const [notice, setNotice] = useState<string>()
  useEffect(() => tellOfPage(home, 'pdp'), [home])
  const foot = isReachable && (
    <>
      {/* Without a height: the notice stands above the bar. */}
      <View>{notice && <Notice text={notice} onEnd={() => setNotice(undefined)} />}</View>
      <ContactBar listing={home} entities={entities} source="pdp" />
    </>
  )
  return (
    <ListingPage listing={home} source="pdp" foot={foot}>
      <Summary listing={home} badges={[badgeOf(home)?.text, priceWord && t(priceWord)]}>
        {home.propertyType ? <Text typography="body/s">{propertyTypeOf(home)}</Text> : null}
        {posted ? (
          <Text typography="body/xs" color="text/active/secondary">
            {t('published_on', {date: posted})}
          </Text>
        ) : null}
      </Summary>
      <CalculatorSnippet listing={home} source="pdp" />
      <MapSection listing={home} />
      {description ? <CollapsibleText title={t('description')} content={unescapeHtml(description)} /> : null}
      {facts.length ? (
        <Section title={t('property_details')} more={more}>
          <LabelValueList items={facts.slice(0, SHOWN)} />
        </Section>
      ) : null}
      <Highlights title={t('property_features')} items={unitFeaturesIn(unitFeatures)} />
      <Highlights title={t('facilities')} items={facilitiesIn(buildingFacilities)} />
      <TransactionHistory home={home} />
      <ReportListing listing={home} onNotice={setNotice} />
      <ListerInfo listing={home} entities={entities} />
    </ListingPage>
  )
}

/** All that is known. */
export function PropertyDetailsMore({route}: ScreenProps<'PropertyDetailsMore'>) {
  const {home} = route.params
  const {spacing} = useVandra()
  useEffect(() => logScreen('propertyMoreDetails', 'pdpMore', listingParameters(home)), [home])
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4')}}>
      <LabelValueList items={allAttributes(home)} />
    </ScrollView>
  )
}
