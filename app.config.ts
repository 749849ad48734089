import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

const STAGES = ['LOCAL', 'STAGING', 'SANDBOX', 'PRODUCTION'];
const stage = process.env.STAGE || 'LOCAL';
const domain = process.env.SERVICE_DOMAIN ?? '';

if (!STAGES.includes(stage)) {
  throw new Error(`STAGE is "${stage}", but has to be one of ${STAGES.join(', ')}.`);
}
if ((domain || stage !== 'LOCAL') && !/^([a-z\d-]+\.)+[a-z\d-]+$/i.test(domain)) {
  throw new Error(
    `A ${stage} build needs a bare domain such as example.com in SERVICE_DOMAIN, not "${domain}".`,
  );
}

/** For settings that serve development and tests: a production build doesn't take them, whatever its environment says. */
const outsideProduction = (value = '') => (stage === 'PRODUCTION' ? '' : value);

/** Where phones look for new scripts. Only what is signed for this certificate runs on a shopper's phone. */
const updatesUrl = process.env.UPDATES_URL;
const updatesCertificate = process.env.UPDATES_CERTIFICATE || undefined;
if (stage === 'PRODUCTION' && updatesUrl && !updatesCertificate) {
  throw new Error(
    'A PRODUCTION build takes updates only with their certificate: UPDATES_CERTIFICATE is its file.',
  );
}

/** Counts the uploads to a store, which takes no number twice. */
const buildNumber = Number(process.env.BUILD_NUMBER || 1);
if (!Number.isInteger(buildNumber) || buildNumber < 1) {
  throw new Error(`BUILD_NUMBER is "${process.env.BUILD_NUMBER}", but has to be a whole number from 1 on.`);
}

/** Settings that come with a build. None of them is a secret of a shopper; a store build gets them from its environment. */
const buildSettings = {
  STAGE: stage,
  /** Address of the local back end for phones; the browser uses the page's own origin. */
  LOCAL_BACK_END: outsideProduction(
    process.env.LOCAL_BACK_END ?? `http://localhost:${process.env.PORT ?? 10000}`,
  ),
  /** Domain of the hosted stages: `https://<service>.<domain>`. */
  SERVICE_DOMAIN: domain,
  GOOGLE_MAPS_API_KEY: process.env.GOOGLE_MAPS_API_KEY ?? '',
  /** Tiles of the browser's map, and whom their supplier wants named on it. The local back end draws a made-up town. */
  MAP_TILES: process.env.MAP_TILES ?? '/pages/images/map/{z}/{x}/{y}.svg',
  MAP_CREDIT: process.env.MAP_CREDIT ?? '',
  GOOGLE_CLIENT_ID: process.env.GOOGLE_CLIENT_ID ?? '',
  RECAPTCHA_SITE_KEY: process.env.RECAPTCHA_SITE_KEY ?? '',
  ROKT_ACCOUNT_NUMBER: process.env.ROKT_ACCOUNT_NUMBER ?? '',
  SOVRN_PUBLIC_API_KEY: process.env.SOVRN_PUBLIC_API_KEY ?? '',
  OSCILAR_CLIENT_KEY: process.env.OSCILAR_CLIENT_KEY ?? '',
  APPSFLYER_DEV_KEY: process.env.APPSFLYER_DEV_KEY ?? '',
  APP_STORE_ID: process.env.APP_STORE_ID ?? '',
  ADJOE_SDK_HASH: process.env.ADJOE_SDK_HASH ?? '',
  ADJOE_CATALOG_URL: process.env.ADJOE_CATALOG_URL ?? '',
  ZENDESK_CHANNEL_KEY_ANDROID: process.env.ZENDESK_CHANNEL_KEY_ANDROID ?? '',
  ZENDESK_CHANNEL_KEY_IOS: process.env.ZENDESK_CHANNEL_KEY_IOS ?? '',
  /** Where crash reports go. */
  SENTRY_DSN: process.env.SENTRY_DSN ?? '',
  /** Where shoppers write who can't get into their account. */
  SUPPORT_EMAIL: process.env.SUPPORT_EMAIL ?? `support@${domain || 'vorpla.example'}`,
  /** The line on which members of a plan reach support first. */
  PREMIUM_SUPPORT_PHONE: process.env.PREMIUM_SUPPORT_PHONE ?? outsideProduction('+1 (888) 555-0142'),
  SKIP_LOTTIE: outsideProduction(process.env.SKIP_LOTTIE),
  /** Any text: the back end leaves out its CAPTCHA. */
  SKIP_RC: outsideProduction(process.env.SKIP_RC),
  /** Build toggles to switch, as "one,-other". Ignored in production. */
  TOGGLES: outsideProduction(process.env.TOGGLES),
  /** Signs in on the sandbox stage, whatever the stage of the build: "+1" and ten digits. */
  SANDBOX_TEST_PHONE: process.env.SANDBOX_TEST_PHONE ?? '',
  IS_E2E: outsideProduction(process.env.IS_E2E),
};

