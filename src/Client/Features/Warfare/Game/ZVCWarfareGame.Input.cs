using System.Diagnostics.CodeAnalysis;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// What the player does in play.
public sealed partial class ZVCWarfareGame
{
    /// <summary>Where the selected squad stands; -1 for none.</summary>
    int m_LastClickedUnitTileIndex = -1;

    public void OnClickUnit(int gameUnitUID)
    {
        if (GetZVMWarfareGameData() is not { } game || m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID) is not { } unit)
        {
            return;
        }

        unit.Object.MakeLast();
        if (game.warfareGameState == NWGS_PLAYING)
        {
            OnClickUnitWhenPlaying(game, unit);
        }
        else if (game.warfareGameState == NWGS_STOP)
        {
            OnClickUnitWhenStop(unit);
        }
    }

    public void OnClickPossibleArrivalTile(int tileIndex) => DoMove(m_LastClickedUnitTileIndex, tileIndex);

    public void OnClickNextTurn()
    {
        if (
            ZVCGameEventManager.IsWaiting()
            || GetPause()
            || GetZVMWarfareGameData() is not { warfareGameState: NWGS_PLAYING, isTurnA: true }
        )
        {
            return;
        }

        if (m_unitMgr.GetRemainTurnOnUserUnitCount() == 0)
        {
            FinishTurn();
        }
        else
        {
            Prompts.Ask("SI_DP_WARFARE_WARNING_FINISH_TURN", FinishTurn);
        }
    }

    public void OnClickPause()
    {
        if (CheckEnablePause() && !ZVCUIGameOption.IsInstanceOpen)
        {
            SetPause(true);
            ZVCUIGameOption.Instance?.Open(ZVC_GAME_OPTION_MENU_TYPE.WARFARE, OnCloseGameOption);
        }
    }

    public void OnClickSquadInfo()
    {
        if (m_unitMgr.GetZVCWarfareGameUnit(GetSelectedSquadWFGUUID()) is { } unit)
        {
            OpenUserUnitInfoPopup(unit, bPlaying: true);
        }
    }

    public void GiveUp()
    {
        if (GetZVMWarfareGameData() is not { } game || ZVCRepeatOperaion.Current?.CheckRepeatOperationRealStop() == true)
        {
            return;
        }

        Prompts.AskForGood(
            game.rewardMultiply > 1 ? "SI_DP_MULTIPLY_OPERATION_WARFARE_OUT_POPUP_DESC" : "SI_DP_WARFARE_WARNING_GIVE_UP",
            static () =>
            {
                if (!ZVCGameEventManager.IsWaiting())
                {
                    ZVCUIGameOption.CheckInstanceAndClose();
                    ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_GIVE_UP_REQ();
                }
            }
        );
    }

    /// <summary>Leaves the map, which waits for up to 12 hours.</summary>
    public void TempLeave()
    {
        if (ZVCRepeatOperaion.Current?.CheckRepeatOperationRealStop() != true)
        {
            ZVCUIGameOption.CheckInstanceAndClose();
            ForceBack();
        }
    }

    public override void OnBackButton()
    {
        if (ZVCUICutScenPlayer.OpenedInstance is { } player && player.IsPlaying())
        {
            player.StopWithCallBack();
        }
        else if (GetZVMWarfareGameData() is { warfareGameState: not NWGS_STOP })
        {
            OnClickPause();
        }
        else
        {
            ForceBack();
        }
    }

    /// <summary>After a new sign-in: the options are the only way on while the map stands still.</summary>
    public void ResetGameOption()
    {
        if (GetPause())
        {
            ZVCUIGameOption.Dismiss();
            ZVCUIGameOption.Instance?.Open(ZVC_GAME_OPTION_MENU_TYPE.WARFARE, OnCloseGameOption);
        }
    }

    public static bool CheckEnablePause() =>
        !ZVCGameEventManager.IsWaiting() && GetZVMWarfareGameData() is { warfareGameState: not NWGS_STOP };

    void OnCloseGameOption() => SetPause(false);

    void FinishTurn()
    {
        SetPause(true);
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ();
    }

    void OnClickUnitWhenStop(ZVCWarfareGameUnit unit)
    {
        if (unit.IsOurs)
        {
            OpenUserUnitInfoPopup(unit, bPlaying: false);
        }
        else
        {
            ShowEnemies(unit);
        }
    }

    void OnClickUnitWhenPlaying(WarfareGameData game, ZVCWarfareGameUnit unit)
    {
        if (!game.isTurnA || IsAutoWarfare())
        {
            return;
        }

        var (tile, before) = (unit.TileIndex, m_LastClickedUnitTileIndex);
        if (before != tile && CanReach(before, tile, out var selected))
        {
            Send(selected, unit);
        }
        else if (!unit.IsOurs)
        {
            ShowEnemies(unit);
        }
        else if (before == tile)
        {
            InvalidSelectedUnit();
        }
        else
        {
            Select(unit);
        }
    }

    bool CanReach(int from, int to, [NotNullWhen(true)] out ZVCWarfareGameUnit? selected)
    {
        selected = from == -1 ? null : m_unitMgr.GetGameUnitByTileIndex(from);
        return selected is { Data.isTurnEnd: false }
            && m_tileMgr.IsTileLayer0Type(from, WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED)
            && m_tileMgr.IsTileLayer0Type(to, WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL);
    }

    /// <summary>Onto the tile of somebody else: without supplies a squad would flee from an enemy.</summary>
    void Send(ZVCWarfareGameUnit selected, ZVCWarfareGameUnit target)
    {
        var (from, to) = (selected.TileIndex, target.TileIndex);
        if (selected.Data.supply == 0 && !target.IsOurs)
        {
            Prompts.Warn("SI_DP_WARFARE_WARNING_SUPPLY", Go);
        }
        else
        {
            Go();
        }

        void Go()
        {
            m_LastClickedUnitTileIndex = to;
            DoMove(from, to);
        }
    }

    void Select(ZVCWarfareGameUnit unit)
    {
        InvalidSelectedUnit();
        var (tile, isEmpty) = (unit.TileIndex, unit.Data.supply == 0);
        m_LastClickedUnitTileIndex = tile;
        if (!unit.Data.isTurnEnd)
        {
            m_tileMgr.SetTileLayer0Type(tile, WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED);
            SetTilePossibleArrival(
                tile,
                ZVCWarfareManager.GetShipStyleTypeByGUUID(
                    ZVCScenManager.CurrentUserData(),
                    GetZVMWarfareGameData(),
                    unit.Data.warfareGameUnitUID
                ),
                isEmpty
            );
            if (isEmpty)
            {
                Prompts.Say("SI_DP_WARFARE_WARNING_NO_EXIST_SUPPLY");
                ZVCOperatorUtil.PlayVoice(unit.Data.deckIndex, VOICE_TYPE.VT_BULLET_LACK, bStopCurrentVoice: true);
            }
        }

        var type = GetZVMWarfareGameData()?.GetTileData(tile)?.tileType;
        m_ZVCWarfareGameHUD.OpenSelectedSquadUI(unit.Data.deckIndex, OffersRepair(type), OffersSupplies(type));
    }

    void DoMove(int from, int to)
    {
        // A second click before the first one is answered.
        if (GetPause())
        {
            return;
        }

        var code = ZVCWarfareManager.CheckMoveCond(ZVCScenManager.CurrentUserData(), from, to);
        if (code != ZVM_ERROR_CODE.NEC_OK)
        {
            Prompts.TellText(ZVCStringTable.GetString(code.ToString()));
            return;
        }

        SetPause(true);
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_MOVE_REQ((byte)from, (byte)to);
    }

    /// <summary>In play the weather may have changed since the map was drawn.</summary>
    void ShowEnemies(ZVCWarfareGameUnit unit)
    {
        var weather = GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING } game
            ? ZVMBattleConditionManager.GetTempletByID(game.GetTileData(unit.TileIndex)?.battleConditionId ?? 0)?.m_BCondStrID
            : Rules?.MapTemplet?.GetTile(unit.TileIndex)?.m_BattleConditionStrID;
        ZVCPopupEnemyList.Instance?.Open(unit.Data.dungeonID, weather ?? "");
    }

    void OpenUserUnitInfoPopup(ZVCWarfareGameUnit unit, bool bPlaying)
    {
        var (popup, uid, deck) = (ZVCPopupWarfareSelectShip.Instance, unit.Data.warfareGameUnitUID, unit.Data.deckIndex);
        if (unit.IsSupporter)
        {
            if (GetZVMWarfareGameData()?.supportUnitData is { } supporter)
            {
                popup?.OpenForSupporterInWarfare(supporter, uid, bPlaying ? null : OnCancelBatch);
            }
        }
        else if (Army.GetDeckShip(deck) is { } ship)
        {
            if (bPlaying)
            {
                popup?.OpenForMyShipInWarfare(deck, uid, ship.m_UnitID);
            }
            else
            {
                popup?.OpenForMyShipInWarfare(deck, uid, ship.m_UnitID, SetFlagShip, OnCancelBatch, OnDeckViewBtn);
            }
        }

        void SetFlagShip(int flagship) => m_unitMgr.SetUserFlagShip(flagship, bPlayAni: true);
    }

    static bool OffersRepair(ZVM_WARFARE_MAP_TILE_TYPE? tile) =>
        tile is ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_REPAIR or ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_SERVICE;

    static bool OffersSupplies(ZVM_WARFARE_MAP_TILE_TYPE? tile) =>
        tile is ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_RESUPPLY or ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_SERVICE;
}
