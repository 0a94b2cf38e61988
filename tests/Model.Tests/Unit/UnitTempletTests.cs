/*
 * Loads unit base templets from small Lua tables and checks which rows are kept, how their columns
 * are read and which references are reported. Load fills the container from the rows of a test;
 * Join then resolves the links between templets, so it has to follow Load. Tests of single rows or
 * plain properties do without Join. The containers, open tags and script source are static and are
 * reset in Dispose, together with the log.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitTempletTests : IDisposable
{
    /// <summary>
    /// Kind lacks only the role that Complete adds, so a row built from it alone shows what a
    /// missing role does.
    /// </summary>
    const string Kind =
        "m_ZVM_UNIT_TYPE='NUT_SYSTEM', m_ZVM_UNIT_STYLE_TYPE='NUST_ETC', m_ZVM_UNIT_GRADE='NUG_N', m_ZVM_FIND_TARGET_TYPE='NFTT_NO'";
    const string Complete = Kind + ", m_ZVM_UNIT_ROLE_TYPE='NURT_STRIKER'";

    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Drop();
        ZVMTempletContainer<ZVMUnitStatTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void A_row_without_its_role_is_left_out_and_named()
    {
        Load(
            $"{{ m_UnitID=1, {Kind} }}, {{ m_UnitID=2, m_UnitStrID='B', m_SkillStrID1='S1', m_SkillStrID3='S3', m_ActGroup={{'SIT'}}, {Complete} }}"
        );
        Assert.Equal(["[ZVMUnitTempletBase] row left out, no m_ZVM_UNIT_ROLE_TYPE. filename:LUA_UNIT_TEMPLET_BASE T[1]"], log.Errors);

        var unit = Assert.Single(ZVMUnitTempletBase.Values);
        Assert.Same(unit, ZVMUnitTempletBase.Find("B"));
        // The missing second skill leaves no gap: S3 moves up to index 1, S2 is answered with -1,
        // and index 2 lies past the end and gives an empty text.
        Assert.Equal(["S1", "S3"], unit.m_lstSkillStrID);
        Assert.Equal((1, -1, ""), (unit.GetSkillIndex("S3"), unit.GetSkillIndex("S2"), unit.GetSkillStrID(2)));
        // None of these three columns is in the row, so the values are the defaults.
        Assert.Equal((60, 1, true), (unit.m_ContractTime, unit.m_StarGradeMax, unit.m_bContractable));
        Assert.True(unit.ContractEnableByTag && unit.PickupEnableByTag);
        Assert.Contains("SIT", unit.m_hsActGroup!);
    }

    /// <summary>
    /// Grades go up to 10. A unit that is its own base must have grade 0, and one with another base
    /// must not. In the item rows, a removal count without an item ID passes, while the same for
    /// extraction is an error.
    /// </summary>
    [Theory]
    [InlineData("m_RearmGrade=10, m_BaseUnitID=1", "")]
    [InlineData("m_RearmGrade=11, m_BaseUnitID=1", "[Unit][2] 올바르지 않은 rearmGrade:11 filename:LUA_UNIT_TEMPLET_BASE T key:2")]
    [InlineData("m_RearmGrade=0, m_BaseUnitID=2", "")]
    [InlineData(
        "m_RearmGrade=1, m_BaseUnitID=2",
        "[Unit][2] 재무장 기본 유닛은 재무장 0등급만 지정 가능. rearmGrade:1 filename:LUA_UNIT_TEMPLET_BASE T key:2"
    )]
    [InlineData(
        "m_RearmGrade=0, m_BaseUnitID=1",
        "[Unit][2] 재무장 기본 유닛이 아닌데 재무장 0등급으로 지정됨. rearmGrade:0 baseUnitId:[1]A filename:LUA_UNIT_TEMPLET_BASE T key:2"
    )]
    [InlineData("m_RearmGrade=1, m_BaseUnitID=7", "[Unit][2] 올바르지 않은 baseUnitId:7 filename:LUA_UNIT_TEMPLET_BASE T key:2")]
    [InlineData(
        "m_OnRemoveItemCount_1=5, m_OnExtractItemCount_1=5",
        "[UnitTempletBase] 비 정상적인 유닛 추출 보상 아이템 정보 m_UnitID:2, m_OnExtractItemID:0 m_OnExtractItemCount:5 filename:LUA_UNIT_TEMPLET_BASE T key:2"
    )]
    [InlineData(
        "m_OnRemoveItemID_1=9",
        "[UnitTempletBase] 해약 보상 아이템 정보가 존재하지 않음 m_UnitID : 2, m_OnRemoveItemID : 9 filename:LUA_UNIT_TEMPLET_BASE T key:2"
    )]
    public void What_a_unit_refers_to_is_checked(string columns, string error)
    {
        // Unit 1 is there to be a valid base; the columns under test go to unit 2 alone.
        Load($"{{ m_UnitID=1, m_UnitStrID='A', {Complete} }}, {{ m_UnitID=2, {columns}, {Complete} }}");
        Join();
        // Joining all lines makes an empty expectation mean no error at all, and a second,
        // unexpected error fails the row too.
        Assert.Equal(error, string.Join('\n', log.Errors));
    }

    [Fact]
    public void The_first_ship_stands_for_its_group_also_after_a_reload()
    {
        const string Ships = "{ m_UnitID=21, m_UnitStrID='A', m_ShipGroupID=7, K }, { m_UnitID=22, m_UnitStrID='B', m_ShipGroupID=7, K }";
        // The second round loads the same ships as new objects. The group must then lead to the
        // new unit 21, which Assert.Same would not accept if the group still held the one from the
        // first round.
        for (var i = 0; i < 2; i++)
        {
            // K is a placeholder for the required columns, turned from system unit to ship.
            // Replace does not go over its own insertions, so the K in STRIKER does no harm.
            Load(Ships.Replace("K", Complete.Replace("NUT_SYSTEM", "NUT_SHIP").Replace("NUST_ETC", "NUST_SHIP_HEAVY")));
            Join();
            Assert.Same(ZVMUnitTempletBase.Find(21), ZVMUnitTempletBase.FindByShipGroupId(7));
        }

        // The two texts differ in their number: DebugName shows the ship group, ToString the unit
        // ID.
        Assert.Equal(("[7]B", "[22]B"), (ZVMUnitTempletBase.Find(22)!.DebugName, ZVMUnitTempletBase.Find(22)!.ToString()));
    }

    [Fact]
    public void Decks_may_allow_or_exclude_styles()
    {
        var unit = new ZVMUnitTempletBase
        {
            m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_COUNTER,
            m_ZVM_UNIT_STYLE_TYPE_SUB = ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
        };
        // Empty lists set no limit. The sub style is enough to be allowed, and also enough to be
        // excluded even when the main style is on the allowed list.
        Assert.True(unit.IsAllowUnitStyleType([], []));
        Assert.True(unit.IsAllowUnitStyleType([ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER], []));
        Assert.False(unit.IsAllowUnitStyleType([ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC], []));
        Assert.False(unit.IsAllowUnitStyleType([ZVM_UNIT_STYLE_TYPE.NUST_COUNTER], [ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER]));
    }

    /// <summary>
    /// Gives each loaded unit a stat row before joining, so that its absence cannot add errors. No
    /// experience tables are loaded here, so the lines about them are removed, or the exact
    /// comparisons would fail.
    /// </summary>
    void Join()
    {
        foreach (var id in ZVMTempletContainer<ZVMUnitTempletBase>.Keys)
        {
            ZVMTempletContainer<ZVMUnitStatTemplet>.SetForTest(id, new() { m_UnitID = id });
        }

        ZVMTempletContainer<ZVMUnitTempletBase>.Join();
        log.Errors.RemoveAll(line => line.Contains("유닛 경험치 테이블 없음"));
    }

    /// <summary>
    /// The string ID is handed over as a second key, which lets Find work with a text such as B.
    /// </summary>
    static void Load(string rows)
    {
        ZVMLua.Source = new ScriptTexts { ["LUA_UNIT_TEMPLET_BASE"] = $"T = {{ {rows} }}" };
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            "AB_SCRIPT_UNIT_DATA",
            ["LUA_UNIT_TEMPLET_BASE"],
            "T",
            ZVMUnitTempletBase.LoadFromLUA,
            templet => templet.m_UnitStrID
        );
    }
}
