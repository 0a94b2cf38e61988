/*
 * Maps languages, voices and countries to content tags and to the variant names of downloads. A
 * device language goes through GetBySystemLanguageCode to a short code, and from there through
 * GetLangTagByLangCode to a tag. GetSelectLanguageSet turns the tags that are set into the
 * languages on offer, and GetVariants turns a chosen language and voice into an ordered list of
 * variants. The tables are shared by all of these, so a new language needs its entry in each table
 * that should know it.
 */
using static Veltrane.Client.ZVC_VOICE_CODE;
using static Veltrane.Client.ZVM_NATIONAL_CODE;

namespace Veltrane.Client;

/// <summary>
/// Languages, voices and regions, with their contents tags and the variants of downloads that belong to them. The order of the
/// languages is the order in which players see them.
/// </summary>
public static class ZVCLocalization
{
    public const string LOCALIZED_PATH_POSTFIX = "_loc";
    public const string CENSOR_TAG = "CENSOR_ASSET";
    public const string VARIANT_DEFAULT = "asset";
    public const string VARIANT_CENSORED = "cn";
    /// <summary>
    /// Comes with the censor tag and not with a country tag, which is why countryVariants lacks it.
    /// </summary>
    public const string VARIANT_NATION_CN = "pirrek";
    public const string VARIANT_NATION_CHN = "pchn";
    public const string VARIANT_NATION_TWN = "kdtwn";
    public const string VARIANT_NATION_SEA = "psea";
    public const string VARIANT_NATION_JPN = "mjpn";
    public const string VARIANT_NATION_NAEU = "naeu";
    public const string VARIANT_NATION_GLOBAL = "gbl";

    const string VARIANT_DEV = "dev";

    /// <summary>
    /// More than one country may be tagged at once; their variants then follow each other in this
    /// order.
    /// </summary>
    static readonly (CountryTagType Country, string Variant)[] countryVariants =
    [
        (CountryTagType.CHN, VARIANT_NATION_CHN),
        (CountryTagType.TWN, VARIANT_NATION_TWN),
        (CountryTagType.SEA, VARIANT_NATION_SEA),
        (CountryTagType.JPN, VARIANT_NATION_JPN),
        (CountryTagType.NAEU, VARIANT_NATION_NAEU),
        (CountryTagType.GLOBAL, VARIANT_NATION_GLOBAL),
    ];

    /// <summary>
    /// NNC_VIETNAM2 and NNC_SIMPLIFIED_CHINESE2 have a variant below but no tag here, so tags
    /// cannot put them on offer.
    /// </summary>
    public static OrderedDictionary<string, ZVM_NATIONAL_CODE> s_dicLanguageTag { get; } =
        new()
        {
            ["LANGUAGE_KOR"] = NNC_KOREA,
            ["LANGUAGE_JPN"] = NNC_JAPAN,
            ["LANGUAGE_ENG"] = NNC_ENG,
            ["LANGUAGE_SIMPLIFIED_CHN"] = NNC_SIMPLIFIED_CHINESE,
            ["LANGUAGE_CENSORED_CHN"] = NNC_CENSORED_CHINESE,
            ["LANGUAGE_TRADITIONAL_CHN"] = NNC_TRADITIONAL_CHINESE,
            ["LANGUAGE_THA"] = NNC_THAILAND,
            ["LANGUAGE_VTN"] = NNC_VIETNAM,
            ["LANGUAGE_DEU"] = NNC_DEUTSCH,
            ["LANGUAGE_FRA"] = NNC_FRENCH,
        };

    /// <summary>
    /// Keys are matched exactly, so "zh-Hans" with a capital finds nothing. Censored Chinese has no
    /// code, so a device's language does not lead to it.
    /// </summary>
    public static OrderedDictionary<string, string> s_dicLangTagByLangCode { get; } =
        new()
        {
            ["ko"] = "LANGUAGE_KOR",
            ["ja"] = "LANGUAGE_JPN",
            ["en"] = "LANGUAGE_ENG",
            ["zh-hans"] = "LANGUAGE_SIMPLIFIED_CHN",
            ["zh-hant"] = "LANGUAGE_TRADITIONAL_CHN",
            ["th"] = "LANGUAGE_THA",
            ["vi"] = "LANGUAGE_VTN",
            ["de"] = "LANGUAGE_DEU",
            ["fr"] = "LANGUAGE_FRA",
        };

    /// <summary>
    /// The censored language has "chn", which is not the "cn" that the censor tag adds; a player
    /// can get both.
    /// </summary>
    public static OrderedDictionary<ZVM_NATIONAL_CODE, string> s_dicLanguageVariant { get; } =
        new()
        {
            [NNC_KOREA] = "kor",
            [NNC_ENG] = "eng",
            [NNC_JAPAN] = "jpn",
            [NNC_CENSORED_CHINESE] = "chn",
            [NNC_SIMPLIFIED_CHINESE] = "scn",
            [NNC_TRADITIONAL_CHINESE] = "twn",
            [NNC_THAILAND] = "tha",
            [NNC_VIETNAM] = "vtn",
            [NNC_VIETNAM2] = "vtn2",
            [NNC_SIMPLIFIED_CHINESE2] = "scn2",
            [NNC_DEUTSCH] = "deu",
            [NNC_FRENCH] = "fra",
        };

    public static OrderedDictionary<string, ZVC_VOICE_CODE> s_dicVoiceTag { get; } =
        new()
        {
            ["VOICE_KOR"] = NVC_KOR,
            ["VOICE_CHN"] = NVC_CHN,
            ["VOICE_JPN"] = NVC_JPN,
        };

