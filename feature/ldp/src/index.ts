export {ListingDetailModule} from './ListingDetailModule'
export {ListingScreen, loadListingScreen} from './screen/ListingScreen'
