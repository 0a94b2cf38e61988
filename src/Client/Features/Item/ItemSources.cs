/*
 * Works out where a player can get an item right now and shortens the answer for display. OpenTo
 * filters the item's sources through IsOpen, splits them into stages and the rest, groups stages
 * by episode category and the rest by content kind, then passes each group to Fold with a limit of
 * its own. The limits come from the two switches at the end. Nothing is cached here, so a call
 * looks again at the current unlocks, shop and season.
 */
using static Veltrane.Model.ZVMCommonConst;

namespace Veltrane.Client;

/// <summary>Where an item can be had.</summary>
public static partial class ItemSources
{
    /// <summary>Stages first. Many sources of one kind are folded into one summary.</summary>
    public static List<ItemDropInfo> OpenTo(ZVMUserData? user, int itemID)
    {
        // The pattern fails on null too, so an unknown item, one without the drop-info flag and
        // one of another type all give an empty list.
        if (
            user is null
            || ZVMItemMiscTemplet.Find(itemID)
                is not { m_ItemDropInfo: true, m_ItemMiscType: ZVM_ITEM_MISC_TYPE.IMT_MISC or ZVM_ITEM_MISC_TYPE.IMT_RESOURCE }
        )
        {
            return [];
        }

        // World-map missions are listed once per name: Add returns false for a name already taken,
        // which drops the later source. IsOpen is tested first, so a closed mission cannot use up
        // the name of an open one.
        var missionNames = new HashSet<string>();
        // ToLookup runs the filter at once and only once. A lazy query read for both halves would
        // meet its own names in the set the second time and lose the missions.
        var open = All(itemID)
            .Where(source => IsOpen(source, user) && (MissionOf(source) is not { } mission || missionNames.Add(mission.m_MissionName)))
            .ToLookup(static source => source.ContentType == DropContent.Stage);
        // IsOpen has already found the stage of each source in this half, so Find is not expected
        // to give null here.
        var stages = open[true]
            .GroupBy(static source => ZVMStageTemplet.Find(source.ContentID)!.EpisodeCategory)
            .SelectMany(static group => Fold([.. group], GetStageDropInfoCountLimit(group.Key), byHighest: true));
        var others = open[false]
            .GroupBy(static source => source.ContentType)
            .SelectMany(static group => Fold([.. group], GetDropInfoCountLimit(group.Key), byHighest: false));
        return [.. stages, .. others];
    }

    /// <summary>
    /// Null for the other kinds of source, which lets them pass the name check in OpenTo.
    /// </summary>
    public static ZVMWorldMapMissionTemplet? MissionOf(ItemDropInfo source) =>
        source.ContentType == DropContent.WorldMapMission ? ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Find(source.ContentID) : null;

    /// <summary>
    /// A limit of 0 or less hides the group. The count must stay below the limit to be listed in
    /// full: with a limit of 3, two sources stay as they are and three become one summary. Negating
    /// the ID makes MinBy pick the highest, so stages 101 and 105 are summed up by 105, other kinds
    /// by their lowest ID. GroupBy gives no empty groups, so MinBy finds a source.
    /// </summary>
    static List<ItemDropInfo> Fold(List<ItemDropInfo> group, int limit, bool byHighest) =>
        limit <= 0 ? []
        : group.Count < limit ? group
        : [group.MinBy(source => byHighest ? -source.ContentID : source.ContentID)!.AsSummary()];

