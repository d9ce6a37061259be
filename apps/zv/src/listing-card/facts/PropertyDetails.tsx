import {injectViewId} from '@/core/automation/injectViewId'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {Text} from '@/design-system/text/Text'
import {View} from '../../kit/base/view/View'
import {useTheme} from '../../kit/styles/theme'
import type {RoomCounts} from '../listing/roomCounts'
import {factStyles} from './factStyles'
import type {FactTestIds} from './testIds'

interface FactProps {
  icon: SvgIcon
  text: string
  id?: string
}

/** One fact with its picture. */
export function IconFact({icon, text, id}: FactProps) {
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  return (
    <View style={styles.fact}>
      <Icon icon={icon} width={16} height={16} />
      <Text typography="body/xs" {...injectViewId(id)}>
        {text}
      </Text>
    </View>
  )
}

/** How many rooms a home has. */
export function PropertyDetails({beds, baths, listingTestIds}: RoomCounts & {listingTestIds?: FactTestIds}) {
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  return (
    <View style={styles.facts}>
      {beds ? <IconFact icon={BedOutline} text={beds} id={listingTestIds?.listingBedroomCount} /> : null}
      {baths ? <IconFact icon={BathOutline} text={baths} id={listingTestIds?.listingBathroomCount} /> : null}
    </View>
  )
}
