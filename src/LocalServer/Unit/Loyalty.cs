namespace Veltrane.LocalServer;

/// <summary>What ties units to the company, in hundredths of a point.</summary>
static class Loyalty
{
    /// <summary>For each unit of the squad; a cup of coffee in the office gives as much.</summary>
    const int OfVictory = 20;

    public static void Grow(ZVMUnitData unit, int gain) => unit.loyalty = Math.Min(ZVMConst.Unit.LoyaltyMax, unit.loyalty + gain);

    /// <summary>Within a change. Those who are only lent gain nothing.</summary>
    /// <returns>Whose loyalty is another one now.</returns>
    public static List<UnitLoyaltyUpdateData> Win(Player player, IEnumerable<long> unitUids, int times)
    {
        List<ZVMUnitData> fighters =
        [
            .. unitUids
                .Select(player.User.m_ArmyData.GetUnitFromUID)
                .OfType<ZVMUnitData>()
                .Where(static unit => unit.loyalty < ZVMConst.Unit.LoyaltyMax),
        ];
        fighters.ForEach(unit => Grow(unit, OfVictory * times));
        UnitMissions.Look(player);
        return fighters.ConvertAll(static unit => unit.ToUnitLoyaltyUpdateData());
    }
}
