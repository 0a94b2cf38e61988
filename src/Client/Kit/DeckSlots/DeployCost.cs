namespace Veltrane.Client;

/// <summary>What a unit costs to deploy, as a card writes it, with the ban or boost that has changed it.</summary>
public sealed record DeployCost(string Text, BanMark? Mark)
{
    /// <summary>None for a unit without stats.</summary>
    public static DeployCost? Now(int unitID, bool isLeader, bool showsBans, bool showsBoosts) =>
        By(unitID, isLeader, showsBans ? ZVCBanManager.GetBanData() : null, showsBoosts ? ZVCBanManager.m_dicZVMUpData : null);

    /// <summary>A ban goes before a boost.</summary>
    public static DeployCost? By(int unitID, bool isLeader, Dictionary<int, ZVMBanData>? bans, Dictionary<int, ZVMUnitUpData>? boosts)
    {
        if (ZVMUnitManager.GetUnitStatTemplet(unitID) is not { } stats)
        {
            return null;
        }

        if (bans?.GetValueOrDefault(unitID) is { m_BanLevel: > 0 } ban)
        {
            return new(ZVCStringTable.GetString("SI_DP_UNIT_BAN_COST", stats.GetRespawnCost(isLeader, bans)), BanMark.Ban(ban.m_BanLevel));
        }

        if (boosts?.GetValueOrDefault(unitID) is { upLevel: > 0 } boost)
        {
            var lowered = stats.GetRespawnCost(isLeader, null, boosts);
            return new(ZVCStringTable.GetString("SI_DP_UNIT_UP_COST", lowered), BanMark.Boost(boost.upLevel));
        }

        var cost = stats.GetRespawnCost(isLeader, null);
        return new(isLeader ? $"<color=good>{cost}</color>" : $"{cost}", null);
    }
}
