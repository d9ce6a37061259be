import {ScrollView, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {CalculatorSnippet} from '@kvt/listings/page/CalculatorSnippet'
import {DetailedCarousel} from '@kvt/listings/page/DetailedCarousel'
import {knownFacts, LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import {Facts} from '@kvt/listings/page/Summary'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {ChildProperty} from './Project'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ChildPropertyDetails: {property: ChildProperty; title?: string | null}
  }
}

/** One type of home in a project. */
export function ChildPropertyDetails({route}: ScreenProps<'ChildPropertyDetails'>) {
  const {property} = route.params
  const {prices, attributes, description} = property
  const {spacing} = useVandra()
  const facts = knownFacts([
    {label: t('internet'), value: attributes?.internet},
    {label: t('electricity'), value: attributes?.electricity},
    {label: t('phone_line'), value: attributes?.phoneLine},
  ])
  return (
    <ScrollView contentContainerStyle={{paddingBottom: spacing('x6')}}>
      <DetailedCarousel listing={property} />
      <View style={{gap: spacing('x3'), padding: spacing('x4')}}>
        <Text typography="title/xs">{formatPrices(prices ?? [], {showsAllPrices: true})}</Text>
        <Facts listing={property} />
      </View>
      <CalculatorSnippet listing={property} source="npdp" />
      {description || facts.length ? (
        <Section title={t('specifications')}>
          {description ? <HtmlRenderer htmlString={description} /> : null}
          <LabelValueList items={facts} />
        </Section>
      ) : null}
    </ScrollView>
  )
}
