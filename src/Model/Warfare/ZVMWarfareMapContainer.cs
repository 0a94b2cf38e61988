namespace Veltrane.Model;

/// <summary>The maps that have been asked for so far. Each is a file of its own.</summary>
public static class ZVMWarfareMapContainer
{
    static readonly Dictionary<string, ZVMWarfareMapTemplet> mapTemplates = [];

    public static ZVMWarfareMapTemplet? GetOrLoad(string strID) => mapTemplates.GetValueOrDefault(strID) ?? ForceLoad(strID);

    /// <summary>Where the file has become unreadable, the map stays as it was.</summary>
    public static ZVMWarfareMapTemplet? ForceLoad(string strID)
    {
        LoadFromLUA_LUA_WARFARE_MAP_TEMPLET(strID);
        return mapTemplates.GetValueOrDefault(strID);
    }

    public static bool LoadFromLUA_LUA_WARFARE_MAP_TEMPLET(string strID)
    {
        using var lua = new ZVMLua();
        var map = new ZVMWarfareMapTemplet();
        var isRead =
            lua.LoadCommonPath("AB_SCRIPT_WARFARE_MAP_TEMPLET_ALL", strID, bAddCompiledLuaPostFix: true)
            && lua.OpenTable("ZVMWarfareMapTemplet")
            && map.LoadFromLUA(lua, strID);
        if (isRead)
        {
            mapTemplates[strID] = map;
        }

        return isRead;
    }

    [DropsTables]
    static void Drop() => mapTemplates.Clear();
}
