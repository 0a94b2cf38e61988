/*
 * One row of the substitution list: puts the Before and After of a pair into two slots, neither
 * marked as received.
 */
namespace Veltrane.Client;

public sealed class ZVCPopupShopCustomPackageSubstitudeSlot : Component
{
    public ZVCUIComSlotDataInjector m_slotBefore = null!;
    public ZVCUIComSlotDataInjector m_slotAfter = null!;

    public void SetData(ZVCShopManager.ShopRewardSubstituteData substitute)
    {
        m_slotBefore.SetData(substitute.Before, isReceived: false);
        m_slotAfter.SetData(substitute.After, isReceived: false);
    }
}
