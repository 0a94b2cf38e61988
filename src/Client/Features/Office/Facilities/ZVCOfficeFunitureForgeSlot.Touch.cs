/*
 * Answers a tap on the anvil, or on the picture of its craft, by the mode it is in at that moment:
 * GetMode is asked anew, so a craft that has just run out is collected, not hastened.
 */
using static Veltrane.Client.ZVCOfficeFunitureForgeSlot.Mode;

namespace Veltrane.Client;

public sealed partial class ZVCOfficeFunitureForgeSlot
{
    /// <summary>Comes at the end of a drag, too.</summary>
    public override void OnPointerClick(PointerEventData eventData) => OnClick();

    public void OnClick()
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.FACTORY_CRAFT))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.FACTORY_CRAFT);
            return;
        }

        switch (GetMode())
        {
            // An anvil without a valid number has nothing to unlock, and the tap passes without
            // effect.
            case Disabled when HasPlace:
                CraftSlots.AskToUnlock();
                break;
            case Mode.Open:
                ZVCUIForgeCraftMold.Instance?.Open(m_ForgeSlotIndex);
                break;
            case Completed:
                ZVCPacketSender.Send_ZVMPacket_CRAFT_COMPLETE_REQ(m_ForgeSlotIndex);
                break;
            case Busy:
                CraftSlots.AskToHasten(m_ForgeSlotIndex);
                break;
        }
    }
}
