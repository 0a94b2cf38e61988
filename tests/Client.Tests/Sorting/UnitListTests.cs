using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;
using static Veltrane.Client.ZVCUnitSortSystem.eSortOption;
using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Client.Tests;

public sealed class UnitListTests : IDisposable
{
    readonly ArmyStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Options_of_one_group_widen_a_filter_and_groups_narrow_it()
    {
        stage.Unit(1, stage.Kind(static kind => kind.m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SSR, cost: 10)).loyalty = 9999;
        stage
            .Unit(
                2,
                stage.Kind(
                    static kind =>
                        (kind.m_ZVM_UNIT_STYLE_TYPE, kind.m_ZVM_UNIT_GRADE) = (ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, ZVM_UNIT_GRADE.NUG_SR),
                    cost: 1
                )
            )
            .loyalty = 10000;
        stage.Unit(
            3,
            stage.Kind(static kind =>
                (kind.m_ZVM_UNIT_STYLE_TYPE_SUB, kind.m_ZVM_UNIT_ROLE_TYPE) = (
                    ZVM_UNIT_STYLE_TYPE.NUST_CORRUPTED,
                    ZVM_UNIT_ROLE_TYPE.NURT_SNIPER
                )
            ),
            level: 2
        );
        stage.Unit(4).isSeized = true;
        stage.Unit(5, stage.Kind(static kind => kind.m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_TRAINER));
        stage.Deck(NDT_PVP, 2);
        (eFilterOption[] Chosen, long[] Listed)[] cases =
        [
            ([Nothing], [1, 2, 3]),
            ([Unit_Counter, Unit_Soldier], [1, 2, 3]),
            ([Unit_Counter, Unit_Corrupted], [3]),
            ([Rarily_SSR, Rarily_SR], [1, 2]),
            ([Rarily_SSR, Rarily_N, Role_Sniper], [3]),
            ([Unit_Cost_10], [1]),
            ([Unit_Cost_1, Unit_Cost_3], [2, 3]),
            ([Loyalty_Intermediate], [1]),
            ([Level_other], [3]),
            ([Decked], [2]),
        ];

        var list = List();
        Assert.All(
            cases,
            one =>
            {
                list.FilterSet = [.. one.Chosen];
                Assert.Equal(one.Listed, Uids(list));
            }
        );
        Assert.Empty(Uids(List(new() { setOnlyIncludeFilterOption = [] })));
        Assert.Equal([1, 3, 4], Uids(List(new() { bIncludeSeizure = true, bExcludeDeckedUnit = true })));
    }

    [Fact]
    public void The_chosen_order_comes_before_the_defaults_and_the_unselectable_go_last()
    {
        var kind = stage.Kind();
        stage.Unit(1, kind, level: 5);
        stage.Unit(2, kind, level: 5);
        stage.Unit(3, stage.Kind(static kind => kind.m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_R), level: 5);
        stage.Unit(4, kind, level: 90).m_bLock = true;
        stage.Unit(5, kind, level: 20);
        stage.Unit(6, kind: 404, level: 5);
        var list = List(
            new()
            {
                lstDefaultSortOption = DEFAULT_UNIT_SORT_OPTION_LIST,
                bPushBackUnselectable = true,
                bUseLockedState = true,
                bIncludeUndeckableUnit = true,
            }
        );

        Assert.Equal([5, 3, 2, 1, 6, 4], Uids(list));
        list.lstSortOption = ZVCUnitSortSystem.ChangeAscend([Level_High]);
        Assert.Equal([3, 2, 1, 6, 5, 4], Uids(list));
        list.lstSortOption = [Attack_Low, UID_First];
        Assert.Equal([6, 1, 2, 3, 5, 4], Uids(list));
        Assert.Equal(299, list.GetUnitAttackCache(5));
        Assert.Equal([2L, 5], list.AutoSelect([1, 6], 3, static unit => unit.m_UnitUID != 3).Select(static unit => unit.m_UnitUID));
    }

