/*
 * Turns an ItemDropInfo into the text and the shortcut that a player sees for it. Of picks an arm
 * by the kind of source and looks up its templet; most arms go through Keyed, while stages and
 * dives have their own methods because they can be locked. A summary gets general wording instead
 * of the name of one place. Move only wraps the shortcut, so nothing happens until it is invoked.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Client;

/// <summary>How a source of an item is named, and the way there.</summary>
public sealed record ItemSourceText(string Place, string Detail, Action? Move)
{
    /// <summary>
    /// Stands in for a name where the shop tab, the dungeon of a raid or the content of a stage
    /// isn't found.
    /// </summary>
    const string Nameless = " - ";

    public static readonly ItemSourceText None = new("", "", null);

    /// <summary>Why the way is closed; empty while it is open.</summary>
    public string LockMessage { get; init; } = "";

    /// <summary>
    /// Arms are tried from top to bottom, so a summary of shop, raid, shadow or fierce is answered
    /// before any lookup and works even with an id that isn't in the tables. Stages, missions,
    /// trims and dives need their templet in both cases. A null source, or an id that isn't found,
    /// falls through to None.
    /// </summary>
    public static ItemSourceText Of(ItemDropInfo? source) =>
        source?.ContentType switch
        {
            DropContent.Stage when ZVMStageTemplet.Find(source.ContentID) is { } stage => OfStage(stage, source.Summary),
            DropContent.Shop when source.Summary => Keyed("SI_DP_SHOP", "SI_DP_SHOP", SHORTCUT_SHOP),
            DropContent.Shop when ShopItemTemplet.Find(source.ContentID) is { } product => new(
                GetString("SI_DP_SHOP"),
                product.TabTemplet is { } tab ? GetString(tab.m_TabName) : Nameless,
                Shortcut(SHORTCUT_SHOP, $"{product.m_TabID},{product.m_TabSubIndex}")
            ),
            DropContent.Raid when source.Summary => Keyed("SI_DP_WORLDMAP", "SI_DP_RAID", SHORTCUT_WORLDMAP_MISSION),
            DropContent.Raid when ZVMRaidTemplet.Find(source.ContentID) is { } raid => new(
                GetString("SI_DP_RAID"),
                raid.DungeonTempletBase?.GetDungeonName() ?? Nameless,
                Shortcut(SHORTCUT_WORLDMAP_MISSION)
            ),
            DropContent.Shadow when source.Summary => Keyed("SI_DP_WORLDMAP", "SI_DP_SHADOW_PALACE_TITLE", SHORTCUT_SHADOW_PALACE),
            DropContent.Shadow when ZVMShadowPalaceTemplet.Find(source.ContentID) is { } palace => Keyed(
                "SI_DP_SHADOW_PALACE_TITLE",
                palace.PALACE_NAME,
                SHORTCUT_SHADOW_PALACE
            ),
            DropContent.Fierce when source.Summary => Keyed("SI_DP_WORLDMAP", "SI_PF_FIERCE", SHORTCUT_FIERCE),
            DropContent.Fierce => Keyed("SI_PF_FIERCE", "SI_SHORTCUT_TITLE_FIERCE", SHORTCUT_FIERCE),
            DropContent.RandomMoldBox => Keyed(
                "SI_OFFICE_ROOM_NAME_TECH_FACTORY",
                "SI_DP_FORGE_CRAFT_MOLD",
                SHORTCUT_EQUIP_MAKE,
                $"{ItemSources.CraftTabOf(source.ItemID) ?? ZVM_CRAFT_TAB_TYPE.MT_EQUIP}"
            ),
            DropContent.UnitDismiss => Keyed("SI_DP_MANAGEMENT", "SI_DP_REMOVE_UNIT", SHORTCUT_UNIT_DISMISS),
            DropContent.UnitExtract => Keyed(
                "SI_OFFICE_ROOM_NAME_TECH_LAB",
                "SI_PF_REARM_SHORTCUT_MENU_RECORD",
                SHORTCUT_OFFICE,
                "EXTRACT"
            ),
            DropContent.Trim when ZVMTrimTemplet.Find(source.ContentID) is { } trim => Keyed(
                "SI_GUIDE_CATEGORY_TITLE_MANUAL_TRIM",
                trim.TirmGroupName,
                SHORTCUT_TRIM
            ),
            DropContent.WorldMapMission when ItemSources.MissionOf(source) is { } mission => Keyed(
                "SI_DP_WORLDMAP",
                source.Summary ? "SI_DP_WORLDMAP_MISSION" : mission.m_MissionName,
                SHORTCUT_WORLDMAP_MISSION
            ),
            DropContent.Dive when ZVMDiveTemplet.Find(source.ContentID) is { } dive => OfDive(dive, source.Summary),
            _ => None,
        };

    /// <summary>
    /// Place and detail are keys of the string table, not finished text, so names that are already
    /// translated have to go through the constructor instead.
    /// </summary>
    static ItemSourceText Keyed(string place, string detail, ZVM_SHORTCUT_TYPE shortcut, string parameter = "") =>
        new(GetString(place), GetString(detail), Shortcut(shortcut, parameter));

    static Action Shortcut(ZVM_SHORTCUT_TYPE type, string parameter = "") => () => ZVCContentManager.MoveToShortCut(type, parameter);

    static ItemSourceText OfDive(ZVMDiveTemplet dive, bool isSummary)
    {
        // A summary names the world map and the mode; a single dive names the mode and the stage.
        // The shortcut is the same for both.
        var text = isSummary ? Keyed("SI_DP_WORLDMAP", "SI_DP_DIVE", SHORTCUT_DIVE) : Keyed("SI_DP_DIVE", dive.StageName, SHORTCUT_DIVE);
        // The dive's own condition counts only once the mode as a whole is unlocked. While the
        // mode is locked, the text keeps its shortcut and gets no message here.
        var isAhead =
            ZVCContentManager.IsContentsUnlocked(ContentsType.DIVE)
            && !ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), dive.Unlock);
        var condition = new UnlockInfo(STAGE_UNLOCK_REQ_TYPE.SURT_DIVE_HISTORY_CLEARED, dive.StageUnlockReqValue);
        // A dive still ahead loses its way there along with getting the message, unlike a stage,
        // which keeps Move in OfStage.
        return isAhead ? text with { LockMessage = ZVCUtilString.GetUnlockConditionRequireDesc(condition), Move = null } : text;
    }

    static ItemSourceText OfStage(ZVMStageTemplet stage, bool isSummary)
    {
        // Used alone as the place of a summary, and as the beginning of the place of a single
        // stage.
        var category = ZVCUtilString.GetEpisodeCategoryEx1(stage.EpisodeCategory);
        var toStage = Shortcut(SHORTCUT_DUNGEON, $"{stage.Key}");
        // The first content that isn't null decides, with warfare before dungeon and dungeon
        // before phases. Warfare is reached by the map's key, the other two by the stage's. A
        // stage with none of them leads only to its episode category.
        var (name, move) = stage switch
        {
            { WarfareTemplet: { } map } => (GetString(map.m_WarfareName), Shortcut(SHORTCUT_MAINSTREAM, $"{map.Key}")),
            { DungeonTempletBase: { } dungeon } => (dungeon.GetDungeonName(), toStage),
            { PhaseTemplet: { } phases } => (GetString(phases.Name), toStage),
            _ => (Nameless, Shortcut(SHORTCUT_OPERATION, $"{stage.EpisodeCategory}")),
        };
        // A summary drops the stage's name but keeps its shortcut, so it leads to the stage it was
        // made from.
        var text = isSummary
            ? new ItemSourceText(category, GetString("SI_ITEM_DROP_INFO_ALL_DROP"), move)
            : new ItemSourceText(Numbered(category, stage), name, move);
        // Move stays set even when the message isn't empty, so whoever offers the way has to look
        // at LockMessage as well.
        return text with { LockMessage = WhyClosed(stage) };
    }

    static string Numbered(string category, ZVMStageTemplet stage)
    {
        // Only a stage of the main stream or an event gets its number, and with it the mark for
        // hard. Act 3, stage 4 of such an episode ends in "-3-4" and then the mark; stages of
        // other categories show the category alone.
        var hard = stage.m_Difficulty == EPISODE_DIFFICULTY.HARD ? $"[{GetString("SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_ADDON_HARD")}]" : "";
        return stage.EpisodeCategory is EPISODE_CATEGORY.EC_MAINSTREAM or EPISODE_CATEGORY.EC_EVENT
            ? $"{category} {stage.EpisodeTemplet.GetEpisodeTitle()}-{stage.ActId}-{stage.m_StageUINum} {hard}"
            : category;
    }

    static string WhyClosed(ZVMStageTemplet stage)
    {
        // The reasons are tried in a fixed order and the first one is told: the stage's own
        // condition, then its locked content, then the day of the week.
        if (!ZVMEpisodeMgr.CheckEpisodeMission(ZVCScenManager.CurrentUserData(), stage))
        {
            return ZVCUtilString.GetUnlockConditionRequireDesc(stage);
        }

        var content = ZVCContentManager.GetContentsType(stage.EpisodeCategory);
        // Daily missions have a second lock for each episode. It is looked at only when DAILY
        // itself is open, so that otherwise the message of the wider lock is told. For
        // DAILYMISSION_SEARCH the test below then asks about DAILY_SEARCH; an unlisted episode
        // stays with DAILY.
        if (content == ContentsType.DAILY && ZVCContentManager.IsContentsUnlocked(content))
        {
            content = stage.EpisodeId switch
            {
                ZVMConst.Episode.DAILYMISSION_ATTACK => ContentsType.DAILY_ATTACK,
                ZVMConst.Episode.DAILYMISSION_SEARCH => ContentsType.DAILY_SEARCH,
                ZVMConst.Episode.DAILYMISSION_DEFENCE => ContentsType.DAILY_DEFENCE,
                _ => content,
            };
        }

        // The day matters only once the content is unlocked. The empty text means that the stage
        // can be played now.
        return !ZVCContentManager.IsContentsUnlocked(content) ? ZVCContentManager.GetLockedMessage(content)
            : stage.IsOpenedDayOfWeek() ? ""
            : ZVCUtilString.GetClosedTodayDesc(stage);
    }
}
