/*
 * Carries a mission row from loading to removal. Make loads the prefab, notes where it came from,
 * prepares the reward slots and hides the row; derived rows then call Take, which stores the
 * mission with its current state, and DestoryInstance releases the row again.
 */
namespace Veltrane.Client;

/// <summary>What all rows of missions share: the mission that they show, and its rewards.</summary>
public abstract class MissionRow : ZVCUIInstantiatable
{
    public List<ZVCUISlot> m_lstRewardSlot = [];

    (string Bundle, string Asset)? source;

    protected ZVMMissionTemplet? m_MissionTemplet;
    protected ZVMMissionManager.MissionStateData m_MissionUIData;

    /// <summary>
    /// The cast keeps the fraction, so 3 of 4 gives 0.75. The divisor is at least 1, which covers a
    /// row without a mission and a target of 0. The result is not capped at 1.
    /// </summary>
    protected float Progress => (float)m_MissionUIData.progressCount / Math.Max(m_MissionTemplet?.m_Times ?? 1, 1);

    public static void ShowRewards(IReadOnlyList<ZVCUISlot> slots, ZVMMissionTemplet mission, bool withNames = false)
    {
        var rewards = mission.m_MissionReward;
        // Rewards beyond the last slot are only logged, not shown.
        if (rewards.Count > slots.Count)
        {
            Log.Error(
                $"보상슬롯 갯수가 부족함 - 미션아이디 : {mission.m_MissionID}, 슬롯 갯수 : {slots.Count}, 보상 갯수 : {rewards.Count}"
            );
        }

        foreach (var (index, slot) in slots.Index())
        {
            // Slots are reused, so the surplus ones must be hidden: with 2 rewards and 3 slots,
            // the slot at index 2 goes out of sight.
            slot.Object.SetActive(index < rewards.Count);
            if (rewards.ElementAtOrDefault(index) is not var (type, id, count))
            {
                continue;
            }

            var data = ZVCUISlot.SlotData.MakeRewardTypeData(type, id, count);
            slot.SetData(data, withNames, ZVCUISlot.WillShowCount(data), bEnableLayoutElement: false, slot.OpenItemBox);
        }
    }

    public void Init() => m_lstRewardSlot.ForEach(static slot => slot.Init());

    public ZVMMissionTemplet? GetZVMMissionTemplet() => m_MissionTemplet;

    public ZVMMissionData? GetZVMMissionData() => ZVMMissionManager.GetMissionData(m_MissionTemplet);

    public void SetActive(bool bSet) => Object.SetActive(bSet);

    public bool IsActive() => Object.ActiveSelf;

    public void DestoryInstance()
    {
        // Only rows from Make have a source; others are just destroyed. It is cleared afterwards
        // so that the instance is closed once.
        if (source is var (bundle, asset))
        {
            CloseInstance(bundle, asset);
        }

        source = null;
        Object.Destroy();
    }

    protected static T? Make<T>(SceneObject? parent, string bundleName, string assetName)
        where T : MissionRow
    {
        var row = OpenInstance<T>(bundleName, assetName, parent);
        if (row is null)
        {
            Log.Error($"{typeof(T).Name} Prefab null!");
        }

        // After a failed load each of these steps is skipped and the caller gets null.
        row?.source = (bundleName, assetName);
        row?.Init();
        row?.Object.Hide();
        return row;
    }

    /// <summary>Rows are filled again and again while a list scrolls: the rewards only when the mission is another.</summary>
    protected void Take(ZVMMissionTemplet mission, bool withRewardNames = false)
    {
        // Compared before the field is overwritten below. The state is read again even for the
        // same mission, since its progress may have changed.
        if (mission != m_MissionTemplet)
        {
            ShowRewards(m_lstRewardSlot, mission, withRewardNames);
        }

        (m_MissionTemplet, m_MissionUIData) = (mission, ZVMMissionManager.GetMissionStateData(mission));
    }
}
