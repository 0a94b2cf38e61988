namespace Veltrane.Model;

/// <summary>What concerns all tables of the battle rules at once. The start-up loads them one by one, between others.</summary>
public static class BattleRules
{
    /// <summary>
    /// Reads the battle files of all units and reports what leads nowhere in them and in the damage templets. The
    /// other tables are checked with all tables of rows.
    /// </summary>
    public static void Validate()
    {
        ZVMUnitManager.LoadFromLUA_LUA_UNIT_TEMPLET(bFullLoad: true, bReload: false);
        foreach (var templet in ZVMUnitManager.m_dicZVMUnitTempletStrID.Values)
        {
            templet.Validate();
        }

        foreach (var templet in ZVMDamageManager.Templets)
        {
            templet.Validate();
        }
    }

    /// <summary>For the return to the patch scene: the new tables may lack what the old ones held.</summary>
    [DropsTables]
    public static void Drop()
    {
        ZVMUnitManager.m_dicZVMUnitTempletID.Clear();
        ZVMUnitManager.m_dicZVMUnitTempletStrID.Clear();
        ZVMDamageManager.Drop();
        ZVMDETempletManager.Drop();
        ZVMCommonUnitEvent.Drop();
        ZVMMapManager.Drop();
        ZVMAnimDataManager.Drop();
        ZVMTempletContainer<ZVMBuffTemplet>.Drop();
        ZVMTempletContainer<ZVMBattleConditionTemplet>.Drop();
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Drop();
    }
}
