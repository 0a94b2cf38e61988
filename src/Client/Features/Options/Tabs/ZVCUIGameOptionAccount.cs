/*
 * Shows the player's identity and offers the account actions that the edition, the publisher and
 * the open features allow. Init settles what depends on the edition: it binds the buttons, hides
 * those that do not apply and locks pages without an address. SetContent reads what can change
 * while the game runs, namely the user, the publisher's code, the Steam link and bug reporting,
 * and may be called again at any time after Init. The click handlers are in the other part of the
 * class, except for the one that copies the code.
 */
using static Veltrane.Client.ZVCPublisherModule;
using static Veltrane.Client.ZVCPublisherModule.ZVCPMAuthentication;

namespace Veltrane.Client;

/// <summary>Who is signed in, and what the edition lets the player do with the account.</summary>
public sealed partial class ZVCUIGameOptionAccount : ZVCUIGameOptionContentBase
{
    /// <summary>
    /// Colours of the state label beside the publisher's code, chosen in ShowPublisherAccount by
    /// whether a code was found.
    /// </summary>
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
    /// <summary>
    /// This button and the NOTICE one open the same community page. Init shows the one or the
    /// other, depending on the region.
    /// </summary>
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_COMMUNITY = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_NOTICE = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_QnA = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_GAME_GRADE_CHECK = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_RESOURCE_DIVISION = null!;
    /// <summary>
    /// Starts the link, while the INPUT button below enters its code. Once the link is offered,
    /// exactly one of the two is unlocked.
    /// </summary>
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT = null!;
    public Label m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_TEXT = null!;
    public SceneObject m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_REWARD = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BUG_REPORT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_ACCOUNT_COUPON = null!;

