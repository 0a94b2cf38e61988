namespace Veltrane.Model;

/// <summary>Stats and deploy cost of a unit.</summary>
public sealed partial class ZVMUnitStatTemplet : IZVMTemplet
{
    const int MinCost = 1;
    const int MaxCost = 10;

    public int m_UnitID;
    public string m_UnitStrID = "";
    public int m_RespawnCost = 1;
    public int m_RespawnCount = 1;

    public int Key => m_UnitID;

    /// <summary>In PvP, where bans make a unit dearer and boosts cheaper. A banned leader has no discount.</summary>
    public int GetRespawnCost(bool bLeader, Dictionary<int, ZVMBanData>? dicZVMBanData, Dictionary<int, ZVMUnitUpData>? dicZVMUpData)
    {
        var cost = m_RespawnCost;
        if (dicZVMBanData?.GetValueOrDefault(m_UnitID) is { } ban)
            cost += ban.m_BanLevel;
        else if (bLeader)
            cost--;

        cost -= dicZVMUpData?.GetValueOrDefault(m_UnitID)?.upLevel ?? 0;
        return Math.Clamp(cost, MinCost, MaxCost);
    }

    public int GetRespawnCost(
        bool bPVP, bool bLeader, Dictionary<int, ZVMBanData>? dicZVMBanData, Dictionary<int, ZVMUnitUpData>? dicZVMUpData) =>
        bPVP ? GetRespawnCost(bLeader, dicZVMBanData, dicZVMUpData) : GetRespawnCost(bLeader, null, null);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
