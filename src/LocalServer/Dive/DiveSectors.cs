/*
 * Decides what each column of a dive holds and how strong and rewarding its battles are. DiveRun
 * asks DrawColumn for columns as they come into view, and Reveal for the outcome once squads enter
 * a sector with a random event. Both pick from the fixed tables here, keyed by the group numbers
 * of the stage, and turn dungeon names into ids through DungeonId. Nothing is remembered between
 * calls: the drawn slots live in the floor of the dive.
 */
using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;
using static Veltrane.Model.ZVM_DIVE_SECTOR_TYPE;

namespace Veltrane.LocalServer;

/// <summary>What lies in the sectors of a dive: the groups that the table of dives names.</summary>
static class DiveSectors
{
    /// <summary>By SLOT_EVENT_GROUP_ID.</summary>
    static readonly Dictionary<int, Group> groups = new()
    {
        [1] = new(
            HardShare: 15,
            [
                new(30, NDST_SECTOR_GAUNTLET, "HUSKS", "LOW_TIDE", "CURFEW"),
                new(25, NDST_SECTOR_REIMANN, "WALLS", "STOWAWAYS", "MOTHS"),
                new(15, NDST_SECTOR_POINCARE, "TOLL_KEEPER", "LUCAN_UNLIT"),
            ],
            [
                (14, NDET_ITEM),
                (6, NDET_UNIT),
                (8, NDET_BLANK),
                (12, NDET_REPAIR),
                (12, NDET_SUPPLY),
                (14, NDET_LOSTSHIP_RANDOM),
                (14, NDET_BEACON_RANDOM),
            ]
        ),
        [2] = new(
            HardShare: 45,
            [
                new(25, NDST_SECTOR_GAUNTLET, "HUSKS", "LOW_TIDE", "CURFEW"),
                new(25, NDST_SECTOR_REIMANN, "WALLS", "STOWAWAYS", "MOTHS"),
                new(25, NDST_SECTOR_POINCARE, "TOLL_KEEPER", "LUCAN_UNLIT", "MAYOR"),
            ],
            [
                (10, NDET_ITEM),
                (6, NDET_UNIT),
                (4, NDET_BLANK),
                (12, NDET_REPAIR),
                (12, NDET_SUPPLY),
                (16, NDET_LOSTSHIP_RANDOM),
                (20, NDET_BEACON_RANDOM),
            ]
        ),
    };

    /// <summary>By BOSS_EVENT_GROUP_ID.</summary>
    static readonly Dictionary<int, string> bosses = new()
    {
        [11] = "DROWNED_DIVER",
        [12] = "LAMP_WHALE",
        [13] = "FIGUREHEAD",
        [14] = "NIGHT_CRANE",
        [15] = "CHANDELIER",
    };

    /// <summary>
    /// Reveal picks evenly, so each outcome has a chance of one in four.
    /// </summary>
    static readonly ZVM_DIVE_EVENT_TYPE[] lostShips = [NDET_LOSTSHIP_ITEM, NDET_LOSTSHIP_UNIT, NDET_LOSTSHIP_REPAIR, NDET_LOSTSHIP_SUPPLY];

    /// <summary>
    /// Drawn evenly by entry, so the repeated item comes up two times in six and the others once in
    /// six.
    /// </summary>
    static readonly ZVM_DIVE_EVENT_TYPE[] beacons =
    [
        NDET_BEACON_DUNGEON,
        NDET_BEACON_BLANK,
        NDET_BEACON_ITEM,
        NDET_BEACON_ITEM,
        NDET_BEACON_UNIT,
        NDET_BEACON_STORM,
    ];

    /// <summary>
    /// Column 1 has the plain stage level. With StageLevel 20 and SetLevelScale 2, column 4 gives
    /// 20 + 2 * 3 = 26.
    /// </summary>
    public static int LevelAt(ZVMDiveTemplet stage, int column) => stage.StageLevel + (stage.SetLevelScale * (column - 1));

    /// <summary>The chance, in per cent, of artifacts after a battle in such a sector.</summary>
    public static int ArtifactChance(ZVM_DIVE_SECTOR_TYPE sector) =>
        sector switch
        {
            NDST_SECTOR_GAUNTLET => 50,
            NDST_SECTOR_REIMANN => 75,
            NDST_SECTOR_EUCLID or NDST_SECTOR_EUCLID_HARD => 0,
            _ => 100,
        };

