/*
 * Shows the calculator's four inputs and the monthly payment. Values, limits and errors live in
 * mortgageFormAtom, which takes each change of text, and the payment comes from
 * mortgageCalculationAtom. The component itself keeps only whether a field has focus, which holds
 * back some errors, and the last input it reported. Tracking waits until a field is left, so it
 * sends a finished change and not an event for each character.
 */
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {usePutAside} from '@/core/account/usePutAside'
import {useAnalyticsClient} from '@/core/analytics/AnalyticsClientProvider'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {money} from '@/core/finance/money'
import {t} from '@/core/i18n/modular/t'
import {Button} from '@/design-system/button/Button'
import {LiveView} from '@/design-system/internal/Live'
import {NumberField} from '@/design-system/text-field/NumberField'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {MortgageField} from '../../finance/mortgageInput'
import {listingFactsAtom, purchasePriceAtom} from '../../state/listingUi'
import {useCommonTracker} from '../../state/useCommonTracker'
import {listingText} from '../../texts/listingText'
import {beginTypingAtom, mortgageCalculationAtom, mortgageFormAtom, resetMortgageFormAtom} from './mortgageAtoms'

/**
 * Typed as a Record over MortgageField, so a new field without a test id doesn't compile.
 */
const inputIds: Record<MortgageField, string> = {
  price: 'propertyPriceInput',
  loanAmount: 'loanAmountInput',
  interestRate: 'interestRateInput',
  tenure: 'loanTenureInput',
}

/** What the loan would cost with other numbers. The page follows while they are typed. */
export function MortgageForm() {
  const price = useAtomValue(purchasePriceAtom)
  const {monthly} = useAtomValue(mortgageCalculationAtom)
  // The setter, type, takes the name of a field and its raw text; reading numbers out of that text
  // is left to the atom.
  const [{input, limits, errors, isValid, isChanged}, type] = useAtom(mortgageFormAtom)
  const reset = useSetAtom(resetMortgageFormAtom)
  const begin = useSetAtom(beginTypingAtom)
  // One flag serves all four fields, so while one has focus, messages about too small a number
  // wait in the others too.
  const [isTyping, setTyping] = useState(false)
  const {spacing} = useVandra()
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const {trackFinanceCalculateMortgage} = useAnalyticsClient()
  const listing = useAtomValue(listingFactsAtom)
  // Starts as the first input, so leaving a field untouched reports nothing. As a ref it can
  // change without causing another render.
  const reported = useRef(input)
  usePutAside(reset)

  function reportCalculation() {
    // The last check compares by reference. Going through further fields while the input is still
    // the same object doesn't send the calculation twice.
    if (!isChanged || !isValid || reported.current === input) return
    reported.current = input
    const calculation = {
      financeInterestRate: input.interestRate,
      financeLoanAmount: input.loanAmount,
      financeLoanTenure: input.tenure,
      financePropertyPrice: input.price,
      listingSection: 'Home Finance',
    }
    // Exactly one of the two ways is taken per report. The client's own method gets the figures
    // spread at the top level together with the listing; the general event carries them under
    // eventData.
    if (trackFinanceCalculateMortgage) {
      const currentPage = listing.isDeveloperProject ? 'ProjectListingDetail' : 'ListingDetail'
      trackFinanceCalculateMortgage({currentPage, listing, ...calculation})
    } else track('Finance_Calculate_Mortgage', {...tracker, action: 'Calculate_Mortgage', eventData: calculation})
  }

  // Builds the props that the four number fields share. write turns a limit into words for the
  // error message: the price and the loan read as money, a rate limit of 5 as "5%", and the tenure
  // as the bare number.
  const field = (name: MortgageField, write: (limit: number) => string = String) => {
    // Too large a number is reported at once, as typing more digits won't bring it down. With a
    // least value of 100, the 1 on the way to 150 stays without a message unless the field is left
    // there.
    const error = errors[name]
    // A number that is being typed is too small at first.
    const isShown = error === 'above' || (error && !isTyping)
    // The pair is ordered from lowest to highest. 'above' names the highest in its message, and
    // any other error names the lowest.
    const [least, most] = limits[name]
    return {
      testID: inputIds[name],
      value: input[name],
      errorText: !isShown
        ? undefined
        : error === 'above'
          ? listingText('mortgage_calculator.form.at_most', {limit: write(most)})
          : listingText('mortgage_calculator.form.at_least', {limit: write(least)}),
      onChangeText: (text: string) => type(name, text),
      onFocus() {
        setTyping(true)
        begin()
      },
      // The report uses the input of the render that this handler belongs to, and it checks for
      // itself whether there is anything to send.
      onBlur() {
        setTyping(false)
        reportCalculation()
      },
    }
  }

  const currency = t('common:currency_sign')
  // Without a price from the listing, the fields start with example numbers, and the help text
  // says so until the user changes something.
  const isExample = !price && !isChanged
  // When the input isn't valid, a dash takes the place of the payment, so no sum stands beside
  // numbers that break their limits. The reset button exists only once something has changed.
  return (
    <View testID="mortgageCalculator" style={{gap: spacing('x4')}}>
      <View style={[styles.row, styles.title, {gap: spacing('x3')}]}>
        <Text role="heading" aria-level={3} typography="label/l" style={styles.wide}>
          {listingText('mortgage_calculator.form.title')}
        </Text>
        {isChanged && (
          <Button type="tertiary" size="medium" small testID="calculateAgainButton" style={styles.reset} onPress={reset}>
            <Button.Text>{listingText('mortgage_calculator.form.reset')}</Button.Text>
          </Button>
        )}
      </View>
      {/* Browsers would say the sum alone. */}
      <LiveView aria-live="polite" testID="mortgageRow" {...{'aria-atomic': true}} style={[styles.row, {gap: spacing('x3')}]}>
        <Text typography="label/m" testID="mortgageDescription" style={styles.wide}>
          {listingText('mortgage_calculator.mortgage_breakdown.title')}
        </Text>
        <Text typography="label/l" testID="mortgagePerMonth">
          {isValid ? money(monthly.total) : '–'}
        </Text>
      </LiveView>
      <NumberField
        label={listingText('mortgage_calculator.form.price')}
        prefix={currency}
        helpText={isExample ? listingText('mortgage_calculator.form.example_price') : undefined}
        {...field('price', money)}
      />
      <NumberField label={listingText('mortgage_calculator.form.loan_amount')} prefix={currency} {...field('loanAmount', money)} />
      <View style={[styles.fields, {gap: spacing('x3')}]}>
        <NumberField
          label={listingText('mortgage_calculator.form.interest_rate')}
          suffix="%"
          keyboardType="decimal-pad"
          containerStyle={styles.half}
          {...field('interestRate', limit => `${limit}%`)}
        />
        <NumberField label={listingText('mortgage_calculator.form.tenure')} containerStyle={styles.half} {...field('tenure')} />
      </View>
    </View>
  )
}

/**
 * The basis of 0 makes rate and tenure equally wide, however long their labels are.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  // As high as with its button.
  title: {minHeight: 40, marginBottom: -8},
  reset: {paddingHorizontal: 0},
  wide: {flex: 1},
  fields: {flexDirection: 'row'},
  half: {flex: 1, flexBasis: 0},
})
