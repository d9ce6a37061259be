import {ScrollView, StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import {CalculatorSnippet} from '@kvt/listings/page/CalculatorSnippet'
import {DetailedCarousel} from '@kvt/listings/page/DetailedCarousel'
import {knownFacts, LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import {Facts} from '@kvt/listings/page/Summary'
import {pageSourceOf} from '@kvt/listings/pageSource'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import type {ChildProperty, Project} from './Project'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ChildPropertyDetails: {property: ChildProperty; parentListing: Project; title?: string | null}
  }
}

/** One type of home in a project. */
export function ChildPropertyDetails({route}: ScreenProps<'ChildPropertyDetails'>) {
  const {property, parentListing} = route.params
  const {prices, attributes, description} = property
  const {spacing} = useVandra()
  const openEnquiry = usePush('Enquiry')
  const facts = knownFacts([
    {label: t('internet'), value: attributes?.internet},
    {label: t('electricity'), value: attributes?.electricity},
    {label: t('phone_line'), value: attributes?.phoneLine},
  ])
  const source = pageSourceOf(parentListing)
  const entities = entitiesOf(parentListing)
  const price = prices?.[0]
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={{paddingBottom: spacing('x6')}}>
        <DetailedCarousel listing={property} source={source} />
        <View style={{gap: spacing('x3'), padding: spacing('x4')}}>
          {!price?.min && !price?.max ? (
            <Button
              type="secondary"
              size="medium"
              style={styles.ask}
              onPress={() => openEnquiry({listing: parentListing, entities, source, priceChecked: true})}
            >
              <Button.Text>{t('contact_for_price')}</Button.Text>
            </Button>
          ) : (
            <Text typography="title/xs">{formatPrices(prices ?? [], {showsAllPrices: true})}</Text>
          )}
          <Facts listing={property} />
        </View>
        <CalculatorSnippet listing={property} source={source} />
        {description || facts.length ? (
          <Section title={t('specifications')}>
            {description ? <HtmlRenderer htmlString={description} /> : null}
            <LabelValueList items={facts} />
          </Section>
        ) : null}
      </ScrollView>
      <ContactBar listing={parentListing} entities={entities} source={source} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, ask: {alignSelf: 'flex-start'}})
