/*
 * Sends the chosen squad into battle or gives it up, and replaces the leading ship on the board
 * when it is lost. OnClickBattle checks the state, puts a warning or the boss's cutscene first
 * where needed, and ends in SendSquad, which sends the request. The answer to a squad given up
 * arrives in OnRecv, which refreshes the board and starts a chain of callbacks:
 * PlayPrevLeaderUnitDieAni, SpawnNewLeaderUnit, OnCompleteSpawnAni. Screen input is blocked from
 * the first link of that chain to the last, so a new way out of it must lift the block too.
 */
using System.Numerics;
using static Veltrane.Client.ZVC_DIVE_GAME_UNIT_DIE_TYPE;

namespace Veltrane.Client;

// Who fights, who is lost, and who leads then.
public sealed partial class ZVCDiveGame
{
    /// <summary>How far the middle of a ship hangs above its place.</summary>
    const float BelowShip = 40;

    /// <summary>
    /// False when nothing is selected, since the null event type does not equal the boss's.
    /// </summary>
    bool IsBossSelected => m_Selected_ZVCDiveGameSector?.GetZVMDiveSlot()?.EventType == ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS;

    int ChosenDeck => m_ZVCDiveGameHUD.GetLastSelectedDeckIndex().m_iIndex;

    public void OnClickBattle()
    {
        // Needs a selected sector, a run that is ready for battle and a squad in the chosen deck;
        // otherwise the click does nothing.
        if (
            m_Selected_ZVCDiveGameSector is null
            || GetDiveGameData()?.Player is not { PlayerBase.State: ZVMDivePlayerState.BattleReady } player
            || player.GetSquad(ChosenDeck) is not { } squad
        )
        {
            return;
        }

        // By hand, a squad with 0 supply gets a warning before it is given up. In a run that plays
        // by itself nobody is there to answer, so it falls through to SendSquad and is given up at
        // once.
        if (squad.Supply <= 0 && !CheckAuto())
        {
            Prompts.WarnText(ZVCUtilString.GET_STRING_DIVE_WARNING_SUPPLY, () => SendSquad(squad));
        }
        else if (squad.Supply > 0 && IsBossSelected)
        {
            Tell(GetDiveTemplet()?.CutsceneDiveBossBefore ?? "", () => SendSquad(squad));
        }
        else
        {
            SendSquad(squad);
        }
    }

    public void OnRecv(ZVMPacket_DIVE_SUICIDE_ACK _)
    {
        if (GetDiveGameData() is not { } dive)
        {
            return;
        }

        InvalidSelectedSector();
        m_ZVCDiveGameHUD.SetSelectedSquadSlot(NoDeck);
        m_ZVCDiveGameHUD.CloseSectorInfo();
        m_ZVCDiveGameHUD.CloseSquadView();
        m_ZVCDiveGameHUD.UpdateSquadListUI();
        // These tracks start at the lost leader's place. OnCompleteSpawnAni opens them again from
        // the new one's.
        m_SectorLinesFromMyPos.Close();
        m_ZVCDiveGameSectorSetMgr.SetUI(dive, bShowOpenAni: false);
        PlayPrevLeaderUnitDieAni();
        m_bReservedUnitDieShow = false;
    }

    /// <summary>Sends the squad into the battle. One without supply is given up instead.</summary>
    static void SendSquad(ZVMDiveSquad squad)
    {
        if (squad.Supply > 0)
        {
            SendGameLoadREQ(squad.DeckIndex);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_DIVE_SUICIDE_REQ((byte)squad.DeckIndex);
        }
    }

    /// <summary>
    /// Sends nothing if the run or its templet is gone. The dungeon is the one reserved in the
    /// player's record, not one read from the selected sector.
    /// </summary>
    static void SendGameLoadREQ(int deckIndex)
    {
        if (GetDiveGameData()?.Player is { } player && GetDiveTemplet() is { } stage)
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(
                (byte)deckIndex,
                0,
                stage.StageID,
                player.PlayerBase.ReservedDungeonID,
                0,
                bLocal: false,
                multiplyReward: 1,
                0
            );
        }
    }

    /// <summary>
    /// With bUsePrevDiedDeck the ship of the lost deck is looked up instead of the present
    /// leader's. The result is 0 when the user, the deck or its ship is missing.
    /// </summary>
    static int GetLeaderUnitID(bool bUsePrevDiedDeck)
    {
        var deck = bUsePrevDiedDeck ? m_PrevDeckIndexDied : GetDiveGameData()?.Player?.PlayerBase.LeaderDeckIndex ?? NoDeck;
        return ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckShip(ZVM_DECK_TYPE.NDT_NORMAL, deck)?.m_UnitID ?? 0;
    }

    static void Replay(SceneObject effect, Vector3 place)
    {
        effect.LocalPosition = place;
        // Hidden first, so that an effect still active from an earlier loss starts anew.
        effect.Hide();
        effect.Show();
    }

    void UpdateDiveGameUnitUI(bool bUsePrevDiedDeck)
    {
        if (m_ZVCDiveGameUnit is { } unit)
        {
            unit.SetUI(GetLeaderUnitID(bUsePrevDiedDeck));
            unit.ResetRotation();
            m_Backdrop?.ShowRings();
        }
    }

    void PlayPrevLeaderUnitDieAni()
    {
        // Leaves before input is blocked: without a ship no animation would run, and nothing would
        // lift the block.
        if (m_ZVCDiveGameUnit is not { } unit)
        {
            return;
        }

        ZVCUIManager.SetScreenInputBlock(true);
        // The rings take as long to fade as the ship takes to shake and fade out.
        m_Backdrop?.FadeRings(ZVCDiveGameUnit.UNIT_SHAKE_TIME + ZVCDiveGameUnit.UNIT_FADE_OUT_TIME);
        var place = unit.Object.LocalPosition - new Vector3(0, BelowShip, 0);
        if (m_ZVC_DIVE_GAME_UNIT_DIE_TYPE == NDGUDT_EXPLOSION)
        {
            Replay(m_NUM_WARFARE_FX_UNIT_EXPLOSION, place);
            unit.PlayDieAniExplosion(SpawnNewLeaderUnit);
        }
        else
        {
            Replay(m_NUM_WARFARE_FX_UNIT_ESCAPE, place);
            unit.PlayDieAniWarp(SpawnNewLeaderUnit);
        }
    }

    /// <summary>
    /// Called by the lost ship's animation when it ends, so the unit exists here. The same object
    /// is reused: it gets the new leader's look, then moves to the place in the player's record.
    /// </summary>
    void SpawnNewLeaderUnit()
    {
        UpdateDiveGameUnitUI(bUsePrevDiedDeck: false);
        var place = GetPlayerPosByData();
        m_ZVCDiveGameUnit!.Object.LocalPosition = place;
        ZVCCamera.TrackingPos(1, place.X, place.Y - BelowShip, FarDepth);
        m_ZVCDiveGameUnit.PlaySpawnAni(OnCompleteSpawnAni);
    }

    void OnCompleteSpawnAni()
    {
        OpenSectorLinesFromMyPos();
        ZVCUIManager.SetScreenInputBlock(false);
        Resume();
    }
}
