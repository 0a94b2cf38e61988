/*
 * Loads one faulty rearmament recipe from Lua and checks which parts are kept and which faults are
 * logged. Load, Join and Validate run in this order on the static container, which Dispose drops
 * again.
 */
namespace Veltrane.Model.Tests;

public sealed class RearmamentTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose()
    {
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Fact]
    public void Half_a_price_is_none_and_the_rest_of_the_recipe_is_checked()
    {
        // With two dollar signs, single braces belong to Lua and double ones insert a value. Item
        // 6 has no count, and item 4 is used twice.
        ZVMLua.Source = new ScriptTexts
        {
            ["A"] = $$"""
                T = { {
                    m_RearmID = 1, m_RearmStringID = "R", m_OpenTag = "CLOSED", m_RearmColor = "#FFFFFF", m_RearmGrade = 1,
                    m_BaseUnitID = {{SmallWorld.Soldier}}, m_RearmTargetUnitID = {{SmallWorld.Ranger}}, m_RearmUnitID = {{SmallWorld.RearmedSoldier}},
                    m_RearmUseItemID1 = 4, m_RearmUseItemValue1 = 5, m_RearmUseItemID2 = 6, m_RearmUseItemID3 = 4, m_RearmUseItemValue3 = 1,
                } }
                """,
        };
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = 4 });
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Load("AB_SCRIPT", "A", "T", ZVMUnitRearmamentTemplet.LoadFromLua);
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Join();
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Validate();
        // Dispose does not drop the items, so they go here: after Validate, and before an
        // assertion can end the test.
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();

        var recipe = Assert.Single(ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Values);
        // The item without a count is gone, and no error names it.
        Assert.Equal([5L, 1L], recipe.RearmamentUseItems.Select(item => item.Count));
        // The ranger's base unit id is 0, not 1001. The cut at " filename:" throws if a line lacks
        // that suffix, so each must have it.
        Assert.Equal(
            [
                "[RearmamentTemple:1] [1001]는 baseUnit이 아닙니다.",
                "[RearmamentTemple:1] rearmTargetUnitId의 baseUnit 정보가 일치하지 않음. baseUnitId:1001 rearmTarget.BaseUnitId:0",
                "[Rearmament] 재료 아이템 중 중복되는 항목이 존재 rearmId:1 duplicateItemId:4",
            ],
            tables.Log.Errors.Select(line => line[..line.IndexOf(" filename:", StringComparison.Ordinal)])
        );
    }
}
