/*
 * Applies a server answer to the game data and shows it on the map. ProcessWarfareGameSyncData
 * takes the parts in a fixed order: turn and result, changed units, arrivals, movements, flights
 * and tiles, then the HUD. Several steps compare the old data with the new, so each reads what it
 * needs before it overwrites the record. Callbacks at the end of movements and timers ask for the
 * next order, which is why the code takes care over which unit gets one.
 */
using System.Numerics;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_WARFARE_ENEMY_ACTION_TYPE;

namespace Veltrane.Client;

// Plays back what an answer brings. The last of its animations asks for the next order.
public sealed partial class ZVCWarfareGame
{
    void ProcessWarfareGameSyncData(WarfareSyncData? sync)
    {
        if (sync is null || GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        // Comes first because the end of the player's turn decides whether ShowChanges plays the
        // tile effects.
        var isTurnOver = TakeState(game, sync);
        ShowChanges(game, sync, isTurnOver);
        sync.newUnits.ForEach(unit => ShowArrival(game, unit));
        var fled = ShowMoves(game, sync);
        // Units that flee out of a contact start their flight when their movement ends. Without
        // Except they would be sent off a second time, and too early.
        ShowFlights(sync.retreaters.Except(fled));
        sync.tiles.ForEach(tile => game.UpdateTileData(game.GetTileData(tile.index), tile));
        DoAfterSync(game);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.WarfareSync);
    }

    /// <returns>Whether the player's turn has ended.</returns>
    bool TakeState(WarfareGameData game, WarfareSyncData sync)
    {
        // An answer can leave it out.
        if (sync.gameState is not { } state)
        {
            return false;
        }

        // UpdateGameState below overwrites the record, so whose turn it was has to be kept now.
        // The turn count is compared before that call for the same reason.
        var wasOurs = game.isTurnA;
        // True when the enemy's turn has just passed to the player and the game is already
        // decided. The player's turn UI is then skipped, and TakeResult has to lead on by itself.
        var isOver = !wasOurs && state is { isTurnA: true, warfareGameState: NWGS_RESULT };
        if (wasOurs && !state.isTurnA)
        {
            OnCommonUserTurnFinished(bTileEffectShow: sync.updatedUnits.Count + sync.newUnits.Count > 0);
        }

        if (state.turnCount != game.turnCount)
        {
            m_ZVCWarfareGameHUD.SetTurnCount(state.turnCount);
        }

        game.UpdateGameState(state);
        if (!wasOurs && state.isTurnA && !isOver)
        {
            SetUserTurnUI();
        }

        if (state.warfareGameState == NWGS_INGAME_PLAY_TRY)
        {
            TryGameLoadReq();
        }
        else if (state.warfareGameState == NWGS_RESULT)
        {
            TakeResult(game, isOver);
        }

        return wasOurs && !state.isTurnA;
    }

    /// <param name="hasEndedWithTurn">Nothing moves any more that could lead on.</param>
    void TakeResult(WarfareGameData game, bool hasEndedWithTurn)
    {
        // Comparing with false rather than negating also rules out a missing user, where the
        // result is null. The warfare is noted only if it is won and was not cleared before.
        if (game.isWinTeamA && ZVCScenManager.CurrentUserData()?.CheckWarfareClear(game.warfareTempletID) == false)
        {
            ZVCUtil.m_sHsFirstClearWarfare.Add(game.warfareTempletID);
        }

        // If the game was decided in any other way, nothing is requested here.
        if (hasEndedWithTurn && game.isWinTeamA)
        {
            ShowEndCutWhenOpened();
        }
        else if (hasEndedWithTurn)
        {
            SendGetNextOrderREQ();
        }
    }

    void ShowChanges(WarfareGameData game, WarfareSyncData sync, bool isTurnOver)
    {
        // If anything moves or flees in this answer, that animation leads on. Units that merely
        // end their turn may do so only when all is still; otherwise the next order would be
        // requested more than once.
        var isStill = sync.movedUnits.Count + sync.retreaters.Count == 0;
        foreach (var change in sync.updatedUnits)
        {
            if (game.GetUnitData(change.warfareGameUnitUID) is not { } data)
            {
                continue;
            }

            var unit = m_unitMgr.GetZVCWarfareGameUnit(change.warfareGameUnitUID);
            if (isTurnOver && unit is { IsOurs: true })
            {
                unit.ShowUserUnitTileFX(change);
            }

            // Must be worked out before UpdateUnitData, after which the old and new isTurnEnd can
            // no longer be told apart. A unit that also moved is left out, as ShowMoves animates
            // it.
            var hasStayed =
                !data.isTurnEnd && change.isTurnEnd && !sync.movedUnits.Exists(moved => moved.unitUID == change.warfareGameUnitUID);
            game.UpdateUnitData(data, change);
            if (hasStayed && unit is not null)
            {
                EndTurnInPlace(unit, leadsOn: isStill);
            }
        }
    }

