/*
 * Checks how equipment upgrade recipes are read from a Lua table, joined with the item tables and
 * validated. The test installs a script source holding one row with several faults, runs Load,
 * Join and Validate in that order, then looks the recipe up by its core equipment and compares the
 * logged errors as one ordered list. The containers and the script source are static, so Dispose
 * drops the tables and installs an empty source before the next test.
 */
namespace Veltrane.Model.Tests;

public sealed class EquipUpgradeTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose()
    {
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Drop();
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Fact]
    public void Materials_are_sorted_by_kind_and_checked()
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_ITEM_EQUIP_UPGRADE"] = $$"""
                T = { {
                    UpgradeIDX = 3, UpgradeEquipID = {{SmallWorld.Relic}}, CoreEquipID = {{SmallWorld.Rifle}}, UpgradeReqResource = 5000,
                    Material1_ItemType = "RT_MISC", Material1_ItemID = 2, Material1_ItemCount = 10,
                    Material2_ItemType = "RT_EQUIP", Material2_ItemID = {{SmallWorld.Rifle}}, Material2_ItemCount = 1,
                    Material3_ItemType = "RT_UNIT", Material3_ItemID = 9, Material3_ItemCount = 1,
                    Material4_ItemType = "RT_EQUIP", Material4_ItemID = {{SmallWorld.Rifle}}, Material4_ItemCount = 2,
                    Material6_ItemType = "RT_MISC", Material6_ItemID = 7, Material6_ItemCount = 1,
                } }
                """,
        };
        // Misc item 1 exists and item 2 does not, so the last expected error names material 2 and
        // spares the required resource.
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = 1 });
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Load(
            "AB_SCRIPT",
            "LUA_ITEM_EQUIP_UPGRADE",
            "T",
            ZVMItemEquipUpgradeTemplet.LoadFromLua
        );
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Join();
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Validate();

        var recipe = ZVMItemEquipUpgradeTemplet.Find(SmallWorld.Rifle)!;
        // UpgradeReqResource comes first, as 5000 of misc item 1, followed by material 1. Material
        // 6, which follows the gap at slot 5, must not appear.
        Assert.Equal([(1, 5000L), (2, 10L)], recipe.MiscMaterials.Select(item => (item.ItemId, item.Count)));
        // Both rifle entries stay in the recipe, the duplicate and its count of 2 included; they
        // are reported but not removed.
        Assert.Equal([1L, 2L], recipe.EquipMaterials.Select(item => item.Count));
        const string Row = " filename:LUA_ITEM_EQUIP_UPGRADE T key:5001";
        Assert.Equal(
            [
                "[EquipUpgrade] unsupported rewardType:RT_UNIT filename:LUA_ITEM_EQUIP_UPGRADE T[1]",
                "[ItemEquipUpgradeTemple:3] 업그레이드 장비 재료 중복. duplicateEquipId:5001" + Row,
                "[ItemEquipUpgradeTemple:3] 업그레이드 재료 장비 필요 개수가 1이 아님. material_Id:itemId:5001 itemCount:2" + Row,
                "[ItemEquipUpgradeTemple:3] 업그레이드 재료 mics 정보가 없음. material_Id:2" + Row,
            ],
            tables.Log.Errors
        );
    }
}
