namespace Veltrane.Client;

/// <summary>Hands the code on as it is typed, and stays open for the next.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_COUPON_BOX", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupCoupon : Popup<ZVCPopupCoupon>
{
    OnClickOK? m_OnClickOK;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnBG = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public InputField m_ifCode = null!;

    public delegate void OnClickOK(string code);

    public override string MenuName => "PopupCoupon";

    public void Open(OnClickOK onClickOK)
    {
        (m_OnClickOK, m_ifCode.Text) = (onClickOK, "");
        UIOpened();
        m_ifCode.Activate();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnBG, Close);
        Bind(m_csbtnOK, OK);
        m_ifCode.Submitted.Add(_ => OnEndEditCoupon());
    }

    void OnEndEditCoupon()
    {
        OK();
        Selection.Clear();
    }

    void OK()
    {
        if (!m_csbtnOK.m_bLock)
        {
            m_OnClickOK?.Invoke(m_ifCode.Text);
        }
    }
}
