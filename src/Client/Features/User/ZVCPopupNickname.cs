/*
 * Asks for a nickname and sends it once the player has agreed to the price. OnOK checks the name
 * locally, then compares it with the present one, and then opens a confirmation box whose action
 * sends the request. The action given to Open runs when the screen closes, whether by cancelling
 * or otherwise.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;


/// <summary>Asks for a new name. It stays until the server has accepted one.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_NICKNAME_BOX", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupNickname : SingleScreen<ZVCPopupNickname>
{
    public InputField m_InputField = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public Label m_textDesc1 = null!;

    Action? m_dOnClose;

    public override eMenutype eUIType => eMenutype.FullScreen;
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;
    public override string MenuName => "Nickname";

    /// <summary>
    /// Read anew for each check, whereas the input filter and the description are set only in
    /// InitUI.
    /// </summary>
    static bool IsLatinOnly => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.NICKNAME_LIMIT_ENG);

    public void Open(Action? onClose = null)
    {
        m_dOnClose = onClose;
        UIOpened();
        // The field still holds what was typed at the last opening.
        m_InputField.Text = "";
        m_InputField.Activate();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var onClose, m_dOnClose) = (m_dOnClose, null);
        // The field is already null here, so the action runs once, and if it opens this screen
        // again its new onClose is not lost.
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnOK, OnOK);
        ZVCUtil.SetHotkey(m_btnOK, HotkeyEventType.Confirm, this);
        ZVCUtil.SetBindFunction(m_btnCancel, Close);
        m_InputField.Submitted.Add(_ => OnOK());
        if (IsLatinOnly)
        {
            // Lets A to Z, a to z and 0 to 9 through and turns anything else into '\0': 7 stays, é
            // does not.
            m_InputField.Validator = static (_, _, letter) => char.IsAsciiLetterOrDigit(letter) ? letter : '\0';
            m_textDesc1.Text = ZVCStringTable.GetString("SI_PF_NICKNAME_CHANGE_DESC_1_GLOBAL");
        }
    }

    /// <summary>
    /// The first fault found is the one reported. A failed CheckNickName counts as a length fault,
    /// worded by IsLatinOnly. White space counts as a filter fault, so a name like Ann Lee that
    /// passes the first test is refused by the second.
    /// </summary>
    static ZVM_ERROR_CODE Check(string name) =>
        !ZVM_USER_COMMON.CheckNickName(name)
            ? IsLatinOnly
                ? NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH_GLOBAL
                : NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH
        : !ZVCFilterManager.CheckNickNameFilter(name) || name.Any(char.IsWhiteSpace) ? NEC_FAIL_ACCOUNT_INVALID_NICKNAME_FILTER
        : NEC_OK;

    void OnOK()
    {
        var name = m_InputField.Text;
        // The pattern binds fault only when the result is not NEC_OK, so one call gives both the
        // test and the code to show.
        if (Check(name) is not NEC_OK and var fault)
        {
            // Compared exactly in the next branch: changing Ann to ann counts as a new name.
            ZVCPopupOKCancel.OpenOKBox(fault);
        }
        else if (name == ZVCScenManager.CurrentUserData()?.m_UserNickName)
        {
            ZVCPopupMessageManager.AddPopupMessage(NEC_FAIL_ACCOUNT_INVALID_NICKNAME_SAME);
        }
        else
        {
            var price = ZVMConst.Account.NicknameChangeItemId;
            // The price is one piece of the item. The lambda keeps the name that was checked, so
            // later typing in the field does not change what is sent.
            ZVCPopupResourceConfirmBox.Instance?.Open(
                name,
                ZVCStringTable.GetString("SI_DP_PROFILE_NICKNAME_CHANGE_RECHECK_ONE_PARAM", ZVMItemManager.GetItemMiscTempletByID(price)?.GetItemName()),
                price,
                1,
                () => ZVCPacketSender.Send_ZVMPacket_CHANGE_NICKNAME_REQ(name)
            );
        }
    }
}
