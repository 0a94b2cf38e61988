namespace Veltrane.Client;

/// <summary>What this client knows of its guild; still only what the join and the guild's notices say.</summary>
public static class ZVCGuildManager
{
    public static PrivateGuildData? MyData { get; private set; }

    /// <summary>None until the server has sent it.</summary>
    public static ZVMGuildData? MyGuildData { get; private set; }

    public static void Initialize() => (MyData, MyGuildData) = (null, null);

    public static bool HasGuild() => MyData is { guildUid: > 0 };

    public static void SetMyData(PrivateGuildData? data) => MyData = data;

    public static void SetMyGuildData(ZVMGuildData? data)
    {
        MyGuildData = data;
        ZVCUIManager.OnGuildDataChanged();
    }
}
