/*
 * Numbers the forge's anvils from 1, shows their present state, and ties the enhance and upgrade
 * pieces to their screens. GetSlot and UpdateSlot take the same number.
 */
namespace Veltrane.Client;

public sealed class ZVCOfficeFacilityForge : ZVCOfficeFacility
{
    public List<ZVCOfficeFunitureForgeSlot> m_lstSlot = [];
    public ZVCOfficeFacilityFurniture? m_fnEquipEnhance;
    public ZVCOfficeFacilityFurniture? m_fnEquipUpgrade;

    public override void Init()
    {
        base.Init();
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        foreach (var (place, slot) in m_lstSlot.Index())
        {
            // The index comes first, since UpdateData looks up its craft by it.
            slot.SetIndex(place + 1);

            // A craft that was finished while nobody looked plays its animation now.
            slot.UpdateData(User?.m_CraftData.GetSlotData((byte)(place + 1))?.GetState(now) == ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED);
        }

        Tie(m_fnEquipEnhance, static () => Buttons?.OnForgeEnhance(), ContentsType.BASE_FACTORY);
        if (ZVMOpenTagManager.IsOpened("EQUIP_UPGRADE"))
        {
            // The upgrade piece needs both contents: while the factory is locked the factory is
            // the gate, afterwards FACTORY_UPGRADE is.
            Tie(
                m_fnEquipUpgrade,
                static () => Buttons?.OnClickUpgrade(),
                IsOpen(ContentsType.BASE_FACTORY) ? ContentsType.FACTORY_UPGRADE : ContentsType.BASE_FACTORY
            );
        }
        else
        {
            m_fnEquipUpgrade?.Object.Hide();
        }
    }

    /// <param name="forgeSlotIndex">From 1.</param>
    public ZVCOfficeFunitureForgeSlot? GetSlot(int forgeSlotIndex) => m_lstSlot.ElementAtOrDefault(forgeSlotIndex - 1);

    /// <summary>
    /// A number without an anvil, such as 0, does nothing, as GetSlot gives null.
    /// </summary>
    public void UpdateSlot(int index) => GetSlot(index)?.UpdateData(bAnimate: true);
}
