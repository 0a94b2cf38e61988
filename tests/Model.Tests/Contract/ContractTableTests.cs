/*
 * Checks how contracts, their unit pools and their grade rates are loaded from Lua and work
 * together. The constructor adds four units and an interval of ten days; Load then writes small
 * Lua tables around the contract and pool rows of a test and runs the loading stages. Tests look
 * at the resulting rates, free tries and shared bonus groups, and at the one error that a bad row
 * must cause. The containers, the Lua source and the open tags are static, so Dispose drops the
 * tables and empties the source.
 */
using static Veltrane.Model.ZVM_UNIT_PICK_GRADE;

namespace Veltrane.Model.Tests;

public sealed class ContractTableTests : IDisposable
{
    /// <summary>
    /// The columns of a valid contract without its id. A test appends more, and a repeated column,
    /// such as another m_UnitPoolID, replaces the one here.
    /// </summary>
    const string Sound = "m_RandomGradeID = 'G', m_UnitPoolID = 'P', m_ZVM_UNIT_TYPE = 'NUT_NORMAL', m_FreeTryCnt = 2";
    /// <summary>
    /// Three calls to the Lua function unit that Load defines. The comma at the end lets a test
    /// append a fourth.
    /// </summary>
    const string Pool = "unit('A', 30), unit('B', 90), unit('STAR', 1, true),";

    /// <summary>
    /// Starts at 10:00, away from the daily reset at 04:00, so that a calendar day and 24 hours
    /// give different counts.
    /// </summary>
    static readonly DateTime Start = new(2026, 3, 2, 10, 0, 0);

    readonly LogLines log = new();

    public ContractTableTests()
    {
        // A and B become SR with ids 1 and 2, STAR and GUEST SSR with ids 3 and 4. GUEST alone has
        // an open tag and stays closed until a test sets it.
        foreach (var (id, name) in new[] { "A", "B", "STAR", "GUEST" }.Index())
        {
            var grade = id < 2 ? ZVM_UNIT_GRADE.NUG_SR : ZVM_UNIT_GRADE.NUG_SSR;
            var unit = new ZVMUnitTempletBase
            {
                m_UnitID = id + 1,
                m_UnitStrID = name,
                m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL,
                m_ZVM_UNIT_GRADE = grade,
                m_FirstOpenTag = name == "GUEST" ? "GUEST" : null,
            };
            SmallWorld.Add(unit, static row => row.m_UnitStrID);
        }

        // Every contract in the tab table names this interval, which therefore has to exist before
        // Load resolves it.
        SmallWorld.Add<ZVMIntervalTemplet>(
            new ZVMIntervalData
            {
                key = 1,
                strKey = "TEN_DAYS",
                startDate = Start,
                endDate = Start.AddDays(10),
            },
            static row => row.StrKey
        );
    }

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void A_featured_unit_joins_its_contracts_own_pool_once_its_tag_opens()
    {
        // Both contracts name pool P, but the second adds GUEST to it as a featured unit.
        Load(
            $"{{ m_ContractID = 1, {Sound} }}, {{ m_ContractID = 2, {Sound}, m_addUnitStrId = 'GUEST', m_addUnitRatio = 3, m_addUnitPickUp = true }}"
        );
        var (plain, featured) = (ContractTempletV2.Find(1)!.UnitPoolTemplet!, ContractTempletV2.Find(2)!.UnitPoolTemplet!);
        // GUEST is still closed, so STAR is the only candidate.
        Assert.Equal(["STAR"], featured.GetBonusCandidates().Select(static unit => unit.UnitStringId));

        ZVMOpenTagManager.SetTagList(["GUEST"]);
        // Opening the tag is not enough: the pools are worked out again by this second Validate.
        ContractTempletLoader.Validate();

        Assert.Empty(log.Errors);
        // SR has 97.5%, split 30 to 90 between A and B: 24.375 and 73.125. STAR has the 2.5% of
        // the featured SSR grade to itself. GUEST is missing here, so the shared pool was not
        // changed.
        Assert.Equal([24.375, 73.125, 2.5], Rates(plain));
        // STAR with ratio 1 and GUEST with ratio 3 now share the 2.5%: 0.625 and 1.875.
        Assert.Equal([24.375, 73.125, 0.625, 1.875], Rates(featured));
        Assert.Equal(ZVM_UNIT_GRADE.NUG_SR, featured.Decide(NUPG_SR).UnitTemplet.m_ZVM_UNIT_GRADE);

        static IEnumerable<double> Rates(IRandomUnitPool pool) =>
            pool.UnitTemplets.Select(static unit => Math.Round(unit.FinalRatePercent, 3));
    }

    /// <summary>
    /// Two tries a day for at most three days. After 13 hours it is 23:00 and still the first day;
    /// after 18 hours it is 04:00 and the second two are added; after 43 hours the third two, and
    /// then the count stays at 6. Before the start and after the ten days it is 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(13, 2)]
    [InlineData(18, 4)]
    [InlineData(43, 6)]
    [InlineData(120, 6)]
    [InlineData(241, 0)]
    public void Free_tries_that_are_kept_add_up_at_each_daily_reset(int hoursSinceStart, int expected)
    {
        Load($"{{ m_ContractID = 1, {Sound}, m_resetFreeCount = false, m_freeCountDays = 3 }}");

        Assert.Empty(log.Errors);
        Assert.Equal(expected, ContractTempletV2.Find(1)!.CalculateTotalFreeCount(Start.AddHours(hoursSinceStart)));
    }

