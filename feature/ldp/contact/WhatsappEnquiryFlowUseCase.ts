/*
 * Finds out whether a WhatsApp chat about a listing goes to the operator with a token or straight
 * to the lister. It reads the flags, loads just the user data that the decision needs, and then
 * either returns the profile to mention or asks the service for a token. Each call of execute
 * makes a fresh decision and a fresh token.
 */
import {combineLatest, firstValueFrom, from, map, type Observable} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {RenterProfileRepository, type UserProfile} from '@/core/account/RenterProfileRepository'
import {shouldIncludeRenterProfile} from '@/core/account/shouldIncludeRenterProfile'
import {EnquiriesTokenApi} from '@/core/api/enquiry-bot/EnquiriesTokenApi'
import {orUnknown} from '@/core/async/orUnknown'
import {observeFeatureFlag} from '@/core/config/featureFlags'
import {inject, injectable} from '@/core/container/injectable'
import {EnquiryTokenType, EnquiryType} from '@/core/enquiry/enquiryTypes'
import {leadSource} from '@/core/enquiry/leadSource'
import {operatorNumberFor} from '@/core/enquiry/operatorContacts'
import {sharedPreferences} from '@/core/enquiry/sharedPreferences'
import {success, type Success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'

/**
 * The combined value comes once all three flags have given one.
 */
const flags = () =>
  combineLatest({
    version: observeFeatureFlag('enquiryVersion'),
    isAgentEnquiryEnabled: observeFeatureFlag('enableAgentEnquiry'),
    experiment: observeFeatureFlag('renterProfileExperiment'),
  })

/** With a token the chat goes to the operator, who knows by it whom and what it is about; else straight to the lister. */
export interface WhatsappEnquiryFlow {
  token?: string
  /** What the message may say that the lister learns of the renter. */
  sharedProfile?: UserProfile
}

/** Decides where a chat about a listing goes. One answer for each press: a token counts for one message. */
@injectable()
export class WhatsappEnquiryFlowUseCase extends ObservableUseCase<
  [listing: ListingEntity, leadSourcePage: string],
  Success<WhatsappEnquiryFlow>
> {
  constructor(
    @inject(AccountRepository) private readonly account: AccountRepository,
    @inject(RenterProfileRepository) private readonly renterProfiles: RenterProfileRepository,
    @inject(EnquiriesTokenApi) private readonly tokens: EnquiriesTokenApi,
  ) {
    super()
  }

  /**
   * The decision starts as soon as this is called, not on subscription. The result emits one value
   * and completes, and subscribing to it again asks for no second token.
   */
  execute(listing: ListingEntity, leadSourcePage: string): Observable<Success<WhatsappEnquiryFlow>> {
    return from(this.decide(listing, leadSourcePage)).pipe(map(flow => success(flow)))
  }

  private async decide(listing: ListingEntity, leadSourcePage: string): Promise<WhatsappEnquiryFlow> {
    // One snapshot of the flags serves the whole decision; a flag that changes meanwhile counts
    // for the next press.
    const {version, isAgentEnquiryEnabled, experiment} = await firstValueFrom(flags())
    // The newer flow needs both its version and an operator's number for this listing. Without a
    // number the chat goes to the lister, even at version 2.
    const isNewFlow = version === 2 && operatorNumberFor(listing) !== ''
    const mayTellRenter = listing.isRent && experiment !== 'variant_control'
    // Both requests run side by side, and neither is made without need. For a home on sale in the
    // older flow nothing is loaded; with agent enquiries on in the newer flow, the user is needed
    // even for a sale, to tell an agent from others.
    const [user, userProfile] = await Promise.all([
      mayTellRenter || (isNewFlow && isAgentEnquiryEnabled) ? orUnknown(firstValueFrom(this.account.observeCurrentUser())) : undefined,
      mayTellRenter ? orUnknown(firstValueFrom(this.renterProfiles.observeRenterProfile())) : undefined,
    ])
    const renter = {isLoggedIn: true, isAgentUser: Boolean(user?.isAgentActive), userProfile}
    const sharedProfile = shouldIncludeRenterProfile({user: renter, listing}) ? userProfile : undefined
    // The direct way, for the older flow and for agents who may write to agents. A user who
    // couldn't be loaded doesn't count as an agent and goes on to the token.
    if (!isNewFlow || (isAgentEnquiryEnabled && user?.isAgentActive)) return {sharedProfile}

    // What the renter shares travels with the token's context. Without a shared profile the
    // context holds the intent, the platform and the page alone.
    const {enquiryAuthorizationToken: token} = await this.tokens.getEnquiryToken({
      type: EnquiryTokenType.Listing,
      targetId: listing.id,
      context: {
        leadIntent: listing.isRent ? EnquiryType.Rent : EnquiryType.Buy,
        leadSourcePlatform: leadSource.leadSourcePlatform,
        leadSourcePage,
        ...sharedPreferences(sharedProfile?.renting),
      },
      brand: listing.isCommercial ? 'wdx' : 'zv',
    })
    // The operator couldn't tell what a chat without a token is about, so this fails instead of
    // falling back to the lister.
    if (!token) throw new Error('An enquiry got no token')
    // The profile isn't returned here, as its preferences have already gone to the service.
    return {token}
  }

  onException(error: unknown, report: Report, {listingId}: ListingEntity) {
    report(error, {listingId})
  }
}
