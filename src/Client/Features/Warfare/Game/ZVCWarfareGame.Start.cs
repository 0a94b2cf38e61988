/*
 * Checks whether a map may start, sends the start request and turns the placement view into the
 * play view. OnClickGameStart tests entry cost, placed squads and rules, then sends through
 * reqGameStart, or asks the player first if fewer squads stand than the map allows.
 * PrepareWarfareGameStart sets up HUD, camera and decks and goes through the tiles with BeginTile,
 * which hands the server's records to the units already there. ProcessRetry works before a start
 * and lands the squads of the last attempt again.
 */
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;
using static Veltrane.Model.ZVM_WARFARE_MAP_TILE_TYPE;

namespace Veltrane.Client;

// What it takes to start, and the map right after it.
public sealed partial class ZVCWarfareGame
{
    public static bool IsAutoVisible() => ZVCContentManager.IsContentsUnlocked(ContentsType.WARFARE_AUTO_MOVE);

    /// <summary>
    /// Before a start this depends on the two unlocks alone. In a game under way it also needs a
    /// multiplier below 2: shown at 1, hidden at 3.
    /// </summary>
    public static bool IsRepeatOperationVisible() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_REPEAT)
        && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.WARFARE_REPEAT)
        && GetZVMWarfareGameData() is null or { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP } or { rewardMultiply: < 2 };

    /// <returns>Whether the request went out at once.</returns>
    public bool OnClickGameStart(bool bRepeatOperation)
    {
        // LacksEntry opens its own popup, so the player has been told when this returns.
        if (Rules is not { StageTemplet: { } stage } warfare || LacksEntry(stage))
        {
            return false;
        }

        if (PlacedSquads == 0)
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_NOT_EXIST_USER_FLAG_SHIP);
            return false;
        }

        // Checked before the question, so that nobody confirms a start that the rules refuse. The
        // request built here is dropped; reqGameStart builds a new one, as the answer may come
        // much later.
        if (!CheckWFGameStartCond(out _))
        {
            return false;
        }

        // With room for three squads, three start at once, while two lead to the question below.
        if (PlacedSquads >= warfare.m_UserTeamCount)
        {
            return reqGameStart();
        }

        Prompts.Ask(
            "SI_DP_WARFARE_WARNING_GAME_START",
            () =>
            {
                reqGameStart();
                if (bRepeatOperation)
                {
                    ZVCPopupRepeatOperation.OpenedInstance?.CloseAndStartWithCurrOption();
                }
            }
        );
        // False even if the player agrees later, because the question is still open at this point.
        // That is why the callback itself tells the repeat popup to go on.
        return false;
    }

    bool reqGameStart()
    {
        if (!CheckWFGameStartCond(out var request))
        {
            return false;
        }

        // Voices wait until the check has passed, so a refused start stays silent.
        m_unitMgr.OnStartGameVoice();
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_START_REQ(request);
        return true;
    }

    bool LacksEntry(ZVMStageTemplet stage)
    {
        ZVCWarfareManager.GetCurrWarfareAttackCost(out var item, out var count);
        var times = m_ZVCWarfareGameHUD.m_CurrMultiplyRewardCount;
        // The cost is for one run: 100 at a multiplier of 3 needs 300 in stock. The cast to long
        // keeps the product from overflowing an int.
        if (Holdings.Count(item) < (long)count * times)
        {
            ZVCShopManager.OpenItemLackPopup(item, count);
            return true;
        }

        // Only a multiplied run takes this second item, so it is looked at only above 1.
        if (
            times > 1
            && ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.General) is { } cost
            && Holdings.Count(cost.MiscItemId) < cost.GetMultiplyItemCount(times)
        )
        {
            ZVCShopManager.OpenItemLackPopup(cost.MiscItemId, (int)cost.GetMultiplyItemCount(times));
            return true;
        }

        return false;
    }

    /// <summary>Whether the game can start. If not, tells the player why.</summary>
    bool CheckWFGameStartCond(out ZVMPacket_WARFARE_GAME_START_REQ startReq)
    {
        // Filled before the first exit, since the out parameter must be set on failure too.
        startReq = new() { warfareTempletID = ZVCWarfareManager.GetWarfareID(m_WarfareStrID) };
        if (Rules?.MapTemplet is null)
        {
            return false;
        }

        // Comes before the check, which judges the request after the unit manager has worked on
        // it.
        m_unitMgr.OnClickGameStart(startReq);
        // The rules ask for decks that are free.
        m_unitMgr.ResetAllDeckState();
        var code = ZVCWarfareManager.CheckWFGameStartCond(ZVCScenManager.CurrentUserData(), startReq);
        // Done before the result is looked at, so that the decks are marked again after a refusal
        // as well.
        SetUserUnitDeckWarfareState();
        if (code != ZVM_ERROR_CODE.NEC_OK)
        {
            Prompts.TellText(ZVCStringTable.GetString(code.ToString()));
            return false;
        }

        // Added only after the check has passed; the rules above do not see the multiplier.
        startReq.rewardMultiply = m_ZVCWarfareGameHUD.m_CurrMultiplyRewardCount;
        return true;
    }

    /// <summary>The squads stay where they were put, and go by the server's records from now on.</summary>
    void PrepareWarfareGameStart()
    {
        PlayWarfareOnGoingMusic();
        SetPlayingCommonUI(bStart: true);
        m_NUM_WARFARE_FX_SHIP_DIVE.Hide();
        m_NUM_WARFARE_FX_SHIP_DIVE_CANCEL.Hide();
        SetCamDefaultWhenPlaying(1.6f, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_ZVCWarfareGameHUD.TriggerPlayerTurnUI();
        // Music, camera and turn display have switched to play by now, with or without game data.
        // The rest needs the server's records.
        if (GetZVMWarfareGameData() is not { } game || Rules?.MapTemplet is null)
        {
            return;
        }

        foreach (var squad in game.Allies)
        {
            SetDeckState(squad.deckIndex, ZVM_DECK_STATE.DECK_STATE_WARFARE);
        }

        // Everything is hidden first because BeginTile puts back only the tiles that hold a chest.
        m_containerMgr.HideAll();
        game.warfareTileDataList.ForEach(tile => BeginTile(game, tile));
        // Has to follow the loop, when the units carry the server's data, and to precede the
        // counts and the unit display that are drawn from them.
        m_unitMgr.RefreshDicUnit();
        m_ZVCWarfareGameHUD.SetRemainTurnOnUnitCount(m_unitMgr.GetRemainTurnOnUserUnitCount());
        UpdateRecoveryCount();
        m_ZVCWarfareGameHUD.UpdateMedalInfo();
        m_unitMgr.UpdateGameUnitUI();
        UpdateLabel(bPlaying: true);
        m_ZVCWarfareGameHUD.UpdateMultiplyUI();
    }

    /// <summary>
    /// Brings one tile from placement to play: marks off, ground by type, chest if there is one,
    /// then the unit that stands on it.
    /// </summary>
    void BeginTile(WarfareGameData game, WarfareTileData tile)
    {
        SetActiveDivePoint(tile.index, false);
        SetActiveAssultPoint(tile.index, false);
        var view = m_tileMgr.GetTile(tile.index);
        view?.SetDummyActive(tile.tileType != NWMTT_DISABLE);
        view?.SetTileLayer1Type(tile.tileType);
        if (tile.tileType == NWNTT_CHEST)
        {
            // A chest counts as guarded while an enemy stands on its tile.
            var isGuarded = game.GetUnitDataByTileIndex_TeamB(tile.index) is not null;
            m_containerMgr.Set(tile.index, WARFARE_ITEM_STATE.Item, PositionOf(tile.index), isGuarded);
        }

        var data = game.GetUnitDataByTileIndex(tile.index);
        view?.SetTileLayer0Type(
            data is null ? WTL0T_PLAY_NORMAL
            : data.unitType == WarfareUnitData.Type.User ? WTL0T_PLAY_MOVABLE_USER_UNIT
            : WTL0T_PLAY_ENEMY
        );
        if (data is not null && m_unitMgr.GetGameUnitByTileIndex(tile.index) is { } unit)
        {
            // The info panel goes first, because it is found by the id the unit still holds. Once
            // the unit has taken the new record, that id may be another.
            m_unitMgr.GetZVCWarfareGameUnitInfo(unit.Data.warfareGameUnitUID)?.SetZVMWarfareUnitData(data);
            unit.SetZVMWarfareUnitData(data);
        }
    }

    /// <param name="bStart">Right after the start, and not when a map is entered again.</param>
    void SetPlayingCommonUI(bool bStart)
    {
        var (hud, game, option) = (m_ZVCWarfareGameHUD, GetZVMWarfareGameData(), ZVCScenManager.CurrentUserData()?.m_UserOption);
        hud.Open();
        hud.ShowFace(isPlaying: true);
        // The player ends a turn by hand only in his own turn and without automatic play. Without
        // game data the button stays off.
        hud.SetActiveTurnFinishBtn(game is { isTurnA: true } && !IsAutoWarfare());
        hud.SetActiveAuto(IsAutoVisible(), IsAutoVisible());
        hud.SetActiveRepeatOperationOnOff(ZVCRepeatOperaion.IsRunning);
        hud.SetActiveAutoOnOff(option is { m_bAutoWarfare: true }, option is { m_bAutoWarfareRepair: true });
        hud.SetTurnCount(game?.turnCount ?? 0);
        hud.SetPhaseUserType(game is { isTurnA: true });
        hud.UpdateMultiplyUI();
        SetBG(bReadyBG: false, bStart);
        UpdateUpsideMenu();
    }

    /// <summary>Puts the squads where they stood last time.</summary>
    bool ProcessRetry()
    {
        // A placement for another map is thrown away, so it cannot turn up later.
        if (m_RetryData is not { } retry || retry.WarfareStrID != m_WarfareStrID)
        {
            m_RetryData = null;
            return false;
        }

        if (Rules?.MapTemplet is not { } map)
        {
            return false;
        }

        foreach (var (number, tile) in retry.UnitList)
        {
            var deck = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, number);
            // Decks may have changed since the last attempt, so each is tested anew: valid, not
            // yet on the map, and allowed on that tile. One that fails is left out and the others
            // still land.
            if (
                ZVMMain.IsValidDeck(Army, deck) == ZVM_ERROR_CODE.NEC_OK
                && m_unitMgr.GetWFGameUnitByDeckIndex(deck) is null
                && ZVCWarfareManager.CheckValidSpawnPoint(map, map.GetTile(tile), ZVCScenManager.CurrentUserData(), deck, out _)
            )
            {
                Occupy(tile);
                SetDeckState(deck, ZVM_DECK_STATE.DECK_STATE_WARFARE);
                Land(deck, tile);
            }
        }

        // The old flagship gets its rank back only if its squad has landed.
        if (m_unitMgr.GetWFGameUnitByDeckIndex(new(ZVM_DECK_TYPE.NDT_NORMAL, retry.FlagShipDeckIndex)) is { } flagship)
        {
            m_unitMgr.SetUserFlagShip(flagship.Data.warfareGameUnitUID, bPlayAni: false);
        }

        UpdatePlacement();
        // Used up, so that the same placement is not restored twice.
        m_RetryData = null;
        return true;
    }
}