const fontFile = (name: string) => `./node_modules/@expo-google-fonts/${name}.ttf`;

/** Families as texts name them. iOS takes the names from the files, Android from here. */
const fontFamilies = [
  {
    fontFamily: 'Figtree',
    fontDefinitions: [
      { path: fontFile('figtree/400Regular/Figtree_400Regular'), weight: 400 },
      { path: fontFile('figtree/500Medium/Figtree_500Medium'), weight: 500 },
      { path: fontFile('figtree/700Bold/Figtree_700Bold'), weight: 700 },
    ],
  },
  ...['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold'].map((face) => ({
    fontFamily: `Comfortaa-${face.slice(3)}`,
    fontDefinitions: [{ path: fontFile(`comfortaa/${face}/Comfortaa_${face}`), weight: 400 }],
  })),
  {
    fontFamily: 'OpenSans-Regular',
    fontDefinitions: [{ path: fontFile('open-sans/400Regular/OpenSans_400Regular'), weight: 400 }],
  },
];

/** Why the app asks, as the system's own questions say it. */
const reasons = {
  en: {
    camera: 'Vorpla uses the camera to scan cards and to take photos of receipts.',
    photos: 'Vorpla uses your photos so that you can send a receipt that you have already taken.',
    savedPhotos: 'Vorpla adds a picture to your photos when you save one from a store’s page.',
    microphone: 'Vorpla uses the microphone when you record a video for a store’s page.',
    location: 'Vorpla uses your location to show stores near you.',
    contacts: 'Vorpla shows your contacts so that you can invite friends. They stay on your phone.',
    motion: 'Vorpla notices when you shake your phone, so that you can send feedback.',
    faceID: 'Vorpla uses Face ID to sign you in and to protect your account.',
    tracking: 'Vorpla uses this to show you offers that suit you, and to learn which ads bring people here.',
  },
  es: {
    camera: 'Vorpla usa la cámara para escanear tarjetas y tomar fotos de recibos.',
    photos: 'Vorpla usa tus fotos para que puedas enviar un recibo que ya fotografiaste.',
    savedPhotos: 'Vorpla agrega una imagen a tus fotos cuando la guardas desde la página de una tienda.',
    microphone: 'Vorpla usa el micrófono cuando grabas un video para la página de una tienda.',
    location: 'Vorpla usa tu ubicación para mostrarte tiendas cerca de ti.',
    contacts: 'Vorpla muestra tus contactos para que invites a tus amigos. No salen de tu teléfono.',
    motion: 'Vorpla detecta cuando agitas tu teléfono para que puedas enviar comentarios.',
    faceID: 'Vorpla usa Face ID para iniciar tu sesión y proteger tu cuenta.',
    tracking: 'Vorpla lo usa para mostrarte ofertas que te convienen y saber qué anuncios atraen a la gente.',
  },
  fr: {
    camera: 'Vorpla utilise l’appareil photo pour numériser des cartes et photographier des reçus.',
    photos: 'Vorpla utilise vos photos pour vous permettre d’envoyer un reçu déjà photographié.',
    savedPhotos: 'Vorpla ajoute une image à vos photos quand vous l’enregistrez depuis la page d’un magasin.',
    microphone: 'Vorpla utilise le micro quand vous filmez une vidéo pour la page d’un magasin.',
    location: 'Vorpla utilise votre position pour vous montrer les magasins près de vous.',
    contacts: 'Vorpla affiche vos contacts pour inviter vos amis. Ils restent sur votre téléphone.',
    motion: 'Vorpla remarque quand vous secouez votre téléphone pour donner votre avis.',
    faceID: 'Vorpla utilise Face ID pour ouvrir votre session et protéger votre compte.',
    tracking:
      'Vorpla s’en sert pour vous proposer des offres pertinentes et savoir quelles publicités attirent les gens.',
  },
};

