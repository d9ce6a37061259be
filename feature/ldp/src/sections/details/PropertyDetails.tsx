import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../../state/useCommonTracker'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {Attributes, type Attribute} from '../../ui/Attributes'
import {ListingAttributePreview} from '../../ui/ListingAttributePreview'
import {SheetContent} from '../../ui/SheetContent'
import {VandraBottomModalWrapper} from '../../ui/VandraBottomModalWrapper'
import {propertyDetailsUiAtom} from './propertyDetailsUiAtom'

/** The facts of the home: the first few here, all of them in a sheet. */
export function PropertyDetails() {
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const {attributeList, propertyDetailsList} = useAtomValue(propertyDetailsUiAtom)
  return (
    <PropertyDetailsView
      preview={attributeList}
      all={propertyDetailsList}
      onSeeAll={() => track('Click', {...tracker, action: 'Click_SeeMore', eventData: {listingSection: 'Property Details'}})}
    />
  )
}

interface PropertyDetailsViewProps {
  preview: readonly Attribute[]
  all: readonly Attribute[]
  onSeeAll: () => void
}

export function PropertyDetailsView({preview, all, onSeeAll}: PropertyDetailsViewProps) {
  const [isOpen, setOpen] = useState(false)
  const {spacing} = useVandra()
  const title = listingText('property_details')
  return (
    <ListingAttributePreview>
      <ListingAttributePreview.Title>{title}</ListingAttributePreview.Title>
      <Attributes list={preview} numberOfLines={2} scrollEnabled={false} />
      {all.length > preview.length && (
        <ListingAttributePreview.Button
          text={listingText('ldp_see_all_details')}
          testID={LdpScreenTestId.propertyDetailsSeeAllButton}
          onPress={() => {
            setOpen(true)
            onSeeAll()
          }}
        />
      )}
      <VandraBottomModalWrapper id={LdpScreenTestId.propertyDetails} title={title} isVisible={isOpen} onClosePress={() => setOpen(false)}>
        <SheetContent style={{marginVertical: -spacing('x4')}}>
          <Attributes list={all} numberOfLines={2} />
        </SheetContent>
      </VandraBottomModalWrapper>
    </ListingAttributePreview>
  )
}