    void EndTurnInPlace(ZVCWarfareGameUnit unit, bool leadsOn)
    {
        if (unit.IsOurs)
        {
            if (leadsOn)
            {
                // The player's squads wait on a timer instead of hopping, and nothing is started
                // when something else leads on.
                unit.SetTurnEndTimer(SendGetNextOrderREQIfAuto);
            }
        }
        else if (
            unit.Data.warfareEnemyActionType is NWEAT_NEAREST_ATK or NWEAT_ONLY_FLAG_SHIP_ATK or NWEAT_FIND_WIN_TILE or NWEAT_FIND_LOSE_TILE
        )
        {
            // The enemy hops on its own tile to show that it has acted. The hop is played even
            // when it doesn't lead on, but then without a callback.
            unit.Move(PositionOf(unit.TileIndex), MOVE_TIME, leadsOn ? SendGetNextOrderREQ : null, bOnlyJump: true);
        }
    }

    /// <summary>Reinforcements, whoever follows a fallen enemy, or a squad that has been recovered.</summary>
    void ShowArrival(WarfareGameData game, WarfareUnitData data)
    {
        var isOurs = data.unitType == WarfareUnitData.Type.User;
        var team = (isOurs ? game.warfareTeamDataA : game.warfareTeamDataB).warfareUnitDataByUIDMap;
        // A recovered squad can come back under a new UID. If deck 2 was lost as unit 7 and
        // returns as unit 12, the record of 7 is removed, so that the deck isn't listed twice.
        if (isOurs && team.Values.FirstOrDefault(squad => squad.deckIndex == data.deckIndex) is { } lost)
        {
            team.Remove(lost.warfareGameUnitUID);
        }

        team[data.warfareGameUnitUID] = data;
        // An enemy can be replaced while it still stands there.
        m_unitMgr.ClearUnit(data.warfareGameUnitUID);
        var unit = AddUnit(game, data, PositionOf(data.tileIndex));
        if (!isOurs)
        {
            unit?.PlayEnemySpawnAni();
            return;
        }

        Replay(m_NUM_WARFARE_FX_SHIP_DIVE, PositionOf(data.tileIndex));
        FlyIn(unit);
        // Landing on a container's tile picks it up at once, since no movement follows that could
        // do so.
        if (m_containerMgr.IsItem(data.tileIndex))
        {
            PlayGetContainer(data.tileIndex, bWithEnemy: false);
        }

        ZVCOperatorUtil.PlayVoice(data.deckIndex, VOICE_TYPE.VT_SHIP_RECALL, bStopCurrentVoice: true);
    }

    /// <returns>Those whose flight already follows from a movement.</returns>
    List<int> ShowMoves(WarfareGameData game, WarfareSyncData sync)
    {
        List<int> fled = [];
        var hasSelectionMoved = false;
        foreach (var moved in sync.movedUnits)
        {
            if (m_unitMgr.GetZVCWarfareGameUnit(moved.unitUID) is not { } unit)
            {
                continue;
            }

            // The tile that is left, and whoever stands on the target, are read before the mover's
            // tileIndex changes on the map.
            var (from, to) = (unit.TileIndex, (int)moved.tileIndex);
            var (place, other) = (PositionOf(to), m_unitMgr.GetGameUnitByTileIndex(to));
            unit.Data.tileIndex = moved.tileIndex;
            if (other is not null && other.IsOurs != unit.IsOurs)
            {
                fled.AddRange(ShowContact(unit, other, place, sync.retreaters));
            }
            else if (!unit.IsOurs)
            {
                unit.Move(place, MOVE_TIME, SendGetNextOrderREQ);
                // The container display is set anew at both ends: the target tile now has an enemy
                // on it, the tile left behind no longer does.
                m_containerMgr.SetPos(to, bWithEnemy: true);
                m_containerMgr.SetPos(from, bWithEnemy: false);
            }
            else
            {
                // With the squad that was sent, and not with a friend that it changes places with.
                if (!hasSelectionMoved && m_LastClickedUnitTileIndex != -1)
                {
                    (m_LastClickedUnitTileIndex, hasSelectionMoved) = (to, true);
                }

                // When two squads change places, say on tiles 3 and 4, the first finds its friend
                // on 4 and gets no callback. The second finds 3 already left and gets it, so the
                // follow-up runs once for the pair.
                unit.Move(place, MOVE_TIME, other is null ? DoWhenUnitMoveEnd : null);
            }

            // A movement that starts while the game is paused has to wait as well.
            unit.SetPause(GetPause());
            CamTrackMovingUnit(place);
        }

        return fled;
    }

