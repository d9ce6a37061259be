/*
 * Shows the start of a list on the page and offers the rest in a sheet. Both are drawn from the
 * same list, and whether the sheet is open is the only state, kept here.
 */
import {useState} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'
import {Attributes, type Attribute} from './Attributes'
import {ListingAttributePreview} from './ListingAttributePreview'
import {SheetContent} from './SheetContent'
import {VandraBottomModalWrapper} from './VandraBottomModalWrapper'

interface AttributesSectionProps {
  /** Base of the sheet's automation ids. */
  id: string
  /**
   * Heads both the preview and the sheet.
   */
  title: string
  /**
   * Its order decides what the page shows, as the preview takes rows from the front.
   */
  list: readonly Attribute[]
  /** The rows that the page shows. */
  previewRows: number
  /** The lines of each row. */
  numberOfLines?: number
  seeAllText: string
  seeAllTestId: string
  /**
   * Called on each tap of the button, not when the sheet closes.
   */
  onSeeAll?: () => void
}

/** The first rows of a list here, all of them in a sheet. */
export function AttributesSection({id, title, list, previewRows, numberOfLines, ...seeAll}: AttributesSectionProps) {
  const [isOpen, setOpen] = useState(false)
  const {spacing} = useVandra()
  // The button appears only if something is left to see: with `previewRows` at 5, a list of 5 has
  // none and a list of 6 has one. The sheet gets the whole list, so it repeats the previewed rows.
  return (
    <ListingAttributePreview>
      <ListingAttributePreview.Title>{title}</ListingAttributePreview.Title>
      <Attributes list={list.slice(0, previewRows)} numberOfLines={numberOfLines} scrollEnabled={false} />
      {list.length > previewRows && (
        <ListingAttributePreview.Button
          text={seeAll.seeAllText}
          testID={seeAll.seeAllTestId}
          onPress={() => {
            // Opening doesn't depend on the callback, which may be missing.
            setOpen(true)
            seeAll.onSeeAll?.()
          }}
        />
      )}
      <VandraBottomModalWrapper id={id} title={title} isVisible={isOpen} onClosePress={() => setOpen(false)}>
        <SheetContent style={{marginVertical: -spacing('x4')}}>
          <Attributes list={list} numberOfLines={numberOfLines} />
        </SheetContent>
      </VandraBottomModalWrapper>
    </ListingAttributePreview>
  )
}
