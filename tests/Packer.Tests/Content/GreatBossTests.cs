/*
 * Checks that a boss's charged blow can be broken off, by damage or by a ship's skill, and what
 * follows if nobody does it. BossBattle writes down the states a boss goes through, while
 * ShipBattle leads one battle to the end of the charge and returns the state that comes next.
 * USN_OPEN directly after the charge means that the blow was broken off. Both step a SquadBattle
 * tick by tick on the tables that the fixture has loaded, and most tests end by asking that these
 * battles logged no error.
 */
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class GreatBossTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    /// <summary>
    /// The tests build a ship's ID from the name and the number of a form, as in SHIP_SWIFT_1.
    /// </summary>
    static readonly string[] Ships = ["LANTERN", "SWIFT", "VEIL", "ANVIL"];

    /// <summary>The highest of each of a ship's forms but the last.</summary>
    static readonly int[] ShipLevels = [20, 40, 60, 75, 90];

    [Theory]
    [InlineData("DROWNED_DIVER")]
    [InlineData("NIGHT_CRANE")]
    [InlineData("FIGUREHEAD")]
    [InlineData("LAMP_WHALE")]
    [InlineData("CHANDELIER")]
    public void A_heavy_blow_can_be_broken_off_and_either_way_the_boss_lies_open(string boss)
    {
        // Left alone, the boss strikes before it lies open; hurt during the charge, it skips
        // USN_STRIKE.
        Assert.Equal(["USN_SKILL1", "USN_STRIKE", "USN_OPEN"], new BossBattle().Watch(boss, isHurt: false));
        Assert.Equal(["USN_SKILL1", "USN_OPEN"], new BossBattle().Watch(boss, isHurt: true));
        Assert.Empty(tables.Errors);
    }

    /// <summary>As the battle asks: two seconds after the warning, with nobody else on the street.</summary>
    /// <param name="dungeon">Where one meets the boss first.</param>
    /// <param name="level">Of the ship that one has by then, if one has spent little on her.</param>
    [Theory]
    [InlineData("TOLL_BRIDGE", 1)]
    [InlineData("TOWN_HALL", 5)]
    [InlineData("DARK_LIGHTHOUSE", 10)]
    [InlineData("UNLIT_DUEL", 20)]
    [InlineData("BOSS_DROWNED_DIVER", 13)]
    [InlineData("BOSS_NIGHT_CRANE", 16)]
    [InlineData("BOSS_FIGUREHEAD", 20)]
    [InlineData("BOSS_LAMP_WHALE", 23)]
    [InlineData("BOSS_CHANDELIER", 26)]
    public void Any_ships_skill_alone_breaks_off_a_great_blow(string dungeon, int level)
    {
        // Four ships with three seeds make twelve battles for each dungeon. A ship is listed for
        // each battle in which she fails, and a battle that finishes before the blow is decided
        // returns null and counts as a failure too.
        var held =
            from ship in Ships
            from seed in Enumerable.Range(1, 3)
            where new ShipBattle("ZVM_DUNGEON_" + dungeon).Answer(seed, $"SHIP_{ship}_1", level) != "USN_OPEN"
            select ship;
        Assert.Empty(held);
        Assert.Empty(tables.Errors);
    }

    /// <summary>In every battle, with a ship as high as the boss.</summary>
    [Fact]
    public void Whoever_can_be_broken_off_by_a_ship_asks_for_her_skill_and_nobody_else()
    {
        // A blow asks for the ship's skill if its state shows one of these texts.
        string[] asking = ["SI_BATTLE_GREAT_BLOW", "SI_BATTLE_MAYOR_CALLS"];
        // Dungeons without a boss, or whose boss has no state that IsGreatBlow accepts, drop out
        // here.
        var battles =
            from row in ZVMTempletContainer<ZVMDungeonTempletBase>.Values
            let name = ZVMDungeonManager.GetDungeonTemplet(row.m_DungeonID)?.m_BossUnitStrID
            let blow = ZVMUnitManager.GetUnitTemplet(name ?? "")?.m_dicZVMUnitState.Values.FirstOrDefault(ShipBattle.IsGreatBlow)
            where blow is not null
            select (row, blow);
        // The form is one more than the number of limits below the dungeon's level: level 40 is
        // above 20 alone and gives form 2, level 41 gives form 3. The where clause reads as (end
        // == "USN_OPEN") != asks, so it catches both mistakes: a blow broken off that didn't ask
        // for it, and one that asked and still came.
        var wrong =
            from battle in battles
            let form = 1 + ShipLevels.Count(highest => highest < battle.row.m_DungeonLevel)
            from ship in Ships
            let end = new ShipBattle(battle.row.m_DungeonStrID).Answer(seed: 1, $"SHIP_{ship}_{form}", battle.row.m_DungeonLevel)
            where end == "USN_OPEN" != battle.blow.m_listZVMEventText.Exists(text => asking.Contains(text.m_Text))
            select $"{battle.row.m_DungeonStrID} {ship}: {end}";
        Assert.Empty(wrong);
        Assert.Empty(tables.Errors);
    }

    [Theory]
    [InlineData("TOLL_BRIDGE", "USN_STRIKE")]
    [InlineData("DARK_LIGHTHOUSE", "USN_STRIKE")]
    [InlineData("UNLIT_DUEL", "USN_STRIKE")]
    [InlineData("FIRST_TRAM", "USN_VOTERS")]
    public void In_the_story_a_great_blow_that_nobody_answers_comes(string dungeon, string blow)
    {
        // Without a ship's name no skill is used and the boss isn't forced, so the blow has to
        // come in the course of the battle itself.
        Assert.Equal(blow, new ShipBattle("ZVM_DUNGEON_" + dungeon).Answer(seed: 1));
        Assert.Empty(tables.Errors);
    }

    sealed class ShipBattle(string dungeon) : SquadBattle
    {
        /// <summary>
        /// Counted in PlayTime from the first tick of the charge: a warning at 6 seconds is
        /// answered from 8.2 on.
        /// </summary>
        const float Late = 2 * 1.1f;

        /// <summary>Nobody waits for his first call where it is to be answered.</summary>
        const float Calls = 5;

        /// <summary>
        /// A charge alone is not enough: the state also needs a rate of damage that cancels it.
        /// </summary>
        public static bool IsGreatBlow(ZVMUnitState state) => state.m_DangerCharge.m_fCancelDamageRate > 0;

        /// <summary>What becomes of the blow.</summary>
        /// <param name="name">The ship that strikes while he winds up. Null: none does.</param>
        public string? Answer(int seed, string? name = null, int level = 1)
        {
            // Without a name the beginner's own ship stands there, and isAnswered starts as true,
            // which keeps her skill unused.
            var squad = name is null ? Squad.Beginner : Squad.Beginner with { Ship = name, ShipLevel = level };
            Begin(squad, enemy: null, dungeon, seed);
            // Units of the player's side would hurt the boss as well, and the result would no
            // longer be the ship's alone.
            m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
            var (warned, isAnswered) = (0f, name is null);
            while (State < ZVM_GAME_STATE.NGS_FINISH)
            {
                Step();
                // Nobody stands before the ship, and she has to last until he winds up.
                var ship = GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1)!;
                ship.m_UnitSyncData.SetHP(ship.GetMaxHP());
                var boss = GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)!;
                // The boss is pushed into its blow after five seconds, and again in each tick
                // until the charge has been seen.
                if (name is not null && warned == 0 && PlayTime > Calls)
                {
                    boss.StateChange(boss.m_UnitTemplet!.m_dicZVMUnitState.Values.First(IsGreatBlow).m_StateName);
                }

                // Before the warning this means that he isn't winding up yet. After it, the charge
                // is over, and the state he is in now is the answer.
                if (boss.GetUnitStateNow() is not { m_DangerCharge.m_fChargeTime: > 0 })
                {
                    if (warned > 0)
                    {
                        return boss.GetUnitStateNow()?.m_StateName;
                    }

                    continue;
                }

                // Keeps the time of the first charging tick; later ticks leave it as it is.
                warned = warned > 0 ? warned : PlayTime;
                if (PlayTime >= warned + Late && !isAnswered)
                {
                    // Aimed at where the boss stands now. If UseShipSkill returns false, the next
                    // tick tries again for as long as the charge lasts.
                    isAnswered = ship.UseShipSkill(ship.m_listShipSkillTemplet[0].m_ShipSkillID, boss.m_UnitSyncData.m_PosX);
                }
            }

            return null;
        }
    }

    sealed class BossBattle : SquadBattle
    {
        /// <summary>Its states from the first warning until it lies open, under a squad that hardly scratches it.</summary>
        public List<string> Watch(string name, bool isHurt)
        {
            Begin(Squad.Beginner, enemy: null, "ZVM_DUNGEON_BOSS_" + name, seed: 1);
            List<string> states = [];
            // Ends at the first USN_OPEN, or with the battle; in that case the list lacks USN_OPEN
            // and the comparison in the test fails.
            while (State < ZVM_GAME_STATE.NGS_FINISH && states is not [.., "USN_OPEN"])
            {
                Step();
                var boss = GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)!;
                var state = boss.GetUnitStateNow()!.m_StateName;
                // A state lasts for many ticks, so it is noted when it differs from the last one
                // noted. Other states are left out, even between two of these.
                if (state is not ("USN_SKILL1" or "USN_STRIKE" or "USN_OPEN") || state == states.LastOrDefault())
                {
                    continue;
                }

                states.Add(state);
                if (isHurt && state == "USN_SKILL1")
                {
                    // Dealt once, in the tick that first shows the charge: 15 percent of the
                    // boss's full HP, in the name of the A side.
                    boss.AddDamage(false, boss.GetMaxHP(0.15f), ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL, 0, ZVM_TEAM_TYPE.NTT_A1);
                }
            }

            return states;
        }
    }
}
