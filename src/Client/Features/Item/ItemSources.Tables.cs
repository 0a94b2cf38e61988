namespace Veltrane.Client;

// What the tables of stages, shop and units say themselves is read there, so that the drop list cannot fall behind them.
public static partial class ItemSources
{
    static IEnumerable<ItemDropInfo> All(int itemID) =>
        (ZVCItemDropInfoTemplet.Find(itemID)?.ItemDropInfoList ?? [])
            .Concat(Implied(itemID).Select(source => new ItemDropInfo(itemID, source.Kind, source.ID)))
            .DistinctBy(static source => (source.ContentType, source.ContentID));

    static IEnumerable<(DropContent Kind, int ID)> Implied(int itemID)
    {
        foreach (
            var stage in ZVMStageTemplet.Values.Where(stage => Yields(stage, itemID)).OrderByDescending(stage => SureYield(stage, itemID))
        )
        {
            yield return (DropContent.Stage, stage.Key);
        }

        // A tab is named once, however many sizes of the item it sells.
        var products = ShopTabTemplet.Values.SelectMany(static tab => tab.Goods);
        var selling = products.Where(product => product.m_ItemType == ZVM_REWARD_TYPE.RT_MISC && product.m_ItemID == itemID);
        foreach (var tab in selling.GroupBy(static product => product.TabTemplet))
        {
            yield return (
                DropContent.Shop,
                (tab.FirstOrDefault(static one => ZVCShopManager.CanExhibitItem(one, false, false)) ?? tab.First()).Key
            );
        }

        if (CraftTabOf(itemID) is not null)
        {
            yield return (DropContent.RandomMoldBox, 0);
        }

        if (ZVMUnitTempletBase.Values.Any(unit => unit.RemoveRewards.Exists(reward => reward.ID == itemID)))
        {
            yield return (DropContent.UnitDismiss, 0);
        }

        if (ZVMUnitTempletBase.Values.Any(unit => unit.ExtractRewards.Exists(reward => reward.ID == itemID)))
        {
            yield return (DropContent.UnitExtract, 0);
        }
    }

    /// <summary>The first tab of the factory with a mould that can yield the item.</summary>
    public static ZVM_CRAFT_TAB_TYPE? CraftTabOf(int itemID) =>
        Enum.GetValues<ZVM_CRAFT_TAB_TYPE>()
            .Cast<ZVM_CRAFT_TAB_TYPE?>()
            .FirstOrDefault(tab =>
                ZVMItemManager
                    .GetMoldItemData(tab!.Value, ZVCScenManager.CurrentUserData()?.m_CraftData)
                    .Exists(held =>
                        ZVMItemMoldTemplet.Find(held.m_MoldID) is { IsEquipMold: false } mold
                        && ZVMItemManager.m_dicRandomMoldBox.GetValueOrDefault(mold.m_RewardGroupID)?.Contains(itemID) == true
                    )
            );

    /// <summary>What every victory brings, for its price. Whoever lacks an item is told of the stage that is played for it first.</summary>
    static float SureYield(ZVMStageTemplet stage, int itemID) =>
        stage.MainRewardData is { rewardType: ZVM_REWARD_TYPE.RT_MISC } main && main.ID == itemID
            ? main.MinValue / (float)Math.Max(1, stage.m_StageReqItemCount)
            : 0;

    static bool Yields(ZVMStageTemplet stage, int itemID)
    {
        var groups = stage.DungeonTempletBase?.m_listDungeonReward ?? stage.PhaseTemplet?.Rewards ?? [];
        var currency = itemID switch
        {
            ZVMMain.IMI_CREDIT => stage.DungeonTempletBase?.m_RewardCredit_Max ?? stage.PhaseTemplet?.m_RewardCredit_Max,
            ZVMMain.IMI_ZERODUZE => stage.DungeonTempletBase?.m_RewardZeroduze_Max,
            ZVMMain.IMI_INFORMATION => stage.DungeonTempletBase?.m_RewardInformation_Max,
            _ => 0,
        };
        return currency > 0
            || (stage.MainRewardData is { rewardType: ZVM_REWARD_TYPE.RT_MISC } main && main.ID == itemID)
            || ZVCUtil.GetRewardIDs(groups.Select(static one => one.m_RewardGroupID), ZVM_REWARD_TYPE.RT_MISC).Contains(itemID);
    }
}
