/*
 * Shows the section frame, its sheet and the picture components with made-up content, apart from
 * the listing page. The exported list pairs a title with a function that returns an element. State
 * lives in Section and Pictures, since hooks need a component to run in. Section gives the same
 * facts to its short list and, twice over, to the sheet that its button opens.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Image} from '@/core/pictures/Image'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {Button} from '@/design-system/button/Button'
import {CalendarDaysOutline} from '@/design-system/icons/CalendarDaysOutline'
import {FurnishedOutline} from '@/design-system/icons/FurnishedOutline'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {Text} from '@/design-system/text/Text'
import {serviceOrigin} from '@/platform/service-origin'
import {Attributes, type Attribute} from './Attributes'
import {ListingAttributePreview} from './ListingAttributePreview'
import {VandraBottomModalWrapper} from './VandraBottomModalWrapper'

/**
 * One text is far longer than the two lines the lists below allow, and the last one is empty, so
 * both extremes can be looked at.
 */
const facts: Attribute[] = [
  {id: 'type', description: 'Condominium for sale', icon: HomeOpenHouseOutline},
  {
    id: 'furnishing',
    description: 'Partially furnished, with everything in the kitchen and a sofa that the owner would like to leave',
    icon: FurnishedOutline,
  },
  {id: 'tenure', description: '99-year leasehold', icon: CalendarDaysOutline},
  {id: 'nothing', description: '', icon: CalendarDaysOutline},
]

function Section() {
  // The sheet's cross calls onClosePress, which has to clear this, or the sheet would stay open.
  const [isOpen, setOpen] = useState(false)
  return (
    <ListingAttributePreview>
      <ListingAttributePreview.Title>Property details that go on and on</ListingAttributePreview.Title>
      <Attributes list={facts} numberOfLines={2} scrollEnabled={false} />
      <ListingAttributePreview.Button text="See all details" onPress={() => setOpen(true)} />
      <VandraBottomModalWrapper id="details" title="Property details" isVisible={isOpen} onClosePress={() => setOpen(false)}>
        <Attributes list={[...facts, ...facts]} numberOfLines={2} />
      </VandraBottomModalWrapper>
    </ListingAttributePreview>
  )
}

const size = {width: 160, height: 120}

function Pictures() {
  // Each press on the button appends a question mark and the current time, so the address changes
  // and Image gets a new source.
  const [source, setSource] = useState(`${serviceOrigin}/pictures/25000007/V550/living-1.svg`)
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
      <Image source={source} style={size} withPlaceholder />
      <Image source="/nowhere.svg" style={size} withPlaceholder />
      <View style={size}>
        <ImagePlaceholder style={size} />
      </View>
      <Button size="small" onPress={() => setSource(`${source}?${Date.now()}`)}>
        <Button.Text>Load again</Button.Text>
      </Button>
    </View>
  )
}

export const stories = [
  {title: 'A section, and all of it in a sheet', render: () => <Section />},
  {
    title: 'A section to press',
    // An empty handler is enough: Frame looks only at whether onPress is there, and then draws a
    // pressable surface with the role of a button.
    render: () => (
      <ListingAttributePreview onPress={() => {}}>
        <ListingAttributePreview.Title>Project</ListingAttributePreview.Title>
        <Text typography="body/s">What the project offers</Text>
      </ListingAttributePreview>
    ),
  },
  {title: 'A picture, one that is missing, none', render: () => <Pictures />},
]
