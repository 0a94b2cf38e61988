namespace Veltrane.Client;

/// <summary>A unit's power and main stats, with the equipment that it wore where that is known.</summary>
public sealed class ProfileStats : Component
{
    public Label m_lbPower = null!;

    /// <summary>By stat type, from health to evasion.</summary>
    public List<ZVCUIUnitStatSlot> m_lstStatSlot = [];

    public void SetData(ZVMUnitData unit, List<ZVMEquipItemData>? worn)
    {
        m_lbPower.Text = $"{unit.CalculateOperationPower(BagOf(worn)):N0}";
        if (UnitStats.Of(unit, worn) is { } stats)
        {
            foreach (var (type, slot) in m_lstStatSlot.Index())
            {
                slot.SetStat((ZVM_STAT_TYPE)type, stats, unit);
            }
        }
    }

    /// <summary>The pieces as if somebody owned them; the player's own bag where none are given.</summary>
    internal static ZVMInventoryData? BagOf(List<ZVMEquipItemData>? worn)
    {
        if (worn is null)
        {
            return ZVCScenManager.CurrentUserData()?.m_InventoryData;
        }

        var bag = new ZVMInventoryData();
        bag.AddItemEquip(worn);
        return bag;
    }
}
