namespace Veltrane.Client;

/// <summary>Of the downloaded configuration.</summary>
public static class ZVCDownloadConfig
{
    public static string s_ServerID { get; set; } = "1";

    public static List<string> s_vecAllowedVersion { get; } = [];
}
