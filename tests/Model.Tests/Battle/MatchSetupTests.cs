/*
 * Checks what setting up a match prepares before anyone moves: body numbers, the deck and the
 * units that may be summoned later. Tests share one BattleField and follow its order: unit files
 * and stat changes first, then Begin, which builds the team data from them, and only then Play,
 * Deploy and Run. Each soldier card is known by its unit number, starting at 11, while bodies are
 * numbered separately from 1. Several tests therefore compare the data right after Begin, and
 * others go on to see the same data used in battle.
 */
namespace Veltrane.Model.Tests;

public sealed class MatchSetupTests : IDisposable
{
    const string Run = "m_StateName='USN_RUN', m_ZVM_UNIT_STATE_TYPE='NUST_MOVE', m_AnimName='SECOND', m_bAnimLoop=true, m_bRun=true";

    readonly BattleField lane = new("", "m_BossUnitStrID='SHIP'");

    public void Dispose() => lane.Dispose();

    ZVMGameTeamData TeamA => lane.Game.GetGameData()!.m_ZVMGameTeamDataA;

    [Fact]
    public void Every_body_has_a_number_of_its_own()
    {
        // Set before Begin, which hands out numbers per body and not per card: two soldiers with
        // three bodies each take 2 to 7, between the own ship at 1 and the assist wolf at 8.
        ZVMUnitManager.GetUnitStatTemplet(BattleField.Soldier)!.m_RespawnCount = 3;
        lane.Begin(
            soldiers: 2,
            change: data => data.m_ZVMGameTeamDataA.m_listAssistUnitData.Add(new() { m_UnitID = BattleField.Wolf, m_UnitUID = 21 })
        );
        Assert.Equal([1], TeamA.m_MainShip!.m_listGameUnitUID);
        Assert.Equal([2, 3, 4, 5, 6, 7], TeamA.m_listUnitData.SelectMany(unit => unit.m_listGameUnitUID));
        Assert.Equal([8], TeamA.m_listAssistUnitData[0].m_listGameUnitUID);
        Assert.Equal([9], lane.Game.GetGameData()!.m_ZVMGameTeamDataB.m_MainShip!.m_listGameUnitUID);
        // One card carries three ranges here, matching its three bodies.
        Assert.Equal([100f, 100, 100], TeamA.m_listUnitData[0].m_listNearTargetRange);
        // Once setup is over, asking for another number throws, so anything that may appear later
        // needs its number during Begin.
        Assert.Throws<InvalidOperationException>(lane.Game.CreateGameUnitUID);
    }

    /// <summary>
    /// Four slots are filled first, then the next card, then the waiting line. Three soldiers leave
    /// the fourth slot and the next card at 0; eight give 11 to 14 in the slots, 15 as next and 16
    /// to 18 in line.
    /// </summary>
    [Theory]
    [InlineData(3, "11 12 13 0", 0, "")]
    [InlineData(8, "11 12 13 14", 15, "16 17 18")]
    public void Cards_fill_the_slots_first(int soldiers, string slots, long next, string line)
    {
        lane.Begin(soldiers);
        Assert.Equal((slots, next, line), Read());

        // The leader is chosen after the first deal, so the deck is emptied and dealt again; the
        // leader must then come up in the first slot.
        TeamA.m_LeaderUnitUID = 13;
        TeamA.m_DeckData.Init();
        lane.Game.GetGameData()!.ShuffleDeck(TeamA);
        var (shuffled, shuffledNext, shuffledLine) = Read();
        Assert.StartsWith("13 ", shuffled);
        // The order behind the leader is random, so the cards are sorted before comparing. Zeros
        // stand for empty places and are dropped; what remains shows that no card was lost or
        // dealt twice.
        Assert.Equal(
            Enumerable.Range(11, soldiers).Select(uid => (long)uid),
            $"{shuffled} {shuffledNext} {shuffledLine}"
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(long.Parse)
                .Where(uid => uid > 0)
                .Order()
        );

        // What travels is masked, with its seed.
        var copy = TeamA.m_DeckData.DeepCopy();
        // The raw list holds the unit number plus the seed, and the getter takes the seed off
        // again.
        Assert.Equal(13 + copy.m_DataEncryptSeed, copy.m_listUnitDeck[0]);
        Assert.Equal(13, copy.GetListUnitDeck(0));

        (string Slots, long Next, string Line) Read()
        {
            var deck = TeamA.m_DeckData;
            return (
                string.Join(' ', Enumerable.Range(0, deck.GetListUnitDeckCount()).Select(deck.GetListUnitDeck)),
                deck.GetNextDeck(),
                string.Join(' ', Enumerable.Range(0, deck.GetListUnitDeckUsedCount()).Select(deck.GetListUnitDeckUsed))
            );
        }
    }

