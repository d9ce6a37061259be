import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {HttpClient} from '@/core/network/HttpClient'
import type {GreenScore} from '@/core/storage/in-memory/tables/ProjectEntity'
import {mobileBffApiClientId} from './mobileBffService'

export interface ProjectQuery {
  id: string
  propertyId: string
  hdbEstateText?: string | null
  projectCategoryTypeCode?: string
  language: string
}

export interface ProjectAnswer {
  name?: string
  description?: string
  mediaUrl?: string
  url?: string
  reviews?: {url?: string; rating?: number; count?: number} | null
  greenScore?: GreenScore | null
}

export interface ProjectListingsQuery {
  searchParams: Record<string, unknown>
  products: string[]
  umstId?: string
  zvutId: string
}

export interface PreQualification {
  dob: string
  fixedMonthlyIncome: number
  totalOtherLoanEmi: number
  downpaymentCash: number
  propertyPrice: number
  propertyType: 'HDB' | 'Private'
}

@injectable('Transient')
export class MobileBffApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  getProject({id, propertyId, hdbEstateText, projectCategoryTypeCode, language}: ProjectQuery) {
    const searchParams = {
      propertyId,
      hdbEstateText: hdbEstateText || undefined,
      isResidential: projectCategoryTypeCode === 'R',
      language,
    }
    return this.client.get(`v1/projects/${encodeURIComponent(id)}`, {searchParams}).json<ProjectAnswer>()
  }

  getProjectListings({searchParams, products, umstId = '', zvutId}: ProjectListingsQuery) {
    return this.client
      .post('v2/search', {
        headers: {'x-user-ip': '', 'x-user-zvutid': zvutId},
        json: {
          searchParams: {statusCode: 'ACT', brand: 'zv', _includePhotos: true, ...searchParams},
          products,
          user: {umstid: umstId, zvutId},
        },
      })
      .json<{listings: ShortListingAnswer[]}>()
  }

  verifyPreQualification(form: PreQualification) {
    return this.client.post('v1/pre/qualification/results', {json: form}).json<{totalMaxLoanSize?: number}>()
  }
}
