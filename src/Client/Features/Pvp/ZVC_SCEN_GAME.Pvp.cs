/*
 * Ends a match against another player and leads to the lobby through a chain of callbacks.
 * EndPvpGame hands the result to the gauntlet result screen and reserves the lobby for the game
 * type, then either leaves a private room or calls ShowPvpResult. That opens the gauntlet result,
 * whose callback opens the rewards, whose callback LeavePvpResult shows content unlocks before the
 * scene changes.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// The end of a match against another player.
public sealed partial class ZVC_SCEN_GAME
{
    static void EndPvpGame(ZVCUIResult.BattleResultData result)
    {
        var type = GameType;
        ZVCUIGauntletResult.SetResultData(result);
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ReserveFor(type);
        // A replay pays nothing out, so the token and the reward are emptied before the reward
        // screens get the result.
        if (ZVCReplayMgr.IsPlayingReplay())
        {
            (result.m_OrgDoubleToken, result.m_RewardData) = (0, new ZVMRewardData());
        }

        // Whoever only watched a private room has no result to see: the room's processes are
        // cancelled and the screens below are skipped.
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_ROOM) && Game.IsObserver(ZVCScenManager.CurrentUserData()))
        {
            ZVCPrivatePVPRoomMgr.CancelAllProcess();
            return;
        }

        ShowPvpResult(result, type);
    }

    internal static void ShowPvpResult(ZVCUIResult.BattleResultData result, ZVM_GAME_TYPE type) =>
        ShowResult(() => ZVCUIGauntletResult.Instance?.Open(() => ShowPvpRewards(result, type)));

    static void ShowPvpRewards(ZVCUIResult.BattleResultData result, ZVM_GAME_TYPE type)
    {
        if (type == NGT_PVP_PRIVATE)
        {
            ZVCUIResult.Instance?.OpenPrivatePvpResult(result, LeavePvpResult, result.m_battleData);
            return;
        }

        ZVCUIResult.Instance?.OpenPvpResult(result, LeavePvpResult);
    }

    static void LeavePvpResult() =>
        ZVCContentManager.ShowContentUnlockPopup(
            static () => GoTo(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY),
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_RANK_SCORE,
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_RANK_SCORE_RECORD,
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_ASYNC_SCORE,
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_ASYNC_SCORE_RECORD
        );
}
