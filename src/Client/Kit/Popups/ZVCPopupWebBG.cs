using System.Numerics;

namespace Veltrane.Client;

/// <summary>Frames a page that the platform draws over the game: a bar with a button above it, and the darkened game around it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_WEB_BG", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWebBG : Popup<ZVCPopupWebBG>
{
    /// <summary>Pixels of the screen, as all sizes here: the page is no part of the canvas.</summary>
    const int m_topBarHeight = 100;

    const int Gap = 20;

    OnCloseWeb? m_dOnCloseWeb;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnBG = null!;
    public SceneObject m_objTopBar = null!;
    public SceneObject m_objWebView = null!;

    public delegate void OnCloseWeb();

    public override string MenuName => "PopupWebBG";

    /// <summary>For the largest page of 177 to 100 that fits below the bar.</summary>
    public static void CalculateMarginSizeForMVPWeb(
        out int marginX,
        out int marginYTop,
        out int marginYBottom,
        out int webWidth,
        out int webHeight
    )
    {
        webHeight = Screen.Height - (m_topBarHeight + Gap);
        webWidth = webHeight * 177 / 100;
        if (Screen.Width < webWidth)
        {
            (webWidth, webHeight) = (Screen.Width, Screen.Width * 100 / 177);
        }

        marginX = (Screen.Width - webWidth) / 2;
        marginYBottom = (Screen.Height - m_topBarHeight - webHeight) / 2;
        marginYTop = m_topBarHeight + marginYBottom;
    }

    public void Open(int marginX, int marginYTop, int marginYBottom, int webWidth, int webHeight, OnCloseWeb? dOnCloseWeb)
    {
        Close();
        m_dOnCloseWeb = dOnCloseWeb;
        UIOpened();
        Log.Debug($"PopupWebBG - screenSize[{Screen.Width}, {Screen.Height}]");
        Log.Debug($"PopupWebBG - safescreenSize[{Screen.SafeArea.Size.X}, {Screen.SafeArea.Size.Y}]");
        Log.Debug($"PopupWebBG - stretchedscreenSize[{Object.Rect.Size.X}, {Object.Rect.Size.Y}]");
        Log.Debug($"PopupWebBG - WebSize[{webWidth}, {webHeight}]");
        Log.Debug($"PopupWebBG - marginX[{marginX}], marginYTop[{marginYTop}], marginYBottom[{marginYBottom}]");

        var unit = Object.Rect.Size / Screen.Size;
        m_objWebView.OffsetMin = new Vector2(marginX, marginYBottom) * unit;
        m_objWebView.OffsetMax = -new Vector2(marginX, marginYTop) * unit;
        m_objTopBar.OffsetMin = new Vector2(marginX, -marginYTop) * unit;
        m_objTopBar.OffsetMax = new Vector2(-marginX, m_topBarHeight - marginYTop) * unit;
    }

    public override void CloseInternal()
    {
        Log.Debug("PopupWebBG - CloseInternal");
        base.CloseInternal();
        var answer = m_dOnCloseWeb;
        m_dOnCloseWeb = null;
        answer?.Invoke();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, OnClickClose);
        Bind(m_csbtnBG, OnClickClose);
        m_objWebView.Hide();
    }

    void OnClickClose()
    {
        Log.Debug("PopupWebBG - OnClickClose");
        Close();
    }
}
