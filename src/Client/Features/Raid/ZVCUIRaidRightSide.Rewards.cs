using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

// What the raid may still bring: a slot for each kind, which lists all of it.
public sealed partial class ZVCUIRaidRightSide
{
    static readonly (ZVM_REWARD_TYPE[] Types, int ItemID)[] Kinds =
    [
        ([RT_UNIT, RT_OPERATOR], 901),
        ([RT_EQUIP], 902),
        ([RT_MOLD], 904),
        ([RT_MISC], RandomItemReward.AnyItem),
    ];

    /// <summary>One for each kind.</summary>
    public List<ZVCUISlot> m_lstReward = [];

    /// <summary>The groups that are still possible. Whoever fights for somebody else gets nothing.</summary>
    static List<int> GetListNRGI(ZVMRaidDetailData raid, ZVMRaidTemplet stage)
    {
        if (raid.FindJoinData(User?.m_UserUID ?? 0)?.tryAssist == true)
        {
            return [];
        }

        List<int> groups = [];
        if (raid.curHP <= 0 || !ZVCSynchronizedTime.IsFinished(raid.expireDate))
        {
            groups.Add(stage.RewardRaidGroupID_Victory);
        }

        if (raid.curHP > 0)
        {
            groups.Add(stage.RewardRaidGroupID_Fail);
        }

        return [.. groups.Distinct()];
    }

    void ShowRewards(ZVMRaidDetailData raid, ZVMRaidTemplet stage)
    {
        var groups = GetListNRGI(raid, stage);
        foreach (var (slot, (types, itemID)) in m_lstReward.Zip(Kinds))
        {
            var isPossible = types.Any(type => ZVCUtil.CheckExistRewardType(groups, type));
            slot.Object.SetActive(isPossible);
            if (isPossible)
            {
                slot.SetData(
                    ZVCUISlot.SlotData.MakeMiscItemData(itemID, 1),
                    bShowName: false,
                    bShowNumber: false,
                    bEnableLayoutElement: false,
                    (_, _) => ZVCUIComDungeonRewardList.OpenList(type => types.Contains(type) ? ZVCUtil.GetRewardIDs(groups, type) : [])
                );
                slot.SetBackGround(types.Max(type => ZVCUtil.GetMaxGradeInRewardGroups(groups, type)));
            }
        }
    }
}