    /// <returns>Who of the two flees.</returns>
    IEnumerable<int> ShowContact(ZVCWarfareGameUnit mover, ZVCWarfareGameUnit other, Vector3 place, List<int> retreaters)
    {
        InvalidSelectedUnitPure();
        // Both are shifted off the centre, the player's unit to the left and the enemy to the
        // right. The other's shift is added to where it stands now.
        var (arrival, aside) = (place + Beside(mover), other.Object.LocalPosition + Beside(other));
        var (flees, otherFlees) = (retreaters.Contains(mover.Data.warfareGameUnitUID), retreaters.Contains(other.Data.warfareGameUnitUID));
        if (flees && otherFlees)
        {
            Log.Error("[전역 후퇴] m? True, t? True");
            // The empty list leaves both in the retreaters, so ShowFlights still removes them,
            // only without the approach.
            return [];
        }

        if (!flees && !otherFlees)
        {
            // Both stay, so only the mover carries the callback and one request goes out for the
            // pair.
            mover.Move(arrival, MOVE_TIME, SendGetNextOrderREQ);
            other.Move(aside, MOVE_TIME);
            other.SetPause(GetPause());
            return [];
        }

        var (fleeing, staying) = flees ? (mover, other) : (other, mover);
        fleeing.Data.hp = 0;
        // Whichever of the two flees, its movement ends in the retreat; the one that stays gets no
        // callback.
        fleeing.Move(flees ? arrival : aside, MOVE_TIME, PlayRetreatUnit);
        staying.Move(flees ? aside : arrival, MOVE_TIME);
        fleeing.SetPause(GetPause());
        staying.SetPause(GetPause());
        return [fleeing.Data.warfareGameUnitUID];
    }

    /// <summary>The camera follows the first. All of them leave the map.</summary>
    void ShowFlights(IEnumerable<int> retreaters)
    {
        // OfType drops units that are not on the map before they are numbered, so place 0 is the
        // first that can really be shown. ToList finds them all before a flight can clear any.
        foreach (var (place, unit) in retreaters.Select(m_unitMgr.GetZVCWarfareGameUnit).OfType<ZVCWarfareGameUnit>().ToList().Index())
        {
            unit.Data.hp = 0;
            if (place == 0)
            {
                PlayRetreatUnit(unit);
            }
            else
            {
                unit.PlayAni(
                    ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_RUNAWAY,
                    () => m_unitMgr.ClearUnit(unit.Data.warfareGameUnitUID)
                );
            }
        }
    }

    void PlayGetContainer(int tileIndex, bool bWithEnemy)
    {
        m_containerMgr.Set(tileIndex, WARFARE_ITEM_STATE.Recv, PositionOf(tileIndex), bWithEnemy);
        // The container lies in the map's space and the HUD in that of another camera, so the
        // position goes through screen coordinates. A missing camera gives the zero position.
        var onScreen = ZVCCamera.GetCamera()?.WorldToScreen(m_containerMgr.GetWorldPos(tileIndex)) ?? default;
        var onHud = ZVCCamera.GetSubUICamera()?.ScreenToWorld(new Vector2(onScreen.X, onScreen.Y)) ?? default;
        m_ZVCWarfareGameHUD.PlayGetContainer(onHud, GetZVMWarfareGameData()?.containerCount ?? 0);
        ZVCSoundManager.PlaySound("FX_UI_WARFARE_GET_CONTANIER", 1, 0, 0);
    }

    void DoAfterSync(WarfareGameData game)
    {
        SetTileDefaultWhenPlay();
        UpdateLabel(bPlaying: game.warfareGameState != NWGS_STOP);
        m_unitMgr.UpdateGameUnitUI();
        m_ZVCWarfareGameHUD.SetRemainTurnOnUnitCount(m_unitMgr.GetRemainTurnOnUserUnitCount());
        m_unitMgr.ResetIcon();
        CloseAssistFX();
        UpdateSelectedSquadUI();
        UpdateRecoveryCount();
        // Each answer ends an offer of recovery tiles, since units may have moved and made it
        // outdated.
        CancelRecovery();
    }

    /// <summary>The unit that the record describes; null if it is on the map already.</summary>
    ZVCWarfareGameUnit? AddUnit(WarfareGameData game, WarfareUnitData data, Vector3 position)
    {
        var unit =
            data.unitType == WarfareUnitData.Type.User
                ? m_unitMgr.CreateNewUserUnit(data.deckIndex, data.tileIndex, OnClickUnit, data, data.friendCode)
                : m_unitMgr.CreateNewEnemyUnit(
                    ZVMDungeonManager.GetDungeonStrID(data.dungeonID),
                    data.warfareGameUnitUID == game.warfareTeamDataB.flagShipWarfareUnitUID,
                    data.isTarget,
                    data.tileIndex,
                    data.warfareEnemyActionType,
                    OnClickUnit,
                    data
                );
        unit?.Object.LocalPosition = position;
        if (data.warfareGameUnitUID == game.warfareTeamDataA.flagShipWarfareUnitUID)
        {
            // Also when it has been lost and returns.
            m_unitMgr.SetUserFlagShip(data.warfareGameUnitUID, bPlayAni: false);
        }

        return unit;
    }

    /// <summary>Where a unit stands that shares its tile with an enemy.</summary>
    static Vector3 Beside(ZVCWarfareGameUnit unit) => new(unit.IsOurs ? -X_OFFSET_FOR_BATTLE : X_OFFSET_FOR_BATTLE, 0, 0);

    static void Replay(SceneObject effect, Vector3 position)
    {
        effect.LocalPosition = position;
        // Hiding first makes the effect start again even if it is still showing from an earlier
        // call.
        effect.Hide();
        effect.Show();
    }
}