    /// <summary>
    /// A source whose templet is missing is closed where the kind looks one up, and so is a kind
    /// not named here. A shop product without a tab passes the date test, because the pattern only
    /// rejects a tab that has a date limit.
    /// </summary>
    static bool IsOpen(ItemDropInfo source, ZVMUserData user) =>
        source.ContentType switch
        {
            DropContent.Stage => ZVMStageTemplet.Find(source.ContentID) is { } stage && IsOpen(stage, user),
            DropContent.Shop => ShopItemTemplet.Find(source.ContentID) is { TabTemplet: not { HasDateLimit: true } } product
                && ZVCShopManager.CanExhibitItem(product, false, false),
            DropContent.Shadow => ZVMShadowPalaceTemplet.Find(source.ContentID) is { } palace
                && ZVMContentUnlockManager.IsContentUnlocked(user, palace.UnlockInfo),
            DropContent.Fierce => IsOfRunningSeason(ZVMFiercePointRewardTemplet.Find(source.ContentID)),
            DropContent.RandomMoldBox => ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_FACTORY),
            DropContent.UnitDismiss => true,
            DropContent.UnitExtract => ZVCContentManager.IsContentsUnlocked(ContentsType.EXTRACT),
            DropContent.Trim => ZVCContentManager.IsContentsUnlocked(ContentsType.DIMENSION_TRIM) && ZVCUITrimUtility.OpenTagEnabled,
            DropContent.WorldMapMission => ZVCContentManager.IsContentsUnlocked(ContentsType.WORLDMAP)
                && MissionOf(source)
                    is {
                        // An empty name closes the mission, so the set of names in OpenTo never
                        // receives one.
                        m_bEnableMission: true,
                        m_MissionName.Length: > 0,
                        m_eMissionType: not ZVMWorldMapMissionTemplet.WorldMapMissionType.WMT_INVALID
                    },
            DropContent.Raid => ZVMRaidTemplet.Find(source.ContentID) is not null
                && ZVCTutorialManager.TutorialCompleted(TutorialStep.RaidEvent),
            DropContent.Dive => ZVMDiveTemplet.Find(source.ContentID) is { IsEventDive: false, EnableByTag: true } dive
                && (
                    ZVMContentUnlockManager.IsContentUnlocked(user, dive.Unlock)
                    || ZVMItemMiscTemplet.Find(source.ItemID)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_RESOURCE
                ),
            _ => false,
        };

    /// <summary>
    /// The stage needs an episode, but a missing subTemplet does not close it; only one that says
    /// it is not open does.
    /// </summary>
    static bool IsOpen(ZVMStageTemplet stage, ZVMUserData user) =>
        ZVMEpisodeMgr.CheckEpisodeMission(user, stage)
        && stage.EpisodeTemplet is { subTemplet: not { IsOpen: false } }
        && ZVCContentManager.IsContentsUnlocked(ZVCContentManager.GetContentsType(stage.EpisodeCategory))
        && stage.IsOpenedDayOfWeek();

    /// <summary>
    /// The reward must belong to the point reward group of the current season, so rewards of other
    /// groups stay hidden even while a season runs.
    /// </summary>
    static bool IsOfRunningSeason(ZVMFiercePointRewardTemplet? reward) =>
        reward is not null
        && ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { } season
        && season.GetStatus()
            is not (ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_UNUSABLE or ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_LOCKED)
        && reward.FiercePointRewardGroupID == season.FierceTemplet?.PointRewardGroupID;

    /// <summary>
    /// A category left out here gets 0, which Fold turns into an empty list, so a new category
    /// stays invisible until it has a limit.
    /// </summary>
    static int GetStageDropInfoCountLimit(EPISODE_CATEGORY category) =>
        category switch
        {
            EPISODE_CATEGORY.EC_MAINSTREAM => DropInfoMainStreamLimit,
            EPISODE_CATEGORY.EC_DAILY => DropInfoDailyLimit,
            EPISODE_CATEGORY.EC_VELTRANECASE => DropInfoVeltraneCase,
            EPISODE_CATEGORY.EC_SIDESTORY => DropInfoSideStoryLimit,
            EPISODE_CATEGORY.EC_FIELD => DropInfoFieldLimit,
            EPISODE_CATEGORY.EC_EVENT => DropInfoEventLimit,
            EPISODE_CATEGORY.EC_SUPPLY => DropInfoSupplyLimit,
            EPISODE_CATEGORY.EC_CHALLENGE => DropInfoChallengeLimit,
            _ => 0,
        };

    /// <summary>
    /// The same holds for kinds: one that IsOpen accepts still needs a limit here to be shown.
    /// </summary>
    static int GetDropInfoCountLimit(DropContent kind) =>
        kind switch
        {
            DropContent.Shop => DropInfoShopLimit,
            DropContent.WorldMapMission => DropInfoWorldMapMissionLimit,
            DropContent.Raid => DropInfoRaidLimit,
            DropContent.Shadow => DropInfoShadowPalace,
            DropContent.Dive => DropInfoDiveLimit,
            DropContent.Fierce => DropInfoFiercePointReward,
            DropContent.RandomMoldBox => DropInfoRandomMoldBox,
            DropContent.UnitDismiss => DropInfoUnitDismiss,
            DropContent.UnitExtract => DropInfoUnitExtract,
            DropContent.Trim => DropInfoTrimDungeon,
            _ => 0,
        };
}
