namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public const int ProtocolVersion = 819;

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
            ? $"{ProtocolVersion} / {ZVMDataVersion.DataVersion} / {StreamID}"
            : $"Protocol Version : {ProtocolVersion} / Data Version : {ZVMDataVersion.DataVersion} / StreamID {StreamID}";
}
