/*
 * Turns a language into the strings that stand for it elsewhere: the ending that picks its text
 * files, and the code given to servers or to the translation service. Both mappings are fixed
 * switches. A new language needs an arm in each, because a value without one, such as NNC_END,
 * gets an empty ending and the literal text "null".
 */
namespace Veltrane.Client;

public static partial class ZVCStringTable
{
    /// <summary>The ending of the language's files.</summary>
    public static string GetNationalPostfix(ZVM_NATIONAL_CODE nationalCode) =>
        nationalCode switch
        {
            ZVM_NATIONAL_CODE.NNC_KOREA => "_KOREA",
            ZVM_NATIONAL_CODE.NNC_ENG => "_ENG",
            ZVM_NATIONAL_CODE.NNC_JAPAN => "_JPN",
            ZVM_NATIONAL_CODE.NNC_CENSORED_CHINESE => "_CHN",
            ZVM_NATIONAL_CODE.NNC_SIMPLIFIED_CHINESE => "_SCN",
            ZVM_NATIONAL_CODE.NNC_TRADITIONAL_CHINESE => "_TWN",
            ZVM_NATIONAL_CODE.NNC_THAILAND => "_THA",
            ZVM_NATIONAL_CODE.NNC_VIETNAM => "_VTN",
            ZVM_NATIONAL_CODE.NNC_DEUTSCH => "_DEU",
            ZVM_NATIONAL_CODE.NNC_FRENCH => "_FRA",
            _ => "",
        };

    /// <summary>The code that the servers know; the translation service has names of its own for Chinese.</summary>
    public static string GetLanguageCode(ZVM_NATIONAL_CODE nationalCode, bool bForTranslation) =>
        nationalCode switch
        {
            ZVM_NATIONAL_CODE.NNC_KOREA => "ko",
            ZVM_NATIONAL_CODE.NNC_ENG => "en",
            ZVM_NATIONAL_CODE.NNC_JAPAN => "ja",
            ZVM_NATIONAL_CODE.NNC_CENSORED_CHINESE or ZVM_NATIONAL_CODE.NNC_SIMPLIFIED_CHINESE => bForTranslation ? "zh-CN" : "zh-hans",
            ZVM_NATIONAL_CODE.NNC_TRADITIONAL_CHINESE => bForTranslation ? "zh-TW" : "zh-hant",
            ZVM_NATIONAL_CODE.NNC_THAILAND => "th",
            ZVM_NATIONAL_CODE.NNC_VIETNAM => "vi",
            ZVM_NATIONAL_CODE.NNC_DEUTSCH => "de",
            ZVM_NATIONAL_CODE.NNC_FRENCH => "fr",
            _ => "null",
        };

    /// <summary>
    /// Reads the present language at each call, so it follows SetNationalCode, loading and Clear.
    /// It takes the servers' form: simplified Chinese gives "zh-hans" here, not "zh-CN".
    /// </summary>
    public static string GetCurrLanguageCode() => GetLanguageCode(m_NationalCode, false);
}
