/*
 * Chooses the game's first language from the one set for it in the store. GetDefaultLanguage reads
 * the store's name of the language, translates it through a table into the game's own code and
 * lets ShippedLanguages check that code against the tags shipped for GLOBAL; if any step fails, it
 * falls back to English. The table is filled by the first read of m_strGameLanguage, and the
 * lookups in Find rely on that.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPMSteamPC
{
    /// <summary>Begins in the language that the player has chosen for the game in the store.</summary>
    public sealed class LocalizationSteam : ZVCPMLocalization
    {
        const ZVM_NATIONAL_CODE Fallback = ZVM_NATIONAL_CODE.NNC_ENG;

        /// <summary>
        /// Keyed by the store's name of the language. Keys are compared exactly, so "English" would
        /// not find "english".
        /// </summary>
        readonly Dictionary<string, SteamLanguageCodeData> m_steamLanguageCodeData = [];

        public string? m_strCountry => _steamCurrentCountry;

        /// <summary>
        /// Reading this has a side effect: it fills the table on first use, even while the store
        /// names no language yet. The value itself is not kept, so a later read can give another
        /// answer.
        /// </summary>
        public string? m_strGameLanguage
        {
            get
            {
                if (_steamCurrentGameLanguage is null)
                {
                    Log.Debug("[LocalizationSteam] m_strGameLanguage is null");
                }

                if (m_steamLanguageCodeData.Count == 0)
                {
                    CreateSteamLanguageCodeData();
                }

                return _steamCurrentGameLanguage;
            }
        }

        // Asked for each time: the store's program starts only after this is made, and knows neither before.
        static string? _steamCurrentCountry => PublisherServices.Store.Country;

        static string? _steamCurrentGameLanguage => PublisherServices.Store.GameLanguage;

        public override bool UseDefaultLanguageOnFirstRun() => true;

        /// <summary>
        /// Goes from the store's name to the game's code and on to a shipped language. For example,
        /// "koreana" gives "ko", which is returned as a language only if the shipped tags for
        /// GLOBAL contain its tag.
        /// </summary>
        public override ZVM_NATIONAL_CODE GetDefaultLanguage()
        {
            Log.Debug("[LocalizationSteam] GetDefaultLanguage");
            var code = GetCurrentVTLanguageCode();
            Log.Debug($"[LocalizationSteam] - SystemLanguageCode [{code}]");
            // This reason survives only when the code is blank, because the condition then stops
            // before ShippedLanguages.Find. Otherwise that call replaces it with its own reason.
            var missing = "Can't Find GetDeviceLanguageCode";
            if (
                !string.IsNullOrWhiteSpace(code)
                && ShippedLanguages.Find(code, CountryTagType.GLOBAL, static step => Log.Debug($"[LocalizationSteam] {step}"), out missing)
                    is { } language
            )
            {
                Log.Debug($"[LocalizationSteam] Selected Default Language : Set Language [{language}]");
                return language;
            }

            // One way out for each failure: no language from the store, one that the game does not
            // speak, or one missing from the shipped tags. The log tells them apart by the reason.
            Log.Debug($"[LocalizationSteam] {missing} : Set to Default Language [{Fallback}]");
            return Fallback;
        }

        /// <summary>
        /// Gives an empty text for null or an unknown name. It does not fill the table itself, so
        /// m_strGameLanguage must have been read before.
        /// </summary>
        public string GetWebApiLanguageCode(string? apiLanguageCode) => Find(apiLanguageCode)?.webApiLanguageCode ?? "";

        /// <summary>
        /// The argument is evaluated first, and reading it fills the table before the lookup
        /// begins. With "brazilian" the result is "pt-BR".
        /// </summary>
        public string GetCurrentWebApiLanguageCode() => GetWebApiLanguageCode(m_strGameLanguage);

        /// <summary>Empty where the game does not speak it.</summary>
        public string GetCurrentVTLanguageCode() => Find(m_strGameLanguage)?.vtLanguageCode ?? "";

        /// <summary>
        /// Null is caught first because a dictionary throws on a null key. An entry can be found
        /// and still lack a game code: "czech" leads to "de", but "italian" has null, which
        /// GetCurrentVTLanguageCode turns into an empty text.
        /// </summary>
        SteamLanguageCodeData? Find(string? language) => language is null ? null : m_steamLanguageCodeData.GetValueOrDefault(language);

        void CreateSteamLanguageCodeData()
        {
            Log.Debug("[LocalizationSteam] CreateSteamLanguageCodeData");
            // Add throws on a key that is already there, so a second filling needs an empty table.
            // For the same reason each key in All must be unique.
            m_steamLanguageCodeData.Clear();
            foreach (var (key, data) in SteamLanguageCodeData.All)
            {
                m_steamLanguageCodeData.Add(key, data);
            }
        }

        /// <param name="vtLanguageCode">The game's own; the nearest one where it does not speak the language.</param>
        public sealed record SteamLanguageCodeData(string name, string nativeName, string webApiLanguageCode, string? vtLanguageCode)
        {
            /// <summary>By the store's own name of the language.</summary>
            internal static IReadOnlyList<(string Key, SteamLanguageCodeData Data)> All { get; } =
            [
                ("arabic", new("Arabic", "العربية", "ar", null)),
                ("bulgarian", new("Bulgarian", "български език", "bg", null)),
                ("finnish", new("Finnish", "Suomi", "fi", null)),
                ("greek", new("Greek", "Ελληνικά", "el", null)),
                ("hungarian", new("Hungarian", "Magyar", "hu", null)),
                ("italian", new("Italian", "Italiano", "it", null)),
                ("norwegian", new("Norwegian", "Norsk", "no", null)),
                ("polish", new("Polish", "Polski", "pl", null)),
                ("portuguese", new("Portuguese", "Português", "pt", null)),
                ("brazilian", new("Portuguese-Brazil", "Português-Brasil", "pt-BR", null)),
                ("romanian", new("Romanian", "Română", "ro", null)),
                ("russian", new("Russian", "Русский", "ru", null)),
                ("spanish", new("Spanish-Spain", "Español-España", "es", null)),
                ("latam", new("Spanish-Latin America", "Español-Latinoamérica", "es-419", null)),
                ("swedish", new("Swedish", "Svenska", "sv", null)),
                ("turkish", new("Turkish", "Türkçe", "tr", null)),
                ("ukrainian", new("Ukrainian", "Українська", "uk", null)),
                ("schinese", new("Chinese (Simplified)", "简体中文", "zh-CN", "zh-hans")),
                ("tchinese", new("Chinese (Traditional)", "繁體中文", "zh-TW", "zh-hant")),
                ("czech", new("Czech", "čeština", "cs", "de")),
                ("danish", new("Danish", "Dansk", "da", "de")),
                ("dutch", new("Dutch", "Nederlands", "nl", "de")),
                ("german", new("German", "Deutsch", "de", "de")),
                ("english", new("English", "English", "en", "en")),
                ("french", new("French", "Français", "fr", "fr")),
                ("japanese", new("Japanese", "日本語", "ja", "ja")),
                ("koreana", new("Korean", "한국어", "ko", "ko")),
                ("thai", new("Thai", "ไทย", "th", "th")),
                ("vietnamese", new("Vietnamese", "Tiếng Việt", "vn", "vi")),
            ];
        }
    }
}
