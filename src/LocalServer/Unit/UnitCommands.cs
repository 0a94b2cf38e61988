namespace Veltrane.LocalServer;

static class UnitCommands
{
    /// <summary>Sets how far the player's oldest unit of that name has come: MAREN 110 8 100. Loyalty is in whole points.</summary>
    [Command]
    static void Grow(Player player, string name, int level, int limitBreaks, int loyalty)
    {
        var id = ZVMUnitManager.GetUnitID($"ZVM_UNIT_{name}");
        var unit = player.User.m_ArmyData.GetUnitListByUnitID(id).MinBy(static one => one.m_UnitUID)!;
        (unit.m_UnitLevel, unit.m_iUnitLevelEXP) = (level, 0);
        (unit.m_LimitBreakLevel, unit.loyalty) = ((short)limitBreaks, loyalty * 100);
    }
}
