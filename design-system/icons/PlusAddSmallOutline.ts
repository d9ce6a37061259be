// Written by scripts/icons.mjs from icons.json.
export {PlusAddLargeOutline as PlusAddSmallOutline} from './PlusAddLargeOutline'
