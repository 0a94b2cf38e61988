namespace Veltrane.Client;

/// <summary>Stands for a page of the publisher: names its address and opens it in the system's browser.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_WEB_NOTICE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupNoticeWeb : Popup<ZVCPopupNoticeWeb>
{
    string m_HomeUrl = "";
    ZVCPublisherModule.OnComplete? dOnWindowClosed;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnHome = null!;
    public ZVCUIComStateButton m_csbtnBG = null!;
    public Label m_lbTitle = null!;
    public Label m_lbMessage = null!;
    public SceneObject m_objAddress = null!;
    public Label m_lbAddress = null!;

    /// <summary>Whether the player has been to the page.</summary>
    public bool WasOpened { get; private set; }

    public override string MenuName => "PopupWebNotice";

    /// <param name="onWindowClosed">Called once, however the window closes.</param>
    /// <param name="title">What the page is about. Empty: notices.</param>
    public void Open(string url, ZVCPublisherModule.OnComplete? onWindowClosed, string title = "")
    {
        // Whoever opened the page that stands here still waits for its end.
        Close();
        (dOnWindowClosed, WasOpened) = (onWindowClosed, false);
        m_lbTitle.Text = title.Length > 0 ? title : ZVCStringTable.GetString("SI_WEB_PAGE_TITLE");
        SetUrl(url);
        UIOpened();
    }

    public void SetUrl(string url)
    {
        m_HomeUrl = url;
        var isPage = WebBrowser.IsPage(url);
        m_lbAddress.Text = url;
        m_objAddress.SetActive(isPage);
        m_lbMessage.Text = ZVCStringTable.GetString(isPage ? "SI_WEB_PAGE_DESC" : "SI_WEB_PAGE_NONE");
        m_csbtnHome.SetLock(!isPage);
    }

    public override void CloseInternal()
    {
        // Closed first, since the answer may open the next page.
        base.CloseInternal();
        var answer = dOnWindowClosed;
        dOnWindowClosed = null;
        answer?.Invoke(ZVC_PUBLISHER_RESULT_CODE.NPRC_OK);
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnBG, Close);
        Bind(m_csbtnHome, OnClickHome, HotkeyEventType.Confirm);
    }

    void OnClickHome() => WasOpened |= WebBrowser.Open(m_HomeUrl);
}
