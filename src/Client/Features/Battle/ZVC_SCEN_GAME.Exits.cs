/*
 * Decides which scene follows a battle and tells that scene where to open before the fade begins.
 * DoAfterGiveUp branches on the game type and lets special modes leave through their own methods.
 * Battles with a result leave through ExitGame, which ends the game client's battle first. Both
 * use SetEpisodeIDOrWarfareID, so that the player returns to the stage just played, and GoTo comes
 * last.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// Where each kind of battle leads back to.
public sealed partial class ZVC_SCEN_GAME
{
    /// <summary>
    /// A phase battle takes its stage from the phase manager, other battles from the dungeon's
    /// template. Without game data the type is NGT_INVALID and the lookup runs with dungeon ID 0.
    /// The result is null when no template or stage is found.
    /// </summary>
    static ZVMStageTemplet? PlayedStage =>
        GameType == NGT_PHASE
            ? ZVMStageTemplet.Find(ZVCPhaseManager.GetLastStageID())
            : ZVMDungeonManager.GetDungeonTempletBase(Game.GetGameData()?.m_DungeonID ?? 0)?.StageTemplet;

    /// <summary>Leaves the battle without a result.</summary>
    public static void DoAfterGiveUp()
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        ZVCLoadingScreenManager.CleanupIntroObject();
        switch (GameType)
        {
            case NGT_DUNGEON or NGT_PHASE:
                ZVCRepeatOperaion.Current?.Stop("");
                SetEpisodeIDOrWarfareID(bReservedDetail: true);
                // Read after the call above, which may have pointed the episode scene at the
                // played stage. If the ID is still 0 there is no episode to show, so the player
                // goes home.
                GoTo(Operations.EpisodeScene.GetEpisodeID() == 0 ? NSI_HOME : NSI_EPISODE);
                break;
            case NGT_TUTORIAL:
                GoTo(NSI_HOME);
                break;
            case NGT_WARFARE:
                GiveUpWarfare();
                break;
            case NGT_DIVE:
                ExitToDiveInstance();
                break;
            case NGT_RAID or NGT_RAID_SOLO:
                ExitToRaid();
                break;
            case NGT_SHADOW_PALACE:
                GiveUpShadow();
                break;
            case NGT_FIERCE:
                GiveUpFierce();
                break;
            case NGT_GUILD_DUNGEON_ARENA or NGT_GUILD_DUNGEON_BOSS:
                GoTo(NSI_GUILD_COOP);
                break;
            case NGT_TRIM:
                GoTo(NSI_TRIM);
                break;
            // The guard asks ZVMGame, so a mode against players needs no case of its own. The
            // lobby learns the type before the fade starts.
            case var type when ZVMGame.IsPVP(type):
                ScenManager.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ReserveFor(type);
                GoTo(NSI_GAUNTLET_LOBBY);
                break;
            default:
                SetEpisodeIDOrWarfareID(bReservedDetail: true);
                GoTo(NSI_EPISODE);
                break;
        }
    }

    /// <summary>Matches against players always lead to their lobby.</summary>
    public static void ExitGame(ZVM_SCEN_ID target)
    {
        Game.EndGame();
        if (Game.IsPVP())
        {
            target = NSI_GAUNTLET_LOBBY;
        }
        else if (target == NSI_EPISODE)
        {
            SetEpisodeIDOrWarfareID(bReservedDetail: true);
        }

        GoTo(target);
    }

    /// <summary>After a defeat the stage is open there, so that another try is one click away.</summary>
    static void ExitToStages()
    {
        // Both tests read the current battle, so they come before ExitGame, which ends it.
        if (!GetIsWinGame() && PlayedStage is { EpisodeCategory: not EPISODE_CATEGORY.EC_VELTRANECASE } stage)
        {
            ZVC_SCEN_EPISODE.SetReservedDungeonPopup(stage.m_StageBattleStrID);
        }

        ExitGame(NSI_EPISODE);
    }

    public static void ExitGameToHome() => ExitGame(NSI_HOME);

    /// <summary>Tells the scene that the battle belongs to where to open.</summary>
    /// <param name="bReservedDetail">Also at which act and difficulty.</param>
    public static void SetEpisodeIDOrWarfareID(bool bReservedDetail)
    {
        // A warfare battle belongs to the warfare scene, so the episode scene stays untouched and
        // bReservedDetail plays no part.
        if (Game.GetGameData() is { m_ZVM_GAME_TYPE: NGT_WARFARE } warfare)
        {
            ScenManager.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(ZVCWarfareManager.GetWarfareStrID(warfare.m_WarfareID));
            return;
        }

        // With no stage found the episode scene keeps the ID it had, which DoAfterGiveUp then
        // checks for 0.
        if (PlayedStage is { } stage)
        {
            if (bReservedDetail)
            {
                Operations.EpisodeScene.ReturnTo(stage);
            }
            else
            {
                Operations.EpisodeScene.SetEpisodeID(stage.EpisodeId);
            }
        }
    }

    static void GoTo(ZVM_SCEN_ID scenID) => ScenManager.ScenChangeFade(scenID);
}
