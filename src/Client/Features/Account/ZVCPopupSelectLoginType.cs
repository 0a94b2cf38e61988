using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>Lets the player pick who vouches for the account: to sign in, or to tie a guest's account to a provider.</summary>
[ScreenLayout("AB_UI_LOGIN_SELECT", "AB_UI_LOGIN_SOCIAL_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSelectLoginType : Popup<ZVCPopupSelectLoginType>
{
    OnComplete? m_onComplete;
    bool m_isAddMappingState;

    public ZVCUIComStateButton m_Facebook = null!;
    public ZVCUIComStateButton m_Google = null!;
    public ZVCUIComStateButton m_Twitter = null!;
    public ZVCUIComStateButton m_Apple = null!;
    public ZVCUIComStateButton m_Guest = null!;
    public ZVCUIComStateButton m_Close = null!;
    public ZVCUIComStateButton m_Back = null!;

    public override string MenuName => "Select Login Type";

    public void Open(OnComplete? dOnComplete, bool isAddMappingState)
    {
        Log.Debug($"[GBLogin] PopupSelectLoginType mapping[{isAddMappingState}]");
        Close();
        (m_onComplete, m_isAddMappingState) = (dOnComplete, isAddMappingState);
        m_Guest.Object.SetActive(!isAddMappingState);
        UIOpened();
    }

    /// <summary>Destroys the popup, so that every opening begins with a fresh one.</summary>
    public static void ClosePopup() => ZVCUIManager.CloseInstance(LoadedInstance);

    public override void OnBackButton() => ClosePopup();

    protected override void InitUI()
    {
        Bind(m_Facebook, () => Choose("FACEBOOK"));
        Bind(m_Google, () => Choose("GOOGLE"));
        Bind(m_Twitter, () => Choose("TWITTER"));
        Bind(m_Guest, () => Choose("GUEST"));
        Bind(m_Apple, () => Choose("APPLEID"));
        Bind(m_Close, ClosePopup);
        Bind(m_Back, ClosePopup);
    }

    void Choose(string providerName)
    {
        var (onComplete, addsMapping) = (m_onComplete, m_isAddMappingState);
        ClosePopup();
        if (addsMapping)
        {
            Auth.AddMapping(providerName, onComplete);
        }
        else
        {
            Auth.LoginToPublisherBy(providerName, onComplete);
        }
    }
}
