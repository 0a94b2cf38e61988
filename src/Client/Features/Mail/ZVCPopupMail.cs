using System.Text.RegularExpressions;

namespace Veltrane.Client;

/// <summary>One mail in full. It stays until the mailbox sees that the mail has gone.</summary>
[ScreenLayout("ab_ui_zvm_ui_mail", "ZVM_UI_POPUP_MAIL", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupMail : Popup<ZVCPopupMail>
{
    public Label m_lbTitle = null!;
    public Label m_lbContent = null!;
    public Label m_lbDate = null!;
    public Label m_lbTimeLeft = null!;
    public PointerTriggers? m_etTextContent;
    public List<ZVCUISlot> m_lstSlot = [];
    public ZVCUIComStateButton m_cbtnReceive = null!;
    public ZVCUIComStateButton m_cbtnClose = null!;

    ZVMPostData? m_PostData;
    OnReceive? dOnReceive;

    public delegate void OnReceive(long postIndex);

    public override string MenuName => "MAIL CONTENT";

    /// <summary>The web address that a word of a mail is, or none. One without a scheme is taken as http.</summary>
    public static string? LinkOf(string word)
    {
        var bare = Markup().Replace(word, "").Trim();
        return Link().Match(bare) switch
        {
            { Success: false } => null,
            var link => link.Groups["scheme"].Success ? bare : $"http://{bare}",
        };
    }

    public void Open(ZVMPostData mail, OnReceive onReceive)
    {
        (m_PostData, dOnReceive) = (mail, onReceive);
        m_lbTitle.Text = ZVCUIMailSlot.TitleOf(mail);
        m_lbContent.Text = ZVCUtilString.GetFinalMailContents(mail.contents ?? "");
        m_lbDate.Text = ZVCUIMailSlot.DateOf(mail);
        m_lbTimeLeft.Text = ZVCUIMailSlot.IsUnlimited(mail)
            ? ZVCStringTable.GetString("SI_DP_TIME_NO_LIMIT")
            : ZVCUtilString.GetRemainTimeString(mail.expirationDate, 2);
        ZVCUIMailSlot.ShowAttachments(m_lstSlot, mail);
        Object.SetActive(true);
        UIOpened();
    }

    protected override void InitUI()
    {
        m_lstSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_cbtnReceive, OnBtnReceive);
        ZVCUtil.SetHotkey(m_cbtnReceive, HotkeyEventType.Confirm, this);
        ZVCUtil.SetBindFunction(m_cbtnClose, Close);
        m_etTextContent?.Add(PointerEventKind.PointerClick, OnPointerClick);
    }

    [GeneratedRegex("<[^>]*>| ")]
    private static partial Regex Markup();

    [GeneratedRegex("""^((?<scheme>https?://)|(www|ftp)\.)[^ ,"\s<]""", RegexOptions.IgnoreCase)]
    private static partial Regex Link();

    void OnBtnReceive() => dOnReceive?.Invoke(m_PostData?.postIndex ?? -1);

    void OnPointerClick(PointerEventData eventData)
    {
        if (LinkOf(UITextUtilities.FindIntersectingWord(m_lbContent, eventData.Position, ZVCCamera.GetSubUICamera())) is { } link)
        {
            Log.Debug($"Opening link: {link}");
            WebBrowser.Open(link);
        }
    }
}
