using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>Asks for a new name, which costs an item from the second on. The server's answer closes it.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_NICKNAME_BOX", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupNickname : SingleScreen<ZVCPopupNickname>
{
    Action? m_dOnClose;

    public InputField m_InputField = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public Label m_textDesc1 = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "Nickname";

    public override bool IgnoreBackButtonWhenOpen => m_dOnClose is not null;

    static bool IsLatinOnly => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.NICKNAME_LIMIT_ENG);

    public static ZVM_ERROR_CODE Check(string nickname) =>
        !ZVM_USER_COMMON.CheckNickName(nickname)
            ? (IsLatinOnly ? NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH_GLOBAL : NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH)
        : !ZVCFilterManager.CheckNickNameFilter(nickname) ? NEC_FAIL_ACCOUNT_INVALID_NICKNAME_FILTER
        : NEC_OK;

    /// <param name="onClose">Somebody waits for the name, so that the popup stays until one is given.</param>
    public void Open(Action? onClose = null)
    {
        (m_dOnClose, m_InputField.Text) = (onClose, "");
        m_btnCancel.Object.SetActive(onClose is null);
        UIOpened();
        m_InputField.Activate();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var closed, m_dOnClose) = (m_dOnClose, null);

        // Called later, since the screen below has yet to come back.
        ZVCScenManager.GetScenManager()?.CallLater(() => closed?.Invoke());
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnOK, OnOK);
        ZVCUtil.SetHotkey(m_btnOK, HotkeyEventType.Confirm);
        ZVCUtil.SetBindFunction(m_btnCancel, Close);
        m_InputField.Submitted.Add(_ => OnEndEditNickName());
        if (IsLatinOnly)
        {
            m_InputField.Validator = static (_, _, letter) => char.IsAsciiLetterOrDigit(letter) ? letter : '\0';
            m_textDesc1.Text = ZVCStringTable.GetString("SI_PF_NICKNAME_CHANGE_DESC_1_GLOBAL");
        }
    }

    static void OnChangeNickname(string nickname) => ZVCPacketSender.Send_ZVMPacket_CHANGE_NICKNAME_REQ(nickname);

    void OnEndEditNickName()
    {
        OnOK();
        Selection.Clear();
    }

    void OnOK()
    {
        var (nickname, itemID) = (m_InputField.Text, ZVMConst.Account.NicknameChangeItemId);
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // A refused name leaves the popup open, so that the player can correct it.
        if (Check(nickname) is not NEC_OK and var refusal)
        {
            Prompts.TellText(ZVCStringTable.GetString(refusal), m_InputField.Activate);
            return;
        }

        if (nickname == user.m_UserNickName)
        {
            // The first name may be the one that came with the account.
            if (ZVMTutorialManager.PriceOfName(user) == 0)
            {
                Close();
                return;
            }

            ZVCPopupMessageManager.AddPopupMessage(NEC_FAIL_ACCOUNT_INVALID_NICKNAME_SAME);
            return;
        }

        if (ZVMTutorialManager.PriceOfName(user) == 0)
        {
            Prompts.AskText(ZVCStringTable.GetString("SI_NICKNAME_FIRST", nickname), () => OnChangeNickname(nickname));
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            nickname,
            ZVCStringTable.GetString(
                "SI_DP_PROFILE_NICKNAME_CHANGE_RECHECK_ONE_PARAM",
                ZVMItemMiscTemplet.Find(itemID)?.GetItemName() ?? ""
            ),
            itemID,
            1,
            () => OnChangeNickname(nickname)
        );
    }
}
