/*
 * Checks when a unit may break its limit, what that costs and which fault refuses a request. The
 * constructor loads nine ranks and eight priced steps from Lua, then builds an army in which units
 * 2 and 3 are duplicates of unit 1 and unit 4 is not. SetItems puts cores, shards and credits into
 * the inventory, and tests call it again to make a price just fail. Containers, Lua source and
 * open tags are static, so Dispose clears them.
 */
using static Veltrane.Model.UnitLimitBreakStatus;

namespace Veltrane.Model.Tests;

public sealed class LimitBreakTests : IDisposable
{
    const int Core = 50;
    const int Shard = 51;

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMUnitData unit = new()
    {
        m_UnitUID = 1,
        m_UnitID = SmallWorld.Soldier,
        m_UnitLevel = 50,
    };

    public LimitBreakTests()
    {
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = Core });
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = Shard });
        // Rank i needs level 30 + 10i and sits at index i + 1, as Lua lists start at 1. Ranks
        // above 3 are transcendence. Each missing duplicate costs 5 cores and 2 shards.
        ZVMLua.Source = new ScriptTexts
        {
            ["INFO"] = """
                m_LimitBreakInfo = {}
                for i = 0, 8 do
                    m_LimitBreakInfo[i + 1] = { m_iLBRank = i, m_iRequiredLevel = i * 10 + 30, m_iMaxLevel = i * 10 + 40, m_iUnitRequirement = 3, m_bTranscendence = i > 3 }
                end
                """,
            ["COST"] = """
                m_LBSubstitute = {}
                for i = 1, 8 do
                    m_LBSubstitute[i] = { m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_GRADE = "NUG_SR", m_TargetLimitbreakLevel = i, m_CreditReq = 1000,
                        m_ItemID_1 = 50, m_ItemCount_1 = 5, m_ItemID_2 = 51, m_ItemCount_2 = 2 }
                end
                m_LBSubstitute[5].m_CreditReq = -1
                """,
        };
        Assert.True(ZVMUnitLimitBreakManager.LoadFromLua("INFO", "COST"));
        user.m_ArmyData.AddNewUnit(unit);
        foreach (var (uid, id) in new[] { (2, SmallWorld.Soldier), (3, SmallWorld.RearmedSoldier), (4, SmallWorld.Ranger) })
        {
            user.m_ArmyData.AddNewUnit(new() { m_UnitUID = uid, m_UnitID = id });
        }

        SetItems(cores: 10, shards: 4, credits: 1000);
        SmallWorld.AllowDeletion();
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMLimitBreakTemplet>.Drop();
        ZVMTempletContainer<ZVMLimitBreakItemTemplet>.Drop();
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        ZVMOpenTagManager.Drop();
        tables.Dispose();
    }

    /// <summary>
    /// The level asked for is that of the next rank: rank 1 needs 40, rank 4 needs 70. From 4 there
    /// is no priced step to 5, and 8 is the last rank, so both count as the maximum.
    /// </summary>
    [Theory]
    [InlineData(0, 39, LimitBreakLevelNotEnough)]
    [InlineData(0, 40, CanLimitBreak)]
    [InlineData(3, 69, TranscendenceLevelNotEnough)]
    [InlineData(3, 70, CanTranscendence)]
    [InlineData(4, 110, TranscendenceMax)]
    [InlineData(8, 110, TranscendenceMax)]
    public void A_unit_knows_what_its_next_limit_break_waits_for(short limitBreak, int level, UnitLimitBreakStatus expected)
    {
        // The step to 5 has a negative price and is left out.
        Assert.Equal("[LimitBreakTemplet] negative cost. filename:COST m_LBSubstitute[5]", Assert.Single(tables.Log.Errors));
        unit.m_LimitBreakLevel = limitBreak;
        unit.m_UnitLevel = level;
        Assert.Equal(expected, ZVMUnitLimitBreakManager.GetUnitLimitbreakStatus(unit));
    }

    [Fact]
    public void Items_stand_in_for_missing_duplicates()
    {
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMUnitLimitBreakManager.CanLimitBreak(user, unit, [2], out var cost));
        // Three units are required and one is given. The two missing cost 2 * 5 cores and 2 * 2
        // shards, while the credits are paid once.
        Assert.Equal([(Core, 10), (Shard, 4), (ZVMMain.IMI_CREDIT, 1000)], cost.Select(item => (item.ItemID, item.TotalCount)));
        Assert.Equal(2, ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(unit, user));
        // Steps 1 to 3 need three units each; step 4 and beyond are transcendence and are not
        // counted.
        Assert.Equal(9, ZVMUnitLimitBreakManager.GetRequiredDuplicateCount(unit, bIncludeTranscendence: false));

        // Units 2 and 3 leave one duplicate to replace, which takes 5 cores. With 4 cores and no
        // credits the answer is -1.
        SetItems(cores: 4, shards: 4, credits: 0);
        Assert.Equal(-1, ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(unit, user));
    }

    /// <summary>
    /// The rows also fix the order of the checks. Four units are too many, even though 3 is locked,
    /// 4 is a different unit and 5 does not exist. Missing credits are named before the lock on
    /// unit 3. With one unit given the price is 10 cores, with two it is 5.
    /// </summary>
    [Theory]
    [InlineData(new long[] { 2, 3, 4, 5 }, 10, 1000, ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_USING_TOO_MUCH)]
    [InlineData(new long[] { 2 }, 9, 1000, ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM)]
    [InlineData(new long[] { 2, 3 }, 5, 999, ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT)]
    [InlineData(new long[] { 2, 9 }, 5, 1000, ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST)]
    [InlineData(new long[] { 2, 1 }, 5, 1000, ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_USING_SELF)]
    [InlineData(new long[] { 2, 4 }, 5, 1000, ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_DIFFRENT_UNIT)]
    [InlineData(new long[] { 2, 2 }, 5, 1000, ZVM_ERROR_CODE.NEC_FAIL_UNIT_INVALID_UNIT_UID)]
    [InlineData(new long[] { 2, 3 }, 5, 1000, ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED)]
    public void A_request_is_refused_for_its_first_fault(long[] consumed, int cores, int credits, ZVM_ERROR_CODE expected)
    {
        user.m_ArmyData.GetUnitFromUID(3)!.m_bLock = true;
        SetItems(cores, 4, credits);
        Assert.Equal(expected, ZVMUnitLimitBreakManager.CanLimitBreak(user, unit, consumed, out _));
    }

    /// <summary>
    /// The counts replace the earlier ones instead of adding to them: after the 10 cores of the
    /// constructor, 9 are too few for a price of 10.
    /// </summary>
    void SetItems(int cores, int shards, int credits)
    {
        user.m_InventoryData.UpdateItemInfo(Core, cores, countPaid: 0);
        user.m_InventoryData.UpdateItemInfo(Shard, shards, countPaid: 0);
        user.m_InventoryData.UpdateItemInfo(ZVMMain.IMI_CREDIT, credits, countPaid: 0);
    }
}
