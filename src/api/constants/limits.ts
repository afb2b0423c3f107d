export const maxMarkersAnimation = 200
export const filterSetsLimit = 10

/** Farthest aircraft of the augmented-reality view: 100 km, 60 mi, 50 NM; all in kilometres. */
export const maxARRanges = { km: 100, mi: 96.5606403476801, NM: 92.59999990665919 }
/** Highest aircraft of the augmented-reality view: 50,000 ft, 15,000 m; both in feet. */
export const maxARAltitudes = { ft: 50000, m: 49212.59842519685 }
