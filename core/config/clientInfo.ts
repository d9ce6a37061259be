import {operatorSettings} from './operatorSettings'

const {clients, applicationTokens} = operatorSettings

/** Client id and secret by market and environment. */
export const CLIENT_INFO = {sg: clients, my: clients, th: clients}

/** What older listing, map and agent queries send as `access_token`. */
export const APPLICATION_TOKEN = applicationTokens

/** Where the entity tags of the reference data are stored. */
export const ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY = 'geo_hierarchy_reference_etag'
export const ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY = 'listing_reference_etag'
