import {use} from 'react'
import {View} from 'react-native'
import {nearestStation} from '@/core/listing/stations'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {buildConfig} from '@/platform/build-config'
import {Text} from '@zv/kit/basics/text/Text'
import {sampleListings} from '../sampleListings'
import {cardTexts} from '../texts/cardTexts'
import {IconText} from './IconText'
import {InteriorInfo} from './InteriorInfo'
import {PriceAndAvailability} from './PriceAndAvailability'
import {ProjectPrice} from './ProjectPrice'
import {WalkingDistance} from './WalkingDistance'

function Facts() {
  use(cardTexts.load())
  const samples = use(sampleListings())
  const [listing] = Object.values(samples).filter(({isDeveloperProject}) => !isDeveloperProject)
  const station = Object.values(samples)
    .map(({mrtStationList}) => nearestStation(mrtStationList, buildConfig.COUNTRY))
    .find(Boolean)
  return (
    <View style={{gap: 12}}>
      <PriceAndAvailability listing={listing} />
      <PriceAndAvailability listing={listing} priceTextProps={{type: Text.types.Headline4}} availabilityTextProps={{color: 'teal'}} />
      <ProjectPrice unitType={samples.project.unitTypes?.[0]} pillLabelProps={{accentColor: 'teal', titleColor: 'white'}} />
      <InteriorInfo listing={listing} />
      <InteriorInfo listing={listing} textTheme={Text.types.BodyTextBigBold} />
      <WalkingDistance mrtStation={station} />
      <WalkingDistance mrtStation={station} isNewDesign withIcon={false} />
      <IconText icon={CarOutline} text="1" name="1 parking space" />
      <IconText icon={CarOutline} text="2" name="2 parking spaces" iconWidth={24} iconHeight={24} />
    </View>
  )
}

export const stories = [{title: 'Of a home, plain and otherwise', render: () => <Facts />}]
