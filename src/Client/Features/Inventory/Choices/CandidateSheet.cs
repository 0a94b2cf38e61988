namespace Veltrane.Client;

/// <summary>A unit, ship or operator as it would join: its card, its stats at level 1 and its skills.</summary>
public abstract class CandidateSheet : Component
{
    /// <summary>One for each stat.</summary>
    public List<ZVCPopupEquipOptionListSlot> m_lstRow = [];

    public void SetData(int unitID)
    {
        if (ZVMUnitTempletBase.Find(unitID) is { } candidate)
        {
            Show(candidate);
        }
    }

    protected static void ExplainOnPress(ZVCUISkillSlot slot, Action<PointerEventData> explain)
    {
        slot.Object.Show();
        slot.m_cbtnSlot?.PointerDown.RemoveAll();
        slot.m_cbtnSlot?.PointerDown.Add(explain);
    }

    protected abstract void Show(ZVMUnitTempletBase candidate);

    protected void ShowBaseStats(ZVMUnitTempletBase candidate, params ZVM_STAT_TYPE[] types)
    {
        var stats = new ZVMStatData();
        if (ZVMUnitManager.GetUnitStatTemplet(candidate.m_UnitID) is { } templet)
        {
            var unit = ZVMDungeonManager.MakeUnitDataFromID(candidate.m_UnitID, candidate.m_UnitID, 1, 0, 0);
            stats.MakeBaseStat(null, bPvP: false, unit, templet.m_StatData, bPure: false, 0, null);
        }

        ShowStats(type => $"{(int)stats.GetStatBase(type):N0}", types);
    }

    protected void ShowStats(Func<ZVM_STAT_TYPE, string> valueOf, params ZVM_STAT_TYPE[] types)
    {
        foreach (var (row, type) in m_lstRow.Zip(types))
        {
            row.SetData(ZVCUtilString.GetStatShortName(type), valueOf(type));
        }
    }
}