    /// <summary>
    /// Upper-cased, these also form the tags for default voices: "vkor" becomes DEFAULT_VOICE_VKOR.
    /// </summary>
    public static OrderedDictionary<ZVC_VOICE_CODE, string> s_dicVoiceVariant { get; } =
        new()
        {
            [NVC_KOR] = "vkor",
            [NVC_CHN] = "vchn",
            [NVC_JPN] = "vjpn",
        };

    public static bool CensoredVersion => ZVMContentsVersionManager.HasTag(CENSOR_TAG);

    /// <summary>
    /// An unknown code, or the empty one that GetBySystemLanguageCode gives for other languages,
    /// yields an empty tag.
    /// </summary>
    public static string GetLangTagByLangCode(string langCode) => s_dicLangTagByLangCode.GetValueOrDefault(langCode, "");

    /// <summary>The device's language. Those of neighbours stand in for some that the game does not speak.</summary>
    public static string GetBySystemLanguageCode()
    {
        // This is the language of the operating system, so setting the program's current culture
        // does not change the result.
        var system = System.Globalization.CultureInfo.InstalledUICulture;
        Log.Debug($"GetLangTagByApplicationSystemLanguage [{system.EnglishName}]");
        // Chinese is split by script: "zh-Hans-HK" names it, "zh-CN" and "zh-SG" are known to be
        // simplified, and others such as "zh-TW" count as traditional. The results are keys of
        // s_dicLangTagByLangCode, or empty.
        return system.TwoLetterISOLanguageName switch
        {
            "zh" => system.Name.Contains("Hans", StringComparison.Ordinal) || system.Name is "zh-CN" or "zh-SG" ? "zh-hans" : "zh-hant",
            "en" or "ja" or "ko" or "th" or "vi" => system.TwoLetterISOLanguageName,
            "fr" or "da" => "fr",
            "de" or "cs" or "nl" => "de",

            // A system that names no language speaks English.
            "iv" => "en",
            _ => "",
        };
    }

    /// <summary>What the player may choose: the languages that the server names, else those of the edition.</summary>
    public static IReadOnlyList<ZVM_NATIONAL_CODE> GetSelectLanguageSet()
    {
        var tagged = s_dicLanguageTag.Where(static language => ZVMContentsVersionManager.HasTag(language.Key));
        // The query runs here, in the table's order. An empty result falls through to the edition,
        // so the answer has at least one language.
        if (tagged.Select(static language => language.Value).ToArray() is { Length: > 0 } languages)
        {
            return languages;
        }

        // The first edition flag that is set decides, and with none set the publisher's default is
        // the only choice.
        return ZVCDefineManager.DEFINE_CLIENT_KOR ? [NNC_KOREA]
            : ZVCDefineManager.DEFINE_CLIENT_JPN ? [NNC_JAPAN]
            : ZVCDefineManager.DEFINE_CLIENT_CHN ? [NNC_SIMPLIFIED_CHINESE]
            : ZVCDefineManager.DEFINE_CLIENT_TWN ? [NNC_TRADITIONAL_CHINESE]
            : ZVCDefineManager.DEFINE_CLIENT_SEA ? [NNC_VIETNAM, NNC_THAILAND, NNC_ENG]
            : ZVCDefineManager.DEFINE_CLIENT_GBL ? [NNC_ENG, NNC_DEUTSCH, NNC_FRENCH, NNC_KOREA]
            : [ZVCPublisherModule.Localization.GetDefaultLanguage()];
    }

    public static bool IsVoiceVariant(string variant) => s_dicVoiceVariant.ContainsValue(variant);

    /// <summary>
    /// A code without a variant gives an empty text, which GetVariants leaves out.
    /// </summary>
    public static string GetVariant(ZVM_NATIONAL_CODE code) => s_dicLanguageVariant.GetValueOrDefault(code, "");

    public static string GetVariant(ZVC_VOICE_CODE code) => s_dicVoiceVariant.GetValueOrDefault(code, "");

    /// <summary>The variants of bundles that a player of these languages gets, the dearest first.</summary>
    public static string[] GetVariants(ZVM_NATIONAL_CODE nationalCode, ZVC_VOICE_CODE voiceCode)
    {
        var variants = new List<string>();
        if (!ZVCDefineManager.DEFINE_SERVICE)
        {
            variants.Add(VARIANT_DEV);
        }

        if (CensoredVersion)
        {
            variants.AddRange([VARIANT_CENSORED, VARIANT_NATION_CN]);
        }

        variants.AddRange(
            countryVariants
                .Where(static region => ZVMContentsVersionManager.HasCountryTag(region.Country))
                .Select(static region => region.Variant)
        );
        if (GetVariant(nationalCode) is { Length: > 0 } language)
        {
            variants.Add(language);
        }

        // Unlike the language, the voice is not left out when unknown: "vkor" stands in, so the
        // list has a voice variant in any case.
        variants.Add(s_dicVoiceVariant.GetValueOrDefault(voiceCode, "vkor"));
        // Stays last, so that the more particular variants rank before the common one.
        variants.Add(VARIANT_DEFAULT);
        foreach (var variant in variants)
        {
            Log.Info($"<color=#00ff00> Variant added : [{variant}]</color>");
        }

        return [.. variants];
    }

    /// <summary>Every variant that any player gets.</summary>
    public static IReadOnlyList<string> GetAllVariants() =>
        [
            VARIANT_DEV,
            VARIANT_CENSORED,
            VARIANT_NATION_CN,
            .. countryVariants.Select(static region => region.Variant),
            .. s_dicLanguageVariant.Values,
            .. s_dicVoiceVariant.Values,
            VARIANT_DEFAULT,
        ];
}
