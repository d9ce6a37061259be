/*
 * Draws a paid result from two sources: the record itself and the data that useListingCard derives
 * from it. The header with the reason stands above the frame; inside the frame the lister strip
 * comes first, then the link that holds the picture. Hidden records are handed to HiddenResult.
 * New props redraw it if isSameHome finds a difference, so a new rating or a new callback alone
 * leaves the drawn card as it is.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import {Gallery} from '../gallery/Gallery'
import {CardLink} from './CardLink'
import {getTestIds} from './getTestIds'
import {HiddenResult} from './HiddenResult'
import {PromotedHeader} from './PromotedHeader'
import type {ResultCardProps} from './ResultCardProps'
import {SrpAgentBanner} from './SrpAgentBanner'
import {isSameHome} from './SRPCardV2'
import {useCardStyles} from './useCardStyles'
import {useListingCard} from './useListingCard'

/** The card of a result that somebody pays for: marked as such, with one still picture and the lister's bare name. */
export const PromotedCard = memo(function PromotedCard(props: ResultCardProps) {
  const {item, id, containerId, listingTestIds, viewModel, onAgentPress} = props
  const card = useListingCard(props)
  const {color} = useVandra()
  const styles = useStyles()
  const cardStyles = useCardStyles()
  // Stands below the hooks, so that a record may turn hidden or visible without changing the
  // number of hooks React counts.
  if (item.isHidden) return <HiddenResult {...props} />

  const {mediaCarousel, details} = card.listingCardV2Data
  const {explainer} = details.listingDetails
  // The fixed strip props follow the spread and so win over agentBannerProps. Without onAgentPress
  // the strip gets undefined, not an empty handler, and stays a plain view.
  return (
    <View style={styles.container} {...injectGroupId(containerId)}>
      <PromotedHeader
        id={listingTestIds?.promotedTagLister}
        explainer={viewModel.isPromoteExplainerLabelSupported ? explainer : undefined}
      />
      <View style={cardStyles.frame}>
        <SrpAgentBanner
          {...card.agentBannerProps}
          id={getTestIds(listingTestIds, id).listingBannerTestIds}
          backgroundColor={color('fill/neutral/secondary')}
          isPromoted
          onPress={onAgentPress && (() => onAgentPress(item))}
        />
        <CardLink props={props} card={card} isContactAgentHidden noHeadline>
          <Gallery medias={mediaCarousel.medias} coverImageUrl={item.coverImageUrl} aspectRatio="16:9" isCarouselVisible={false} />
        </CardLink>
      </View>
    </View>
  )
}, isSameHome)

const useStyles = themedStyles(({color, spacing}) => ({
  container: {paddingHorizontal: spacing('x4'), paddingBottom: 28, backgroundColor: color('fill/neutral/primary')},
}))
