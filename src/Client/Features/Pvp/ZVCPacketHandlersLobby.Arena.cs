/*
 * Handles the server's replies and notices for the arena: searching for an opponent, ranking and
 * target lists, squads, charge points, casting votes and finished strategy matches. Most handlers
 * stop at a failed Check, change UserData where there is something to keep, and pass the packet to
 * the lobby if that is the current scene. Search replies go through OnSearching and LeaveSearch
 * instead, which also move between scenes. A finished strategy match takes the longest path, since
 * its result must be reserved before the player's standing is replaced.
 */
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;
using static Veltrane.Client.ZVCUIResult;
using static Veltrane.Model.ZVM_GAME_TYPE;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The arena's matches, standings and rewards. The player's record takes them in, then the screen that shows them.
public static partial class ZVCPacketHandlersLobby
{
    static ZVC_SCEN_GAUNTLET_LOBBY? ArenaLobby => ScenManager.Get_ZVC_SCEN_GAUNTLET_LOBBY();

    /// <summary>
    /// A refused ranked search returns to the ready screen, where a league one returns to the
    /// lobby, as the league has no squad to choose.
    /// </summary>
    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_ACK sPacket) => OnSearching(sPacket.errorCode, NSI_GAUNTLET_MATCH_READY);

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_MATCH_ACK sPacket)
    {
        // The tab is reserved before OnSearching starts the change of scene, so that the lobby
        // opens on the league.
        if (sPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ArenaLobby?.SetReservedLobbyTab(NGLT_LEAGUE);
        }

        OnSearching(sPacket.errorCode, NSI_GAUNTLET_LOBBY);
    }

    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // The searching state is cleared whatever scene is showing; the match screen hears of the
        // cancellation if it is the current one.
        EndSearch();
        if (ScenManager.GetNowScenID() == NSI_GAUNTLET_MATCH)
        {
            ZVC_SCEN_GAUNTLET_MATCH.ZVCUIGuantletMatch?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        EndSearch();
        if (ScenManager.GetNowScenID() == NSI_GAUNTLET_MATCH)
        {
            ZVC_SCEN_GAUNTLET_MATCH.ZVCUIGuantletMatch?.OnRecv(sPacket);
        }
    }

    /// <summary>
    /// The server gave up the search. This differs from the league's notice in the lobby tab that
    /// is opened afterwards.
    /// </summary>
    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_FAIL_NOT sPacket) => LeaveSearch(NGLT_RANK);

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_MATCH_FAIL_NOT sPacket) => LeaveSearch(NGLT_LEAGUE);

    /// <summary>
    /// Lists are not kept here: if the player has left the lobby by the time one arrives, it is
    /// dropped.
    /// </summary>
    public static void OnRecv(ZVMPacket_PVP_RANK_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_RANK_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_ASYNC_PVP_RANK_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_REVENGE_PVP_TARGET_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_NPC_PVP_TARGET_LIST_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    public static void OnRecv(ZVMPacket_UPDATE_DEFENCE_DECK_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // The player's existing squad object is filled in place, so whoever holds it sees the new
        // defence. The unit list is copied, which keeps it apart from the packet's list. If either
        // side is missing, nothing is copied but the lobby is still told.
        if (
            UserData?.m_ArmyData.GetDeckData(new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0)) is { } squad
            && sPacket.deckData is { } sent
        )
        {
            (squad.m_ShipUID, squad.m_OperatorUID, squad.m_LeaderIndex) = (sent.m_ShipUID, sent.m_OperatorUID, sent.m_LeaderIndex);
            (squad.m_DeckName, squad.m_DeckState, squad.m_listDeckUnitUID) = (
                sent.m_DeckName,
                sent.m_DeckState,
                [.. sent.m_listDeckUnitUID]
            );
        }

        ShowInLobby(sPacket);
    }

    /// <summary>The ready screen tells of a refusal itself: it goes back, or draws the opponent anew.</summary>
    public static void OnRecv(ZVMPacket_ASYNC_PVP_START_GAME_ACK sPacket)
    {
        if (ScenManager.GetNowScenID() == NSI_GAUNTLET_ASYNC_READY)
        {
            ZVMPopUpBox.CloseWaitBox();
            ZVC_SCEN_GAUNTLET_ASYNC_READY.OnRecv(sPacket);
        }
        else
        {
            // Away from the ready screen, Check is what reports a refusal.
            Check(sPacket.errorCode);
        }
    }

    public static void OnRecv(ZVMPacket_STRATEGY_PVP_REFRESH_NOT sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // A packet without data leaves the present standing in place instead of clearing it.
            UserData?.m_AsyncData = sPacket.data ?? UserData.m_AsyncData;
            ShowInLobby(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK sPacket)
    {
        // A reply without an item changes nothing and is not shown, even if it reports success.
        if (!Check(sPacket.errorCode) || UserData is not { } user || sPacket.itemData is not { } item)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(item);
        // The charge time belongs to the two charge point items; a refresh of any other item must
        // not move it.
        if (item.ItemID is ZVMMain.IMI_PVP_CHARGE_POINT or ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE)
        {
            user.LastPvpPointChargeTimeUTC = ZVCSynchronizedTime.ToUtcTime(sPacket.chrageTime);
        }

        ShowInLobby(sPacket);
    }

    /// <summary>
    /// The unit, ship and operator replies carry the same vote data, so all three end in TakeVotes.
    /// </summary>
    public static void OnRecv(ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK sPacket) =>
        TakeVotes(sPacket.errorCode, sPacket.pvpCastingVoteData, sPacket);

    public static void OnRecv(ZVMPacket_PVP_CASTING_VOTE_SHIP_ACK sPacket) =>
        TakeVotes(sPacket.errorCode, sPacket.pvpCastingVoteData, sPacket);

    public static void OnRecv(ZVMPacket_PVP_CASTING_VOTE_OPERATOR_ACK sPacket) =>
        TakeVotes(sPacket.errorCode, sPacket.pvpCastingVoteData, sPacket);

    public static void OnRecv(ZVMPacket_ASYNC_PVP_GAME_END_NOT sPacket)
    {
        // When this holds the whole notice is passed over: no replay data, standing or items are
        // taken from it.
        if (IsKnownOutcome)
        {
            return;
        }

        // Done before the user and the battle are looked up, so the recording is completed even if
        // either is missing.
        if (ZVCReplayMgr.IsRecording())
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.FillReplayData(sPacket);
        }

        if (UserData is not { } user)
        {
            return;
        }

        // The result and standing are taken in when the running battle is a strategy match. The
        // items below are booked even without one.
        if (
            ZVC_SCEN_GAME.Current is { } scene
            && BattleStage.Game is { } client
            && client.GetGameData() is { } game
            && ZVMPVPManager.IsAsync(game.m_ZVM_GAME_TYPE)
        )
        {
            KeepStrategyMatch(scene, client, game.m_ZVM_GAME_TYPE, user, sPacket);
        }

        user.m_InventoryData.AddItemMisc(sPacket.gainPointItem);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItem);
    }

    static void KeepStrategyMatch(
        ZVC_SCEN_GAME scene,
        ZVCGameClient client,
        ZVM_GAME_TYPE type,
        ZVMUserData user,
        ZVMPacket_ASYNC_PVP_GAME_END_NOT sPacket
    )
    {
        Log.Debug("[AsyncPvpGameEndNot] CorrectGameType");
        Log.Debug($"[AsyncPvpGameEndNot] Result : {sPacket.result}");
        // Before the standing changes: the result shows the way from there.
        scene.ReserveGameEndData(
            ZVCUIResult.MakePvPResultData(
                OutcomeOf(sPacket.result),
                sPacket.gainPointItem,
                ZVCUIBattleStatistics.MakeBattleData(client, sPacket.gameRecord, type),
                type
            )
        );
        Log.Debug($"[AsyncPvpGameEndNot] PvpState is null? : {sPacket.pvpState is null}");
        Log.Debug($"[AsyncPvpGameEndNot] History is null? : {sPacket.history is null}");
        Log.Debug($"[AsyncPvpGameEndNot] targetList is null? : {sPacket.targetList is null}");
        // The old score has to be saved before the next line replaces the standing, or the
        // previous and new scores would be the same.
        PvpState.SetPrevScore(user.m_AsyncData.Score);
        user.m_AsyncData = sPacket.pvpState ?? user.m_AsyncData;
        user.m_AsyncPvpHistory.Add(sPacket.history);
        user.LastPvpPointChargeTimeUTC = ZVCSynchronizedTime.ToUtcTime(sPacket.pointChargeTime);
        user.m_RankOpen = sPacket.rankPvpOpen;
        // A missing list becomes an empty one, so the lobby's earlier targets are replaced either
        // way.
        ArenaLobby?.SetAsyncTargetList(sPacket.targetList ?? []);
        // The highest opened tier can rise but not fall: with 3 stored, 5 is taken and announced
        // to the lobby, while 2 is ignored. Matches against other players leave it alone.
        if (type == NGT_PVP_STRATEGY_NPC && sPacket.npcMaxOpenedTier > user.m_NpcData.MaxOpenedTier)
        {
            user.m_NpcData.MaxOpenedTier = sPacket.npcMaxOpenedTier;
            ArenaLobby?.SetReserveOpenNpcBotTier(sPacket.npcMaxOpenedTier);
        }
    }

    /// <summary>
    /// Any result other than a win or a draw counts as a loss, including a value not known here.
    /// </summary>
    internal static BATTLE_RESULT_TYPE OutcomeOf(PVP_RESULT result) =>
        result switch
        {
            PVP_RESULT.WIN => BATTLE_RESULT_TYPE.BRT_WIN,
            PVP_RESULT.DRAW => BATTLE_RESULT_TYPE.BRT_DRAW,
            _ => BATTLE_RESULT_TYPE.BRT_LOSE,
        };

    /// <summary>The match screen shows the search itself. It goes with a refusal, whose reason waits for the next scene.</summary>
    static void OnSearching(ZVM_ERROR_CODE errorCode, ZVM_SCEN_ID back)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVC_SCEN_GAUNTLET_MATCH.ZVCUIGuantletMatch?.ForgetSearch();
            // The report is queued before the fade starts. Shown at once, it would belong to the
            // scene that is being left.
            ZVCScenManager.OnArrival(() => Check(errorCode));
            ScenManager.ScenChangeFade(back);
        }
        else if (ScenManager.GetNowScenID() is NSI_HOME or NSI_GAME)
        {
            ZVMPopUpBox.OpenWaitBox(0, "");
        }
    }

    /// <summary>A join reply may have said that the player is searching.</summary>
    static void EndSearch() => UserData?.m_UserState = UserState.None;

    /// <summary>
    /// The message and the tab are set before the fade, so both are ready when the lobby opens. The
    /// search is forgotten on the match screen as well as in the player's state.
    /// </summary>
    static void LeaveSearch(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        EndSearch();
        ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_GAUNTLET_MATCHING_FAIL_ALARM);
        ZVC_SCEN_GAUNTLET_MATCH.ZVCUIGuantletMatch?.ForgetSearch();
        ArenaLobby?.SetReservedLobbyTab(tab);
        ScenManager.ScenChangeFade(NSI_GAUNTLET_LOBBY);
    }

    static void TakeVotes(ZVM_ERROR_CODE errorCode, PvpCastingVoteData votes, ISerializable sPacket)
    {
        if (Check(errorCode))
        {
            ZVCBanManager.UpdatePVPCastingVoteData(votes);
            // The votes are stored first because UpdateUI is given none and must find them already
            // in place. A popup that is not open is skipped.
            ZVCPopupGauntletCastingBan.OpenedInstance?.UpdateUI();
            ShowInLobby(sPacket);
        }
    }

    /// <summary>
    /// For replies that need no change to the player's record: a failure is reported by Check and
    /// the packet goes no further.
    /// </summary>
    static void ShowInLobby(ZVM_ERROR_CODE errorCode, ISerializable sPacket)
    {
        if (Check(errorCode))
        {
            ShowInLobby(sPacket);
        }
    }

    static void ShowInLobby(ISerializable sPacket)
    {
        // The lobby object is reached through the scene manager whatever is showing, so the
        // current scene has to be tested before a packet is handed over.
        if (ScenManager.GetNowScenID() == NSI_GAUNTLET_LOBBY)
        {
            ArenaLobby?.OnRecv(sPacket);
        }
    }
}
