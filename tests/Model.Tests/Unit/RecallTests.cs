/*
 * Checks which recall entry applies at a given time and what a recalled unit or ship gives back.
 * The refund tests fill the static tables with small round prices, convert a unit and compare the
 * result as text made by Text, so each number can be worked out by hand. Dispose drops the
 * containers and the skill table and resets the Lua source, since other tests would otherwise find
 * these prices.
 */
namespace Veltrane.Model.Tests;

public sealed class RecallTests : IDisposable
{
    const int FirstForm = 21050;
    const int SecondForm = 22050;

    readonly SmallWorld tables = new();

    public void Dispose()
    {
        ZVCTempletContainerUtil.InvokeDrop();
        ZVMUnitSkillManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Fact]
    public void Of_several_entries_the_one_whose_time_has_come_counts()
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_RECALL_TEMPLET"] = """
                RECALL_UNIT_TEMPLET = {
                    { Index = 1, ExchangeDateStrID = "EARLY", UnitID = 1001 }, { Index = 2, ExchangeDateStrID = "LATE", UnitID = 1001 },
                    { Index = 3, ExchangeDateStrID = "MISSPELT", UnitID = 1003 }, { Index = 4, UnitID = 1003 },
                }
                """,
        };
        // The intervals meet on day 10, so the samples below use days 5, 15 and 25: in the first,
        // in the second, and after both.
        ZVMTempletContainer<ZVMIntervalTemplet>.Load([Days("EARLY", 1, 1, 10), Days("LATE", 2, 10, 20)], interval => interval.StrKey);
        ZVMTempletContainer<ZVMRecallTemplet>.Load("AB_SCRIPT", "LUA_RECALL_TEMPLET", "RECALL_UNIT_TEMPLET", ZVMRecallTemplet.LoadFromLUA);
        // PostJoin ties the entries to their intervals; before it nothing is found, even on a day
        // that EARLY covers.
        Assert.Null(ZVMRecallTemplet.Find(1001, new(2024, 5, 5)));

        ZVMTempletContainer<ZVMRecallTemplet>.PostJoin();
        Assert.Equal([1, 2, null], new[] { 5, 15, 25 }.Select(day => ZVMRecallTemplet.Find(1001, new(2024, 5, day))?.Index));
        // Entry 3 is found at the default time although its interval does not exist; that fault is
        // only logged. Entry 4 has no interval name and was left out on loading, so 3 is the only
        // one for this unit.
        Assert.Equal(3, ZVMRecallTemplet.Find(1003, default)?.Index);
        Assert.Null(ZVMRecallTemplet.Find(7, default));
        Assert.Equal(
            [
                "[ZVMRecallTemplet] lua loading failed filename:LUA_RECALL_TEMPLET RECALL_UNIT_TEMPLET[4]",
                "[ZVMRecallTemplet] interval templet is null, interval str id: MISSPELT filename:LUA_RECALL_TEMPLET RECALL_UNIT_TEMPLET key:3",
            ],
            tables.Log.Errors
        );
    }

    [Fact]
    public void A_unit_returns_all_that_its_growth_cost()
    {
        var unit = new ZVMUnitData
        {
            m_UnitID = SmallWorld.Soldier,
            m_iUnitLevelEXP = 12000,
            m_LimitBreakLevel = 2,
            isPermanentContract = true,
        };
        // Index 1 is the skill S_SPECIAL. Level 1 is where a skill starts, so only levels 2 and 3
        // are paid back.
        unit.m_aUnitSkillLevel[1] = 3;
        ZVMLua.Source = OwnTables.Scripts();
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        // Item counts equal the level, which shows what was counted. Limit breaks 1 and 2 give 1 +
        // 2 = 3 of item 50; the third, not reached, would make it 6. Skill levels 2 and 3 give 2 +
        // 3 = 5 of item 60.
        foreach (var level in (int[])[1, 2, 3])
        {
            SmallWorld.Add(new ZVMLimitBreakTemplet { m_iLBRank = level - 1, m_iUnitRequirement = 1 });
            SmallWorld.Add(
                new ZVMLimitBreakItemTemplet
                {
                    m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
                    m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SR,
                    m_TargetLimitbreakLevel = level,
                    m_CreditReq = 10,
                    m_lstRequiredItem = [new(50, level)],
                }
            );
            ZVMUnitSkillManager.Add(
                new()
                {
                    m_ID = 1,
                    m_strID = "S_SPECIAL",
                    m_Level = level,
                    m_lstUpgradeReqItem = [new(60, level)],
                }
            );
        }

        // The experience takes three of the best material, at 12,500 each; limit breaks 1 and 2 and skill levels 2 and 3 come on top.
        Assert.Equal("1:37520 50:3 60:5 1024:1 1033:3", Recall(unit));
        // A unit without growth or permanent contract returns nothing.
        Assert.Equal("", Recall(new() { m_UnitID = SmallWorld.Soldier }));

        // The plain conversion gives the contract itself.
        var plain = new ZVMRecallResources(unit);
        plain.Recall();
        Assert.Equal("1:37520 50:3 60:5 1001:1 1033:3", Text(plain.Resources));
    }

    /// <summary>
    /// At level 20, 19 levels at 20 credits and the upgrade at 300 make 680. At level 40, 39 levels
    /// make 1,080; the first 29 used item 80 up to the cap of 30, the other 10 used item 81 of the
    /// second form. At level 1 nothing comes back, not even the upgrade.
    /// </summary>
    [Theory]
    [InlineData(1, "")]
    [InlineData(20, "1:680 70:4 80:19")]
    [InlineData(40, "1:1080 70:4 80:29 81:10")]
    public void A_ship_returns_its_upgrades_and_the_levels_of_each_form(int level, string resources)
    {
        foreach (var (id, stars) in new[] { (FirstForm, 1), (SecondForm, 2) })
        {
            ZVMTempletContainer<ZVMUnitTempletBase>.SetForTest(
                id,
                new()
                {
                    m_UnitID = id,
                    m_StarGradeMax = stars,
                    m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP,
                    m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT,
                    m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SR,
                }
            );
        }

        SmallWorld.Add(new ZVMShipBuildTemplet { m_ShipID = FirstForm });
        SmallWorld.Add(
            new ZVMShipBuildTemplet
            {
                m_ShipID = SecondForm,
                m_ShipUpgradeCredit = 300,
                m_UpgradeMaterialList = [new(70, 4)],
            }
        );
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_SHIP_LEVELUP_TEMPLET"] = """
                local function levels(stars, cap, item)
                    return { m_ShipStarGrade = stars, m_ShipRareGrade = "NUG_SR", m_ShipMaxLevel = cap, m_Credit = 20, m_Zeroduze = 0,
                        m_LevelupMaterialItemID1 = item, m_LevelupMaterialCount1 = 1 }
                end
                SHIP_LEVELUP_TEMPLET = { levels(1, 30, 80), levels(2, 60, 81) }
                """,
        };
        ZVMShipLevelUpTemplet.LoadFromLua("LUA_SHIP_LEVELUP_TEMPLET", "SHIP_LEVELUP_TEMPLET");
        Assert.Equal(resources, Recall(new() { m_UnitID = SecondForm, m_UnitLevel = level }));
    }

    static ZVMIntervalTemplet Days(string name, int key, int first, int end) =>
        new ZVMIntervalData
        {
            key = key,
            strKey = name,
            startDate = new(2024, 5, first),
            endDate = new(2024, 5, end),
        };

    static string Recall(ZVMUnitData unit) => Text(ZVCRecallManager.ConvertAll(unit));

    /// <summary>
    /// Adds up the free counts per item and sorts by id, so neither the order of the refund nor its
    /// split into several entries matters. Paid counts are not shown.
    /// </summary>
    static string Text(IEnumerable<ZVMItemMiscData> refund) =>
        string.Join(
            ' ',
            refund
                .GroupBy(static item => item.ItemID)
                .OrderBy(static items => items.Key)
                .Select(static items => $"{items.Key}:{items.Sum(static item => item.CountFree)}")
        );
}
