/**
 * Keys of the maker's accounts with outside services. They are public by nature (every copy of the app holds
 * them) and come from the build's settings; a build without them runs with the services left unconnected.
 */
export const serviceKeys = {
  productAnalytics: process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY ?? '', // 32 hexadecimal digits
  sessionReplay: process.env.EXPO_PUBLIC_SESSION_REPLAY_PROJECT ?? '', // 10 letters and digits
  attribution: process.env.EXPO_PUBLIC_ATTRIBUTION_TOKEN ?? '', // 12 letters and digits
  attributionSocialApp: process.env.EXPO_PUBLIC_ATTRIBUTION_SOCIAL_APP ?? '', // 16 digits
  googleSignIn: process.env.EXPO_PUBLIC_GOOGLE_SIGN_IN_CLIENT ?? '', // the client id of the servers
  referralLink: process.env.EXPO_PUBLIC_REFERRAL_LINK_TOKEN ?? 'tvreferl', // 8 letters and digits
}
