using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>Asks where a picture shall go, for publishers that know several networks.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_SHARE", "ZVM_UI_POPUP_BOX_SHARE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSnsShareMenu : Popup<ZVCPopupSnsShareMenu>
{
    OnClickSnsIcon? m_dOnClickSnsIcon;

    public ZVCUIComStateButton m_csbtnWeChat = null!;
    public ZVCUIComStateButton m_csbtnWeChatMoments = null!;
    public ZVCUIComStateButton m_csbtnQQ = null!;
    public ZVCUIComStateButton m_csbtnWeibo = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnBG = null!;

    public delegate void OnClickSnsIcon(SNS_SHARE_TYPE type);

    public override string MenuName => "PopupSnsShareMenu";

    public void Open(OnClickSnsIcon dOnClickSnsIcon)
    {
        m_dOnClickSnsIcon = dOnClickSnsIcon;
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnWeChat, () => OnClickShare(SNS_SHARE_TYPE.SST_WECHAT));
        Bind(m_csbtnWeChatMoments, () => OnClickShare(SNS_SHARE_TYPE.SST_WECHAT_MOMENTS));
        Bind(m_csbtnQQ, () => OnClickShare(SNS_SHARE_TYPE.SST_QQ));
        Bind(m_csbtnWeibo, () => OnClickShare(SNS_SHARE_TYPE.SST_WEIBO));
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnBG, Close);
    }

    void OnClickShare(SNS_SHARE_TYPE type) => CloseThen(() => m_dOnClickSnsIcon?.Invoke(type));
}
