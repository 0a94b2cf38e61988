/*
 * Exercises ZVMUnitManager and the stat templet: loading stat rows, the respawn cost under bans
 * and boosts, the checks before a unit is deleted or used, and the validation of battle files.
 * Base templets are registered through SmallWorld, either by its own setup or by Add, and have to
 * exist before a script that refers to them is loaded. Log lines are read from the tables' log.
 * Scripts, open tags and loaded templets are static state, which Dispose puts back after each
 * test.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitManagerTests : IDisposable
{
    const string Stats = "LUA_UNIT_STAT_TEMPLET";

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    /// <summary>
    /// UID 7 is the link to the deck slot, the lobby background and the city leader set up in the
    /// tests below.
    /// </summary>
    readonly ZVMUnitData unit = new() { m_UnitUID = 7, m_UnitID = SmallWorld.Ranger };

    public void Dispose()
    {
        ZVMUnitManager.LoadFromLUA([], "", bFullLoad: false);
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Fact]
    public void Stat_rows_belong_to_known_units_and_a_bad_one_is_one_error()
    {
        // Only A and B get a base templet, so the WHO row has no unit ID to resolve to.
        Add(11, "A");
        Add(12, "B");
        ZVMLua.Source = new ScriptTexts
        {
            [Stats] = """
                m_dicZVMUnitStatByID = {
                    { m_UnitStrID = "A", m_RespawnCost = -2, m_StatData = { m_Stat = { NST_HP = 900.5, NST_MAIN_STAT_RATE = 0.1 } } },
                    { m_UnitStrID = "WHO" },
                    { m_UnitStrID = "B" },
                }
                """,
        };
        // Loading reports true even though two rows are faulty; the faults show only in the log,
        // each with the one-based position of its row.
        Assert.True(ZVMUnitManager.LoadFromLUA([Stats], "", bFullLoad: false));
        Assert.Equal(
            [
                $"[UnitStat:A] negative m_RespawnCost:-2 filename:{Stats} m_dicZVMUnitStatByID[1]",
                $"GetUnitID failed. unitStrId:WHO filename:{Stats} m_dicZVMUnitStatByID[2]",
            ],
            tables.Log.Errors
        );

        var row = ZVMUnitManager.GetUnitStatTemplet(11)!;
        Assert.Equal(
            (900.5f, 0.1f),
            (row.m_StatData.GetStatBase(ZVM_STAT_TYPE.NST_HP), row.m_StatData.GetStatBase(ZVM_STAT_TYPE.NST_MAIN_STAT_RATE))
        );
        // The row with cost -2 is reported but kept, and the cost asked of it comes out as 1.
        Assert.Equal(1, row.GetRespawnCost(bLeader: false, null));
        // Row B gives neither cost nor count, so both fall back to 1. It is found by its text ID
        // as well as by its number.
        Assert.Equal(
            (1, 1),
            (ZVMUnitManager.GetUnitStatTemplet("B")!.m_RespawnCost, ZVMUnitManager.GetUnitStatTemplet(12)!.m_RespawnCount)
        );
    }

    /// <summary>
    /// The rows fit cost plus ban level minus boost level, held between 1 and 10: 4 + 2 - 3 = 3, 9
    /// + 3 stops at 10 and 4 - 9 stops at 1. A leader costs one less, 5 giving 4, yet 4 with ban
    /// level 2 gives 6 and not 5.
    /// </summary>
    [Theory]
    [InlineData(5, true, true, 0, 0, 4)]
    [InlineData(1, true, true, 0, 0, 1)]
    [InlineData(9, true, false, 3, 0, 10)]
    [InlineData(4, true, true, 2, 0, 6)]
    [InlineData(4, true, true, 2, 3, 3)]
    [InlineData(4, true, false, 0, 9, 1)]
    [InlineData(4, false, true, 2, 3, 3)]
    public void Bans_make_a_unit_dearer_and_boosts_cheaper(int cost, bool pvp, bool leader, byte ban, byte up, int expected)
    {
        // Ban level 0 is passed as no ban table at all, while a boost of 0 is still an entry. Both
        // tables are keyed by unit ID, here 1.
        var bans = ban == 0 ? null : new Dictionary<int, ZVMBanData> { [1] = new() { m_BanLevel = ban } };
        var ups = new Dictionary<int, ZVMUnitUpData> { [1] = new() { upLevel = up } };
        Assert.Equal(expected, new ZVMUnitStatTemplet { m_UnitID = 1, m_RespawnCost = cost }.GetRespawnCost(pvp, leader, bans, ups));
    }

    [Fact]
    public void The_first_reason_against_deleting_a_unit_is_the_answer()
    {
        var city = new ZVMWorldMapCityData { leaderUnitUID = 7 };
        // Each entry pairs the expected refusal with the action that lifts it. The first action
        // changes the unit ID to 1002, which is still refused until the open tag is added, hence
        // the same code twice.
        var deck = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_RAID);
        (ZVM_ERROR_CODE Reason, Action End)[] reasons =
        [
            (ZVM_ERROR_CODE.NEC_FAIL_DELETE_EXCLUDE_UNIT, () => unit.m_UnitID = 1002),
            (ZVM_ERROR_CODE.NEC_FAIL_DELETE_EXCLUDE_UNIT, () => ZVMOpenTagManager.TryAddTag("TAG_DELETE_TEAM_ZOVIDO")),
            (ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED, () => unit.m_bLock = false),
            (ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_LOBBYUNIT, () => user.backGroundInfo = null),
            (ZVM_ERROR_CODE.NEC_FAIL_UNIT_IN_DECK, () => user.m_ArmyData.GetDeckData(deck)!.SetUnitUID(0, 0)),
            (ZVM_ERROR_CODE.NEC_FAIL_UNIT_EQUIP_ITEM, unit.ResetEquipment),
            (ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_WORLDMAP_LEADER, () => city.leaderUnitUID = 8),
            (ZVM_ERROR_CODE.NEC_FAIL_OFFICE_UNIT_DELETE_IN_ROOM, () => unit.officeRoomId = 0),
        ];
        // Every obstacle is in place before the first check, so a refusal shows which of the
        // remaining ones is looked at first.
        unit.m_UnitID = ZVMMain.excludeUnitID[0];
        unit.m_bLock = true;
        unit.officeRoomId = 1;
        unit.InitEquipItemFromDb(0, 0, 0, 5);
        user.backGroundInfo = new() { unitInfoList = [new() { unitUid = 7 }] };
        user.m_ArmyData.GetDeckData(deck)!.SetUnitUID(0, 7);
        user.m_WorldmapData.worldMapCityDataMap.Add(1, city);

        // The check comes before the obstacle is lifted, while all later ones still stand. The
        // order of the array is therefore the order of precedence, and moving an entry breaks the
        // test.
        foreach (var (reason, end) in reasons)
        {
            Assert.Equal(reason, ZVMUnitManager.GetCanDeleteUnit(unit, user));
            end();
        }

        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMUnitManager.GetCanDeleteUnit(unit, user));
    }

    /// <summary>
    /// A deck on a world map mission does not count as busy here, because the call asks for that
    /// state to be ignored; a dive still does.
    /// </summary>
    [Theory]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_DIVE, ZVM_ERROR_CODE.NEC_FAIL_DIVE_DOING)]
    public void A_unit_is_busy_with_its_deck(ZVM_DECK_STATE state, ZVM_ERROR_CODE expected)
    {
        var deck = user.m_ArmyData.GetDeckData(new(ZVM_DECK_TYPE.NDT_RAID))!;
        // Putting the UID in a slot ties the unit to the deck, and with it to the deck's state.
        deck.SetUnitUID(0, 7);
        deck.SetState(state);
        Assert.Equal(expected, ZVMUnitManager.IsUnitBusy(user, unit, ignoreWorldmapState: true));
    }

    [Fact]
    public void Battle_files_may_only_name_animations_and_effects_that_exist()
    {
        Add(SmallWorld.Soldier + 100, "UNIT");
        ZVMLua.Source = new ScriptTexts
        {
            ["UNIT"] =
                "ZVMUnitTemplet = { m_TargetNearRange = 1, m_dicZVMUnitState = { { m_StateName = 'A', m_AnimName = 'RUN', m_listZVMEventDamageEffect = { { m_DEName = 'ARROW' } } } } }",
        };
        // The result is not needed: the call is made so that the battle script is loaded before
        // CheckValidation goes over the templets.
        ZVMUnitManager.GetUnitTemplet("UNIT");
        ZVMUnitManager.CheckValidation();
        // One line for the unknown animation, one for the unknown effect and a closing line with
        // their count, 2. The filter keeps other validation messages out of the comparison.
        Assert.Equal(
            [
                "[UnitTemplet] 유닛 상태에 따른 애니메이션이 존재하지 않음 UnitStrID : UNIT, StateName : A, AniName : RUN",
                "[UnitTemplet] 유닛 상태에 따른 데미지 이펙트가 존재하지 않음 UnitStrID : UNIT, StateName : A, DEName : ARROW",
                "[UnitTemplet] 유닛 스크립트 정합성 체크에 실패 했습니다. invalidCount : 2",
            ],
            tables.Log.Errors.Where(line => line.StartsWith("[UnitTemplet]"))
        );
    }

    /// <summary>
    /// The text serves as both string ID and script file name, which is why the battle script above
    /// is registered under UNIT.
    /// </summary>
    static void Add(int id, string text) =>
        SmallWorld.Add(
            new ZVMUnitTempletBase
            {
                m_UnitID = id,
                m_UnitStrID = text,
                m_UnitTempletFileName = text,
            },
            templet => templet.m_UnitStrID
        );
}
