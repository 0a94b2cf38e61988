/*
 * Finds the loading screen for a destination by trying ever more general entries, then draws one
 * of its rows for the current user. A destination is a kind of content and a value, packed by
 * BuildKey into the one number under which the container holds its entry. GetLoadingScreen is the
 * way through it all: it picks the entry, lets it draw a row, and resolves the row's picture and
 * text.
 */
namespace Veltrane.Client;

/// <summary>Chooses what a loading screen shows: a picture and a line of text that suit where the player is going.</summary>
public static partial class ZVCLoadingScreenManager
{
    public enum eGameContentsType
    {
        NONE,
        WARFARE,
        DUNGEON,
        DIVE,
        FIERCE,
        GAUNTLET,
        RAID,
        SHADOW_PALACE,
        EPISODE,
        DEFAULT,
        TRIM,
        /// <summary>
        /// Must stay last: it is the factor in BuildKey, and a kind placed after it would share
        /// keys with other kinds.
        /// </summary>
        COUNT,
    }

    static readonly int DEFAULT_KEY = BuildKey(eGameContentsType.DEFAULT, 0);

    /// <summary>
    /// With COUNT at 11, dungeon 5 gets 2 + 5 * 11 = 57, and dungeons in general get 2. Keys stay
    /// distinct as long as the kind is below COUNT, the value is not negative and the product fits
    /// an int.
    /// </summary>
    public static int BuildKey(eGameContentsType type, int value) => (int)type + (value * (int)eGameContentsType.COUNT);

    public static void SetLoadingProgress(float progress)
    {
        ZVCUIManager.LoadingUI?.SetLoadingProgress(progress);
        PhaseTransition?.SetLoadingProgress(progress);
    }

    /// <summary>
    /// Phase runs and tutorials count as dungeons. Types not listed get DEFAULT, whose entry for
    /// value 0 is the one under DEFAULT_KEY.
    /// </summary>
    public static eGameContentsType GetGameContentsType(ZVM_GAME_TYPE gameType) =>
        gameType switch
        {
            ZVM_GAME_TYPE.NGT_DUNGEON or ZVM_GAME_TYPE.NGT_TUTORIAL or ZVM_GAME_TYPE.NGT_PHASE => eGameContentsType.DUNGEON,
            ZVM_GAME_TYPE.NGT_WARFARE => eGameContentsType.WARFARE,
            ZVM_GAME_TYPE.NGT_DIVE => eGameContentsType.DIVE,
            ZVM_GAME_TYPE.NGT_PVP_RANK
            or ZVM_GAME_TYPE.NGT_ASYNC_PVP
            or ZVM_GAME_TYPE.NGT_PVP_PRIVATE
            or ZVM_GAME_TYPE.NGT_PVP_LEAGUE
            or ZVM_GAME_TYPE.NGT_PVP_STRATEGY
            or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE
            or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC => eGameContentsType.GAUNTLET,
            ZVM_GAME_TYPE.NGT_RAID or ZVM_GAME_TYPE.NGT_RAID_SOLO => eGameContentsType.RAID,
            ZVM_GAME_TYPE.NGT_SHADOW_PALACE => eGameContentsType.SHADOW_PALACE,
            ZVM_GAME_TYPE.NGT_FIERCE => eGameContentsType.FIERCE,
            ZVM_GAME_TYPE.NGT_TRIM => eGameContentsType.TRIM,
            _ => eGameContentsType.DEFAULT,
        };

    /// <summary>
    /// Asks for the exact entry only, without the fallbacks of GetLoadingTemplet.
    /// </summary>
    public static bool HasLoadingTemplet(eGameContentsType contentType, int contentValue) => Find(contentType, contentValue) is not null;

    /// <summary>The entry for the place itself, else for its dungeon, else for its kind of content.</summary>
    public static ZVCLoadingScreenTemplet? GetLoadingTemplet(eGameContentsType contentType, int contentValue, int dungeonID) =>
        (contentValue != 0 ? Find(contentType, contentValue) : null)
        ?? (dungeonID != 0 ? Find(eGameContentsType.DUNGEON, dungeonID) : null)
        ?? Find(contentType, 0);

    /// <summary>
    /// Goes from a warfare or dungeon over its stage to the episode, and from there to the entry
    /// for episodes in general. Other kinds, and places without a stage, give null.
    /// </summary>
    public static ZVCLoadingScreenTemplet? GetLoadingTempletFromEpisode(eGameContentsType contentType, int contentValue)
    {
        var stage = contentType switch
        {
            eGameContentsType.WARFARE => ZVMWarfareTemplet.Find(contentValue)?.StageTemplet,
            eGameContentsType.DUNGEON => ZVMDungeonManager.GetDungeonTempletBase(contentValue)?.StageTemplet,
            _ => null,
        };
        return stage is null ? null : GetLoadingTemplet(eGameContentsType.EPISODE, stage.EpisodeId, 0);
    }

    /// <summary>The key may be empty: then there is nothing to say. Before the sign-in there is neither.</summary>
    public static (ZVCLoadingImgTemplet? Picture, string TipKey) GetLoadingScreen(
        eGameContentsType contentType,
        int contentValue,
        int dungeonID
    )
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return (null, "");
        }

        // For dungeon 5 of episode 3, with no dungeonID, the keys tried are 57, 2, 41, 8 and 9.
        // The episode's turn comes only when the kind has no general entry.
        var templet =
            GetLoadingTemplet(contentType, contentValue, dungeonID)
            ?? GetLoadingTempletFromEpisode(contentType, contentValue)
            ?? ZVMTempletContainer<ZVCLoadingScreenTemplet>.Find(DEFAULT_KEY);
        // The entry is settled before the draw: if none of its rows is open to the user, no other
        // entry is tried and the screen stays empty. An unknown picture id gives a null picture
        // but keeps the text.
        return templet?.GetRandomData(user) is { } data
            ? (
                ZVMTempletContainer<ZVCLoadingImgTemplet>.Find(data.m_ImgID),
                data.m_DescStrID.Length > 0 ? data.m_DescStrID : GetRandomLoadingTip()
            )
            : (null, "");
    }

    static ZVCLoadingScreenTemplet? Find(eGameContentsType type, int value) =>
        ZVMTempletContainer<ZVCLoadingScreenTemplet>.Find(BuildKey(type, value));
}
