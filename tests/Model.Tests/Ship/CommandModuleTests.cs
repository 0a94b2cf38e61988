namespace Veltrane.Model.Tests;

public sealed class CommandModuleTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMShipModuleGroupTemplet.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void Steps_do_not_drift_and_lead_somewhere()
    {
        Load(
            "{ StatGroupID = 1, StatType = 'NST_SKILL_DAMAGE_RATE', MinStatValue = 0.1, MaxStatValue = 0.5, StatValueControl = 0.1 }, "
                + "{ StatGroupID = 1, StatType = 'NST_ATK', MaxStatValue = 5, MinStatFactor = 0.01, MaxStatFactor = 0.02, StatFactorControl = 0.000001 }"
        );

        var stats = ZVMShipModuleGroupTemplet.GetStatListsByGroupId(1)!;
        Assert.Equal([0.1f, 0.2f, 0.3f, 0.4f, 0.5f], stats[0].GetCandidateValues);
        Assert.Empty(stats[1].GetCandidateValues);
        Assert.Equal([0.01f], stats[1].GetCandidateFactors);
        Assert.Equal(1, ZVMShipModuleGroupTemplet.Decide(4)?.Key);
        Assert.Null(ZVMShipModuleGroupTemplet.Decide(5));
    }

    [Theory]
    [InlineData("StatType = 'NST_HEAL_REDUCE_RATE', MinStatFactor = -0.3, MaxStatFactor = -0.1, StatFactorControl = 0.05", 0)]
    [InlineData("StatType = 'NST_HEAL_REDUCE_RATE', MinStatFactor = -0.3, MaxStatFactor = -0.1, StatFactorControl = 0.2", 1)]
    [InlineData("StatType = 'NST_ATK', MinStatFactor = 0.3, MaxStatFactor = 0.1, StatFactorControl = 0.05", 1)]
    [InlineData("StatType = 'NST_ATK', MinStatFactor = 0.1, MaxStatFactor = 0.1, StatFactorControl = 0.05", 1)]
    [InlineData("StatType = 'NST_ATK'", 1)]
    public void Ranges_that_nobody_could_draw_from_are_reported(string stat, int mistakes)
    {
        Load($"{{ StatGroupID = 1, {stat} }}");
        ZVMShipModuleGroupTemplet.Validate();
        Assert.Equal(mistakes, log.Errors.Count);
    }

    static void Load(string stats)
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_COMMANDMODULE_PASSIVE_TEMPLET"] =
                "COMMANDMODULE_PASSIVE_TEMPLET = { { ID = 1, CMDPassiveGroupID = 4, Ratio = 1, StatGroupID = 1 }, "
                + "{ ID = 2, CMDPassiveGroupID = 4, Ratio = 0, StatGroupID = 1 } }",
            ["LUA_COMMANDMODULE_RANDOM_STAT"] = $"COMMANDMODULE_RANDOM_STAT = {{ {stats} }}",
        };
        ZVMShipModuleGroupTemplet.LoadFromLua();
        ZVMShipModuleGroupTemplet.Join();
    }
}
