/*
 * Checks how a unit's stats are built from its table row, level, limit breaks, contract, operator,
 * skills, equipment, ship and PvP rules. The constructor writes round numbers into the rows that
 * SmallWorld provides, and the tests work out the results from them. Some tests call MakeFinalStat
 * or GetMaxStat for the whole way; the others fill the shared stats object with MakeBaseStat and,
 * for bonuses, MakeBaseBonusFactor after it. Skills and equipment sets lie in static tables, which
 * Dispose drops.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model.Tests;

/// <summary>Each expected number is worked out by hand: the server computes them too.</summary>
public sealed class UnitStatTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMOperator commander = new() { id = SmallWorld.Operator, level = 5 };

    /// <summary>
    /// Soldier and ship get equal rows, so a difference between them comes from the rules for their
    /// kind and not from their numbers.
    /// </summary>
    public UnitStatTests()
    {
        foreach (var id in new[] { SmallWorld.Soldier, SmallWorld.Ship })
        {
            Row(id).SetStatBase(NST_HP, 1000);
            Row(id).SetStatPerLevel(NST_HP, 50);
            Row(id).SetStatMaxPerLevel(NST_HP, 10);
            Row(id).SetStatBase(NST_ATK, 200);
            Row(id).SetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE, 0.1f);
        }

        // 500 + 4 * 100 hundredths of a percent: nine percent.
        Row(SmallWorld.Operator).SetStatBase(NST_HP, 500);
        Row(SmallWorld.Operator).SetStatPerLevel(NST_HP, 100);
    }

    public void Dispose()
    {
        ZVMUnitSkillManager.Drop();
        ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Drop();
        tables.Dispose();
    }

    /// <summary>
    /// Level 11 has grown ten times: 1000 + 10 * 50 = 1500. Two limit breaks give a soldier 20
    /// percent, but eight give 40 and not 80, and five give a ship only 10. Operator, limit breaks
    /// and contract multiply one after another.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, 1, 0, 0, false, 1000)]
    [InlineData(SmallWorld.Soldier, 11, 0, 0, false, 1500)]
    [InlineData(SmallWorld.Soldier, 11, 2, 0, false, 1500 * 1.2)]
    [InlineData(SmallWorld.Soldier, 11, 8, 0, false, 1500 * 1.4)]
    [InlineData(SmallWorld.Soldier, 11, 2, 10000, true, 1500 * 1.09 * 1.2 * 1.02)]
    [InlineData(SmallWorld.Ship, 11, 5, 0, false, 1500 * 1.1)]
    public void A_main_stat_grows_with_level_limit_breaks_contract_and_operator(
        int unitID,
        int level,
        short limitBreak,
        int loyalty,
        bool hasOperator,
        double expected
    )
    {
        var unit = new ZVMUnitData
        {
            m_UnitID = unitID,
            m_UnitLevel = level,
            m_LimitBreakLevel = limitBreak,
            loyalty = loyalty,
        };
        var stats = ZVMUnitStatManager.MakeFinalStat(unit, null, hasOperator ? commander : null);
        Assert.Equal(expected, stats.GetStatFinal(NST_HP), 0.01);
        // The cooldown stays at its base in each case, as level, limit breaks, contract and
        // operator do not raise it.
        Assert.Equal(0.1f, stats.GetStatFinal(NST_SKILL_COOL_TIME_REDUCE_RATE));
        // The most a stat can reach adds 10 for each level gained, the value per level set above,
        // so 100 at level 11. Only the contract raises this part, to 102; limit breaks and the
        // operator do not. The whole number division makes the loyalty either 0 or 1.
        Assert.Equal(
            expected + 100 * (level - 1) * 0.1 * (1 + loyalty / 10000 * 0.02),
            ZVMUnitStatManager.GetMaxStat(NST_HP, unit, null, hasOperator ? commander : null),
            0.01
        );
    }

    [Fact]
    public void Skills_equipment_sets_and_the_ship_add_to_a_unit()
    {
        AddSkill(1, "S_PASSIVE", new(NST_ATK, 5, 0.1f));
        // Needs a limit break that the unit does not have, so its 1000 must not show up in the
        // sums.
        AddSkill(2, "S_SPECIAL", new(NST_ATK, 1000, 1), requiredUpgrade: 1);
        // One piece completes this set, so weapon and ring each bring its 10.
        SmallWorld.Add(
            new ZVMItemEquipSetOptionTemplet
            {
                m_EquipSetID = 3,
                m_EquipSetPart = 1,
                m_StatType_1 = NST_ATK,
                m_StatValue_1 = 10,
            }
        );
        // The 1.5 raises the main stat of a weapon imprinted for this very unit. It is set to 1
        // again before the asserts, so that a failing one does not leave the changed constant to
        // other tests.
        ZVMCommonConst.ImprintMainOptEffectWeapon = new(1.5f, 2);
        var unit = new ZVMUnitData { m_UnitID = SmallWorld.Soldier };
        // Besides the two pieces there is an empty slot, 0, and an item 99 that the dictionary
        // below does not hold; both must be passed over.
        unit.InitEquipItemFromDb(1, 0, 2, 99);

        stats.MakeBaseStat(null, false, unit, Row(SmallWorld.Soldier), false, 0, null);
        // Null among the ship's modules is skipped, and the slot of 50 helps only counters, not
        // this soldier. The equipment rate halves what weapon, ring and sets give, but not skills
        // or the ship.
        stats.MakeBaseBonusFactor(
            unit,
            new Dictionary<long, ZVMEquipItemData> { [1] = Weapon(), [2] = Ring() },
            [null, new() { slots = [Slot(1), Slot(50, ZVM_UNIT_STYLE_TYPE.NUST_COUNTER)] }],
            new() { m_EquipStatRate = 0.5f }
        );
        ZVMCommonConst.ImprintMainOptEffectWeapon = new(1, 1);

        // Skill 5; half of: weapon (50 + 3 * 10) * 1.5, both pieces as a set of their own 10 each. Shares: skill 0.1, half of 0.05.
        Assert.Equal(5 + 60 + 10, stats.GetStatBonusBaseValue(NST_ATK), 0.001);
        Assert.Equal(0.125, stats.GetStatBonusBaseFactor(NST_ATK), 0.00001);
        Assert.Equal(75 + 200 * 0.125, stats.GetBaseBonusStat(NST_ATK), 0.001);
        // The base of 200 and the bonus of 100 together.
        Assert.Equal(300m, ZVMUnitStatManager.GetFinalStatForUIOutput(NST_ATK, stats));
        // Half of the ring's 7, half of its first socket's 3, and the ship's 1 in full. The 100
        // behind the closed socket does not count.
        Assert.Equal(3.5 + 1.5 + 1, stats.GetStatBonusBaseValue(NST_HIT), 0.001);
    }

    [Fact]
    public void Pvp_boosts_units_and_weakens_banned_ships()
    {
        var game = new ZVMGameData { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PVP_RANK };
        game.m_dicZVMUpData[SmallWorld.Soldier] = new() { upLevel = 3 };
        game.m_dicZVMBanShipData[4] = new() { m_BanLevel = 5 };
        game.m_dicZVMBanOperatorData[SmallWorld.Operator] = new() { m_BanLevel = 1 };
        // A ban on ships is looked up by group and not by unit id, so the ship needs the group 4
        // used as the key above.
        ZVMUnitTempletBase.Find(SmallWorld.Ship)!.m_ShipGroupID = 4;

        // The boost of main stats ends at 20 percent, that of the cooldown at 20 a level.
        Assert.Equal((1200, 0.4), MakeBase(SmallWorld.Soldier));
        // The boost still stands in the game data, but outside PvP it is not applied.
        Assert.Equal((1000, 0.1), MakeBase(SmallWorld.Soldier, pvp: false));

        // The ban takes a fifth of the operator's nine percent, and at most 80 percent of the ship's attack.
        Assert.Equal((1072, -0.7), MakeBase(SmallWorld.Ship));
        // Reads what the last MakeBase left behind, the ship's stats: a fifth of 200. The same ban
        // takes 0.8 straight off the cooldown of 0.1, and it leaves the HP to the operator: 1000 *
        // (1 + 0.09 * 0.8) = 1072.
        Assert.Equal(40, stats.GetStatBase(NST_ATK), 0.001);

        (double HP, double Cooldown) MakeBase(int id, bool pvp = true)
        {
            // The one stats object serves each call in turn, which works because MakeBaseStat
            // overwrites the earlier values instead of adding to them.
            stats.MakeBaseStat(game, pvp, new() { m_UnitID = id }, Row(id), false, -5, id == SmallWorld.Ship ? commander : null);
            return (Math.Round(stats.GetStatBase(NST_HP), 2), Math.Round(stats.GetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE), 4));
        }
    }

    readonly ZVMStatData stats = new();

    /// <summary>
    /// The name ties the skill to the soldier, whose templet lists its skills by such names.
    /// </summary>
    static void AddSkill(int id, string name, SkillStatData stat, int requiredUpgrade = 0) =>
        ZVMUnitSkillManager.Add(
            new()
            {
                m_ID = id,
                m_strID = name,
                m_UnlockReqUpgrade = requiredUpgrade,
                m_lstSkillStatData = [stat],
            }
        );

    /// <summary>
    /// At enchant level 3 the first line is worth 50 + 3 * 10 = 80. The second gives only a share
    /// of the base attack, which neither the level nor the imprint raises.
    /// </summary>
    static ZVMEquipItemData Weapon()
    {
        var weapon = new ZVMEquipItemData
        {
            m_ItemUid = 1,
            m_EnchantLevel = 3,
            m_ImprintUnitId = SmallWorld.Soldier,
            m_SetOptionId = 3,
        };
        EQUIP_ITEM_STAT first = new()
        {
            type = NST_ATK,
            stat_value = 50,
            stat_level_value = 10,
        };
        weapon.m_Stat = [first, new() { type = NST_ATK, stat_factor = 0.05f }];
        return weapon;
    }

    /// <summary>Made for somebody else, with a socket that is closed yet.</summary>
    static ZVMEquipItemData Ring()
    {
        var ring = new ZVMEquipItemData
        {
            m_ItemUid = 2,
            m_SetOptionId = 3,
            m_ImprintUnitId = SmallWorld.Ranger,
        };
        ring.m_Stat = [new() { type = NST_HIT, stat_value = 7 }];
        ring.potentialOption = new() { statType = NST_HIT, sockets = [new() { statValue = 3 }, null, new() { statValue = 100 }] };
        return ring;
    }

    /// <param name="styles">Whom it helps; without any, everybody.</param>
    static ZVMShipCmdSlot Slot(float value, params ZVM_UNIT_STYLE_TYPE[] styles) =>
        new()
        {
            statType = NST_HIT,
            statValue = value,
            targetStyleType = [.. styles],
        };

    /// <summary>
    /// Returns the stats inside the loaded table itself, so writing to them changes what the code
    /// under test reads.
    /// </summary>
    static ZVMStatData Row(int unitID) => ZVMUnitManager.GetUnitStatTemplet(unitID)!.m_StatData;
}
