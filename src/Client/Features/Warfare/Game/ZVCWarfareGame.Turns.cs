/*
 * Shows whose turn it is and decides when the server is asked for the next order. Requests go
 * through SendGetNextOrderREQ(), which lets one out at a time: it sets m_bWaitingNextOreder and
 * InitWaitNextOrder clears it. The start of an enemy phase leads there directly, the start of the
 * player's phase only in automatic play. The other methods switch the HUD between the sides, if
 * need be after a delay run by After.
 */
using System.Collections;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;

namespace Veltrane.Client;

// Who has the turn, and who asks the server for the next order.
public sealed partial class ZVCWarfareGame
{
    /// <summary>Seconds for what the tiles do to squads at the end of the player's turn.</summary>
    const float TileEffectTime = 1;

    /// <summary>
    /// While this is set, further requests are dropped and not queued, so whoever handles the
    /// answer has to clear it.
    /// </summary>
    bool m_bWaitingNextOreder;

    /// <summary>An answer to a change of the automatic play is awaited.</summary>
    public bool WaitAutoPacket { get; set; }

    /// <summary>
    /// False as long as there is no user data.
    /// </summary>
    public static bool IsAutoWarfare() => ZVCScenManager.CurrentUserData() is { m_UserOption.m_bAutoWarfare: true };

    public static bool IsAutoWarfareSupply() => ZVCScenManager.CurrentUserData() is { m_UserOption.m_bAutoWarfareRepair: true };

    /// <summary>Called with the answer, whatever it says.</summary>
    public void InitWaitNextOrder() => m_bWaitingNextOreder = false;

    public void SendGetNextOrderREQ()
    {
        // A refusal leaves both the waiting flag and the pause untouched.
        if (ZVCWarfareManager.CheckGetNextOrderCond(ZVCScenManager.CurrentUserData()) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            Log.Warn($"warfare next order ZVM_ERROR_CODE : {refusal}");
            return;
        }

        if (m_bWaitingNextOreder)
        {
            Log.Warn("warfare next order is ignored by waiting prev order");
            return;
        }

        // Flag and pause come before the packet, so that a second call finds the door shut.
        m_bWaitingNextOreder = true;
        SetPause(true);
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ();
    }

    /// <summary>For the end of a movement: only while that unit's side has the turn.</summary>
    public void SendGetNextOrderREQ(ZVCWarfareGameUnit? unit)
    {
        // If the enemy already has the turn when a squad of the player's comes to rest, nothing is
        // sent. Without a unit or game data the question goes on to the conditions in the other
        // overload.
        if (unit is null || GetZVMWarfareGameData() is not { } game || unit.IsOurs == game.isTurnA)
        {
            SendGetNextOrderREQ();
        }
    }

    public void OnStartUserPhase()
    {
        if (IsAutoWarfare() && GetZVMWarfareGameData() is { warfareGameState: NWGS_PLAYING, isTurnA: true })
        {
            SendGetNextOrderREQ();
        }
    }

    public void OnStartEnemyPhase()
    {
        if (GetZVMWarfareGameData() is { warfareGameState: NWGS_PLAYING, isTurnA: false })
        {
            SendGetNextOrderREQ();
        }
    }

    public void SetActiveAutoOnOff(bool bAuto, bool bAutoSupply)
    {
        m_ZVCWarfareGameHUD.SetActiveAutoOnOff(bAuto, bAutoSupply);
        // The toggles are up to date by now; what follows concerns the player's turn alone.
        if (GetZVMWarfareGameData() is not { isTurnA: true } game)
        {
            return;
        }

        m_ZVCWarfareGameHUD.SetActiveTurnFinishBtn(!bAuto && game.warfareGameState != NWGS_STOP);
        // A request now would run ahead of a squad still moving or a turn banner still showing.
        var isIdle =
            !m_unitMgr.Units.Any(static unit => unit.IsOurs && unit.IsMoving()) && !m_ZVCWarfareGameHUD.CheckVisibleWarfareStateEffectUI();
        if (bAuto && isIdle && game.warfareGameState == NWGS_PLAYING)
        {
            SendGetNextOrderREQ();
        }

        UpdateRecoveryCount();
    }

    void SendGetNextOrderREQIfAuto(ZVCWarfareGameUnit unit)
    {
        if (IsAutoWarfare())
        {
            SendGetNextOrderREQ(unit);
        }
    }

    /// <param name="bTileEffectShow">The squads are still busy with what their tiles give them.</param>
    void OnCommonUserTurnFinished(bool bTileEffectShow)
    {
        m_ZVCWarfareGameHUD.SetActiveTurnFinishBtn(false);
        if (bTileEffectShow)
        {
            // This delay also runs down during a pause.
            StartRoutine(After(TileEffectTime, waitsInPause: false, SetEnemyTurnUI));
        }
        else
        {
            SetEnemyTurnUI();
        }

        // The selection goes at once, even if the enemy's banner comes a second later.
        InvalidSelectedUnitPure();
    }

    void SetEnemyTurnUI()
    {
        m_ZVCWarfareGameHUD.TriggerEnemyTurnUI();
        m_ZVCWarfareGameHUD.SetPhaseUserType(bUser: false);
    }

    void SetUserTurnUI()
    {
        m_ZVCWarfareGameHUD.TriggerPlayerTurnUI();
        m_ZVCWarfareGameHUD.SetPhaseUserType(bUser: true);
        m_ZVCWarfareGameHUD.SetActiveTurnFinishBtn(!IsAutoWarfare());
        if (!IsAutoWarfare())
        {
            ReturnToSquads();
        }
    }

    IEnumerator After(float seconds, bool waitsInPause, Action then)
    {
        // Waits a frame before each subtraction: 1 second at 0.4 per frame goes to 0.6, 0.2 and
        // -0.2, so the action runs after the third. At 0 or less it runs without waiting. In a
        // pause the time stands still only if waitsInPause is set.
        while (seconds > 0)
        {
            yield return null;
            seconds -= waitsInPause && GetPause() ? 0 : Time.Delta;
        }

        then();
    }
}
