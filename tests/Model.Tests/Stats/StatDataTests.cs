/*
 * Checks how ZVMStatData reads its stats from an open Lua table in its two modes, and that marker
 * entries of the stat enum store nothing.
 */
namespace Veltrane.Model.Tests;

public sealed class StatDataTests
{
    [Fact]
    public void A_dungeons_spawn_has_values_to_add_and_factors_to_multiply_by()
    {
        using var lua = new ZVMLua();
        lua.DoString("ROW = { m_Stat = { NST_HP = 5 }, m_StatPerLevel = { NST_DEF = 1, NST_ATK = 0 }, m_StatFactor = { NST_ATK = 1.5 } }");
        lua.OpenTable("ROW");
        var stats = new ZVMStatData();
        // A value from before the load, missing in the row; it must be 0 afterwards, as loading
        // starts from empty stats.
        stats.SetStatMaxPerLevel(ZVM_STAT_TYPE.NST_HP, 9);

        stats.LoadFromLUA(lua, bDungeonRespawn: false);
        Assert.Equal(
            (5, 1, 0),
            (
                stats.GetStatBase(ZVM_STAT_TYPE.NST_HP),
                stats.GetStatPerLevel(ZVM_STAT_TYPE.NST_DEF),
                stats.GetStatMaxPerLevel(ZVM_STAT_TYPE.NST_HP)
            )
        );

        // The same open row in the other mode: m_StatFactor lands in the values per level, while
        // the 5 of m_Stat and the 1 of m_StatPerLevel are not taken.
        stats.LoadFromLUA(lua, bDungeonRespawn: true);
        Assert.Equal(
            (0, 1.5f, 0),
            (
                stats.GetStatBase(ZVM_STAT_TYPE.NST_HP),
                stats.GetStatPerLevel(ZVM_STAT_TYPE.NST_ATK),
                stats.GetStatPerLevel(ZVM_STAT_TYPE.NST_DEF)
            )
        );
    }

    [Fact]
    public void Markers_of_empty_stats_hold_nothing()
    {
        var stats = new ZVMStatData();
        foreach (var marker in new[] { ZVM_STAT_TYPE.NST_RANDOM, ZVM_STAT_TYPE.NST_END })
        {
            // Writing to a marker is ignored without an exception, and reading it gives 0.
            stats.SetStatPerLevel(marker, 7);
            Assert.Equal(0, stats.GetStatPerLevel(marker));
        }

        Assert.Equal(0, stats.GetStatBase(ZVM_STAT_TYPE.NST_RESERVE05) + stats.GetStatMaxPerLevel(ZVM_STAT_TYPE.NST_HP));
    }
}
