namespace Veltrane.Model;

/// <summary>A unit with the equipment it wears: what a battle team is built from.</summary>
public sealed partial class GameUnitData : ISerializable
{
    public ZVMUnitData? unit;
    public List<ZVMEquipItemData> equip_item_list = [];
}
