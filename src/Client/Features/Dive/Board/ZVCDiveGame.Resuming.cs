using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.Client;

// What the run waits for, whenever the board has shown all that it had to.
public sealed partial class ZVCDiveGame
{
    void Resume()
    {
        if (!IsOpen || GetDiveGameData() is not { Player: { } player } dive)
        {
            return;
        }

        if (player.PlayerBase.State == BattleReady)
        {
            ShowWaitingBattle(dive, player);
        }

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
            Prompts.WarnText(ZVCUtilString.GET_STRING_DIVE_GIVE_UP_RECOMMEND, OnClickOkGiveUpINGDive);
        }
    }

    void ShowWaitingBattle(ZVMDiveGameData dive, ZVMDivePlayer player)
    {
        var at = player.PlayerBase;
        if (dive.Floor!.GetSlot(at.SlotSetIndex, at.SlotIndex) is not { } slot)
        {
            return;
        }

        InvalidSelectedSector();
        Select(m_ZVCDiveGameSectorSetMgr.GetSector(slot));
        m_ZVCDiveGameHUD.OpenSectorInfo(slot, bSameCol: true);
        m_ZVCDiveGameHUD.OpenSquadList();
        var byAuto = CheckAuto() ? player.GetSquadForBattleByAuto()?.DeckIndex : null;
        m_ZVCDiveGameHUD.OpenSquadView(at.ReservedDeckIndex >= 0 ? at.ReservedDeckIndex : byAuto ?? at.LeaderDeckIndex);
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