    [Theory]
    [InlineData(Squad_Warfare_High, new long[] { 3, 1, 2, 5, 4, 6 })]
    [InlineData(Squad_Warfare_Low, new long[] { 2, 1, 3, 5, 4, 6 })]
    [InlineData(Squad_Gauntlet_Low, new long[] { 5, 4, 2, 1, 3, 6 })]
    [InlineData(Decked_Last, new long[] { 4, 5, 6, 1, 2, 3 })]
    public void Squads_of_the_wanted_type_lead(eSortOption option, long[] expected)
    {
        foreach (var uid in expected)
        {
            stage.Unit(uid);
        }

        stage.Deck(NDT_NORMAL, 2, 1);
        stage.Deck(NDT_NORMAL, 3, 2);
        stage.Deck(NDT_PVP_DEFENCE, 4);
        stage.Deck(NDT_PVP, 5);

        Assert.Equal(expected, Uids(List(new() { lstSortOption = [option] })));
    }

    [Fact]
    public void The_first_rule_that_applies_gives_a_slot_its_state()
    {
        var taken = stage.Kind();
        stage.Unit(1).isSeized = true;
        stage.Unit(2, stage.Kind(kind => kind.m_BaseUnitID = taken));
        foreach (var uid in new long[] { 3, 4, 5, 6, 7 })
        {
            stage.Unit(uid).m_bLock = true;
        }

        stage.Unit(8).officeRoomId = 1;
        stage.Deck(NDT_NORMAL, 1, 2, 3).SetState(ZVM_DECK_STATE.DECK_STATE_WARFARE);
        stage.Deck(NDT_PVP, 4, 5, 6);
        stage.User.m_WorldmapData.worldMapCityDataMap[1] = new() { leaderUnitUID = 4 };
        stage.User.m_WorldmapData.worldMapCityDataMap[2] = new()
        {
            leaderUnitUID = 5,
            worldMapMission = new() { currentMissionID = 1 },
        };
        var options = new UnitListOptions
        {
            setDuplicateUnitID = [taken],
            bUseDeckedState = true,
            bUseLockedState = true,
            bUseDormInState = true,
        };

        Assert.Equal("SEIZURE DUPLICATE WARFARE_BATCH CITY_SET CITY_MISSION DECKED LOCKED OFFICE_DORM_IN", States(options));
        Assert.Equal(
            "SEIZURE DUPLICATE DECKED CITY_SET NONE DECKED LOCKED OFFICE_DORM_IN",
            States(options with { bIgnoreMissionState = true })
        );
        Assert.Equal([4, 6, 7, 8], Uids(List(new() { bHideDeckedUnit = true })));

        string States(UnitListOptions options) => string.Join(' ', stage.Army.m_dicMyUnit.Keys.Select(List(options).GetUnitSlotState));
    }

    [Fact]
    public void A_list_counts_the_duplicates_for_limit_breaks_as_the_rule_does()
    {
        var kind = stage.Kind();
        var form = stage.Kind(form => form.m_BaseUnitID = kind);
        ZVMUnitData[] units = [stage.Unit(1, kind, 100), stage.Unit(2, kind), stage.Unit(3, form), stage.Unit(4, kind), stage.Unit(5)];
        units[3].m_bLock = true;

        var list = List();

        Assert.Equal(2, list.GetLimitBreakCache(1));
        Assert.All(
            units,
            unit =>
                Assert.Equal(ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(unit, stage.User), list.GetLimitBreakCache(unit.m_UnitUID))
        );
    }

    [Fact]
    public void Trophies_can_be_listed_by_power_though_they_have_no_role()
    {
        ZVMUnitData[] units = [stage.Unit(1, ZVMUnitManager.GetUnitID("ZVM_UNIT_MEMO"), level: 50), stage.Unit(2, level: 50)];
        var options = new UnitListOptions { lstSortOption = [Power_High], bIncludeUndeckableUnit = true };

        Assert.Equal([2, 1], Uids(new ZVCGenericUnitSort(stage.User, options, units)));
    }