const iosTexts = (texts: typeof reasons.en) => ({
  ios: {
    NSCameraUsageDescription: texts.camera,
    NSPhotoLibraryUsageDescription: texts.photos,
    NSPhotoLibraryAddUsageDescription: texts.savedPhotos,
    NSMicrophoneUsageDescription: texts.microphone,
    NSLocationWhenInUseUsageDescription: texts.location,
    NSLocationAlwaysAndWhenInUseUsageDescription: texts.location,
    NSContactsUsageDescription: texts.contacts,
    NSMotionUsageDescription: texts.motion,
    NSFaceIDUsageDescription: texts.faceID,
    NSUserTrackingUsageDescription: texts.tracking,
  },
});

/** Android finds other apps only by what is declared here; without it, "can this be opened?" is always no. */
function withOpenableSchemes(config: ExpoConfig): ExpoConfig {
  return withAndroidManifest(config, (manifest) => {
    const view = (action: string, scheme: string) => ({
      action: [{ $: { 'android:name': `android.intent.action.${action}` } }],
      data: [{ $: { 'android:scheme': scheme } }],
    });
    const intent = [
      view('VIEW', 'https'),
      view('VIEW', 'http'),
      view('VIEW', 'tel'),
      view('DIAL', 'tel'),
      view('SENDTO', 'mailto'),
      view('VIEW', 'mailto'),
      view('SENDTO', 'sms'),
      view('VIEW', 'sms'),
      view('VIEW', 'geo'),
      view('VIEW', 'market'),
    ];
    manifest.modResults.manifest.queries = [...(manifest.modResults.manifest.queries ?? []), { intent }];
    return manifest;
  });
}

const MAIN = 'android.intent.action.MAIN';

/**
 * A phone shows an icon for each alias of the main activity that is enabled: one at a time (`modules/app-icon`). The
 * activity has none of its own, for to switch that off would end the running app, and the links that open it.
 */
function withIconAliases(config: ExpoConfig): ExpoConfig {
  return withAndroidManifest(config, (manifest) => {
    const [application] = manifest.modResults.manifest.application ?? [];
    const main = application.activity?.find(({ $ }) => $['android:name'] === '.MainActivity');
    if (!main) throw new Error('The Android project has no main activity.');
    // Without this, a running task keeps the name of the icon that started it, and ends with that icon.
    main.$['android:relinquishTaskIdentity'] = 'true';
    main['intent-filter'] = main['intent-filter']?.filter(
      ({ action }) => !action?.some(({ $ }) => $['android:name'] === MAIN),
    );
    const classic = {
      $: {
        'android:name': '.MainActivityClassic',
        'android:exported': 'true' as const,
        'android:targetActivity': '.MainActivity',
      },
    };
    const others = (application['activity-alias'] ?? []).filter(
      ({ $ }) => $?.['android:name'] !== classic.$['android:name'],
    );
    application['activity-alias'] = [classic, ...others].map((icon) => ({
      ...icon,
      'intent-filter': [
        {
          action: [{ $: { 'android:name': MAIN } }],
          category: [{ $: { 'android:name': 'android.intent.category.LAUNCHER' } }],
        },
      ],
    }));
    return manifest;
  });
}

/** The local back end speaks plain HTTP, which Android allows only to debug builds by itself. */
function withLocalBackEnd(config: ExpoConfig): ExpoConfig {
  return withAndroidManifest(config, (manifest) => {
    const [application] = manifest.modResults.manifest.application ?? [];
    if (stage === 'LOCAL') application.$['android:usesCleartextTraffic'] = 'true';
    return manifest;
  });
}

/** Google's sign-in comes back through its client id turned around. iOS needs no declaration for that. */
const googleClient = buildSettings.GOOGLE_CLIENT_ID.replace('.apps.googleusercontent.com', '');
const googleRedirects = (googleClient ? [`com.googleusercontent.apps.${googleClient}`] : []).map(
  (scheme) => ({
    action: 'VIEW',
    category: ['BROWSABLE', 'DEFAULT'],
    data: [{ scheme }],
  }),
);

/** Links to these open the app, once each host names the app in its `.well-known` files. */
const linkHosts = buildSettings.SERVICE_DOMAIN
  ? ['www', 'shop'].map((host) => `${host}.${buildSettings.SERVICE_DOMAIN}`)
  : [];
/** The main host also has pages that the app itself opens in a browser tab. */
const linkPaths = ['/customer', '/app', '/account', '/orders'];