    /// <summary>
    /// Each case spoils either a second contract or a fourth pool entry. Id 9 has no row in the tab
    /// table. Featuring B, an SR unit, fails because the grade table gives no rate to NUPG_SR_PICK,
    /// though the grade now has a unit.
    /// </summary>
    [Theory]
    [InlineData("{ m_ContractID = 9 }", "", "not found in tabTamplet:9 filename:LUA_CONTRACT")]
    [InlineData("{ m_ContractID = 2, SOUND, m_UnitPoolID = 'X' }", "", "invalid UnitPool id:X")]
    [InlineData("{ m_ContractID = 2, SOUND, m_ContractGetUnitClose = true }", "", "[2]C2: 획득 완료형")]
    [InlineData("{ m_ContractID = 2, SOUND, m_TotalLimit = 1, m_DailyLimit = 1 }", "", "totalLimit:1 dailyLimit:1")]
    [InlineData(
        "{ m_ContractID = 2, SOUND, m_addUnitStrId = 'B', m_addUnitRatio = 1, m_addUnitPickUp = true }",
        "",
        "NUPG_SR_PICK unitCount:1"
    )]
    [InlineData("", "unit('NOBODY', 1)", "invalid unitId:NOBODY")]
    [InlineData("", "unit('A', 1)", "duplicated. id:1 strId:P unitId:A filename:LUA_CONTRACT_UNIT_POOL")]
    [InlineData("", "unit('GUEST', -1)", "ratio:-1")]
    public void A_bad_row_is_one_error_and_the_rest_loads(string contract, string unit, string error)
    {
        // An empty contract leaves a comma at the end of the table, which Lua accepts.
        Load($"{{ m_ContractID = 1, {Sound} }}, {contract.Replace("SOUND", Sound)}", Pool + unit);

        Assert.Contains(error, Assert.Single(log.Errors));
        // The first contract still has its pool of A, B and STAR; a rejected entry is not counted.
        Assert.Equal(3, ContractTempletV2.Find(1)!.UnitPoolTemplet!.TotalUnitCount);
    }

    [Fact]
    public void Contracts_share_a_bonus_count_and_nothing_of_them_survives_a_drop()
    {
        const string bonus = "m_ContractBonusCountGroupID = 7, m_ContractBounsItemReqireCount = 50";
        Load($"{{ m_ContractID = 1, {Sound}, {bonus} }}, {{ m_ContractID = 2, {Sound}, {bonus} }}");
        // Both contracts name group 7, so it is shared by two and needs 50 tries.
        Assert.Equal((2, 50), (BonusGroupTemplet.Find(7)!.ShareCount, BonusGroupTemplet.Find(7)!.RequireTryCount));
        // A contract is found by number or by name, through the base class too, and both lead to
        // the same object.
        Assert.Same(ContractTempletV2.Find(2), ContractTempletBase.Find("C2"));

        GameTables.Drop();

        // Dispose drops the tables once more afterwards, so Drop must also work on empty
        // containers.
        Assert.Empty(ContractTempletV2.Values);
    }

    /// <summary>In the client's order: the intervals come only after the first check.</summary>
    static void Load(string contracts, string pool = Pool)
    {
        // The tab table has rows for ids 1 and 2 only, both named C and the id. The Lua function
        // unit turns the short calls of a pool into full rows of pool P. The tables that no test
        // uses are present but empty, so that they cause no errors of their own.
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_CONTRACT_TAB_TABLE"] = """
                CONTRACT_TAB = {}
                for id = 1, 2 do
                    CONTRACT_TAB[id] = { m_ContractID = id, m_ContractStrID = 'C' .. id, m_bEnabled = true, m_bPickUp = false, m_Order = id,
                        m_ContractName = 'N', m_MainBannerFileName = 'B', m_DateStrID = 'TEN_DAYS', m_ContractCategory = 1 }
                end
                """,
            ["LUA_CONTRACT"] = $"CONTRACT = {{ {contracts} }}",
            ["LUA_RANDOM_GRADE_TABLE"] =
                "RANDOM_GRADE = { { m_RandomGradeID = 1, m_RandomGradeStrID = 'G', Rate_SR = 9750, Rate_Pick_SSR = 250 } }",
            ["LUA_CONTRACT_UNIT_POOL"] = $$"""
                local function unit(id, ratio, featured)
                    return { m_UnitPoolId = 1, m_UnitPoolStrId = 'P', m_UnitStrId = id, m_Ratio = ratio, m_PickupTarget = featured }
                end
                UNIT_POOL = { {{pool}} }
                """,
            ["LUA_SELECTABLE_CONTRACT"] = "SELECTABLE_CONTRACT = {}",
            ["LUA_SELECTABLE_CONTRACT_UNIT_POOL"] = "SELECTABLE_UNIT_POOL = {}",
            ["LUA_MISC_CONTRACT"] = "MISC_CONTRACT = {}",
        };
        // The order matters: rows are loaded, contracts and pools are joined, and contracts are
        // checked. Dates become available with the last call, so free tries can be counted only
        // after it.
        ContractTempletLoader.Load();
        ZVMTempletContainer<ContractTempletBase>.Join();
        ZVMTempletContainer<RandomUnitPoolTempletV2>.Join();
        ZVMTempletContainer<ContractTempletBase>.Validate();
        ZVMTempletContainer<ContractBaseData>.PostJoin();
    }
}