    /// <param name="column">From 1; the last has the boss.</param>
    public static ZVMDiveSlotSet DrawColumn(ZVMDiveTemplet stage, int column)
    {
        var set = new ZVMDiveSlotSet();
        // Past the random columns there is a single slot, so the boss can't be avoided.
        if (column > stage.RandomSetCount)
        {
            var sector = stage.GetCommonDifficultyData() ? NDST_SECTOR_BOSS_HARD : NDST_SECTOR_BOSS;
            // A BossEventGroupID without an entry in bosses throws here. Group 12, for one,
            // becomes BOSS_LAMP_WHALE, to which DungeonId adds the common prefix.
            set.Slots.Add(new(sector, NDET_DUNGEON_BOSS, DungeonId("BOSS_" + bosses[stage.BossEventGroupID]), 0, 0));
            return set;
        }

        // Something to fight and something to find in each column, so that there is a choice.
        var group = groups[stage.SlotEventGroupID];
        // Place 0 is a battle, place 1 a find, and each further place a find in 30 of 100 cases. A
        // column of one slot therefore has only a battle.
        var finds = Enumerable.Range(0, stage.SlotCount).Select(place => place > 0 && (place == 1 || RandomGenerator.Next(100) < 30));
        // Shuffled before the slots are drawn, or the battle would stand first in each column.
        set.Slots.AddRange(Shuffled(finds).Select(isFind => isFind ? DrawFind(group) : DrawBattle(group)));
        return set;
    }

    /// <summary>What a random event turns out to be; null for others.</summary>
    public static ZVMDiveSlot? Reveal(ZVMDiveTemplet stage, ZVMDiveSlot slot)
    {
        var outcomes = slot.EventType switch
        {
            NDET_LOSTSHIP_RANDOM => lostShips,
            NDET_BEACON_RANDOM => beacons,
            _ => null,
        };
        if (outcomes is null)
        {
            return null;
        }

        // An ambush comes from the first entry of Battles, so the order of that array matters. It
        // is drawn whatever the outcome, but used only for NDET_BEACON_DUNGEON.
        var (outcome, ambush) = (Any(outcomes), Any(groups[stage.SlotEventGroupID].Battles[0].Dungeons));
        // The sector type is kept. Random events are drawn in NDST_SECTOR_EUCLID, for which
        // ArtifactChance is 0, so winning an ambush brings no artifact.
        return new(slot.SectorType, outcome, outcome == NDET_BEACON_DUNGEON ? DungeonId(ambush) : 0, 0, 0);
    }

    static ZVMDiveSlot DrawBattle(Group group)
    {
        // Weights are relative, not per cent: those of group 1 add up to 70, so its gauntlet comes
        // up in 30 of 70 battles.
        var battle = Weighted(group.Battles, static one => one.Weight);
        // In the enumeration, each kind of sector is followed by its hard form.
        var sector = battle.Sector + (RandomGenerator.Next(100) < group.HardShare ? 1 : 0);
        return new(sector, NDET_DUNGEON, DungeonId(Any(battle.Dungeons)), 0, 0);
    }

    /// <summary>
    /// The event value stays 0, as there is no dungeon to name.
    /// </summary>
    static ZVMDiveSlot DrawFind(Group group) => new(NDST_SECTOR_EUCLID, Weighted(group.Finds, static one => one.Weight).Event, 0, 0, 0);

    static int DungeonId(string name) => ZVMDungeonManager.GetDungeonID("ZVM_DUNGEON_DIVE_" + name);

    static T Any<T>(IReadOnlyList<T> from) => from[RandomGenerator.ArrayIndex(from.Count)];

    /// <summary>
    /// Subtracts weights in list order until the draw falls below zero. With weights 30, 25 and 15,
    /// a draw of 40 leaves 10 and then -15, which picks the second. The lambda changes drawn as it
    /// goes, so it must run once per entry and in order.
    /// </summary>
    static T Weighted<T>(IReadOnlyList<T> from, Func<T, int> weight)
    {
        var drawn = RandomGenerator.Next(from.Sum(weight));
        return from.First(one => (drawn -= weight(one)) < 0);
    }

    /// <summary>
    /// Sorts by random keys. The sort is deferred, so enumerating the result twice would give two
    /// different orders.
    /// </summary>
    static IEnumerable<T> Shuffled<T>(IEnumerable<T> things) => things.ToList().OrderBy(static _ => RandomGenerator.Next(int.MaxValue));

    /// <param name="HardShare">Per cent of the battles.</param>
    sealed record Group(int HardShare, Battle[] Battles, (int Weight, ZVM_DIVE_EVENT_TYPE Event)[] Finds);

    /// <summary>
    /// Dungeons holds the names without the prefix that DungeonId puts before them.
    /// </summary>
    sealed record Battle(int Weight, ZVM_DIVE_SECTOR_TYPE Sector, params string[] Dungeons);
}
