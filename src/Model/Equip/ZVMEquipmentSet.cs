/*
 * Binds the four equipment places of a unit to fixed properties and derives the item ids from
 * them. The places cannot be reassigned after construction, while each Uid is read from its item
 * at every call and is 0 when the place is empty.
 */
namespace Veltrane.Model;

/// <summary>The four pieces that a unit wears; an empty place is null.</summary>
public sealed class ZVMEquipmentSet(
    ZVMEquipItemData? weapon,
    ZVMEquipItemData? defence,
    ZVMEquipItemData? accessory,
    ZVMEquipItemData? accessory2
)
{
    public ZVMEquipItemData? Weapon { get; } = weapon;

    public ZVMEquipItemData? Defence { get; } = defence;

    public ZVMEquipItemData? Accessory { get; } = accessory;

    public ZVMEquipItemData? Accessory2 { get; } = accessory2;

    /// <summary>Without the empty places.</summary>
    public IEnumerable<ZVMEquipItemData> Items => new[] { Weapon, Defence, Accessory, Accessory2 }.OfType<ZVMEquipItemData>();

    public long WeaponUid => Weapon?.m_ItemUid ?? 0;

    public long DefenceUid => Defence?.m_ItemUid ?? 0;

    public long AccessoryUid => Accessory?.m_ItemUid ?? 0;

    public long Accessory2Uid => Accessory2?.m_ItemUid ?? 0;
}
