namespace Veltrane.Model;

/// <summary>A unit with the equipment it wears: what a battle team is built from.</summary>
public sealed partial class GameUnitData : ISerializable
{
    public ZVMUnitData? unit;
    public List<ZVMEquipItemData> equip_item_list = [];

    public GameUnitData() { }

    /// <summary>Takes copies: later changes of the unit or its equipment don't reach the battle.</summary>
    public GameUnitData(ZVMUnitData unitData, ZVMInventoryData inventoryData)
    {
        unit = unitData.DeepCopy();
        foreach (var uid in unit.GetValidEquipUids())
        {
            if (inventoryData.GetItemEquip(uid) is { } item)
            {
                equip_item_list.Add(item.DeepCopy());
            }
        }
    }
}
