namespace Veltrane.Client;

public static class ZVCLocalization
{
    /// <summary>The variants of bundles that a player of these languages gets.</summary>
    public static string[] GetVariants(ZVM_NATIONAL_CODE nationalCode, ZVC_VOICE_CODE voiceCode) => ["asset"];

    public static IReadOnlyCollection<ZVM_NATIONAL_CODE> GetSelectLanguageSet() => [ZVM_NATIONAL_CODE.NNC_ENG, ZVM_NATIONAL_CODE.NNC_KOREA];
}