    public override void Init()
    {
        // The three flags are worked out in order, and region wins over launcher. A Steam build
        // without a regional tag is isOfLauncher and gets no connection, withdrawal or logout
        // button. The same build with the TWN tag is isRegional instead: it gets the logout
        // button, but managesAccount is still false.
        var isRegional = HasTag(CountryTagType.TWN) || HasTag(CountryTagType.CHN) || HasTag(CountryTagType.SEA);
        var isOfLauncher = !isRegional && (IsMorlenPCBuild() || IsSteamPC());
        var managesAccount = !isRegional && !isOfLauncher;
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID.SetActive(!isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_COPY, OnClickAccountCodeCopy);
        Offer(m_ZVM_UI_GAME_OPTION_OFFICIAL_ANNOUNCEMENT, OnClickAnnouncement);
        Offer(m_ZVM_UI_GAME_OPTION_GUIDE, OnClickGuide);
        Offer(m_ZVM_UI_GAME_OPTION_CUSTOMER_SERVICE_CENTER, OnClickServiceCenter, Notice.IsActiveCustomerCenter());
        Offer(m_ZVM_UI_GAME_OPTION_COMMUNITY, OnClickCommunity, !isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_NOTICE, OnClickCommunity, isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_QnA, OnClickQnA, isRegional);
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_COUPON, OnClickCouponPopup, Marketing.IsCouponEnabled());
        Offer(m_ZVM_UI_GAME_OPTION_GAME_GRADE_CHECK, OnClickGameGradeCheck, ShowGameOptionGradeCheck());
        Offer(m_ZVM_UI_GAME_OPTION_RESOURCE_DIVISION, OnClickResourceDivision, HasTag(CountryTagType.JPN));
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_CONNECTION, OnClickSyncAccount, managesAccount);
        // Where the account is managed here, withdrawal is missing only from a DEFINE_MVQOB_JP
        // edition that is not published through Gamebase.
        Offer(
            m_ZVM_UI_GAME_OPTION_MEMBER_WITHDRAWAL,
            OnClickWithdrawal,
            managesAccount && (IsGamebasePublished() || !ZVCDefineManager.DEFINE_MVQOB_JP)
        );
        Offer(m_ZVM_UI_GAME_OPTION_LOGOUT, OnClickLogoutButton, !isOfLauncher);
        // Locking is separate from offering: a button may be visible and still locked.
        LockPagesWithoutAddress();
    }

    public override void SetContent()
    {
        var user = ZVCScenManager.CurrentUserData();
        // Interpolation turns a missing user into an empty text, so the tab can be shown before
        // user data exists.
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ID_INFO.Text = $"{user?.m_FriendCode}";
        m_ZVM_UI_GAME_OPTION_ACCOUNT_NICKNAME_INFO.Text = user?.m_UserNickName ?? "";
        ShowPublisherAccount();
        var canLink = ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.STEAM_ACCOUNT_LINK);
        if (canLink)
        {
            Log.Debug($"[SteamLink][Option] UserData - enableAccountLink[{user?.m_enableAccountLink}]");
        }

        // The pattern needs a user whose flag is false, so neither a missing user nor one already
        // linked is offered the link.
        ShowAccountLink(canLink && user is { m_enableAccountLink: false });
        // Offered here and not in Init because reporting may open or close while the game runs.
        Offer(m_ZVM_UI_GAME_OPTION_BUG_REPORT, OnClickBugReport, ZVCReportManager.IsReportOpened());
    }

    static bool HasTag(CountryTagType tag) => ZVMContentsVersionManager.HasCountryTag(tag);

    /// <summary>
    /// Binds the handler even if the button stays hidden, so a later call has only the visibility
    /// to change. Called with false, it also hides a button that was offered before.
    /// </summary>
    static void Offer(ZVCUIComStateButton button, Action click, bool isOffered = true)
    {
        Bind(button, click);
        button.Object.SetActive(isOffered);
    }

    /// <summary>
    /// Copies the label itself, so the label must hold the bare code without any caption.
    /// </summary>
    void OnClickAccountCodeCopy() => App.SetClipboard(m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_INFO.Text);

    /// <summary>Without a publisher there is nothing behind these pages until the edition is given their addresses.</summary>
    void LockPagesWithoutAddress()
    {
        // Both locks apply only without a publisher; with one, the conditions are false and the
        // buttons are unlocked.
        m_ZVM_UI_GAME_OPTION_CUSTOMER_SERVICE_CENTER.SetLock(IsPublisherNoneType() && PublisherAddresses.Current.Forum.Length == 0);
        m_ZVM_UI_GAME_OPTION_COMMUNITY.SetLock(IsPublisherNoneType() && !Notice.HasCommunity);
    }

    void ShowPublisherAccount()
    {
        // Decides whether a publisher account can exist at all. If not, the code is left empty
        // without asking the publisher module, and the row shows as disconnected.
        var hasAccounts = !ZVCDefineManager.DEFINE_MVQOB && (IsMorlenPCBuild() || IsSteamPC() || IsGamebasePublished());
        // Trimmed so that a code of blanks counts as none: it gives length 0, which hides the copy
        // button and selects the disconnected text and colour.
        var code = hasAccounts ? Auth.GetPublisherAccountCode().Trim() : "";
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_INFO.Text = code;
        m_ZVM_UI_GAME_OPTION_COPY.Object.SetActive(code.Length > 0);
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_CONNECTED.Text = Text(
            code.Length > 0 ? "SI_DP_OPTION_CONNECTED" : "SI_DP_OPTION_DISCONNECTED"
        );
        m_ZVM_UI_GAME_OPTION_ACCOUNT_ACCOUNTID_CONNECTED.Color = code.Length > 0 ? cConnectedColor : cDisonnectedColor;
        // Builds the string key from the provider's name: a Steam build gives SI_LOGIN_TYPE_STEAM.
        // Under Gamebase it is the upper-case name of a login type above guest. A null provider
        // leaves the label empty.
        m_lbProvider.Text = hasAccounts && FindProvider() is { } provider ? Text($"SI_LOGIN_TYPE_{provider}") : "";
        // Unlocked only for a guest under Gamebase, the one case here in which there is still an
        // account to connect.
        m_ZVM_UI_GAME_OPTION_ACCOUNT_CONNECTION.SetLock(!(hasAccounts && IsGamebasePublished() && Auth.IsGuest()));
    }

    /// <summary>The service by which the account signs in; null if it is the game's own.</summary>
    static string? FindProvider() =>
        IsSteamPC() ? "STEAM"
        : IsGamebasePublished() && !Auth.IsGuest() && Auth.GetLoginIdpType() is > LOGIN_IDP_TYPE.guest and var provider
            ? provider.ToString().ToUpperInvariant()
        : null;

    /// <summary>First the link is asked for, then its code is entered.</summary>
    void ShowAccountLink(bool isOffered)
    {
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK, OnClickAccountLink, isOffered);
        Offer(m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT, ZVCAccountLinkMgr.OpenPrivateLinkCodeInput, isOffered);
        m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_REWARD.SetActive(isOffered);
        // Locks and text are left alone when the link is not offered, since the controls are
        // hidden by then.
        if (isOffered)
        {
            // A stored profile means that a link has been requested. Before that, only the link
            // button is open; afterwards, only the code input.
            var isAsked = ZVCAccountLinkMgr.m_requestUserProfile is not null;
            Log.Debug($"[SteamLink][Option] HasLinkRequest[{isAsked}]");
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK.SetLock(isAsked);
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_INPUT.SetLock(!isAsked);
            m_ZVM_UI_GAME_OPTION_ACCOUNT_LINK_TEXT.Text = Auth.GetAccountLinkText();
        }
    }
}
