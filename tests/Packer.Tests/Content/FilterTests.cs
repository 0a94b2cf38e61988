/*
 * Finds the filter choices that match nothing in the whole game, and compares them with the few
 * that are known to. Units, ships and equipment are built from the tables, one example for each
 * kind, and given to the sort systems, whose CanFind answers for each choice that Between lists.
 * The last test compares the stats offered by the equipment filter with those that pieces can
 * have.
 */
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;
using Gear = Veltrane.Client.ZVCEquipSortSystem.eFilterOption;

namespace Veltrane.Packer.Tests;

// Where a list has nothing for a choice, the choice is locked. These would be so for everybody, for good.
public sealed class FilterTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Fact]
    public void Nobody_is_like_these_choices()
    {
        var units = new ZVCGenericUnitSort(null, new() { bIncludeUndeckableUnit = true }, Kinds(ZVM_UNIT_TYPE.NUT_NORMAL));
        var ships = new ZVCGenericUnitSort(null, new(), Kinds(ZVM_UNIT_TYPE.NUT_SHIP));
        // Trophies have a list of their own, the air alone is a job for nobody, and a unit costs 2 to 6.
        Assert.Equal(
            [Unit_Trainer, Unit_Target_Air, Unit_Cost_10, Unit_Cost_9, Unit_Cost_8, Unit_Cost_7, Unit_Cost_1],
            Between(Unit_Counter, Unit_Cost_1)
                .Where(static option => option is not (Unit_Corrupted or Unit_Replacer or (>= Ship_Assault and <= Ship_Etc)))
                .Where(option => !units.CanFind(option))
        );
        // Even the first ship is a good one.
        Assert.Equal(
            [Rarily_N],
            Between(Ship_Assault, Ship_Special).Concat(Between(Rarily_SSR, Rarily_N)).Where(option => !ships.CanFind(option))
        );
        Assert.Empty(tables.Errors);

        // The kind's id also serves as the unit's own id, which keeps the examples apart.
        static IEnumerable<ZVMUnitData> Kinds(ZVM_UNIT_TYPE type) =>
            ZVMUnitTempletBase
                .Values.Where(kind => kind.m_ZVM_UNIT_TYPE == type && !kind.m_bMonster && !kind.IsTrophy())
                .Select(static kind => new ZVMUnitData { m_UnitUID = kind.m_UnitID, m_UnitID = kind.m_UnitID });
    }

    [Fact]
    public void Nothing_is_like_these_choices()
    {
        // A kind with three sets gives three pieces, so that set filters have something to find.
        // One without a list of sets gives a single piece with set 0.
        var pieces =
            from kind in ZVMTempletContainer<ZVMEquipTemplet>.Values
            from set in kind.SetGroupList ?? [0]
            select new ZVMEquipItemData(kind.Key * 10 + set, kind) { m_SetOptionId = set };
        var gear = new ZVCEquipSortSystem(null, new(), pieces);
        // Tiers go up to 5, and sets have two or four parts.
        Assert.Equal(
            [Gear.Equip_Tier_7, Gear.Equip_Tier_6, Gear.Equip_Set_Part_3],
            Between(Gear.Equip_Counter, Gear.Equip_Set_Effect_Yellow)
                .Concat(Between(Gear.Equip_Private, Gear.Equip_Relic))
                .Where(option => !gear.CanFind(option))
        );
        Assert.Empty(tables.Errors);
    }

    [Fact]
    public void The_equipment_filter_offers_the_stats_that_pieces_have()
    {
        // The test loads the filter's own table itself, before it reads the values below.
        ZVMTempletContainer<ZVCStatInfoTemplet>.Load(
            "AB_SCRIPT",
            "LUA_STAT_INFO_TEMPLET",
            "STAT_INFO_TEMPLET",
            ZVCStatInfoTemplet.LoadFromLUA
        );
        var pieces = ZVMTempletContainer<ZVMEquipTemplet>.Values;
        // Rolled stats count as soon as a group lists them, a main stat only if its base value is
        // above 0.
        var stats = pieces
            .SelectMany(static piece => piece.StatGroups)
            .SelectMany(static group => group?.Values ?? [])
            .Select(static stat => stat.m_StatType)
            .Concat(pieces.Where(static piece => piece.m_StatData.m_fBaseValue > 0).Select(static piece => piece.m_StatType));
        // Only the left side is made distinct, so a stat that the filter offers twice fails as
        // well as one missing or too many.
        Assert.Equal(
            stats.Distinct().Order(),
            ZVCStatInfoTemplet.Values.Where(static stat => stat.UseFilter).Select(static stat => stat.StatType).Order()
        );
    }

    /// <summary>
    /// Both ends are included. The range goes by the numeric values of the enum, so choices put
    /// between two others join it by themselves.
    /// </summary>
    static IEnumerable<T> Between<T>(T first, T last)
        where T : struct, Enum => Enum.GetValues<T>().Where(option => option.CompareTo(first) >= 0 && option.CompareTo(last) <= 0);
}
