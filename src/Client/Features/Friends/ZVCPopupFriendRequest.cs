using System.Collections;

namespace Veltrane.Client;

/// <summary>Offers to befriend the guest whose squad has helped.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_FRIEND_REQUEST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFriendRequest : Popup<ZVCPopupFriendRequest>
{
    long m_guestFriendCode;
    Action? dOnClose;

    public ZVCUISlotProfile m_slot = null!;
    public Label m_txtLevel = null!;
    public Label m_txtName = null!;
    public Label m_txtFCode = null!;
    public Label m_txtLastConnectTime = null!;
    public Label m_txtPower = null!;
    public Label m_txtDesc = null!;
    public ZVCUIComStateButton m_btnInfo = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    /// <summary>Ends when the player has answered.</summary>
    public static IEnumerator Offer(WarfareSupporterListData guest)
    {
        if (ZVCFriendManager.MayAsk(guest.commonProfile.friendCode))
        {
            Instance?.Open(guest, null);
        }

        yield return Wait.Until(static () => !IsInstanceOpen);
    }

    /// <param name="onClose">Runs once, however the popup closes.</param>
    public void Open(WarfareSupporterListData? guest, Action? onClose)
    {
        if (guest is null)
        {
            Log.Error("WarfareSupporterListData is null");
            return;
        }

        var profile = guest.commonProfile;
        (m_guestFriendCode, dOnClose) = (profile.friendCode, onClose);
        m_slot.SetProfiledata(profile, null);
        m_txtLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_txtName.Text = profile.nickname ?? "";
        m_txtFCode.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_txtLastConnectTime.Text = ZVCUtilString.GetLastTimeString(guest.lastLoginDate);
        m_txtDesc.Text = ZVCUtilString.GetWrittenText(guest.message);
        m_txtPower.Text = $"{guest.deckData?.CalculateArmyPower() ?? 0:N0}";
        UIOpened();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var onClose, dOnClose) = (dOnClose, null);
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        m_slot.Init();
        Bind(m_btnInfo, () => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ(m_guestFriendCode));
        Bind(m_btnOk, () => CloseThen(() => ZVCPacketSender.Send_ZVMPacket_FRIEND_REQUEST_REQ(m_guestFriendCode)), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
    }
}
