namespace Veltrane.Client;

/// <summary>The named servers of the developers' list. The hosts are a matter of the build.</summary>
static class DeveloperServers
{
    /// <summary>Host of the Japanese and international ones.</summary>
    public static string FirstHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    /// <summary>Host of the Chinese ones.</summary>
    public static string SecondHost { get; set; } = ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS;

    /// <summary>Null for a name that is not on the list.</summary>
    public static string? FindAddress(string name) =>
        name switch
        {
            "JapanLive" => $"{FirstHost}:7310",
            "JapanQa" => $"{FirstHost}:5310",
            "JapanStage" => $"{FirstHost}:6310",
            "Next" or "SeaLive" => $"{FirstHost}:32000",
            "SeaQa" => $"{FirstHost}:42000",
            "SeaStage" => $"{FirstHost}:52000",
            "ChinaStage" => $"{SecondHost}:9100",
            "devChina" => $"{SecondHost}:8100",
            "ChinaQa" => $"{SecondHost}:7100",
            "TaiwanQa" or "TaiwanStage" or "Stage" or "Review" or "Dev" or "Vietnam" => FirstHost,
            _ => null,
        };
}
