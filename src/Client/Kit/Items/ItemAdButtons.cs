/*
 * Ties a pair of advertisement buttons to one item and leaves their state to ZVCAdManager. Init
 * binds the click once, Offer sets the item and the first state, and OnFrame keeps the cooldown
 * and count current.
 */
namespace Veltrane.Client;

/// <summary>Offers an item for watching an advertisement, where the provider has one.</summary>
public sealed class ItemAdButtons : Component
{
    /// <summary>
    /// Read at the time of the click, so Offer can change the item without binding the button
    /// again.
    /// </summary>
    int itemID;

    public ZVCUIComStateButton m_btnAdOn = null!;
    public ZVCUIComStateButton m_btnAdOff = null!;
    public Label m_lbAdLeftCount = null!;
    public Label m_lbAdCoolTime = null!;

    /// <param name="close">Closes the popup before the advertisement begins.</param>
    public void Init(Action close) =>
        ZVCUtil.SetBindFunction(
            m_btnAdOn,
            () =>
            {
                close();
                ZVCAdManager.WatchItemRewardAd(itemID);
            }
        );

    public void Offer(bool isWanted, int item)
    {
        itemID = item;
        ZVCAdManager.SetItemRewardAdButtonState(isWanted, itemID, m_btnAdOn, m_btnAdOff, m_lbAdLeftCount);
        // Must follow the call above, which sets the buttons: the whole object is hidden when
        // neither is active.
        Object.SetActive(m_btnAdOn.Object.ActiveSelf || m_btnAdOff.Object.ActiveSelf);
    }

    protected override void OnFrame() =>
        ZVCAdManager.UpdateItemRewardAdCoolTime(itemID, m_btnAdOn, m_btnAdOff, m_lbAdCoolTime, m_lbAdLeftCount);
}
