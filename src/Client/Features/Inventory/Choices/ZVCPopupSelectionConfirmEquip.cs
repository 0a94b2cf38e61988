namespace Veltrane.Client;

public sealed class ZVCPopupSelectionConfirmEquip : Component
{
    public ZVCUIInvenEquipSlot m_slot = null!;

    public void SetData(int equipID, int setOptionID)
    {
        if (ZVMEquipTemplet.Find(equipID) is not null)
        {
            m_slot.SetData(ZVCEquipSortSystem.MakeTempEquipData(equipID, setOptionID));
        }
    }
}
