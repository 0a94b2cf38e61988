namespace Veltrane.Client;

public static class UnitStats
{
    /// <summary>Null for a unit without stats.</summary>
    /// <param name="worn">The equipment of a unit that is not the player's own.</param>
    public static ZVMStatData? Of(ZVMUnitData unit, List<ZVMEquipItemData>? worn = null)
    {
        if (ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is not { } templet)
        {
            return null;
        }

        var stats = new ZVMStatData();
        stats.Init();
        stats.MakeBaseStat(null, bPvP: false, unit, templet.m_StatData, bPure: false, buffUnitLevel: 0, null);
        var equipment = worn?.DistinctBy(static item => item.m_ItemUid).ToDictionary(static item => item.m_ItemUid);
        stats.MakeBaseBonusFactor(unit, equipment ?? ZVCScenManager.CurrentUserData()?.m_InventoryData.EquipItems, null, null);
        return stats;
    }
}
