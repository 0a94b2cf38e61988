namespace Veltrane.Client;

/// <summary>The speech bubbles of results, by unit and skin.</summary>
public static class ZVCDescMgr
{
    static readonly Dictionary<int, Dictionary<int, ZVCDescTemplet>> m_dicZVCDescTemplet = [];

    public static void Init()
    {
        m_dicZVCDescTemplet.Clear();
        LoadFromLUA_Desc("LUA_DESC_TEMPLET");
    }

    [DropsTables]
    internal static void Drop() => m_dicZVCDescTemplet.Clear();

    public static bool LoadFromLUA_Desc(string fileName)
    {
        TableFiles.ForEachRow(fileName, "m_dicZVCDescTempletByID", static lua => Add(ZVCDescTemplet.LoadFromLUA(lua)));
        return true;
    }

    public static ZVCDescTemplet? GetDescTemplet(ZVMUnitData? unitData) =>
        unitData is null ? null : GetDescTemplet(unitData.m_UnitID, unitData.m_SkinID);

    public static ZVCDescTemplet? GetDescTemplet(int unitID, int skinID)
    {
        var found = Find(unitID, skinID);
        if (found is null)
        {
            Log.Error($"m_dicZVCDescTemplet Cannot find Key: {unitID}");
        }

        return found;
    }

    /// <summary>A skin without lines has those of its unit, a rearmed unit without any those of its base unit.</summary>
    public static ZVCDescTemplet? Find(int unitID, int skinID) =>
        m_dicZVCDescTemplet.TryGetValue(unitID, out var bySkin) ? bySkin.GetValueOrDefault(skinID) ?? bySkin.GetValueOrDefault(0)
        : ZVMUnitTempletBase.Find(unitID) is { m_BaseUnitID: not 0 and var baseID } && baseID != unitID ? Find(baseID, skinID)
        : null;

    static void Add(ZVCDescTemplet templet)
    {
        m_dicZVCDescTemplet.TryAdd(templet.m_UnitID, []);
        if (!m_dicZVCDescTemplet[templet.m_UnitID].TryAdd(templet.m_SkinID, templet))
        {
            Log.Error($"m_dicZVCDescTemplet Duplicate unitID:{templet.m_UnitID}, skinID:{templet.m_SkinID}");
        }
    }
}
