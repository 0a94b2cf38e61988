/*
 * Keeps the leader marks and deck states in step with the squads placed on the map, and writes the
 * placement into the start request. The methods walk the plates in the shared dictionary; those of
 * type User include borrowed squads, which a nonzero friendCode tells apart. Marks go through
 * SetFlag and are read back from m_bFlag when the request is filled, so the leader has to be
 * chosen before that. Deck states go through SetDeckState, which passes over borrowed squads and
 * enemies.
 */
namespace Veltrane.Client;

// The player's own squads: who leads, which decks are taken, and how they go into the start.
public sealed partial class ZVCWarfareGameUnitMgr
{
    /// <summary>
    /// A number that matches none of these plates takes the mark from all of them.
    /// </summary>
    public void SetUserFlagShip(int gameUnitUID, bool bPlayAni)
    {
        foreach (var plate in OurPlates)
        {
            SetFlag(plate, plate.Data.warfareGameUnitUID == gameUnitUID, bPlayAni);
        }
    }

    /// <summary>Makes the first of the player's squads lead.</summary>
    public void ResetUserFlagShip(bool bPlayAni)
    {
        // Borrowed squads are filtered out before the counting, so none of them can get place 0,
        // and their marks stay as they are.
        foreach (var (place, plate) in OurPlates.Where(static plate => plate.Data.friendCode == 0).Index())
        {
            SetFlag(plate, place == 0, bPlayAni);
        }
    }

    public void SetFlagDungeon(int gameUnitUID)
    {
        foreach (var plate in m_dicZVCWarfareGameUnitInfo.Values.Where(static plate => !IsOurs(plate.Data)))
        {
            SetFlag(plate, plate.Data.warfareGameUnitUID == gameUnitUID, bPlayAni: false);
        }
    }

    /// <summary>Tells the request who stands where.</summary>
    public void OnClickGameStart(ZVMPacket_WARFARE_GAME_START_REQ request)
    {
        // Sorting by number keeps the list's order independent of how the dictionary enumerates.
        foreach (var plate in OurPlates.OrderBy(static plate => plate.Data.warfareGameUnitUID))
        {
            var squad = plate.Data;
            // A borrowed squad fills the two friend fields and gets no entry in the list.
            if (squad.friendCode != 0)
            {
                (request.friendCode, request.friendTileIndex) = (squad.friendCode, squad.tileIndex);
                continue;
            }

            request.unitPositionList.Add(
                new()
                {
                    isFlagShip = plate.m_bFlag,
                    deckIndex = squad.deckIndex.m_iIndex,
                    tileIndex = squad.tileIndex,
                }
            );
        }
    }

    public void OnStartGameVoice()
    {
        foreach (var plate in OurPlates.Where(static plate => plate.Data.friendCode == 0))
        {
            ZVCOperatorUtil.PlayVoice(plate.Data.deckIndex, VOICE_TYPE.VT_FIELD_READY, bStopCurrentVoice: false);
        }
    }

    /// <summary>Marks placed decks as busy everywhere.</summary>
    public void SetUserUnitDeckWarfareState()
    {
        foreach (var plate in OurPlates)
        {
            SetDeckState(plate.Data, ZVM_DECK_STATE.DECK_STATE_WARFARE);
        }
    }

    public void ResetAllDeckState()
    {
        foreach (var plate in OurPlates)
        {
            ResetDeckState(plate.Data);
        }
    }

    static void SetFlag(ZVCWarfareGameUnitInfo plate, bool isFlagship, bool bPlayAni)
    {
        plate.m_bFlag = isFlagship;
        plate.SetUnitInfoUI();
        if (isFlagship && bPlayAni)
        {
            plate.PlayFlagAni();
        }
    }

    static void ResetDeckState(WarfareUnitData squad)
    {
        // Without game data the pattern fails too, and the deck keeps its state.
        if (ZVCWarfareGame.GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP })
        {
            SetDeckState(squad, ZVM_DECK_STATE.DECK_STATE_NORMAL);
        }
    }

    static void SetDeckState(WarfareUnitData squad, ZVM_DECK_STATE state)
    {
        if (
            IsOurs(squad)
            && squad.friendCode == 0
            && ZVCScenManager.CurrentUserData()?.m_ArmyData is { } army
            && army.GetDeckData(squad.deckIndex) is { } deck
        )
        {
            // The state is changed first, so that the army is handed the deck as it now stands.
            deck.SetState(state);
            army.DeckUpdated(squad.deckIndex, deck);
        }
    }
}
