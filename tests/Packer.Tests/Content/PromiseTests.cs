/*
 * Lets two units meet in a small battle to measure what the tables promise: the bonus of a ship's
 * passive skill, and whether a unit can hit a target on the ground or in the air. Both tests start
 * a duel, which deploys one unit for each side and waits until they have landed. They then read a
 * stat of the first unit, or wait to see whether the second loses health.
 */
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>What the game promises of ships and people, and only a battle can tell: a row that nothing reads looks as good as any other.</summary>
public sealed class PromiseTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Theory]
    [InlineData("LANTERN", ZVM_STAT_TYPE.NST_ATK)]
    [InlineData("SWIFT", ZVM_STAT_TYPE.NST_HIT)]
    [InlineData("VEIL", ZVM_STAT_TYPE.NST_HP)]
    [InlineData("ANVIL", ZVM_STAT_TYPE.NST_DEF)]
    public void A_ships_passive_skill_helps_the_squad_from_her_third_form_on(string ship, ZVM_STAT_TYPE stat)
    {
        var promised = ZVMShipSkillManager.GetShipSkillTempletByStrID($"SHIP_SKILL_SHIP_{ship}_2")!.m_lstSkillStatData[0];

        // The two duels differ in the ship's form alone, so the quotient of the stats is the
        // skill's share. With a rate of 0.1 it must be 1.1, give or take 0.005.
        var (before, after) = (Duel.Begin("MAREN", "ILSE", $"SHIP_{ship}_2"), Duel.Begin("MAREN", "ILSE", $"SHIP_{ship}_3"));

        Assert.Equal(stat, promised.m_ZVM_STAT_TYPE);
        Assert.Equal(1 + promised.m_fStatRate, after.StatOfFirst(stat) / before.StatOfFirst(stat), 0.005f);
        Assert.Empty(tables.Errors);
    }

    /// <summary>The mark in a unit's file, which also says whom it looks for.</summary>
    [Theory]
    [InlineData("ILSE", false)]
    [InlineData("KITE", true)]
    public void Everybody_hits_what_his_mark_says_and_nothing_else(string target, bool flies)
    {
        // Keeps the names whose result differs from their mark. A mark that ends in _AIR must hit
        // KITE and miss ILSE. One with _LAND anywhere in it must miss KITE, while _AIR forbids the
        // ground just at the end of a mark.
        var wrong = ZVMUnitTempletBase
            .Values.Where(static unit => unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL && !unit.IsTrophy())
            .Select(static unit => (Name: unit.m_UnitStrID["ZVM_UNIT_".Length..], Mark: $"{unit.m_ZVM_FIND_TARGET_TYPE_Desc}"))
            .Where(unit =>
                Duel.Begin(unit.Name, target).DoesFirstHit()
                != (flies ? !unit.Mark.Contains("_LAND", StringComparison.Ordinal) : !unit.Mark.EndsWith("_AIR", StringComparison.Ordinal))
            )
            .Select(static unit => unit.Name);
        Assert.Empty(wrong);
        Assert.Empty(tables.Errors);
    }

    /// <summary>Two in the middle of the street, and one of them does nothing.</summary>
    sealed class Duel : SquadBattle
    {
        const float Landing = 1.5f;

        /// <summary>Longer than anybody's way to the other and the wait for his first blow.</summary>
        const float Patience = 7;

        /// <summary>
        /// Both are set in Begin before its first Wait, which already uses them.
        /// </summary>
        ZVMUnit first = null!;
        ZVMUnit second = null!;

        public static Duel Begin(string first, string second, string ship = "SHIP_LANTERN_1")
        {
            var battle = new Duel();
            battle.Begin(new Squad(ship, 50, 0, first), new Squad("SHIP_LANTERN_1", 50, 0, second), null, seed: 1);
            // Without automatic respawn nobody joins the two who are deployed by hand.
            battle.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
            battle.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_bAutoRespawn = false;
            battle.AwaitPlay();
            battle.first = battle.Deploy(battle.m_ZVMGameData!.m_ZVMGameTeamDataA, 0, -150);
            battle.second = battle.Deploy(battle.m_ZVMGameData.m_ZVMGameTeamDataB, 0, 50);
            battle.Wait(Landing);
            return battle;
        }

        public float StatOfFirst(ZVM_STAT_TYPE stat) => first.m_UnitFrameData.m_StatData.GetStatFinal(stat);

        /// <summary>With ordinary blows.</summary>
        public bool DoesFirstHit()
        {
            // Full health is the mark against which Wait notices the first blow, so it has to be
            // restored before.
            second.SetHPRate(1);
            return Wait(Patience);
        }

        /// <summary>Whether the second is hurt meanwhile.</summary>
        bool Wait(float seconds)
        {
            for (var end = PlayTime + seconds; PlayTime < end; )
            {
                foreach (
                    var state in first.m_UnitTemplet!.m_dicZVMUnitState.Values.Where(static one =>
                        one.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_SKILL
                    )
                )
                {
                    // Set anew in each frame, the cool time never runs out, which leaves the first
                    // unit its ordinary attacks.
                    first.SetStateCoolTime(state, Patience);
                }

                // One second of stun and immortality, renewed in each frame, keeps the second unit
                // idle and alive until it is hit.
                second.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, 1, applierUnit: null, bForceOverwrite: false, bServerOnly: false);
                second.ApplyStatusTime(
                    ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL,
                    1,
                    applierUnit: null,
                    bForceOverwrite: false,
                    bServerOnly: false
                );
                Step();
                // The wait for the landing runs its full time; just the longer one may end early
                // with a hit.
                if (seconds == Patience && second.GetHPRate() < 1)
                {
                    return true;
                }
            }

            return false;
        }
    }
}
