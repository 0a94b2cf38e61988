using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>All of one kind that reward groups may give. An item stands for them, in the colour of the best; a touch lists them.</summary>
public sealed record RewardKind(int ItemID, params ZVM_REWARD_TYPE[] Types)
{
    /// <summary>In the order in which they are shown.</summary>
    public static readonly IReadOnlyList<RewardKind> All =
    [
        new(ZVMMain.IMI_ITEM_MISC_RANDOM_UNIT, RT_UNIT, RT_OPERATOR),
        new(ZVMMain.IMI_ITEM_MISC_RANDOM_WEAPON, RT_EQUIP),
        new(ZVMMain.IMI_ITEM_MISC_RANDOM_MOLD, RT_MOLD),
        new(ZVMMain.IMI_ITEM_MISC_RANDOM_MISC, RT_MISC),
    ];

    public bool IsIn(List<int> groups) => Types.Any(type => ZVCUtil.CheckExistRewardType(groups, type));

    public void Show(ZVCUISlot slot, List<int> groups)
    {
        slot.SetData(
            ZVCUISlot.SlotData.MakeMiscItemData(ItemID, 1),
            bShowName: false,
            bShowNumber: false,
            bEnableLayoutElement: false,
            (_, _) => ZVCUIComDungeonRewardList.OpenList(type => Types.Contains(type) ? ZVCUtil.GetRewardIDs(groups, type) : [])
        );
        slot.SetBackGround(Types.Max(type => ZVCUtil.GetMaxGradeInRewardGroups(groups, type)));
    }
}
