import {useEffect, useEffectEvent, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {operatorSettings} from '@/core/config/operatorSettings'
import {Surface} from '@/design-system/surface/Surface'
import {NumberField} from '@/design-system/text-field/NumberField'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {mortgageDefaults} from '@kvt/base/mortgage'
import {amount} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import type {Listing} from '@kvt/listings/Listing'
import {listingParameters} from '@kvt/listings/listingParameters'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {KelmoraPage} from '../site-pages/KelmoraPage'
import {type MortgageForm, mortgageFormFor, resultOf, typeInto} from './mortgageForm'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** Without a price somebody types one. A bank that pays for it has a calculator of its own on our site. */
    Mortgage: {price?: number; url?: string; eventSource: Source; listing?: Listing}
  }
}

const t = textsFrom({
  monthly: 'a\u00a0month',
  loan_amount: 'for a loan of {{amount}}, {{share}}% of the price',
  no_price: 'Type a price to see what the loan costs a month.',
  property_price_template: 'Property price',
  down_payment_template: 'Down payment',
  down_payment_too_much: '{{amount}} is more than the price.',
  price_first: 'Type the price first.',
  down_payment_share: 'Share of the price',
  interest_rate: 'Interest rate',
  loan_term: 'Loan term',
  years: 'years',
  loan_term_error_message: 'Choose between 1 and {{year}} years.',
  disclaimer_text:
    'An estimate to plan with: {{companyRegisteredName}}, the company behind Kelmora, offers no loans. Banks set their own rates and fees, so ask yours before you decide.',
  disclaimer_without_company:
    'An estimate to plan with: Kelmora offers no loans. Banks set their own rates and fees, so ask yours before you decide.',
})

const companyRegisteredName = operatorSettings.companies.my.name

export const MortgageScreen = (props: ScreenProps<'Mortgage'>) =>
  props.route.params.url ? <SponsorsCalculator {...props} /> : <Calculator {...props} />

/** Tells what somebody has worked out once they leave. */
function useTellEnd({route, navigation}: ScreenProps<'Mortgage'>, form: MortgageForm) {
  const {eventSource, listing} = route.params
  const tellEnd = useEffectEvent(() => {
    const {propertyPrice, interestRate, loanTerm} = form
    const values = {price: propertyPrice, loantovalue: resultOf(form).loanAmount, interest: interestRate, loantenure: loanTerm}
    const event_label = Object.entries(values).map(([name, value]) => `${name}:${String(value).replaceAll(',', '') || 0}`)
    const category = eventSource === 'meMortgageCalculator' ? 'user' : 'listingInteractions'
    const told = {category, action: 'mortgageCalculatorClose', source: eventSource} as const
    logEvent('close_mortgage', told, listing && listingParameters(listing), {event_label: event_label.join('||')})
  })
  useEffect(() => navigation.addListener('beforeRemove', () => tellEnd()), [navigation])
}

/** What is typed there the bank alone knows. */
const untouched = mortgageFormFor(0)

function SponsorsCalculator(props: ScreenProps<'Mortgage'>) {
  const {url, eventSource} = props.route.params
  useEffect(
    () =>
      logEvent('navigation', {category: 'listingInteractions', action: 'mortgageCalculatorClose', source: eventSource}, {event_label: ''}),
    [eventSource],
  )
  useTellEnd(props, untouched)
  return <KelmoraPage url={url!} title="Mortgage calculator" />
}

/** What a loan costs a month, worked out with every key. */
function Calculator(props: ScreenProps<'Mortgage'>) {
  const {price = 0, eventSource, listing} = props.route.params
  const {spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const [form, setForm] = useState(() => mortgageFormFor(price))
  /** Where the last key changed nothing, because it can't be meant. */
  const [refused, setRefused] = useState<{name: keyof MortgageForm; typed: string}>()
  const {isTermWrong, ...result} = resultOf(form)

  useEffect(() => logScreen('mortgage', eventSource, listing && listingParameters(listing)), [eventSource, listing])
  useTellEnd(props, form)

  const field = (name: keyof MortgageForm) => ({
    value: form[name],
    onChangeText(typed: string) {
      setRefused(typeInto(form, name, typed) === form ? {name, typed} : undefined)
      setForm(now => typeInto(now, name, typed))
    },
  })
  // The last key isn't in the field: what it would have made there is named.
  const tooMuch = () =>
    form.propertyPrice ? t('down_payment_too_much', {amount: amount(Number(refused!.typed.replaceAll(/\D/g, '')))}) : t('price_first')
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{gap: spacing('x5'), padding: spacing('x4'), paddingBottom: bottom + spacing('x6')}}
    >
      <Results {...result} hasPrice={form.propertyPrice !== ''} />
      <NumberField label={t('property_price_template')} prefix="RM" placeholder="500,000" {...field('propertyPrice')} />
      <View style={[styles.pair, {gap: spacing('x3')}]}>
        <NumberField
          containerStyle={styles.wide}
          label={t('down_payment_template')}
          prefix="RM"
          // What stands there is right.
          helpText={refused?.name === 'downPaymentPrice' ? tooMuch() : undefined}
          {...field('downPaymentPrice')}
        />
        <NumberField
          containerStyle={styles.narrow}
          label={t('down_payment_share')}
          suffix="%"
          keyboardType="decimal-pad"
          {...field('downPaymentPercentage')}
        />
      </View>
      <View style={[styles.pair, {gap: spacing('x3')}]}>
        <NumberField
          containerStyle={styles.half}
          label={t('interest_rate')}
          suffix="%"
          keyboardType="decimal-pad"
          {...field('interestRate')}
        />
        <NumberField
          containerStyle={styles.half}
          label={t('loan_term')}
          suffix={t('years')}
          errorText={isTermWrong ? t('loan_term_error_message', {year: mortgageDefaults.maxLoanTerm}) : undefined}
          {...field('loanTerm')}
        />
      </View>
      <Text typography="body/xs" color="text/active/secondary">
        {companyRegisteredName ? t('disclaimer_text', {companyRegisteredName}) : t('disclaimer_without_company')}
      </Text>
    </ScrollView>
  )
}

interface ResultsProps {
  shownLoan: number
  loanShare: number
  monthlyPayment?: number
  hasPrice: boolean
}

function Results({shownLoan, loanShare, monthlyPayment, hasPrice}: ResultsProps) {
  const {spacing} = useVandra()
  return (
    <Surface
      aria-live="polite"
      backgroundColor="fill/active/secondary"
      borderRadius="medium"
      style={[styles.results, {padding: spacing('x5'), gap: spacing('x1')}]}
    >
      {hasPrice ? (
        <>
          <Text typography="title/m">
            {monthlyPayment === undefined ? '–' : amount(monthlyPayment)}
            <Text typography="body/s">{` ${t('monthly')}`}</Text>
          </Text>
          <Text typography="body/s">{t('loan_amount', {amount: amount(shownLoan), share: loanShare})}</Text>
        </>
      ) : (
        <Text typography="body/s">{t('no_price')}</Text>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({
  results: {minHeight: 100, justifyContent: 'center'},
  pair: {flexDirection: 'row', alignItems: 'flex-start'},
  wide: {flex: 3},
  narrow: {flex: 2},
  half: {flex: 1},
})
