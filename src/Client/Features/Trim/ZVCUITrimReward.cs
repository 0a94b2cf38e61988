/*
 * Gathers what a level can give as a list of actions, each of which fills one slot, and then runs
 * them over the slots. SetData takes first clear, fixed and drawn rewards in that order, then one
 * slot for all drawn equipment and one for credits. The slots stay in m_rewardSlotList from one
 * call to the next.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>What a level of a trim can give.</summary>
public sealed class ZVCUITrimReward : Component
{
    readonly List<ZVCUISlot> m_rewardSlotList = [];

    public SceneObject? m_rewardParent;
    public ZVCUISlot m_pfbSlot = null!;

    /// <summary>
    /// Slots already placed below the parent join the list that ShowCopies works on, inactive ones
    /// included. Call this once: a second call would add the same slots again.
    /// </summary>
    public void Init() => m_rewardSlotList.AddRange(m_rewardParent?.GetComponentsBelow<ZVCUISlot>(withInactive: true) ?? []);

    public void SetData(int trimId, int trimLevel)
    {
        var row = ZVCTrimRewardTemplet.Find(trimId, trimLevel);
        // A lookup gives an empty sequence for a missing key, so neither half needs a check of its
        // own.
        var drawn = ZVCUtil.RewardsOf(row?.RewardGroupID ?? []).ToLookup(static one => one.m_eRewardType == ZVM_REWARD_TYPE.RT_EQUIP);
        List<int> equipment = [.. drawn[true].Select(static one => one.m_RewardID)];
        List<Action<ZVCUISlot>> rewards =
        [
            .. Promised(row?.FirstClearRewardType, row?.FirstClearRewardID),
            .. Promised(row?.FixRewardType, row?.FixRewardID),
            .. drawn[false].SelectMany(static one => Promised(one.m_eRewardType, one.m_RewardID)),
        ];
        var hasFirst = rewards.Count > 0;
        if (equipment.Count > 0)
        {
            // All equipment shares one slot, whose click lists the pieces. An empty list must not
            // get here, as Max in ShowEquipment throws on it.
            rewards.Add(slot => ShowEquipment(slot, equipment));
        }

        // Without a row the comparison is with null and thus false.
        if (row?.RewardCreditMin > 0)
        {
            rewards.AddRange(Promised(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_CREDIT));
        }

        foreach (var (slot, show) in m_rewardSlotList.ShowCopies(rewards, m_pfbSlot, m_rewardParent!))
        {
            slot.Init();
            show(slot);
        }

        if (hasFirst)
        {
            var isCleared = ZVCUITrimUtility.GetClearedTrimLevel(ZVCScenManager.CurrentUserData(), trimId) >= trimLevel;
            m_rewardSlotList[0].SetFirstGetMark(!isCleared);
            m_rewardSlotList[0].SetCompleteMark(isCleared);
        }
    }

    /// <summary>Nothing for no reward. Amounts are not promised.</summary>
    static IEnumerable<Action<ZVCUISlot>> Promised(ZVM_REWARD_TYPE? type, int? id)
    {
        // The pattern fails on null as well as on RT_NONE, so a row without such a reward adds no
        // slot.
        if (type is { } kind and not ZVM_REWARD_TYPE.RT_NONE)
        {
            yield return slot =>
            {
                slot.SetData(
                    SlotData.MakeRewardTypeData(kind, id ?? 0, 1),
                    bShowName: false,
                    bShowNumber: false,
                    bEnableLayoutElement: false,
                    null
                );
                slot.SetOpenItemBoxOnClick();
            };
        }
    }

    static void ShowEquipment(ZVCUISlot slot, List<int> ids)
    {
        slot.SetData(
            SlotData.MakeMiscItemData(ZVMMain.IMI_ITEM_MISC_RANDOM_WEAPON, 1),
            bShowName: false,
            bShowNumber: false,
            bEnableLayoutElement: false,
            (_, _) =>
                ZVCUISlotListViewer.Instance?.OpenRewardList(
                    ids,
                    ZVM_REWARD_TYPE.RT_EQUIP,
                    ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_TITLE"),
                    ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_DESC")
                )
        );
        // The slot takes the highest grade among the pieces it stands for.
        slot.SetBackGround(ids.Max(static id => ZVCUtil.GetRewardGrade(id, ZVM_REWARD_TYPE.RT_EQUIP)));
    }
}