const config: ExpoConfig = {
  name: 'Vorpla',
  slug: 'vorpla',
  scheme: 'vrpl',
  version: '1.0.0',
  ...(updatesUrl
    ? {
        // A script only comes to builds whose native side is the one that it was made with.
        runtimeVersion: { policy: 'fingerprint' as const },
        updates: {
          url: updatesUrl,
          codeSigningCertificate: updatesCertificate,
          codeSigningMetadata: updatesCertificate
            ? { keyid: 'main', alg: 'rsa-v1_5-sha256' as const }
            : undefined,
        },
      }
    : { updates: { enabled: false } }),
  orientation: 'portrait',
  icon: './src/assets/appIcon/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'com.vorpla.shopper',
    buildNumber: String(buildNumber),
    supportsTablet: false,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: stage === 'LOCAL' },
      CFBundleAllowMixedLocalizations: true,
      // Web pages can save pictures, and record videos for their forms. iOS ends an app that lacks the texts for it.
      NSPhotoLibraryAddUsageDescription: reasons.en.savedPhotos,
      LSApplicationQueriesSchemes: [
        'tel',
        'telprompt',
        'mailto',
        'sms',
        'maps',
        'comgooglemaps',
        'itms-apps',
      ],
    },
  },
  android: {
    package: 'com.vorpla.shopper',
    versionCode: buildNumber,
    // Without the push service's file, Android gets no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    intentFilters: [
      ...googleRedirects,
      ...linkHosts.map((host) => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: host.startsWith('www.')
          ? linkPaths.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix }))
          : [{ scheme: 'https', host }],
      })),
    ],
    // Packages and the project's template ask for these; the app uses none of them.
    blockedPermissions: [
      'RECORD_AUDIO',
      'READ_PHONE_STATE',
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'WRITE_CONTACTS',
      'ACTIVITY_RECOGNITION',
    ].map((name) => `android.permission.${name}`),
    adaptiveIcon: {
      foregroundImage: './src/assets/appIcon/adaptive-foreground.png',
      backgroundImage: './src/assets/appIcon/adaptive-background.png',
      monochromeImage: './src/assets/appIcon/adaptive-foreground.png',
    },
  },
  locales: { en: iosTexts(reasons.en), es: iosTexts(reasons.es), fr: iosTexts(reasons.fr) },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/appIcon/favicon.png' },
  plugins: [
    // The first frame of the splash animation, at its size and place: one runs into the other.
    [
      'expo-splash-screen',
      { image: './src/assets/appIcon/splash.png', imageWidth: 240, backgroundColor: '#FFFFFF' },
    ],
    'expo-web-browser',
    [
      'expo-alternate-app-icons',
      ['Arctic', 'Peach', 'Sand', 'Glass', 'Rainbow'].map((name) => {
        const file = `./src/assets/appIcon/alternates/${name.toLowerCase()}`;
        // Android's layer is the whole picture, with room for the launcher's mask.
        return {
          name,
          ios: `${file}.png`,
          android: { foregroundImage: `${file}-adaptive.png`, backgroundColor: '#FFFFFF' },
        };
      }),
    ],
    [
      'expo-camera',
      {
        cameraPermission: reasons.en.camera,
        microphonePermission: reasons.en.microphone,
        recordAudioAndroid: false,
      },
    ],
    ['expo-contacts', { contactsPermission: reasons.en.contacts }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: reasons.en.location,
        locationAlwaysAndWhenInUsePermission: reasons.en.location,
        locationAlwaysPermission: false,
        // The package holds code that could ask, for which the App Store wants a text. The app never does.
        motionUsagePermission: reasons.en.motion,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: reasons.en.photos,
        cameraPermission: reasons.en.camera,
        microphonePermission: reasons.en.microphone,
      },
    ],
    // Without any key Android's map ends the app; with a wrong one it only stays empty.
    ['react-native-maps', { androidGoogleMapsApiKey: buildSettings.GOOGLE_MAPS_API_KEY || 'none' }],
    ['expo-local-authentication', { faceIDPermission: reasons.en.faceID }],
    ['expo-secure-store', { faceIDPermission: reasons.en.faceID }],
    ['expo-tracking-transparency', { userTrackingPermission: reasons.en.tracking }],
    ['expo-sensors', { motionPermission: false }],
    // iOS 27 ends an app without scenes that was built with its own SDK.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-notifications',
      {
        enableBackgroundRemoteNotifications: true,
        icon: './src/assets/appIcon/adaptive-foreground.png',
        color: '#8333D4',
      },
    ],
    [
      'expo-font',
      {
        android: { fonts: fontFamilies },
        ios: {
          fonts: fontFamilies.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)),
        },
      },
    ],
  ],
  experiments: { reactCompiler: true },
  extra: { buildSettings },
};

export default withLocalBackEnd(withIconAliases(withOpenableSchemes(config)));
