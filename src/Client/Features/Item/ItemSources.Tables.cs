/*
 * Finds the sources of an item by searching the game's own tables and joins them with those of the
 * drop list. All is the entry: it puts the listed sources first, then those of Implied for stages,
 * shop, factory and units, then those of OfModes for the other modes. Both give pairs of kind and
 * id, which All turns into ItemDropInfo and rids of doubles. The Pays, Yields and HoldsItem tests
 * decide whether one table row brings the item.
 */
namespace Veltrane.Client;

// What the tables of stages, shop, units and modes say themselves is read there, so that the drop list cannot fall behind them.
public static partial class ItemSources
{
    /// <summary>
    /// The first of equal pairs stays, so a listed source wins over the same one found in the
    /// tables. If the list has stage 101 and Implied finds it again, it appears once, in its listed
    /// place.
    /// </summary>
    static IEnumerable<ItemDropInfo> All(int itemID) =>
        (ZVCItemDropInfoTemplet.Find(itemID)?.ItemDropInfoList ?? [])
            .Concat(Implied(itemID).Concat(OfModes(itemID)).Select(source => new ItemDropInfo(itemID, source.Kind, source.ID)))
            .DistinctBy(static source => (source.ContentType, source.ContentID));

    static IEnumerable<(DropContent Kind, int ID)> Implied(int itemID)
    {
        // The sort is stable: stages that only may drop the item have a sure yield of 0 and follow
        // in table order. At least 30 for a price of 10 gives 3 and goes before 50 for 20, which
        // gives 2.5.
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
            // The id is that of a product, not of the tab, because ItemSourceText looks it up
            // among the products. One that can be exhibited is preferred; if none can, the first
            // stands for the tab.
            yield return (
                DropContent.Shop,
                (tab.FirstOrDefault(static one => ZVCShopManager.CanExhibitItem(one, false, false)) ?? tab.First()).Key
            );
        }

        // This kind and the two below carry id 0, as there is just one place for each and
        // ItemSourceText reads no id for them.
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

    /// <summary>
    /// Unlike Implied, which searches while it is enumerated, this one runs its queries at the call
    /// and returns a finished collection.
    /// </summary>
    static IEnumerable<(DropContent Kind, int ID)> OfModes(int itemID)
    {
        var missions = ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Values.Where(mission => Pays(mission, itemID));
        var raids = ZVMTempletContainer<ZVMRaidTemplet>.Values.Where(raid => HoldsItem(raid.RewardGroupIDs, itemID));
        var palaces = ZVMTempletContainer<ZVMShadowPalaceTemplet>.Values.Where(palace =>
            palace.COMPLETE_REWARDS.Exists(reward => reward.rewardType == ZVM_REWARD_TYPE.RT_MISC && reward.ID == itemID)
        );
        var dives = ZVMDiveTemplet.Values.Where(dive =>
            dive.FirstRewardList.Any(reward => reward.FIRSTREWARD_TYPE == ZVM_REWARD_TYPE.RT_MISC && reward.FIRSTREWARD_ID == itemID)
        );
        // The first mark that brings it stands for all of a season.
        var marks = ZVMFiercePointRewardTemplet.Groups.Values.Select(group =>
            group.Find(mark => mark.Rewards.Exists(reward => reward.RewardType == ZVM_REWARD_TYPE.RT_MISC && reward.RewardID == itemID))
        );
        var trims = ZVMTempletContainer<ZVMTrimTemplet>.Values.Where(trim =>
            ZVCTrimRewardTemplet.Of(trim.Key).Exists(level => Pays(level, itemID))
        );
        // A season without a fitting mark has left a null in marks, and OfType drops it here. The
        // order of these lines is the order in which the modes follow each other in the result.
        return
        [
            .. missions.Select(static mission => (DropContent.WorldMapMission, mission.Key)),
            .. raids.Select(static raid => (DropContent.Raid, raid.Key)),
            .. palaces.Select(static palace => (DropContent.Shadow, palace.Key)),
            .. dives.Select(static dive => (DropContent.Dive, dive.Key)),
            .. marks.OfType<ZVMFiercePointRewardTemplet>().Select(static mark => (DropContent.Fierce, mark.Key)),
            .. trims.Select(static trim => (DropContent.Trim, trim.Key)),
        ];
    }

    /// <summary>
    /// The completion reward counts only with a quantity above 0. The three currencies are paid
    /// from fields of their own, so a mission with m_RewardCredit of 500 yields IMI_CREDIT even if
    /// its completion reward is something else.
    /// </summary>
    static bool Pays(ZVMWorldMapMissionTemplet mission, int itemID) =>
        (
            mission is { m_CompleteRewardType: ZVM_REWARD_TYPE.RT_MISC, m_CompleteRewardQuantity: > 0 }
            && mission.m_CompleteRewardID == itemID
        )
        || itemID switch
        {
            ZVMMain.IMI_CREDIT => mission.m_RewardCredit > 0,
            ZVMMain.IMI_ZERODUZE => mission.m_RewardZeroduze > 0,
            ZVMMain.IMI_INFORMATION => mission.m_RewardInformation > 0,
            _ => false,
        };

    /// <summary>
    /// Three ways lead to a yes: the fixed reward, credits with a minimum above 0, or membership in
    /// the level's reward group.
    /// </summary>
    static bool Pays(ZVCTrimRewardTemplet level, int itemID) =>
        (level.FixRewardType == ZVM_REWARD_TYPE.RT_MISC && level.FixRewardID == itemID)
        || (itemID == ZVMMain.IMI_CREDIT && level.RewardCreditMin > 0)
        || HoldsItem(level.RewardGroupID, itemID);

    /// <summary>
    /// Only miscellaneous rewards are compared, since an id alone could also belong to a reward of
    /// another type.
    /// </summary>
    static bool HoldsItem(IEnumerable<int> rewardGroups, int itemID) =>
        ZVCUtil.GetRewardIDs(rewardGroups, ZVM_REWARD_TYPE.RT_MISC).Contains(itemID);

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
        // The dungeon's groups go first, and those of the phases are read only where there is no
        // dungeon list. A stage with neither has no groups, and only its main reward can still
        // count.
        var groups = stage.DungeonTempletBase?.m_listDungeonReward ?? stage.PhaseTemplet?.Rewards ?? [];
        // The phases' credits are asked only when the stage has no dungeon; a dungeon that pays 0
        // doesn't fall back to them. Without either the value is null, and null > 0 is false.
        var currency = itemID switch
        {
            ZVMMain.IMI_CREDIT => stage.DungeonTempletBase?.m_RewardCredit_Max ?? stage.PhaseTemplet?.m_RewardCredit_Max,
            ZVMMain.IMI_ZERODUZE => stage.DungeonTempletBase?.m_RewardZeroduze_Max,
            ZVMMain.IMI_INFORMATION => stage.DungeonTempletBase?.m_RewardInformation_Max,
            _ => 0,
        };
        // The highest amount is tested, so a currency that may drop but need not also makes the
        // stage a source.
        return currency > 0
            || (stage.MainRewardData is { rewardType: ZVM_REWARD_TYPE.RT_MISC } main && main.ID == itemID)
            || HoldsItem(groups.Select(static one => one.m_RewardGroupID), itemID);
    }
}
