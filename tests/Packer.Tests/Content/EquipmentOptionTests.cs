/*
 * Checks that the stats on equipment have an effect in battle. Options gathers from the tables one
 * strong example of each stat that equipment can give, and claims holds for each stat a measure
 * that should grow with it. The main test runs that measure with the option and without it, and
 * lists the stats that gain nothing. OptionDuel fights the duels; Strikes and Withstands fix its
 * wearer and leave the enemy open.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Packer.Tests;

public sealed class EquipmentOptionTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    /// <summary>What each option says, as something that grows with it.</summary>
    static readonly Dictionary<ZVM_STAT_TYPE, Func<EQUIP_ITEM_STAT?, float>> claims = new()
    {
        [NST_ATK] = Strikes("HUSK"),
        [NST_CRITICAL] = Strikes("HUSK"),
        [NST_CRITICAL_DAMAGE_RATE] = Strikes("HUSK"),
        [NST_SKILL_DAMAGE_RATE] = Strikes("HUSK"),
        [NST_HYPER_SKILL_DAMAGE_RATE] = Strikes("HUSK"),
        [NST_MOVE_TYPE_LAND_DAMAGE_RATE] = Strikes("HUSK"),
        [NST_DEF_PENETRATE_RATE] = Strikes("GUTTER_WALL"),
        [NST_ATTACK_SPEED_RATE] = static option => OptionDuel.Dealt("SUNA", "HUSK", option),
        [NST_SKILL_COOL_TIME_REDUCE_RATE] = static option => OptionDuel.Dealt("SUNA", "HUSK", option),
        [NST_HIT] = static option => OptionDuel.Dealt("TOBIN", "CROW", option),
        [NST_MOVE_TYPE_AIR_DAMAGE_RATE] = static option => OptionDuel.Dealt("TOBIN", "CROW", option),
        [NST_HEAL_RATE] = static option => OptionDuel.Dealt("ILSE", "HUSK", option, "BRAM"),
        [NST_HP] = Withstands("HUSK"),
        [NST_DEF] = Withstands("HUSK"),
        [NST_DAMAGE_REDUCE_RATE] = Withstands("HUSK"),
        [NST_SHORT_RANGE_DAMAGE_REDUCE_RATE] = Withstands("HUSK"),
        [NST_CRITICAL_DAMAGE_RESIST_RATE] = Withstands("HUSK"),
        [NST_UNIT_TYPE_CORRUPTED_DAMAGE_REDUCE_RATE] = Withstands("HUSK"),
        [NST_UNIT_TYPE_REPLACER_DAMAGE_REDUCE_RATE] = Withstands("COLLECTOR"),
        [NST_EVADE] = static option => -OptionDuel.Suffered("INES", "HUSK", option),
        [NST_CC_RESIST_RATE] = static option => -OptionDuel.Stunned("MAREN", option),
        [NST_MOVE_SPEED_RATE] = static option => OptionDuel.Run("BRAM", option),
    };

    /// <summary>The most of each stat that a piece, its set or its hidden option can give.</summary>
    static IEnumerable<EQUIP_ITEM_STAT> Options
    {
        get
        {
            var pieces = ZVMTempletContainer<ZVMEquipTemplet>.Values;
            var rolled = pieces.SelectMany(static piece => piece.StatGroups).SelectMany(static group => group?.Values ?? []);
            var hidden = pieces.SelectMany(static piece => piece.PotentialOptionGroupTemplet?.OptionList ?? []);
            var sets = ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Values;
            // Four sources are joined: base values, rolled stats at full precision, hidden options
            // with all sockets at their maximum, and both stats of a set. Unused ones have neither
            // value nor factor and fall out before the grouping. Within a stat the flat stat_value
            // alone decides; among equals MaxBy keeps the first.
            return pieces
                .Select(static piece => Option(piece.m_StatType, piece.m_StatData.m_fBaseValue, 0))
                .Concat(rolled.Select(static stat => stat.GenerateSubStat(ZVMEquipTuningManager.MAX_PRECISION)))
                .Concat(
                    hidden.Select(static one =>
                        Option(one.StatType, Sum(one, static s => s.maxStatValue), Sum(one, static s => s.maxStatFactor))
                    )
                )
                .Concat(sets.Select(static set => Option(set.m_StatType_1, set.m_StatValue_1, set.m_StatRate_1)))
                .Concat(sets.Select(static set => Option(set.m_StatType_2, set.m_StatValue_2, set.m_StatRate_2)))
                .Where(static option => option.stat_value + option.stat_factor > 0)
                .GroupBy(static option => option.type)
                .Select(static alike => alike.MaxBy(static option => option.stat_value)!);
        }
    }

    [Fact]
    public void Every_option_that_equipment_can_have_does_in_a_battle_what_it_says()
    {
        // Null stands for the same duel without the option. The measure must be strictly greater
        // with it, so no difference counts as a failure. A stat that equipment gives but claims
        // lacks ends the test with a KeyNotFoundException: a new stat needs its measure there.
        Assert.Empty(
            Options.Where(static option => !(claims[option.type](option) > claims[option.type](null))).Select(static option => option.type)
        );
        Assert.Empty(tables.Errors);
    }

    /// <summary>A blow only misses whoever evades at least as well as the other aims, so monsters without enough evasion make every aim worthless.</summary>
    [Theory]
    [InlineData("TOBIN", "CROW", 0, 0.15f)] // Swift's passive skill
    [InlineData("TOBIN", "MOTH", 72, 0)] // a Soldier's accessory
    [InlineData("LUCAN", "STOWAWAY", 0, 0.1f)] // a set of the Lookout
    public void Better_aim_pays_against_nimble_monsters(string wearer, string monster, float value, float factor) =>
        Assert.True(OptionDuel.Dealt(wearer, monster, Option(NST_HIT, value, factor)) > 1.05f * OptionDuel.Dealt(wearer, monster, null));

    /// <summary>
    /// Returns a function and fights nothing yet, so claims can be built before the tables are
    /// loaded.
    /// </summary>
    static Func<EQUIP_ITEM_STAT?, float> Strikes(string enemy) => option => OptionDuel.Dealt("MAREN", enemy, option);

    /// <summary>
    /// Negated, because less damage suffered is the better result: -80 is greater than -100.
    /// </summary>
    static Func<EQUIP_ITEM_STAT?, float> Withstands(string enemy) => option => -OptionDuel.Suffered("MAREN", enemy, option);

    /// <summary>
    /// Empty sockets are skipped by OfType. An option without any sums up to 0.
    /// </summary>
    static float Sum(ZVMPotentialOptionTemplet option, Func<ZVMPotentialSocketTemplet, float> of) =>
        option.sockets.OfType<ZVMPotentialSocketTemplet>().Sum(of);

    static EQUIP_ITEM_STAT Option(ZVM_STAT_TYPE type, float value, float factor) =>
        new()
        {
            type = type,
            stat_value = value,
            stat_factor = factor,
        };
}
