/*
 * Picks up the run from its state once the board is at rest. Moves, scans, events and the artifact
 * popup all lead back to Resume. It lays out a waiting battle first, then either lets automatic
 * play take the next step or offers the player a choice of artifacts or the advice to give up.
 */
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.Client;

// What the run waits for, whenever the board has shown all that it had to.
public sealed partial class ZVCDiveGame
{
    void Resume()
    {
        // Callers reach this through callbacks and routines, so the board may have closed or the
        // dive ended before it runs.
        if (!IsOpen || GetDiveGameData() is not { Player: { } player })
        {
            return;
        }

        if (player.PlayerBase.State == BattleReady)
        {
            ShowWaitingBattle(player);
        }

        // Automatic play handles artifacts and the advice to give up in its own step, so those
        // branches are left to the player.
        if (CheckAuto())
        {
            DoNextThingByAuto();
        }
        else if (player.PlayerBase.State == SelectArtifact)
        {
            OfferArtifacts(isAuto: false);
        }
        else if (CheckGiveUpRecommendPopupOpenTiming())
        {
            Prompts.WarnForGoodText(ZVCUtilString.GET_STRING_DIVE_GIVE_UP_RECOMMEND, OnClickOkGiveUpINGDive);
        }
    }

    /// <summary>Also for a player who has looked elsewhere meanwhile.</summary>
    /// <returns>Whether there is one.</returns>
    public bool SelectWaitingBattle()
    {
        // While the ship moves, the data may already name a battle that it has not reached on
        // screen.
        if (
            CheckUnitMoving()
            || GetDiveGameData() is not { Player.PlayerBase: { State: BattleReady } at, Floor: { } floor }
            || floor.GetSlot(at.SlotSetIndex, at.SlotIndex) is not { } slot
        )
        {
            return false;
        }

        InvalidSelectedSector();
        Select(m_ZVCDiveGameSectorSetMgr.GetSector(slot));
        return m_ZVCDiveGameHUD.OpenSectorInfo(slot, bSameCol: true);
    }

    void ShowWaitingBattle(ZVMDivePlayer player)
    {
        if (!SelectWaitingBattle())
        {
            return;
        }

        var at = player.PlayerBase;
        m_ZVCDiveGameHUD.OpenSquadList();
        // A leader without supply cannot fight, so another squad is proposed.
        var canLead = player.GetSquad(at.LeaderDeckIndex) is { Supply: > 0 };
        var other = CheckAuto() || !canLead ? player.GetSquadForBattleByAuto()?.DeckIndex : null;
        // A reserved deck comes first, and 0 is a valid one. Without it, if leader 2 has no supply
        // and the automatic choice is deck 3, deck 3 opens; if there is no such squad, leader 2
        // does.
        m_ZVCDiveGameHUD.OpenSquadView(at.ReservedDeckIndex >= 0 ? at.ReservedDeckIndex : other ?? at.LeaderDeckIndex);
        // In automatic play FightByAuto sends the reserved deck right after this, so starting here
        // too would ask for the battle twice.
        if (at.ReservedDeckIndex >= 0 && !CheckAuto())
        {
            OnClickBattle();
        }
    }

    /// <summary>No squad can fight, and nothing but fights lies ahead.</summary>
    bool CheckGiveUpRecommendPopupOpenTiming() =>
        GetDiveGameData()?.Player is { PlayerBase.State: Exploring } player
        && !player.CheckExistPossibleSquadForBattle()
        && !m_ZVCDiveGameSectorSetMgr.CheckExistEuclidInNextSectors();
}
