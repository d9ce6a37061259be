/*
 * Shows up to two rows about a home: the nearest station with its line colours, and the monthly
 * repayment or, for rent, the availability. Snapshot reads two atoms, turns their values into
 * plain props and builds the press handler; SnapshotView draws from those props alone and decides
 * whether the second row is a link. A press reports one event, through the project's own events if
 * there are some and the common tracker otherwise, and then opens the home loan screen.
 */
import {useAtomValue} from 'jotai'
import {Pressable, StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {usePush} from '@/core/navigation/usePush'
import {Icon} from '@/design-system/icon/Icon'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {MoneyHandCoinsOutline} from '@/design-system/icons/MoneyHandCoinsOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../../state/useCommonTracker'
import {useProjectEvents} from '../../state/useProjectEvents'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {getMonthlyPaymentOptionAtom, snapshotUiAtom} from './snapshotUiAtom'

/** How the app's own events name the way from a project's price to a loan. */
const toLoan = {
  action: 'Navigate',
  label: 'LinkSaleLDPOVIPA',
  category: 'SaleEngagement',
  intentType: 'Sale',
  pageType: 'ListingDetail',
} as const

/** The way to the station, and what the home costs a month. */
export function Snapshot() {
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const {isMrtInfoAvailable, mrtInfoText, mrtStationLines, homeLoanScreenRoute, homeLoanUrl} = useAtomValue(snapshotUiAtom)
  const {mortgageOption, isLoanEligibilityAvailable, isRent} = useAtomValue(getMonthlyPaymentOptionAtom)
  const project = useProjectEvents()
  // May come back without a function to call, which is why the handler below is guarded by it; the
  // repayment is then shown as plain text.
  const openHomeLoan = usePush(homeLoanScreenRoute)
  // A row is dropped by passing undefined for it. The terms need both the eligibility flag and an
  // option, the same condition that snapshotUiAtom uses for its visibility, so the two have to
  // change together.
  return (
    <SnapshotView
      station={isMrtInfoAvailable ? {text: mrtInfoText, lines: mrtStationLines} : undefined}
      terms={isLoanEligibilityAvailable && mortgageOption ? listingText(mortgageOption.valueKey, mortgageOption.params) : undefined}
      isRent={isRent}
      onRepaymentPress={
        openHomeLoan &&
        (() => {
          // The two ways of reporting exclude each other, so one press is counted once.
          if (project) project.events.trackPageNavigation(toLoan)
          else track('Mortgage_Navigate_v2', {...tracker, action: 'Mortgage_Navigate', eventData: {loc: 'Under Overview'}})
          // The url is undefined for profiles whose loan screen has no web page behind it.
          openHomeLoan({url: homeLoanUrl})
        })
      }
    />
  )
}

interface SnapshotViewProps {
  /**
   * Left out when there is no station to show; an empty list of lines still shows the text,
   * without the coloured bars.
   */
  station?: {text: string; lines: readonly {name: string; color: string}[]}
  /** The monthly repayment or, of a home for rent, when it is free. */
  terms?: string
  isRent: boolean
  onRepaymentPress?: () => void
}

/**
 * Takes no atoms, so it can be drawn with made-up props.
 */
export function SnapshotView({station, terms, isRent, onRepaymentPress}: SnapshotViewProps) {
  const {spacing} = useVandra()
  // A home for rent has no loan to open, and without terms there would be an empty link. The same
  // value drives the underline and the link role, so text looks pressable just when it is.
  const onPress = isRent || !terms ? undefined : onRepaymentPress
  // Built once, because the linked and the plain branch below show the same row.
  const termsRow = terms ? (
    <View style={[styles.row, {gap: spacing('x3')}]}>
      <Icon icon={isRent ? LoadingBayOutline : MoneyHandCoinsOutline} />
      <Text typography="body/s" underline={Boolean(onPress)} testID={LdpScreenTestId.eligibilityLink} style={styles.text}>
        {terms}
      </Text>
    </View>
  ) : null
  return (
    <View style={{padding: spacing('x4'), gap: spacing('x4')}}>
      {station && (
        <View style={[styles.row, {gap: spacing('x3')}]}>
          {station.lines.length > 0 && (
            <View style={[styles.lines, {minWidth: 24}]}>
              {station.lines.map(({name, color}) => (
                <View key={`${name}${color}`} style={[styles.line, {backgroundColor: color}]} />
              ))}
            </View>
          )}
          <Text typography="body/s" testID={LdpScreenTestId.mrtInfo} style={styles.text}>
            {station.text}
          </Text>
        </View>
      )}
      {onPress ? (
        <Pressable role="link" hitSlop={8} onPress={onPress}>
          {termsRow}
        </Pressable>
      ) : (
        termsRow
      )}
    </View>
  )
}

/**
 * The text takes the width that the icon or the lines leave over and wraps inside it.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  text: {flex: 1},
  lines: {flexDirection: 'row', justifyContent: 'center', gap: 4},
  line: {width: 8, height: 20, borderRadius: 4},
})
