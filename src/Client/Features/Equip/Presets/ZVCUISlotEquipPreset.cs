namespace Veltrane.Client;

/// <summary>One place of a preset. Its slot shows the face of whoever wears the piece now.</summary>
public sealed class ZVCUISlotEquipPreset : Component
{
    /// <summary>The set that the piece helps to complete.</summary>
    ZVMItemEquipSetOptionTemplet? activeSet;

    public ZVCUISlotEquip Slot = null!;
    public SceneObject m_objEquipEffect = null!;
    public Animator m_aniEquipSetFX = null!;

    /// <param name="completesSet">The preset holds all parts of the piece's set.</param>
    public void SetData(ZVMEquipItemData? piece, bool completesSet, bool bShowFierceInfo, ZVCUISlotEquip.OnSelectedEquipSlot onClick)
    {
        activeSet = completesSet ? ZVMItemEquipSetOptionTemplet.Find(piece?.m_SetOptionId ?? 0) : null;
        m_objEquipEffect.Hide();
        m_aniEquipSetFX.Object.Hide();
        if (piece is null)
        {
            Slot.SetEmptyMaterial(selectedSlot: onClick);
        }
        else
        {
            Slot.SetData(piece, onClick, bShowFierceInfo: bShowFierceInfo);
            ZVCUtil.SetImageColor(Slot.m_AB_ICON_SLOT_EQUIP_SET_ICON, completesSet ? Palette.Good : Color.White);
        }
    }

    public void PlayFilledEffect()
    {
        Slot.PlaySmallToOrgSize();
        m_objEquipEffect.Hide();
        m_objEquipEffect.Show();
    }

    public void PlaySetEffect()
    {
        if (activeSet is not null)
        {
            m_aniEquipSetFX.Object.Show();
            m_aniEquipSetFX.SetTrigger(activeSet.m_EquipSetIconEffect);
        }
    }
}
