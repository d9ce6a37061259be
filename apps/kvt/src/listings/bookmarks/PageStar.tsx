import {StyleSheet} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import type {Listing} from '../Listing'
import type {PageSource} from '../pageSource'
import {ListingBookmarkButton, type ListingBookmarkButtonProps} from './ListingBookmarkButton'

/** The star in the header of a page, as large as the buttons beside it. */
export const PageStar = (page: {listing: Listing; source: PageSource} & Pick<ListingBookmarkButtonProps, 'testIds'>) => (
  <Surface elevation="soft/down/small" borderRadius="full" borderWidth={1} borderColor="surface" style={styles.star}>
    <ListingBookmarkButton {...page} />
  </Surface>
)

const styles = StyleSheet.create({star: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center'}})
