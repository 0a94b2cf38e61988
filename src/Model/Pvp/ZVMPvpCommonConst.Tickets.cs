namespace Veltrane.Model;

// Tickets for battles against absent players come back with time.
public sealed partial class ZVMPvpCommonConst
{
    /// <summary>Seconds.</summary>
    public int AsyncTicketChargeInterval { get; private set; }

    public TimeSpan AsyncTicketChargeTimeSpan => TimeSpan.FromSeconds(AsyncTicketChargeInterval);

    /// <summary>No more come back beyond these.</summary>
    public int AsyncTicketMaxCount { get; private set; }

    /// <summary>How many come at a time.</summary>
    public int AsyncTicketChargeCount { get; private set; }

    public static void LoadFromLua()
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath("AB_SCRIPT", "LUA_PVP_CONST", bAddCompiledLuaPostFix: true))
        {
            Log.ErrorAndExit("fail loading lua file:LUA_PVP_CONST");
            return;
        }

        using var table = lua.OpenTable("PVP_CONST", "[PvpCommonConst] loading PVP_CONST table failed.");
        Instance.AsyncTicketChargeInterval = lua.GetInt32("AsyncTicketChargeInterval");
        Instance.AsyncTicketMaxCount = lua.GetInt32("AsyncTicketMaxCount");
        Instance.AsyncTicketChargeCount = lua.GetInt32("AsyncTicketChargeCount");
    }
}
