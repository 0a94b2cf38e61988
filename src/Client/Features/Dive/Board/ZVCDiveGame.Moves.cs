/*
 * Takes the ship from sector to sector in stages that hand over to each other.
 * OnClickSectorInfoSearch checks the move and sends the request; the answer stores what has
 * changed and sets the ship moving. OnUnitMoveComplete refreshes the board, shows an event if
 * there is one, and then leads to Resume or to a scan. Scan counts two delays, ShowFound reveals
 * the columns, and Resume follows once their animation has ended.
 */
using System.Collections;
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.Client;

// From one sector to the next: the request, the way there, what is met, and the column that the scan then finds.
public sealed partial class ZVCDiveGame
{
    const float ScanDelay = 0.35f;

    /// <summary>
    /// Written when the answer comes and read when the ship arrives, since the callback of the move
    /// carries no data.
    /// </summary>
    ZVCDGArrival m_ZVCDGArrival;

    /// <summary>The scan is out; the columns that it finds are still to be shown.</summary>
    bool m_bRealSetSectorSets;
    float m_fElapsedTimeForRealSetSecterSets;

    public void OnClickSectorInfoSearch()
    {
        if (m_Selected_ZVCDiveGameSector is not { } target || CheckUnitMoving() || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // Checked here before anything is sent. A refusal also ends automatic play, which would
        // otherwise wait for an answer that never comes.
        var answer = ZVMDiveGameManager.CanMoveForward(target.GetSlotIndex(), user);
        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupOKCancel.OpenOKBox(answer);
            OnRefused();
            return;
        }

        ZVCPacketSender.Send_ZVMPacket_DIVE_MOVE_FORWARD_REQ(target.GetSlotIndex());
        Say(ZVCUINPCOperatorChloe.GetNPCActionType(target.GetZVMDiveSlot()));
        // A player may press before the automatic delay has run out. Stopping the routine keeps it
        // from sending a second request.
        ClearMoveReqRoutine();
    }

    public void OnRecv(ZVMPacket_DIVE_MOVE_FORWARD_ACK sPacket)
    {
        if (sPacket.diveSyncData is not { } sync || GetDiveGameData() is null)
        {
            return;
        }

        // The lines still start from the old sector; OnUnitMoveComplete draws them anew from where
        // the ship has arrived.
        CloseAllSectorLines();
        // What it is is known only now: a beacon may have turned out to be anything.
        var slot = GetSectorUnderMyShip(bMoveACK: true)?.GetZVMDiveSlot();
        m_ZVCDGArrival = new(
            slot,
            sync.RewardData,
            slot is not null && ZVCDiveManager.IsEuclidSectorType(slot.SectorType) && slot.EventType != ZVM_DIVE_EVENT_TYPE.NDET_BLANK,
            sync.AddedSlotSets.Count > 0,
            sync.UpdatedSquads.Count > 0
        );
        m_ZVCDiveGameUnit?.Move(GetPlayerPosByData(bMoveACK: true), AtAutoSpeed(DIVE_UNIT_MOVE_TIME), OnUnitMoveComplete);
        ZVCCamera.TrackingPos(CameraTime, Keep, Keep, FarDepth);
    }

    /// <summary>
    /// Divides, because a higher speed means less time: at a speed of 2, one second would become
    /// half a second.
    /// </summary>
    static float AtAutoSpeed(float seconds) => CheckAuto() ? seconds / ZVCClientConst.DiveAutoSpeed : seconds;

    bool CheckUnitMoving() => m_ZVCDiveGameUnit?.IsMoving() == true;

    void OnUnitMoveComplete()
    {
        if (GetDiveGameData() is not { } dive)
        {
            return;
        }

        var arrival = m_ZVCDGArrival;
        UpdateDiveGameUnitUI(bUsePrevDiedDeck: false);
        m_ZVCDiveGameHUD.UpdateExploreCountLeftUI();
        if (arrival.m_bSectorAddEvent)
        {
            // The new column stays for the scan to reveal; ShowFound calls SetUI later with the
            // opening animation.
            m_ZVCDiveGameSectorSetMgr.SetUIWhenAddSectorBeforeScan(dive);
        }
        else
        {
            m_ZVCDiveGameSectorSetMgr.SetUI(dive, bShowOpenAni: false);
        }

        if (arrival.m_bUpdateSquadListUI)
        {
            m_ZVCDiveGameHUD.UpdateSquadListUI();
        }

        // When a battle waits, the panel stays open, as ShowWaitingBattle goes on to use it.
        if (dive.Player!.PlayerBase.State != BattleReady)
        {
            m_ZVCDiveGameHUD.CloseSectorInfo();
        }

        OpenSectorLinesFromMyPos();
        // The scan is asked for by a flag, which Scan picks up. With an event this step is handed
        // to the popup, so that the scan does not begin beneath it.
        Action then = arrival.m_bSectorAddEvent ? static () => SetSectorAddEvent(true) : Resume;
        if (arrival.m_bOpenEvent)
        {
            ZVCPopupDiveEvent.Instance?.Open(CheckAuto(), arrival.m_ZVMDiveSlot, arrival.m_RewardData, then);
        }
        else
        {
            then();
        }
    }

    /// <summary>A column has been discovered: sound goes out from the ship, and what it meets comes to light.</summary>
    void Scan()
    {
        // A cutscene is still loading: it needs to know that the dive has just begun.
        if (!m_ZVCDiveGameHUD.Object.ActiveSelf)
        {
            return;
        }

        // The first delay runs before the sound goes out, the second before the columns appear. It
        // does not count while the opening film holds m_coIntro.
        if (m_coIntro is null && (m_bSectorAddEvent || m_bSectorAddEventWhenStart))
        {
            m_fElapsedTimeForSectorAddEvent += ShortFrame;
            if (m_fElapsedTimeForSectorAddEvent >= ScanDelay)
            {
                (m_bSectorAddEvent, m_bSectorAddEventWhenStart) = (false, false);
                (m_bRealSetSectorSets, m_fElapsedTimeForRealSetSecterSets) = (true, 0);
                m_ZVCDiveGameUnit?.PlaySearch();
                m_Backdrop?.PlayScan();
            }
        }
        else if (m_bRealSetSectorSets)
        {
            // Adds up real frame time, so it expects one call a frame. With frames of 0.1 seconds
            // the delay of 0.35 is over on the fourth.
            m_fElapsedTimeForRealSetSecterSets += Time.Delta;
            if (m_fElapsedTimeForRealSetSecterSets >= ScanDelay)
            {
                // IsShowing is true while this is set, and automatic play would stop there at the
                // next Resume.
                m_bRealSetSectorSets = false;
                ShowFound();
            }
        }
    }

    void ShowFound()
    {
        if (GetDiveGameData() is not { } dive)
        {
            return;
        }

        m_ZVCDiveGameSectorSetMgr.SetUI(dive, bShowOpenAni: true);
        StartRoutine(DoAfterSectorEventAniEnd());
        // The new columns can make the chosen sector unreachable. Comparing with false leaves the
        // case of no selection alone.
        if (m_Selected_ZVCDiveGameSector?.CheckSelectable() == false)
        {
            InvalidSelectedSector();
            m_ZVCDiveGameHUD.CloseSectorInfo();
        }
    }

    IEnumerator DoAfterSectorEventAniEnd()
    {
        // Resuming earlier would be lost in automatic play, because DoNextThingByAuto returns
        // while the sectors are animating.
        yield return Wait.Until(() => !m_ZVCDiveGameSectorSetMgr.IsAnimating());
        Resume();
    }
}
