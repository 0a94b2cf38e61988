/*
 * Counts the reached goals over the listed normal units and switches the reward filter of
 * m_ssActive on and off. ShowGoals runs on each opening and refresh, and takes the state of the
 * switch from the filter itself. OnToggleHasReward changes that filter and has the list shown
 * again through OnSortChanged.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

// Above the units: how many of all growth goals are reached, and a switch for those whose reward waits. Ships have neither.
public sealed partial class ZVCUICollectionUnitList
{
    public SceneObject? m_objAchievementRate;
    public Image? m_imgAchievementGauge;
    public Label? m_lbAchievememtCount;
    public Label? m_lbAchievementPercent;
    public ZVCUIComToggle? m_tglShowHasReward;

    void InitGoals() => ZVCUtil.SetToggleValueChangedDelegate(m_tglShowHasReward, OnToggleHasReward);

    void ShowGoals()
    {
        // A layout without the switch or the rate has no goals to show; with both present, the
        // gauge and labels must be there too.
        if (m_tglShowHasReward is null || m_objAchievementRate is null)
        {
            return;
        }

        m_objAchievementRate.SetActive(ZVCUnitMissionManager.GetOpenTagCollectionMission());
        var (total, achieved) = (0, 0);
        foreach (var entry in ZVCCollectionManager.GetUnitData())
        {
            if (IsListed(entry, ZVM_UNIT_TYPE.NUT_NORMAL))
            {
                // Both totals go in by reference and run on from unit to unit.
                ZVCUnitMissionManager.GetUnitMissionAchievedCount(entry.m_UnitID, ref total, ref achieved);
            }
        }

        ZVCUICollectionRate.Show(m_imgAchievementGauge!, m_lbAchievementPercent!, m_lbAchievememtCount!, achieved, total);

        // With the last reward taken the switch goes, and its filter with it.
        var hasReward = ZVCUnitMissionManager.HasRewardEnableMission();
        // Open has just made a sort system with an empty filter, so the switch starts off there,
        // while a refresh keeps it as it was.
        var isOn = m_ssActive?.FilterSet?.Contains(eFilterOption.Collection_HasAchieve) == true;
        m_tglShowHasReward.Object.SetActive(hasReward);
        m_tglShowHasReward.Select(hasReward && isOn, bForce: true, bImmediate: true);
        if (isOn)
        {
            // Filters again even when the switch stays on, so units whose last reward was taken
            // drop out.
            OnToggleHasReward(hasReward);
        }
    }

    void OnToggleHasReward(bool bValue)
    {
        if (m_ssActive is not { } list)
        {
            return;
        }

        // Works on a copy, so the set that the sort system holds is not changed before FilterList
        // gets the new one.
        HashSet<eFilterOption> filter = [.. list.FilterSet ?? []];
        _ = bValue ? filter.Add(eFilterOption.Collection_HasAchieve) : filter.Remove(eFilterOption.Collection_HasAchieve);
        list.FilterList(filter, bHideDeckedUnit: false);
        OnSortChanged(bResetScroll: bValue);
    }
}
