import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {View} from '../../kit/base/view/View'
import {useTheme} from '../../kit/styles/theme'
import type {RoomCounts} from '../listing/roomCounts'
import {factStyles} from './factStyles'
import {IconText} from './IconText'
import type {FactTestIds} from './testIds'

/** How many rooms a home has. */
export function PropertyDetails({beds, baths, listingTestIds}: RoomCounts & {listingTestIds?: FactTestIds}) {
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  return (
    <View style={styles.facts}>
      {beds ? <IconText icon={BedOutline} text={beds} id={listingTestIds?.listingBedroomCount} /> : null}
      {baths ? <IconText icon={BathOutline} text={baths} id={listingTestIds?.listingBathroomCount} /> : null}
    </View>
  )
}
