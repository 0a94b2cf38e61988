using System.Collections;
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.Client;

// The dive that runs by itself: each step begins when the one before has been shown.
public sealed partial class ZVCDiveGame
{
    Routine? m_coMoveReq;

    /// <summary>Automatic play tells the story before the boss only once.</summary>
    bool m_bWaitingBossBeforeCutscenInAuto;

    public static void OnChangedAuto(bool bSet)
    {
        if (ZVCScenManager.CurrentUserData()?.m_UserOption is not null)
        {
            ZVCPacketSender.Send_ZVMPacket_DIVE_AUTO_REQ(bSet);
        }
    }

    public void OnRecv(ZVMPacket_DIVE_AUTO_ACK sPacket)
    {
        m_ZVCDiveGameHUD.ShowAuto();
        if (sPacket.isAuto)
        {
            DoNextThingByAuto();
        }
        else
        {
            ClearMoveReqRoutine();
        }
    }

    /// <summary>Each step of a dive that runs by itself follows from an answer. After a refusal none follows, so it is the player's turn.</summary>
    public static void OnRefused()
    {
        if (IsInstanceOpen && CheckAuto())
        {
            OnChangedAuto(false);
        }
    }

    /// <summary>Something is still being shown, and goes on by itself when it ends.</summary>
    public bool IsShowing =>
        CheckUnitMoving()
        || m_coIntro is not null
        || m_bSectorAddEvent
        || m_bSectorAddEventWhenStart
        || m_bRealSetSectorSets
        || m_ZVCDiveGameSectorSetMgr.IsAnimating()
        || ZVCPopupDiveEvent.IsInstanceOpen
        || ZVCUIManager.CheckScreenInputBlock();

    void DoNextThingByAuto()
    {
        if (GetDiveGameData()?.Player is not { } player || IsShowing)
        {
            return;
        }

        switch (player.PlayerBase.State)
        {
            case Exploring when CheckGiveUpRecommendPopupOpenTiming():
                Prompts.WarnForGoodText(
                    ZVCUtilString.GET_STRING_DIVE_GIVE_UP_RECOMMEND,
                    OnClickOkGiveUpINGDive,
                    DoNextThingByAutoWhenExploring
                );
                break;
            case Exploring:
                DoNextThingByAutoWhenExploring();
                break;
            case BattleReady:
                FightByAuto(player);
                break;
            case SelectArtifact:
                OfferArtifacts(CheckAuto());
                break;
        }
    }

    void DoNextThingByAutoWhenExploring()
    {
        if (
            GetDiveGameData()?.Player is { } player
            && m_ZVCDiveGameSectorSetMgr.GetNextDiveGameSectorByAuto(player.PlayerBase.Distance == 0) is { } next
        )
        {
            OnClickSector(next, bByAuto: true);
            ClearMoveReqRoutine();
            m_coMoveReq = StartRoutine(MoveReqRoutine());
        }
    }

    void FightByAuto(ZVMDivePlayer player)
    {
        if (!m_bWaitingBossBeforeCutscenInAuto && IsBossSelected && IsUntold(GetDiveTemplet()?.CutsceneDiveBossBefore ?? ""))
        {
            m_bWaitingBossBeforeCutscenInAuto = true;
            Tell(GetDiveTemplet()!.CutsceneDiveBossBefore, DoNextThingByAuto);
            return;
        }

        if (player.PlayerBase.ReservedDeckIndex >= 0)
        {
            SendGameLoadREQ(player.PlayerBase.ReservedDeckIndex);
        }
        else if (player.GetSquadForBattleByAuto() is { CurHp: > 0 } squad)
        {
            SendSquad(squad);
        }
    }

    /// <summary>Leaves time to see where it goes, and waits while the options are open.</summary>
    IEnumerator MoveReqRoutine()
    {
        yield return Wait.Seconds(AtAutoSpeed(MOVE_REQ_WAIT_TIME));
        yield return Wait.Until(() => !m_bPause);
        m_coMoveReq = null;
        OnClickSectorInfoSearch();
    }

    void ClearMoveReqRoutine()
    {
        m_coMoveReq?.Stop();
        m_coMoveReq = null;
    }
}
