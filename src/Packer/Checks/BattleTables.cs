/*
 * Walks through the units and then the dungeons, fetches the battle templet of each and holds it
 * against the other tables: hits, buffs, cooldowns, stat factors and bosses. Check is the entry
 * and drives the private methods. Mistakes are not returned but go to Log.Error, mostly through
 * ErrorIf, so one mistake does not keep the later checks from running. A unit without figure or
 * templet is skipped, as is a dungeon without templet.
 */
namespace Veltrane.Packer;

/// <summary>
/// The files of units and dungeons that a game only reads when a battle needs them: a mistake in one of them would wait for its first
/// battle. Needs the tables of the start.
/// </summary>
static class BattleTables
{
    /// <summary>
    /// Compared with the keys of m_dicZVMUnitState, so it has to be spelt as the units' files name
    /// that state.
    /// </summary>
    const string BossEntrance = "USN_START_BOSS";

    public static void Check(CheckedContent content)
    {
        foreach (var unit in ZVMUnitTempletBase.Values.Where(static unit => HasBattleFile(unit)))
        {
            // A unit without a figure is reported once, and not again for every movement in its file.
            if (!ZVMAnimDataManager.GetAnimBundleData.ContainsKey(unit.m_SpriteBundleName))
            {
                // The drawing's file is the bundle's name without AB_UNIT_: AB_UNIT_HARBOUR leads
                // to people/cast/HARBOUR.xml.
                var drawing = $"people/cast/{unit.m_SpriteBundleName.Replace("AB_UNIT_", "")}.xml";
                Log.Error($"{unit.m_UnitStrID} has no battle figure: {drawing} is missing, or says nothing of one");
                continue;
            }

            if (ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is not { } templet)
            {
                // Nothing is logged here for a missing templet; the unit's remaining checks all
                // need one.
                continue;
            }

            templet.Validate();
            CheckNames(unit.m_UnitStrID, templet);
            CheckCooldowns(unit, templet);
            foreach (var mistake in WindUps.Wrong(unit, templet, content))
            {
                Log.Error(mistake);
            }

            // Monsters may have this state, since they are the ones that appear as bosses; any
            // other unit with it is an error.
            ErrorIf(
                !unit.m_bMonster && templet.m_dicZVMUnitState.ContainsKey(BossEntrance),
                $"{unit.m_UnitStrID} would make a boss's entrance when a player sends it into a boss's battle"
            );
        }

        // These two look at whole tables rather than one unit, so they run once, after the loop.
        ZVMUnitManager.CheckValidation();
        ZVMDamageManager.ValidateTempletServerOnly();
        foreach (var dungeon in ZVMTempletContainer<ZVMDungeonTempletBase>.Values)
        {
            CheckDungeon(dungeon);
        }
    }

