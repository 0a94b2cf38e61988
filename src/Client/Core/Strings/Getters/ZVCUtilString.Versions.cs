/*
 * Builds the version lines shown to players, with bare numbers for censored Chinese and English
 * labels for other languages.
 */
namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public const int ProtocolVersion = 819;

    /// <summary>Below 0 there is no stream, and the version text leaves it out.</summary>
    const sbyte StreamID = -1;

    static bool IsCensored => ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_CENSORED_CHINESE;

    public static string GetAppVersionText()
    {
        var platform = App.RuntimePlatform switch
        {
            RuntimePlatform.Android => "A",
            RuntimePlatform.IPhone or RuntimePlatform.MacOS => "I",
            _ => "U",
        };
        return (IsCensored ? "" : "App Version : ") + AppVersion.Text + platform;
    }

    public static string GetProtocolVersionText() =>
        IsCensored
            ? $"{ProtocolVersion} / {ZVMDataVersion.DataVersion}{StreamText(" / ")}"
            : $"Protocol Version : {ProtocolVersion} / Data Version : {ZVMDataVersion.DataVersion}{StreamText(" / StreamID ")}";

    /// <summary>
    /// The caller passes the separator in, so it vanishes together with the number.
    /// </summary>
    static string StreamText(string before) => StreamID < 0 ? "" : $"{before}{StreamID}";
}
