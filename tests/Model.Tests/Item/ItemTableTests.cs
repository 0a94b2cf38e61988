/*
 * Covers the misc item table and the limits of the inventory: choosing the contents of a custom
 * package, refusing bad rows and expanding room by steps. Load wraps the given rows in a Lua table
 * and sends them through ZVMItemManager, which also collects the resource items and reports
 * missing ones. Package groups are registered before the items are joined, since a package refers
 * to them by ID. Dispose empties the static tables that the tests fill.
 */
namespace Veltrane.Model.Tests;

public sealed class ItemTableTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMItemManager.Drop();
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        ZVMTempletContainer<ZVMCustomPackageGroupTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void A_package_gives_one_open_element_of_each_group()
    {
        // The elements are listed out of order on purpose of the check below: a choice of 1 must
        // give reward 11 by its Index, not by its position.
        SmallWorld.Add(new ZVMCustomPackageGroupTemplet(1, [new() { Index = 1, RewardId = 11 }, new() { Index = 0, RewardId = 10 }]));
        SmallWorld.Add(
            new ZVMCustomPackageGroupTemplet(
                2,
                [
                    new() { RewardId = 20 },
                    new()
                    {
                        Index = 1,
                        RewardId = 21,
                        OpenTag = "CLOSED",
                    },
                ]
            )
        );
        Load(
            "{ m_ItemMiscID = 5, m_ItemMiscStrID = 'BOX', m_ItemMiscType = 'IMT_CUSTOM_PACKAGE', m_ZVM_ITEM_GRADE = 'NIG_R', m_CustomRewardGroupID = { 1, 2 } }"
        );
        ZVMTempletContainer<ZVMItemMiscTemplet>.Join();
        var package = ZVMItemMiscTemplet.Find("BOX")!;

        Assert.True(package.SelectCustomPackageElement([1, 0], out var elements));
        Assert.Equal([11, 20], elements.Select(element => element.RewardId));
        // The refused choices are, in turn, too few, too many, an index that does not exist, a
        // negative one, and an element whose tag is not open.
        Assert.All(
            (int[][])
                [
                    [1],
                    [1, 0, 0],
                    [2, 0],
                    [-1, 0],
                    [0, 1],
                ],
            choice => Assert.False(package.ValidateCustompackageSelection(choice))
        );
    }

    [Fact]
    public void Rows_without_a_kind_are_left_out_and_missing_resources_reported()
    {
        // The second row has no item type, so it is logged and skipped. That leaves item 2
        // undefined, and the check for required resources then reports it as well.
        Load(
            "{ m_ItemMiscID = 1, m_ItemMiscStrID = 'CREDIT', m_ItemMiscType = 'IMT_RESOURCE', m_ZVM_ITEM_GRADE = 'NIG_N' }, { m_ItemMiscID = 2, m_ItemMiscStrID = 'BAD' }"
        );
        Assert.Equal([1], ZVMItemManager.ResourceTemplets.Keys);
        Assert.StartsWith("ZVMItemMiscTemplet.LoadFromLUA fail - BAD filename:", log.Errors[0]);
        Assert.Contains("[ItemMiscTemplet] 이터니움 자원이 존재하지 않음 m_ItemMiscID : 2", log.Errors);
    }

    /// <summary>
    /// Ships grow by 1 up to 60, units by 5 up to 1100; operators also grow by 5, and 505 is beyond
    /// their cap. An unknown type yields false and 0.
    /// </summary>
    [Theory]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP, 59, 1, 60, true)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP, 59, 2, 61, false)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT, 1095, 1, 1100, true)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR, 500, 1, 505, false)]
    [InlineData((ZVM_INVENTORY_EXPAND_TYPE)7, 0, 1, 0, false)]
    public void Room_grows_by_steps_up_to_a_cap(ZVM_INVENTORY_EXPAND_TYPE type, int current, int steps, int expected, bool fits)
    {
        var user = new ZVMUserData();
        ZVMInventoryManager.UpdateInventoryCount(type, current, user);
        Assert.Equal(fits, ZVMInventoryManager.CanExpandInventory(type, user, steps, out var result));
        // The result is filled in even when it does not fit: 59 and two steps give 61 along with
        // false.
        Assert.Equal(expected, result);
    }

    static void Load(string rows)
    {
        ZVMLua.Source = new ScriptTexts { ["ITEMS"] = $"ITEM_MISC_TEMPLET = {{ {rows} }}" };
        ZVMItemManager.LoadFromLUA_ITEM_MISC("ITEMS");
    }
}
