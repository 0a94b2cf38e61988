namespace Veltrane.Client;

/// <summary>What this client knows of its guild; still only what the join said.</summary>
public static class ZVCGuildManager
{
    public static PrivateGuildData? MyData { get; private set; }

    public static void SetMyData(PrivateGuildData? data) => MyData = data;
}
