import {BaseWebViewModel} from './BaseWebViewModel'

/** Lets a page talk with the app: tools of the web site say what they want through an object of their own. */
const injectedJavascript = `(() => {
  if (window.appInterface) window.appInterface.postMessage = message => window.ReactNativeWebView.postMessage(message)
})()
true`

/** A page that talks with the app. */
abstract class ToolViewModel extends BaseWebViewModel {
  override readonly injectedJavascript = injectedJavascript
}

export class ProfileViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.profileUrl
  }
}

export class TermsOfServiceViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.termsOfServiceUrl
  }
}

export class AboutUsViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.aboutUsUrl
  }
}

export class FeedbackViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.feedbackUrl
  }
}

export class PrivacyPolicyViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.privacyPolicyUrl
  }
}

export class EmailPreferencesViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.emailPreferencesUrl
  }
  /** The app has a screen of its own for it. */
  getIsAlertsUrl(url: string) {
    return url === this.urls.alertsUrl
  }
}

export class PropertyGuidesViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.propertyGuidesUrl
  }
}

export class RenterProfileViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.renterProfileUrl
  }
  get renterProfileVariant() {
    return this.dependencies.appState.renterProfileVariant
  }
}

export class AffordabilityCalculatorViewModel extends ToolViewModel {
  get baseUrl() {
    return this.urls.affordabilityCalculatorUrl
  }
}

export class RefinancingToolViewModel extends ToolViewModel {
  get baseUrl() {
    return this.urls.refinancingToolUrl
  }
}

export class EligibilityToolViewModel extends ToolViewModel {
  get baseUrl() {
    return this.urls.eligibilityToolUrl
  }
}

export class PreQualificationToolViewModel extends ToolViewModel {
  /** What guests see. */
  get baseUrl() {
    return this.urls.preQualificationToolLandingUrl
  }
  get loggedInUrl() {
    return this.urls.preQualificationToolUrl
  }
}

export class HomeFinanceViewModel extends ToolViewModel {
  get baseUrl() {
    return this.urls.homeFinanceUrl
  }
}

export class InPrincipleApprovalQuestionViewModel extends BaseWebViewModel {
  get baseUrl() {
    return this.urls.inPrincipleApprovalQuestionUrl
  }
}

export class HomeValueToolViewModel extends ToolViewModel {
  get baseUrl() {
    return this.urls.homeValueToolUrl
  }
  get dashboardUrl() {
    return this.urls.homeValueToolDashboardUrl
  }
}

/** Sellers' pages have no object to speak through, and buttons at the bottom that their text would end under. */
const sellerScript = `(() => {
  window.appInterface = {postMessage: message => window.ReactNativeWebView.postMessage(message)}
  addEventListener('DOMContentLoaded', () => {
    const style = document.createElement('style')
    style.textContent = 'body { box-sizing: border-box !important; padding-bottom: 88px !important }'
    document.head.append(style)
  })
})()
true`

export class HomeSellerViewModel extends BaseWebViewModel {
  override readonly injectedJavascript = sellerScript
  get baseUrl() {
    return this.urls.homeSellerLandingUrl
  }
  get baseDomain() {
    return this.urls.visibleSiteUrl
  }
}

/** Begins with the home that is to be sold. */
export class SellerPropertySearchViewModel extends HomeSellerViewModel {
  override get baseUrl() {
    return this.urls.sellerPropertySearchUrl
  }
}