    /// <summary>
    /// Skins are looked up by the summoner's skin: 1001 has its own entry and gives 600, while 7
    /// has none and falls back to key 0, giving 500. Level 30 is inherited through either master
    /// column; without them the summon stays at level 1.
    /// </summary>
    [Theory]
    [InlineData("", 7, 30, "1 skin 0")]
    [InlineData("m_bUseMasterLevel=true, m_dicSummonedUnitSkin={ {0,500}, {1001,600} }", 1001, 30, "30 skin 600")]
    [InlineData("m_bUseMasterData=true, m_dicSummonedUnitSkin={ {0,500}, {1001,600} }", 7, 30, "30 skin 500")]
    public void Summons_are_ready_before_the_battle(string columns, int skin, int level, string expected)
    {
        // Written out as false where a case doesn't name it, so the expected level doesn't depend
        // on the column's default.
        columns = columns.Contains("m_bUseMasterLevel") ? columns : "m_bUseMasterLevel=false, " + columns;
        SetFile("SOLDIER", $"{{ {Run}, m_listZVMEventRespawn={{ {{m_UnitStrID='WOLF', m_MaxCount=2, m_fEventTime=0.5, {columns}}} }} }}");
        lane.Begin(change: data =>
            (data.m_ZVMGameTeamDataA.m_listUnitData[0].m_SkinID, data.m_ZVMGameTeamDataA.m_listUnitData[0].m_UnitLevel) = (skin, level)
        );
        var summon = Assert.Single(TeamA.m_listDynamicRespawnUnitData);
        Assert.Equal(expected, $"{summon.m_ZVMUnitData.m_UnitLevel} skin {summon.m_ZVMUnitData.m_SkinID}");
        // Two bodies are numbered for m_MaxCount=2, and the master is body 2, the soldier's,
        // because the ship has taken 1.
        Assert.Equal(
            (2, (short)2, true),
            (summon.m_ZVMUnitData.m_listGameUnitUID.Count, summon.m_MasterGameUnitUID, summon.m_bLoadedServer)
        );

        lane.Play();
        lane.Deploy(11);
        lane.Run(5);
        Assert.Equal(2, lane.Game.m_listZVMUnit.Count(unit => unit.m_UnitData!.m_UnitID == BattleField.Wolf));
    }

    [Fact]
    public void A_unit_that_summons_its_own_kind_does_not_do_so_for_ever()
    {
        SetFile("SOLDIER", $"{{ {Run}, m_listZVMEventRespawn={{ {{m_UnitStrID='SOLDIER', m_fEventTime=0.5}} }} }}");
        lane.Begin();
        // Setup follows summons to prepare them, and a soldier calling a soldier would lead it
        // round without end; it has to stop after one entry.
        Assert.Single(TeamA.m_listDynamicRespawnUnitData);
    }

    [Fact]
    public void A_unit_can_change_back_and_forth()
    {
        SetFile("SOLDIER", Change("WOLF"));
        SetFile("WOLF", Change("SOLDIER"));
        lane.Begin();
        lane.Play();
        lane.Deploy(11);
        var forms = new List<int>();
        // The condition returns false on purpose: it serves as an observer during the run, which
        // therefore lasts the full ten seconds.
        lane.RunUntil(
            () =>
            {
                // SingleOrDefault throws if two non-boss units are present, so this also checks
                // that the old and new forms never overlap. A moment with neither yields 0 and is
                // not recorded.
                var form = lane.Game.m_listZVMUnit.SingleOrDefault(unit => !unit.IsBoss())?.m_UnitData!.m_UnitID ?? 0;
                if (form != 0 && form != forms.LastOrDefault())
                {
                    forms.Add(form);
                }

                return false;
            },
            seconds: 10
        );
        Assert.Equal([BattleField.Soldier, BattleField.Wolf, BattleField.Soldier, BattleField.Wolf], forms.Take(4));
        Assert.Single(TeamA.m_listDynamicRespawnUnitData);

        static string Change(string into) => $"{{ {Run}, m_ZVMEventUnitChange={{ m_UnitStrID='{into}', m_fEventTime=0.5 }} }}";
    }

    [Fact]
    public void Bodies_that_fall_together_are_all_dead()
    {
        ZVMUnitManager.GetUnitStatTemplet(BattleField.Soldier)!.m_RespawnCount = 2;
        lane.Begin();
        lane.Play();
        lane.Deploy(11);
        lane.Run(3);
        var soldier = TeamA.m_listUnitData[0];
        soldier.SetDungeonRespawnUnitTemplet(new() { m_EventRespawnUnitTag = "GUARD" });
        // Two bodies stand on the field, but the live count is 1 because it goes by card.
        Assert.Equal((1, false), (lane.Game.GetLiveUnitCountTeamA(), lane.Game.IsGameUnitAllDie(11)));

        lane.Game.AllKill(ZVM_TEAM_TYPE.NTT_A1);
        lane.Run(0.25f);
        // A quarter of a second after the kill the bodies are still falling, which has an error
        // code of its own; only later do they count as dead.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RE_RESPAWN_UNIT_DYING, lane.Game.IsGameUnitAllInBattle(11));
        lane.Run(3);
        Assert.Equal((0, true), (lane.Game.GetLiveUnitCountTeamA(), lane.Game.IsGameUnitAllDie(11)));
        // The tag is counted twice over: 2 for the bodies and 1 for the card.
        Assert.Equal((2, 1), (lane.Game.GetDieUnitRespawnTag("GUARD"), lane.Game.GetDieDeckRespawnTag("GUARD")));
        Assert.True(lane.Find(BattleField.Ship)!.IsPlaying);
    }

    void SetFile(string name, string states) =>
        lane.Tables[name] = $"ZVMUnitTemplet = {{ BASE_UNIT_STR_ID='BASE', m_dicZVMUnitState={{ {states} }} }}";
}
