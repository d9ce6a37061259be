export {Tab as ListingTypeFilter} from '@zv/kit/controls/tabs/Tab'
