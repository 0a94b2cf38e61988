using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>Shows which service signed the player in, and offers to sign out.</summary>
[ScreenLayout("AB_UI_LOGIN_SELECT", "AB_UI_LOGIN_SELECT_CURRENT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupCurrentLoginType : Popup<ZVCPopupCurrentLoginType>
{
    OnComplete? m_onComplete;

    public ZVCUIComStateButton m_Facebook = null!;
    public ZVCUIComStateButton m_Google = null!;
    public ZVCUIComStateButton m_Twitter = null!;
    public ZVCUIComStateButton m_Apple = null!;
    public ZVCUIComStateButton m_Guest = null!;
    public ZVCUIComStateButton m_Logout = null!;
    public ZVCUIComStateButton m_Close = null!;
    public ZVCUIComStateButton m_Back = null!;

    public override string MenuName => "Current Login Type";

    /// <summary>Destroys the popup, so that every opening begins with a fresh one.</summary>
    public static void ClosePopup() => ZVCUIManager.CloseInstance(LoadedInstance);

    /// <summary>What the publisher knows of the player is nothing to show, nor to write down: only which things those are.</summary>
    public static void UpdateProviderProfile(IReadOnlyDictionary<string, object?> providerProfileInformation)
    {
        foreach (var key in providerProfileInformation.Keys)
        {
            Log.Debug($"[GameBase] authproviderInfo [{key}]");
        }
    }

    public void Open(OnComplete? dOnComplete, string providerName)
    {
        Close();
        m_onComplete = dOnComplete;
        foreach (var (name, banner) in Banners())
        {
            banner.Object.SetActive(name.Equals(providerName, StringComparison.OrdinalIgnoreCase));
        }

        UIOpened();
    }

    public override void OnBackButton() => ClosePopup();

    protected override void InitUI()
    {
        foreach (var (_, banner) in Banners())
        {
            banner.Lock();
            banner.Object.Hide();
        }

        Bind(m_Logout, OnClickLogout);
        Bind(m_Close, ClosePopup);
        Bind(m_Back, ClosePopup);
    }

    static void OnClickLogout()
    {
        Auth.Logout(ZVCPacketHandlersLobby.OnLogoutComplete);
        ClosePopup();
    }

    IEnumerable<(string Name, ZVCUIComStateButton Banner)> Banners() =>
        [("facebook", m_Facebook), ("google", m_Google), ("twitter", m_Twitter), ("guest", m_Guest), ("appleid", m_Apple)];
}
