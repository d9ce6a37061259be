export {ListingDetailModule} from './ListingDetailModule'
export {ListingScreen, loadListingScreen} from './screen/ListingScreen'
export {MediaGalleryScreen} from './sections/gallery/viewer/MediaGalleryScreen'