    /// <summary>
    /// The pattern's "or" binds before the &amp;&amp;, so trophies are left out of both kinds,
    /// normal units and ships.
    /// </summary>
    static bool HasBattleFile(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_UNIT_TYPE is ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP && !unit.IsTrophy();

    /// <summary>Hits and buffs that nobody knows do nothing in a battle, without a word.</summary>
    static void CheckNames(string unit, ZVMUnitTemplet templet)
    {
        var hits = templet
            .m_dicZVMUnitState.Values.SelectMany(static state => state.m_listZVMEventAttack)
            .Select(static attack => attack.m_DamageTempletName);
        // Except also removes duplicates, so an unknown hit that several attacks of a unit share
        // is reported once.
        foreach (var hit in hits.Except(ZVMDamageManager.Templets.Select(static one => one.m_DamageTempletBase.m_DamageTempletName)))
        {
            Log.Error($"{unit}: there is no hit {hit}");
        }

        var buffs = templet
            .m_listHitFeedBack.Select(static one => one.m_BuffStrID)
            .Concat(templet.m_listHitCriticalFeedBack.Select(static one => one.m_BuffStrID))
            .Concat(templet.m_listHitEvadeFeedBack.Select(static one => one.m_BuffStrID))
            .Concat(templet.m_listKillFeedBack.Select(static one => one.m_BuffName))
            .Concat(templet.m_listBuffUnitDieEvent.Select(static one => one.m_BuffStrID));
        // An empty name means that the entry gives no buff. Duplicates stay, so an unknown buff in
        // two of the five lists is reported twice.
        foreach (var buff in buffs.Where(static buff => buff.Length > 0))
        {
            ErrorIf(ZVMBuffManager.GetBuffTempletByStrID(buff) is null, $"{unit}: there is no buff {buff}");
        }
    }

    /// <summary>
    /// The message is built before the call even if nothing is wrong, so its expressions must also
    /// work for correct rows.
    /// </summary>
    static void ErrorIf(bool wrong, string message)
    {
        if (wrong)
        {
            Log.Error(message);
        }
    }

    static void CheckDungeon(ZVMDungeonTempletBase row)
    {
        if (ZVMDungeonManager.GetDungeonTemplet(row.m_DungeonID) is not { } dungeon)
        {
            return;
        }

        foreach (var wave in dungeon.m_listDungeonWave)
        {
            wave.Validate(row.m_DungeonStrID);
        }

        foreach (var unit in dungeon.m_listDungeonDeck.Concat(dungeon.m_listDungeonUnitRespawnA).Concat(dungeon.m_listDungeonUnitRespawnB))
        {
            unit.Validate(row.m_DungeonStrID);
        }

        // They multiply: whoever takes them for a difference makes an enemy whose blows do nothing.
        var factors = dungeon.m_listDungeonDeck.Append(dungeon.m_BossRespawnUnitTemplet).Select(static unit => unit.m_AddStatData);
        // The boss counts along with the deck. Values from NST_END on are not asked for, and only
        // negatives are wrong: 0 passes, -0.2 does not. However many there are, a dungeon gets one
        // error.
        ErrorIf(
            factors.Any(static added =>
                Enum.GetValues<ZVM_STAT_TYPE>().Any(stat => stat < ZVM_STAT_TYPE.NST_END && added.GetStatPerLevel(stat) < 0)
            ),
            $"{row.m_DungeonStrID} has a negative stat factor"
        );

        // Dungeons of waves and cutscenes need no boss; every other type must name a unit that
        // exists.
        ErrorIf(
            row.m_DungeonType is not (ZVM_DUNGEON_TYPE.NDT_WAVE or ZVM_DUNGEON_TYPE.NDT_CUTSCENE)
                && ZVMUnitTempletBase.Find(dungeon.m_BossUnitStrID) is null,
            $"{row.m_DungeonStrID} has no boss {dungeon.m_BossUnitStrID}"
        );
    }

    /// <summary>Battles take a ship's cooldowns from its states, screens from its skills. A character's are the skills' in both.</summary>
    static void CheckCooldowns(ZVMUnitTempletBase unit, ZVMUnitTemplet templet)
    {
        foreach (var name in unit.m_lstSkillStrID)
        {
            // Only active ship skills name a state to compare; when the skill or its state is not
            // found, nothing is reported here.
            if (
                ZVMShipSkillManager.GetShipSkillTempletByStrID(name) is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_SHIP_ACTIVE } order
                && templet.GetUnitState(order.m_UnitStateName) is { } state
            )
            {
                CompareCooldown(unit, state, name, order.m_fCooltimeSecond);
            }

            // Only the cooldown at level 1 is compared. States are matched by skill type and not
            // by name, so one skill can be held against several; those whose maximum is 0 are left
            // out.
            if (ZVMUnitSkillManager.GetSkillTemplet(name, 1) is { m_fCooltimeSecond: > 0 } skill)
            {
                foreach (
                    var performed in templet.m_dicZVMUnitState.Values.Where(one =>
                        one.m_ZVM_SKILL_TYPE == skill.m_ZVM_SKILL_TYPE && one.m_StateCoolTime.m_Max > 0
                    )
                )
                {
                    CompareCooldown(unit, performed, name, skill.m_fCooltimeSecond);
                }
            }
        }
    }

    /// <summary>
    /// The numbers must be exactly equal: a state with 12 and a skill with 10 give an error that
    /// names both.
    /// </summary>
    static void CompareCooldown(ZVMUnitTempletBase unit, ZVMUnitState state, string skill, float seconds) =>
        ErrorIf(
            state.m_StateCoolTime.m_Max != seconds,
            $"{unit.m_UnitStrID}: {state.m_StateName} cools down for {state.m_StateCoolTime.m_Max} seconds, its skill {skill} says {seconds}"
                + (unit.IsShip() ? "" : ", and battles go by that")
        );
}
