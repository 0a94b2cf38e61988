/*
 * Keeps a unit's battle stats with the cost and count of its deployment, and works out what
 * deploying it costs. LoadFromLUA gets the numeric id through ZVMUnitManager, so the table of unit
 * bases has to be loaded before this one. GetRespawnCost starts from the table's cost, applies
 * leader, ban and boost, and clamps the result.
 */
namespace Veltrane.Model;

/// <summary>Stats and deploy cost of a unit.</summary>
public sealed partial class ZVMUnitStatTemplet : IZVMTemplet
{
    /// <summary>
    /// Bounds for the result of GetRespawnCost only. The table's own cost is not clamped, and
    /// loading reports it only when it is below 0.
    /// </summary>
    const int MinCost = 1;
    const int MaxCost = 10;

    public int m_UnitID;
    public string m_UnitStrID = "";
    public int m_RespawnCost = 1;

    /// <summary>Bodies that one deployment brings.</summary>
    public int m_RespawnCount = 1;

    public ZVMStatData m_StatData = new();

    public int Key => m_UnitID;

    public static ZVMUnitStatTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMUnitStatTemplet();
        cZVMLua.GetData("m_UnitStrID", out templet.m_UnitStrID, "");
        // The row names its unit by string id; 0 means that no unit has it, and the row is then
        // left out.
        templet.m_UnitID = ZVMUnitManager.GetUnitID(templet.m_UnitStrID);
        if (templet.m_UnitID == 0)
        {
            Log.ErrorAndExit($"GetUnitID failed. unitStrId:{templet.m_UnitStrID} filename:{cZVMLua.Place}");
            return null;
        }

        cZVMLua.GetData("m_RespawnCost", out templet.m_RespawnCost, 1);
        cZVMLua.GetData("m_RespawnCount", out templet.m_RespawnCount, 1);
        // The fault is collected, but the row is still loaded.
        if (templet.m_RespawnCost < 0)
        {
            ZVMTempletError.Add(
                $"[UnitStat:{templet.m_UnitStrID}] negative m_RespawnCost:{templet.m_RespawnCost} filename:{cZVMLua.Place}"
            );
        }

        // The table is optional; without it m_StatData stays as constructed. It is closed only if
        // it was opened, which keeps the reader at the row's level.
        if (cZVMLua.OpenTable("m_StatData"))
        {
            templet.m_StatData.LoadFromLUA(cZVMLua, bDungeonRespawn: false);
            cZVMLua.CloseTable();
        }

        return templet;
    }

    /// <summary>
    /// Overwrites this object in place; a null source leaves it as it is. The stats go through
    /// their own deep copy instead of sharing the source's object.
    /// </summary>
    public void DeepCopyFromSource(ZVMUnitStatTemplet? source)
    {
        if (source is null)
        {
            return;
        }

        m_UnitID = source.m_UnitID;
        m_UnitStrID = source.m_UnitStrID;
        m_RespawnCost = source.m_RespawnCost;
        m_RespawnCount = source.m_RespawnCount;
        m_StatData.DeepCopyFromSource(source.m_StatData);
    }

    /// <summary>In PvP, where bans make a unit dearer and boosts cheaper. A banned leader has no discount.</summary>
    public int GetRespawnCost(bool bLeader, Dictionary<int, ZVMBanData>? dicZVMBanData, Dictionary<int, ZVMUnitUpData>? dicZVMUpData = null)
    {
        var cost = m_RespawnCost;
        // The entry itself takes the discount away, whatever its level: a leader of cost 4 with
        // ban level 2 costs 6, not 5.
        if (dicZVMBanData?.GetValueOrDefault(m_UnitID) is { } ban)
        {
            cost += ban.m_BanLevel;
        }
        else if (bLeader)
        {
            cost--;
        }

        // Clamping comes last, so steps beyond a bound are lost: cost 2 as leader with upLevel 3
        // gives -2 and ends at 1, and cost 9 with ban level 3 gives 12 and ends at 10.
        cost -= dicZVMUpData?.GetValueOrDefault(m_UnitID)?.upLevel ?? 0;
        return Math.Clamp(cost, MinCost, MaxCost);
    }

    /// <summary>
    /// Outside PvP both dictionaries are ignored, but the leader's discount and the clamping
    /// remain.
    /// </summary>
    public int GetRespawnCost(
        bool bPVP,
        bool bLeader,
        Dictionary<int, ZVMBanData>? dicZVMBanData,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData
    ) => bPVP ? GetRespawnCost(bLeader, dicZVMBanData, dicZVMUpData) : GetRespawnCost(bLeader, null);
}
