/*
 * Builds the localized sentences that tell the player which stage, act or episode must be cleared
 * before something unlocks. Stages with a place in an episode are described by title, act and
 * number under a string key chosen by the episode's category, while cutscenes and loose dungeons
 * go by their names. An empty string means that no such sentence exists, and ClearDungeonText
 * relies on that to fall back to the dungeon's own name.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

/// <remarks>The conditions that name a stage.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>Asks the player to clear this stage.</summary>
    public static string GetStageUnlockConditionRequireDesc(ZVMStageTemplet? stageTemplet, bool bSimple = false)
    {
        // A null stage and a stage without an episode both end here, so the code below uses stage
        // and episode unchecked.
        if (stageTemplet is not { EpisodeTemplet: { } episode } stage)
        {
            return "";
        }

        var (title, act, number) = (episode.GetEpisodeTitle(), stage.ActId, stage.m_StageUINum);
        // The main story's text alone takes this suffix. Its leading space belongs to it, so a
        // NORMAL stage leaves no gap.
        var hard = stage.m_Difficulty == EPISODE_DIFFICULTY.NORMAL ? "" : $" [{GetString($"{UnlockKey}ADDON_HARD")}]";
        // The enum member's name ends the key, EC_DAILY giving SURT_CLEAR_DUNGEON_EC_DAILY, so
        // renaming a category also changes the string looked up.
        var key = $"{UnlockKey}SURT_CLEAR_DUNGEON_{episode.m_EPCategory}";
        // The order of the arms counts: the cutscene arm must stand before the general
        // EC_SIDESTORY one. A side case whose unit is not found drops through to the empty text.
        return episode.m_EPCategory switch
        {
            EC_MAINSTREAM => GetString($"{UnlockKey}SURT_CLEAR_WARFARE_{UnlockForm(bSimple)}", title, act, number, hard),
            EC_DAILY => GetString(key, episode.GetEpisodeName(), number),
            // The act of a side case bears the id of its unit.
            EC_VELTRANECASE when ZVMUnitManager.GetUnitTempletBase(act) is { } unit => GetString(key, unit.GetUnitName(), number),
            EC_SIDESTORY when stage.IsCutscene => WatchAndBuyText(stage),
            EC_SIDESTORY or EC_CHALLENGE => GetString(key, title, act, number),
            EC_FIELD => GetString($"{UnlockKey}SURT_CLEAR_FIELD_{UnlockForm(bSimple)}", title, act, number),
            EC_EVENT => GetString($"{UnlockKey}SURT_START_DATETIME", act),
            _ => "",
        };
    }

    /// <summary>Asks the player to clear the stage that this one waits for, and to buy the side story.</summary>
    public static string GetSidestoryUnlockRequireDesc(ZVMStageTemplet? stageTemplet)
    {
        if (stageTemplet is not { m_UnlockInfo: var (type, value, _, _) })
        {
            return "";
        }

        // What the value identifies depends on the type: a stage, phase, dungeon or warfare, each
        // traced to its stage. Other types give null, as does an id that leads to no stage.
        var before = type switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE => ZVMStageTemplet.Find(value),
            STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE => ZVMPhaseTemplet.Find(value)?.StageTemplet,
            STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON => ZVMDungeonManager.GetDungeonTempletBase(value)?.StageTemplet,
            STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE => ZVMWarfareTemplet.Find(value)?.StageTemplet,
            _ => null,
        };
        return before is null ? Unexpected($"StageTemplet is null - {value}") ?? ""
            : before.IsCutscene ? WatchAndBuyText(before)
            : GetString(
                $"{UnlockKey}SURT_CLEAR_DUNGEON_AND_BUY_EC_SIDESTORY",
                before.EpisodeTemplet.GetEpisodeTitle(),
                before.ActId,
                before.m_StageUINum
            );
    }

    /// <summary>
    /// Reads the episode without a check, so the stage passed in must have one.
    /// </summary>
    static string WatchAndBuyText(ZVMStageTemplet stage) =>
        GetString($"{UnlockKey}SURT_CLEAR_CUTSCENE_AND_BUY_EC_SIDESTORY", stage.EpisodeTemplet.GetEpisodeTitle(), stage.GetDungeonName());

    /// <summary>The main story is known by its numbers, everything else by the names of its stages.</summary>
    static string ClearStageText(ZVMStageTemplet stage, bool bSimple) =>
        stage is { EpisodeCategory: EC_MAINSTREAM, IsCutscene: false }
            ? GetStageUnlockConditionRequireDesc(stage, bSimple)
            : ClearNamedText(stage.GetDungeonName(), stage.IsCutscene, bSimple);

    /// <summary>
    /// The first text is empty when the dungeon has no stage or its category has no sentence; then
    /// the dungeon's name is used.
    /// </summary>
    static string ClearDungeonText(ZVMDungeonTempletBase dungeon, bool bSimple) =>
        GetStageUnlockConditionRequireDesc(dungeon.StageTemplet, bSimple) is { Length: > 0 } text
            ? text
            : ClearNamedText(dungeon.GetDungeonName(), dungeon.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE, bSimple);

    /// <summary>
    /// A cutscene has one wording, so bSimple matters only for the ELSE_ keys.
    /// </summary>
    static string ClearNamedText(string name, bool isCutscene, bool bSimple) =>
        GetString($"{UnlockKey}SURT_CLEAR_DUNGEON_{(isCutscene ? "NDT_CUTSCENE" : $"ELSE_{UnlockForm(bSimple)}")}", name);

    /// <summary>Asks for the whole act or episode that ends with this stage.</summary>
    static string ClearAllText(ZVMStageTemplet last)
    {
        var (episode, category) = (last.EpisodeTemplet, last.EpisodeCategory);
        // Rests on the order of the enum: a category before EC_MAINSTREAM, or from EC_COUNT on,
        // has no name to show.
        if (category is < EC_MAINSTREAM or >= EC_COUNT)
        {
            return AlwaysLockedText;
        }

        // Three categories are named by the episode alone. The others add the act: for ActId 3 the
        // part is the title, a space, the act word and 3 directly after it.
        var part = category is EC_DAILY or EC_VELTRANECASE or EC_SUPPLY
            ? episode.GetEpisodeName()
            : $"{episode.GetEpisodeTitle()} {GetString("SI_DP_CONTENTS_UNLOCK_ACT_DISPLAY")}{last.ActId}";
        // Tests for HARD itself, whereas the text for a single stage marks whatever is not NORMAL.
        var hard = last.m_Difficulty == EPISODE_DIFFICULTY.HARD ? $" [{GetString("SI_OPERATION_DIFF_HARD1")}]" : "";
        return GetString("SI_DP_CONTENTS_UNLOCK_ALL_CLEAR", $"{GetString($"SI_DP_EPISODE_CATEGORY_{category}")} {part}{hard}");
    }
}