    [Fact]
    public void A_list_that_serves_no_decks_knows_stats_and_squads_all_the_same()
    {
        stage.Unit(1, level: 5);
        stage.Unit(2, level: 50);
        stage.Deck(NDT_PVP, 1).m_OperatorUID = stage.Operator(3).uid;
        stage.Operator(4, level: 9);

        Assert.Equal([2, 1], Uids(new ZVCUnitSort(stage.User, new() { lstSortOption = [Attack_High] })));
        Assert.Equal([1], Uids(new ZVCUnitSort(stage.User, new() { setFilterOption = [Decked] })));
        var operators = new ZVCOperatorSort(stage.User, new(NDT_NONE) { lstSortOption = [ZVCOperatorSortSystem.eSortOption.Attack_High] });
        Assert.Equal([4L, 3], operators.SortedOperatorList.Select(static one => one.uid));
        operators.FilterSet = [ZVCOperatorSortSystem.eFilterOption.Decked];
        Assert.Equal([3L], operators.SortedOperatorList.Select(static one => one.uid));
    }

    [Fact]
    public void A_catalogue_tells_the_owned_kinds_from_the_rest()
    {
        var owned = stage.Unit(1).m_UnitID;
        stage.Ship(2);

        Assert.Equal([owned], Uids(new ZVCAllUnitSort(stage.User, new() { setFilterOption = [Have] })));
    }

    [Fact]
    public void An_operator_keeps_its_deck_of_the_lists_type_and_else_its_last()
    {
        stage.Operator(1, level: 60);
        stage.Operator(2, level: 50);
        stage.Operator(3).exp = 5;
        stage.Operator(4).exp = 9;
        foreach (var (type, uid) in new[] { (NDT_NORMAL, 1), (NDT_PVP, 1), (NDT_DAILY, 1), (NDT_NORMAL, 2), (NDT_DAILY, 2) })
        {
            stage.Deck(type).m_OperatorUID = uid;
        }

        var options = new ZVCOperatorSortSystem.OperatorListOptions(NDT_PVP);
        options.SetBuildOption(true, BUILD_OPTIONS.USE_DECKED_STATE);
        var list = new ZVCOperatorSort(stage.User, options);

        Assert.Equal((NDT_PVP, NDT_DAILY), (list.GetDeckIndexCache(1, false).m_eDeckType, list.GetDeckIndexCache(2, false).m_eDeckType));
        Assert.Equal([4L, 3, 1, 2], list.SortedOperatorList.Select(static one => one.uid));
        list.bHideDeckedUnit = true;
        Assert.Equal([4L, 3, 2], list.SortedOperatorList.Select(static one => one.uid));
    }

    [Fact]
    public void Every_order_has_a_name_and_those_of_operators_survive_the_way_through_the_sort_bar()
    {
        Assert.All(Enum.GetValues<eSortOption>(), static option => Assert.DoesNotContain("SI_", GetSortName(option)));
        Assert.All(
            Enum.GetValues<ZVCOperatorSortSystem.eSortOption>(),
            static option => Assert.Equal(option, ZVCOperatorSortSystem.ConvertSortOption(ZVCOperatorSortSystem.ConvertSortOption(option)))
        );
        Assert.Equal(ZVCOperatorSortSystem.eSortOption.None, ZVCOperatorSortSystem.ConvertSortOption(Unit_SummonCost_High));
    }

    static long[] Uids(ZVCUnitSortSystem list) => [.. list.SortedUnitList.Select(static unit => unit.m_UnitUID)];

    ZVCUnitSort List(UnitListOptions options = default) => new(stage.User, options with { eDeckType = NDT_NORMAL });
}
