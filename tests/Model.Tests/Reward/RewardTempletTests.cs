namespace Veltrane.Model.Tests;

public sealed class RewardTempletTests : IDisposable
{
    readonly SmallWorld tables = new();

    public RewardTempletTests() =>
        SmallWorld.Add(
            new ZVMItemMiscTemplet
            {
                m_ItemMiscID = 1,
                m_ItemMiscName = "SI_CREDIT",
                m_OpenTag = "CLOSED",
            }
        );

    public void Dispose()
    {
        RandomGenerator.PerThreadRandom.Instance = new Random();
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        tables.Dispose();
    }

    [Theory]
    [InlineData(ZVM_REWARD_TYPE.RT_MISC, 1, true, false, "SI_CREDIT")]
    [InlineData(ZVM_REWARD_TYPE.RT_MISSION_POINT, 1, true, true, "SI_CREDIT")]
    [InlineData(ZVM_REWARD_TYPE.RT_MISSION_POINT, 2, false, true, "")]
    [InlineData(ZVM_REWARD_TYPE.RT_USER_EXP, 2, true, true, "사장 경험치")]
    [InlineData(ZVM_REWARD_TYPE.RT_UNIT, SmallWorld.Soldier, true, true, "")]
    [InlineData(ZVM_REWARD_TYPE.RT_UNIT, 2, false, false, "")]
    [InlineData(ZVM_REWARD_TYPE.RT_BINGO_TILE, 2, false, true, "")]
    public void A_reward_exists_is_open_and_has_a_name_by_its_kind(ZVM_REWARD_TYPE type, int id, bool exists, bool open, string name) =>
        Assert.Equal(
            (exists, open, name),
            (ZVMRewardTemplet.IsValidReward(type, id), ZVMRewardTemplet.IsOpenedReward(type, id, false), type.ParseName(id))
        );

    [Fact]
    public void A_random_contract_also_gives_operators_of_pickups()
    {
        var templet = ZVMUnitTempletBase.Find(SmallWorld.Operator)!;
        templet.m_BasicOpenTag = "LATER";
        Assert.True(ZVMRewardTemplet.IsOpenedReward(ZVM_REWARD_TYPE.RT_OPERATOR, SmallWorld.Operator, isRandomContract: true));
        Assert.False(ZVMRewardTemplet.IsOpenedReward(ZVM_REWARD_TYPE.RT_OPERATOR, SmallWorld.Operator, isRandomContract: false));
    }

    [Fact]
    public void A_group_draws_by_weight_among_its_open_rows()
    {
        RandomGenerator.PerThreadRandom.Instance = new Random(1);
        var group = new ZVMRewardGroupTemplet(1);
        group.Add(new() { m_Ratio = 9, intervalTemplet = ZVMIntervalTemplet.Unuseable });
        Assert.Null(group.Decide());

        group.Add(
            new()
            {
                m_Ratio = 1,
                m_RewardID = 1,
                m_Quantity_Min = 2,
                m_Quantity_Max = 3,
            }
        );
        group.Add(
            new()
            {
                m_Ratio = 3,
                m_RewardID = 3,
                m_Quantity_Min = 2,
                m_Quantity_Max = 3,
            }
        );
        var draws = Enumerable.Range(0, 4000).Select(_ => group.Decide()!.ToRewardInfo()).ToList();
        Assert.InRange(draws.Count(draw => draw.ID == 3), 2850, 3150);
        Assert.Equal([2, 3], draws.Select(draw => draw.Count).Distinct().Order());
    }

    [Fact]
    public void A_row_with_an_unknown_date_is_reported_and_never_drawn()
    {
        var row = new ZVMRewardTemplet { m_Ratio = 1, m_DateStrID = "NEVER" };
        row.Join();
        var group = new ZVMRewardGroupTemplet(1);
        group.Add(row);
        Assert.Null(group.Decide());
        Assert.Contains("m_DateStrId:NEVER", Assert.Single(tables.Log.Errors));
    }

    [Fact]
    public void A_stage_names_its_one_time_rewards_by_number()
    {
        using var lua = new ZVMLua();
        lua.DoString(
            "T = { m_OneTimeRewardType_1='RT_MISC', m_OneTimeRewardId_1=1, m_OneTimeRewardCount_1=5, m_OneTimeRewardProbability_1=10000,"
                + " m_OneTimeRewardType_2='RT_MISC', m_OneTimeRewardId_2=1 }"
        );
        lua.OpenTable("T");
        Assert.Null(ZVMOnetimeRewardTemplet.Load(lua, 1));
        var reward = ZVMOnetimeRewardTemplet.Load(lua, 0)!;
        Assert.True(reward.IsValid() && reward.MakeDecision(out var granted) && granted.Count == 5);
    }
}
