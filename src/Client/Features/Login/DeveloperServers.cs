namespace Veltrane.Client;

/// <summary>The named servers of the developers' list. The hosts are a matter of the build.</summary>
static class DeveloperServers
{
    /// <summary>Host of the Japanese ones, and of the next version.</summary>
    public static string FirstHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    /// <summary>Host of the Chinese and Southeast Asian ones.</summary>
    public static string SecondHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    public static string StageHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    public static string ReviewHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    public static string DevHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    public static string VietnamHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    /// <summary>Null for a name that is not on the list.</summary>
    public static string? FindAddress(string name) =>
        name switch
        {
            "JapanLive" => $"{FirstHost}:7310",
            "JapanQa" => $"{FirstHost}:5310",
            "JapanStage" => $"{FirstHost}:6310",
            "Next" => $"{FirstHost}:32000",
            "TaiwanQa" => FirstHost,
            "ChinaStage" => $"{SecondHost}:9100",
            "devChina" => $"{SecondHost}:8100",
            "ChinaQa" => $"{SecondHost}:7100",
            "SeaQa" => $"{SecondHost}:42000",
            "SeaStage" => $"{SecondHost}:52000",
            "SeaLive" => $"{SecondHost}:32000",
            "TaiwanStage" => SecondHost,
            "Stage" => StageHost,
            "Review" => ReviewHost,
            "Dev" => DevHost,
            "Vietnam" => VietnamHost,
            _ => null,
        };
}
