namespace Veltrane.Client;

/// <summary>One place of a preset. Its slot shows the face of whoever wears the piece now.</summary>
public sealed class ZVCUISlotEquipPreset : Component
{
    bool isInSet;

    public ZVCUISlotEquip Slot = null!;
    public SceneObject m_objEquipEffect = null!;
    public SceneObject m_objEquipSetFX = null!;

    /// <param name="completesSet">The preset holds all parts of the piece's set.</param>
    public void SetData(ZVMEquipItemData? piece, bool completesSet, bool bShowFierceInfo, ZVCUISlotEquip.OnSelectedEquipSlot onClick)
    {
        isInSet = completesSet;
        m_objEquipEffect.Hide();
        m_objEquipSetFX.Hide();
        if (piece is null)
        {
            Slot.SetEmptyMaterial(selectedSlot: onClick);
        }
        else
        {
            Slot.SetData(piece, onClick, bShowFierceInfo: bShowFierceInfo);
            ZVCUtil.SetImageColor(Slot.m_AB_ICON_SLOT_EQUIP_SET_ICON, isInSet ? Palette.Good : Color.White);
        }
    }

    public void PlayFilledEffect()
    {
        Slot.PlaySmallToOrgSize();
        m_objEquipEffect.Hide();
        m_objEquipEffect.Show();
    }

    public void PlaySetEffect() => m_objEquipSetFX.SetActive(isInSet);
}
