using static Veltrane.Client.ZVCPublisherModule;
using static Veltrane.Client.ZVCPublisherModule.ZVCPMAuthentication;

namespace Veltrane.Client;

/// <summary>Who is signed in, and what the edition lets the player do with the account.</summary>
public sealed partial class ZVCUIGameOptionAccount : ZVCUIGameOptionContentBase
{
    public Color cDisonnectedColor = new(1, 0, 0, 1);
    public Color cConnectedColor = new(1, 0.92f, 0.016f, 1);
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_ID_INFO = null!;
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_NICKNAME_INFO = null!;
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_INFO = null!;
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_CONNECTED = null!;

    /// <summary>The row of the publisher's code, with its state and the button that copies it.</summary>
    public SceneObject m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID = null!;

    /// <summary>Names where the publisher's account comes from.</summary>
    public Label m_lbProvider = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_COPY = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_OFFICIAL_ANNOUNCEMENT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_CUSTOMER_SERVICE_CENTER = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_LOGOUT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_CONNECTION = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_MEMBER_WITHDRAWAL = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_GUIDE = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_COMMUNITY = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_NOTICE = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_QnA = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_GAME_GRADE_CHECK = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_RESOURCE_DIVISION = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT = null!;
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_TEXT = null!;
    public SceneObject m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_REWARD = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BUG_REPORT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_COUPON = null!;

    public override void Init()
    {
        var isRegional = HasTag(CountryTagType.TWN) || HasTag(CountryTagType.CHN) || HasTag(CountryTagType.SEA);
        var isOfLauncher = !isRegional && (IsMorlenPCBuild() || IsSteamPC());
        var managesAccount = !isRegional && !isOfLauncher;
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID.SetActive(!isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_COPY, () => App.SetClipboard(m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_INFO.Text));
        Offer(m_ZVM_UI_GAME_OPTION_OFFICIAL_ANNOUNCEMENT, OnClickAnnouncement);
        Offer(m_ZVM_UI_GAME_OPTION_GUIDE, static () => ZVCUIPopUpGuide.Instance?.Open("", 0));
        Offer(
            m_ZVM_UI_GAME_OPTION_CUSTOMER_SERVICE_CENTER,
            static () => Notice.OpenCustomerCenter(OnCustomerCenter),
            Notice.IsActiveCustomerCenter()
        );
        Offer(m_ZVM_UI_GAME_OPTION_COMMUNITY, static () => Notice.OpenCommunity(null), !isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_NOTICE, static () => Notice.OpenCommunity(null), isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_QnA, static () => Notice.OpenQnA(null), isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_COUPON, OnClickCouponPopup, Marketing.IsCouponEnabled());
        Offer(m_ZVM_UI_GAME_OPTION_GAME_GRADE_CHECK, static () => ZVCPopupGameGradeCheck.Instance?.Open(), ShowGameOptionGradeCheck());
        Offer(m_ZVM_UI_GAME_OPTION_RESOURCE_DIVISION, static () => ZVCPopupResourceDivision.Instance?.Open(), HasTag(CountryTagType.JPN));
        Offer(
            m_ZVM_UI_GAME_OPTION_ACCOUNT_CONNECTION,
            static () => Auth.ChangeAccount(AfterChangeAccount, syncAccount: true),
            managesAccount
        );
        Offer(
            m_ZVM_UI_GAME_OPTION_MEMBER_WITHDRAWAL,
            OnClickWithdrawal,
            managesAccount && (IsGamebasePublished() || !ZVCDefineManager.DEFINE_MVQOB_JP)
        );
        Offer(m_ZVM_UI_GAME_OPTION_LOGOUT, OnClickLogoutButton, !isOfLauncher);
    }

    public override void SetContent()
    {
        var user = ZVCScenManager.CurrentUserData();
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ID_INFO.Text = $"{user?.m_FriendCode}";
        m_ZVM_UI_GAME_OPTION_ACCOUNT_NICKNAME_INFO.Text = user?.m_UserNickName ?? "";
        ShowPublisherAccount();
        ShowAccountLink(user is { m_enableAccountLink: false } && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.STEAM_ACCOUNT_LINK));
        Offer(m_ZVM_UI_GAME_OPTION_BUG_REPORT, OnClickBugReport, ZVCReportManager.IsReportOpened());
    }

    static bool HasTag(CountryTagType tag) => ZVMContentsVersionManager.HasCountryTag(tag);

    static void Offer(ZVCUIComStateButton button, Action click, bool isOffered = true)
    {
        Bind(button, click);
        button.Object.SetActive(isOffered);
    }

    void ShowPublisherAccount()
    {
        var hasAccounts = !ZVCDefineManager.DEFINE_MVQOB && (IsMorlenPCBuild() || IsSteamPC() || IsGamebasePublished());
        var code = hasAccounts ? Auth.GetPublisherAccountCode().Trim() : "";
        var provider = hasAccounts && !IsMorlenPCBuild() ? Auth.GetLoginIdpType() : LOGIN_IDP_TYPE.guest;
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_INFO.Text = code;
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_CONNECTED.Text = Text(
            code.Length > 0 ? "SI_DP_OPTION_CONNECTED" : "SI_DP_OPTION_DISCONNECTED"
        );
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_CONNECTED.Color = code.Length > 0 ? cConnectedColor : cDisonnectedColor;
        m_lbProvider.Text = provider == LOGIN_IDP_TYPE.guest ? "" : provider.ToString().ToUpperInvariant();
        m_ZVM_UI_GAME_OPTION_ACCOUNT_CONNECTION.SetLock(!(hasAccounts && IsGamebasePublished() && Auth.IsGuest()));
    }

    /// <summary>First the link is asked for, then its code is entered.</summary>
    void ShowAccountLink(bool isOffered)
    {
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK, OnClickAccountLink, isOffered);
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT, ZVCAccountLinkMgr.OpenPrivateLinkCodeInput, isOffered);
        m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_REWARD.SetActive(isOffered);
        if (isOffered)
        {
            var isAsked = ZVCAccountLinkMgr.m_requestUserProfile is not null;
            Log.Debug($"[SteamLink][Option] HasLinkRequest[{isAsked}]");
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK.SetLock(isAsked);
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT.SetLock(!isAsked);
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_TEXT.Text = Auth.GetAccountLinkText();
        }
    }
}
