export const BaseSpacing = {none: 0, x1: 4, x2: 8, x3: 12, x4: 16, x5: 20, x6: 24, x8: 32, x10: 40, x12: 48, x14: 56}

/** `full` is larger than half of anything it rounds, so ends become half circles. */
export const BaseBorderRadii = {xsmall: 4, small: 8, 'small-medium': 10, medium: 12, large: 16, full: 999}

export const BaseBreakpoints = {phone: 0, tablet: 768, desktop: 1024}
