namespace Veltrane.Client;

/// <summary>Values from the downloaded configuration.</summary>
public static class ZVCDownloadConfig
{
    public static string s_ServerID { get; set; } = "1";

    public static string s_ServerName { get; set; } = "1";

    /// <summary>Empty: every version of the program may go on.</summary>
    public static List<string> s_vecAllowedVersion { get; } = [];
}
