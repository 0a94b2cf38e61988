/*
 * Opens the squad viewer in the modes that other scenes use, and checks what it shows and what it
 * hands back through the callbacks of its options. The local Open is the way in for all of them:
 * it closes a viewer that is still open, opens deck 0 of the given type and waits until the screen
 * has settled. The steps of one test share a process and an army, so squads filled by one step are
 * still there for the next. What a step alters by hand it mostly puts back itself.
 */
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Roads.Tests;

/// <summary>The squad screen as other scenes than its own open it.</summary>
public sealed class SquadModeTests
{
    [Fact]
    public Task Each_mode_hands_its_opener_what_was_chosen() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                // The steps can follow each other because each one opens the viewer anew through
                // Open.
                ChooseSeveral(road);
                Borrow(road);
                EditWithoutSending(road);
                FillLocalDeck(road);
                FillRaidDeck(road);
                SeeBans(road);
            }
        );

    [Fact]
    public Task A_squad_that_is_away_may_only_be_recovered() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                (DeckViewerMode Mode, ZVM_DECK_TYPE Type, string Start, bool TakesAway)[] modes =
                [
                    (DeckViewerMode.DeckSelect, NDT_NORMAL, "SI_DP_DECK_BUTTON_OK", false),
                    (DeckViewerMode.WarfareBatch, NDT_NORMAL, "SI_DP_DECK_BUTTON_BATCH", false),
                    (DeckViewerMode.WarfareRecovery, NDT_NORMAL, "SI_DP_WARFARE_RECOVERY", true),
                    (DeckViewerMode.AsyncPvPBattleStart, NDT_PVP, "SI_DP_DECK_BUTTON_ACTION", false),
                    (DeckViewerMode.PrivatePvPReady, NDT_PVP, "SI_DP_DECK_BUTTON_ACTION", false),
                    (DeckViewerMode.LeaguePvPMain, NDT_PVP, "SI_DP_DECK_BUTTON_OK", false),
                ];
                // Each mode is opened twice, first with a squad at home and then with the same
                // squad away on a dive. Only the recovery may confirm both times.
                foreach (var (mode, type, start, takesAway) in modes)
                {
                    // Counts over both openings of one mode: 1 after the first, then 2 for the
                    // recovery and still 1 for the others.
                    var confirmed = 0;
                    var options = new DeckViewerOption { dOnSideMenuButtonConfirm = _ => confirmed++ };
                    Open(road, mode, type, options);
                    road.Click("Auto fill");
                    road.Expect($"StartButton > {start}");
                    road.Shot($"{mode}.png");
                    road.Click("StartButton");
                    // The mode is compared with itself only so that a failure names it.
                    Assert.Equal((mode, 1), (mode, confirmed));

                    var deck = road.User.m_ArmyData.GetDeckData(new(type, 0))!;
                    // The state is set in the client's army directly, and the viewer is opened
                    // again to take it in.
                    deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_DIVE;
                    Open(road, mode, type, options);
                    road.Click("StartButton");
                    Assert.Equal((mode, takesAway ? 2 : 1), (mode, confirmed));
                    // A refusal comes with a message, which has to be closed before the next mode;
                    // the recovery shows none.
                    if (!takesAway)
                    {
                        road.Click("OK");
                    }

                    // Three modes share the normal squad and three the one for matches, so a squad
                    // left away would spoil the next round.
                    deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_NORMAL;
                }
            }
        );

    [Fact]
    public Task Modes_with_terms_of_their_own_show_them() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                // The callback fails the test if it is reached: the start has to be refused as
                // long as the mode's terms are not met.
                Open(road, DeckViewerMode.WarfareBatch_Assault, NDT_NORMAL, new() { dOnSideMenuButtonConfirm = static _ => Assert.Fail() });
                road.ExpectNo("NeedsAssault");
                road.Click("Ship");
                road.Click("Change");
                // The ship chosen at first meets the terms and Veil does not, so the notice
                // appears only after this change.
                road.Click("Candidates > Veil");
                road.Click("Done");
                road.Shot("assault.png");
                road.Expect("NeedsAssault");
                road.Click("StartButton");

                Open(
                    road,
                    DeckViewerMode.WorldMapMissionDeckSelect,
                    NDT_NORMAL,
                    new() { WorldMapMissionID = 1, WorldMapMissionCityID = 1 }
                );
                road.Shot("mission.png");
                road.Expect("Extra reward*");
                road.ExpectNo("ZVCDeckViewUnitSlot > Leader");

                // Here too the start must not reach the callback. It is answered with a message,
                // which OK closes.
                Open(road, DeckViewerMode.MainDeckSelect, NDT_FRIEND, new() { dOnSideMenuButtonConfirm = static _ => Assert.Fail() });
                road.Click("StartButton");
                road.Shot("main.png");
                road.Click("OK");

                // The raid has to exist before the viewer opens, since the options name it only by
                // its number, 5.
                road.Game.GetZVCRaidDataMgr()
                    .SetData(
                        new()
                        {
                            raidUID = 5,
                            stageID = 8001,
                            curHP = 10,
                        }
                    );
                Open(road, DeckViewerMode.PrepareRaid, NDT_RAID, new() { raidUID = 5, bSlot24Extend = true });
                road.Click("Auto fill");
                // Even with a filled squad there is no button to start with.
                road.ExpectNo("StartButton");
                road.Shot("own-raid.png");
                // The viewer is closed while its raid still exists, and only then is the raid
                // taken away.
                ZVCUIDeckViewer.Instance!.Close();
                road.Game.GetZVCRaidDataMgr().Clear();

                BriefEventDecks(road);
            }
        );

    /// <summary>No boss or arena has an event deck yet, so a trial lends its own.</summary>
    static void BriefEventDecks(Road road)
    {
        var arena = GuildDungeonTempletManager.GetDungeonInfoList(1)![0];
        // The arena is entered by hand under its own index, so that the last case has one to
        // report on.
        ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet[arena.StageArenaIndex] = arena;
        (DeckContents Contents, int Dungeon, string Shown)[] cases =
        [
            (DeckContents.SHADOW_PALACE, 3101, "Enemies"),
            (DeckContents.FIERCE_BATTLE_SUPPORT, 3104, "Lv. 36"),
            (DeckContents.GUILD_COOP, arena.SeasonDungeonId, "0%"),
        ];
        foreach (var (contents, dungeon, shown) in cases)
        {
            // The deck screen opens with dungeon 6603 in every case. Only the briefing is then
            // shown again with the dungeon of the case, whose text is what the road expects.
            ZVCUIPrepareEventDeck.Instance!.Open(null, ZVMDungeonManager.GetDungeonTempletBase(6603), null, null, contents);
            road.Find<EventDeckBriefing>()!.Show(null, ZVMDungeonManager.GetDungeonTempletBase(dungeon), contents);
            road.Shot($"{contents}.png");
            road.Expect(shown);
            ZVCUIPrepareEventDeck.Instance.Close();
        }
    }

    static void ChooseSeveral(Road road)
    {
        // Stays null unless the callback runs, so a confirmation that never comes fails the
        // comparison as well.
        List<ZVMDeckIndex>? chosen = null;
        Open(
            road,
            DeckViewerMode.DeckMultiSelect,
            NDT_NORMAL,
            new() { maxMultiSelectCount = 1, dOnDeckSideButtonConfirmForMulti = decks => chosen = decks }
        );
        // Buttons are counted from one and decks from zero: Choose#1 has to come back as deck 0.
        road.Click("Choose#1");
        road.Shot("multi.png");
        road.Click("StartButton");
        Assert.Equal([new(NDT_NORMAL, 0)], chosen);
    }

    static void Borrow(Road road)
    {
        // The lender is made up here and known to no server. The borrowed code begins at 0, which
        // is not the lender's, so the 77 at the end can only come from the callback.
        var (lender, borrowed) = (new WarfareSupporterListData { deckData = new(), lastLoginDate = DateTime.UtcNow }, 0L);
        (lender.commonProfile.nickname, lender.commonProfile.friendCode, lender.commonProfile.level) = ("Odile", 77, 40);
        (lender.deckData.Ship, lender.deckData.List[0]) = (
            new() { UnitId = 21001, UnitLevel = 9 },
            new() { UnitId = 1004, UnitLevel = 30 }
        );
        Open(
            road,
            DeckViewerMode.WarfareBatch,
            NDT_NORMAL,
            new()
            {
                bUsableSupporter = true,
                lstSupporter = [lender],
                dOnSelectSupporter = code => borrowed = code,
            }
        );
        road.Click("Support");
        road.Click("Offers > Odile");
        road.Shot("support.png");
        road.Click("Borrow");
        Assert.Equal(77, borrowed);
    }

    static void EditWithoutSending(Road road)
    {
        var deck = road.User.m_ArmyData.GetDeckData(new(NDT_PVP_DEFENCE, 0))!;
        // Both lists are copies, because the viewer works on the deck itself: one holds the units
        // before the editing, the other those at the moment of confirmation.
        var (before, atConfirmation) = (deck.m_listDeckUnitUID.ToList(), new List<long>());
        Open(
            road,
            DeckViewerMode.AsyncPvpDefenseDeck,
            NDT_PVP_DEFENCE,
            new()
            {
                bUseAsyncDeckSetting = true,
                dOnDeckSideButtonConfirmForAsync = (_, _) => atConfirmation.AddRange(deck.m_listDeckUnitUID),
            }
        );
        road.Click("Clear");
        road.Click("Auto fill");
        // Even if the automatic choice were the old squad again, the exchange of two places is
        // meant to make the order differ.
        road.Drag("Place1", "Place6");
        road.Shot("async.png");
        road.Click("StartButton");
        // A 0 is an empty place, so the squad has to be complete when it is confirmed.
        Assert.DoesNotContain(0, atConfirmation);
        Assert.NotEqual(before, atConfirmation);
        ZVCUIDeckViewer.Instance!.Close();
        // Closing has to undo the editing. The deck is fetched again, in case the army holds
        // another object by now.
        Assert.Equal(before, road.User.m_ArmyData.GetDeckData(new(NDT_PVP_DEFENCE, 0))!.m_listDeckUnitUID);
    }

    static void FillLocalDeck(Road road)
    {
        // Two local decks with eight places each, under keys of their own; the viewer is then told
        // to show both.
        ZVCLocalDeckDataManager.LoadLocalDeckData("first", 0, 8);
        ZVCLocalDeckDataManager.LoadLocalDeckData("second", 1, 8);
        Open(road, DeckViewerMode.PrepareLocalDeck, NDT_TRIM, new() { ShowDeckIndexList = [0, 1] });
        road.Click("Auto fill");
        // The second button stands for deck index 1.
        road.Click("Decks > ZVCDeckListButton#2");
        road.Click("Auto fill");
        road.Find<DeckViewBriefing>()!.ShowTrim("The Belfry", 12, 9160);
        road.Shot("local.png");
        var units = ZVCLocalDeckDataManager.GetLocalUnitDeckData(0).Concat(ZVCLocalDeckDataManager.GetLocalUnitDeckData(1));
        // Two full decks give 16 different units. One empty place, or one unit in both decks,
        // would make it 15.
        Assert.Equal(16, units.Distinct().Count(static uid => uid != 0));
    }

    static void FillRaidDeck(Road road)
    {
        Open(road, DeckViewerMode.GuildCoopBoss, NDT_RAID, new() { bSlot24Extend = true });
        road.Click("Auto fill");
        road.Shot("raid.png");
        // No 0 may be left, or the automatic choice has skipped a place.
        Assert.DoesNotContain(0, road.User.m_ArmyData.GetDeckData(new(NDT_RAID, 0))!.m_listDeckUnitUID);
    }

    static void SeeBans(Road road)
    {
        var army = road.User.m_ArmyData;
        Open(road, DeckViewerMode.PvPBattleFindTarget, NDT_PVP, new());
        road.Click("Auto fill");
        // The ban falls on a unit that the filled squad surely holds, the third one, so its level
        // has to be seen on the screen.
        var banned = army.GetUnitFromUID(army.GetDeckData(new(NDT_PVP, 0))!.m_listDeckUnitUID[2])!.m_UnitID;
        ZVCBanManager.GetBanData()[banned] = new() { m_UnitID = banned, m_BanLevel = 2 };
        // The score is set to the limit in the shared constants for the time of the check, and the
        // old one is kept for the end.
        var standing = road.User.m_PvpData;
        (var score, standing.Score) = (standing.Score, ZVMPvpCommonConst.Instance.PvpUnitBanExceptionScore);
        Open(road, DeckViewerMode.PvPBattleFindTarget, NDT_PVP, new() { SelectLeaderUnitOnOpen = true });
        road.Shot("pvp.png");
        road.Expect(ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_LEVEL", 2));
        // The same squad with the same ban, but in a mode where bans do not count: the level must
        // not be shown.
        Open(road, DeckViewerMode.PrepareBattle, NDT_PVP, new());
        road.ExpectNo(ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_LEVEL", 2));
        ZVCUIDeckViewer.Instance!.Close();
        // The record is the user's own, so the score is put back after the viewer has closed.
        standing.Score = score;
    }

    static void Open(Road road, DeckViewerMode mode, ZVM_DECK_TYPE type, DeckViewerOption options)
    {
        // Null when no viewer is open, and then there is nothing to close.
        ZVCUIDeckViewer.OpenedInstance?.Close();
        // A copy is opened, so the caller can use the same options twice. Mode and deck index
        // given in them are overruled by the arguments.
        ZVCUIDeckViewer.Instance!.Open(
            options with
            {
                MenuName = "Squads",
                eDeckviewerMode = mode,
                DeckIndex = new(type, 0),
                bEnableDefaultBackground = true,
            }
        );
        road.Settle();
    }
}
