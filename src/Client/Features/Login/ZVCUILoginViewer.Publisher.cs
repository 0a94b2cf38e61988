/*
 * Adapts the title screen to the publisher: logos, notice and QR buttons, the account button and
 * the operator's message. BindPublisherButtons sets the first state from InitUI, and
 * ShowPublisherAccount redraws the account button whenever a publisher login completes. The
 * message is a separately loaded layout, opened by SetLoginMessageUI and released by CloseMessage
 * when the viewer is destroyed.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// What the edition's publisher adds to the title: its name, its account, its notices.
public sealed partial class ZVCUILoginViewer
{
    const string MessageBundle = "AB_UI_LOGIN";
    const string MessageAsset = "NUF_LOGIN_MESSAGE";

    ZVCUILoginViewerMsg? m_ZVCUILoginViewerMsg;
    ZVCAssetInstanceData? m_ZVCAssetInstanceDataMessage;

    public SceneObject? m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON;
    public Image? m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON_BG;
    public Label? m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON_TEXT;
    public SceneObject? m_objTessalLogo;
    public SceneObject? m_objMorlenLogo;
    public SceneObject? m_objPirrekLogo;
    public ZVCUIComStateButton? m_csbtnPcQR;
    public ZVCUIComStateButton? NUF_LOGIN_NOTICE;

    /// <summary>Where the operator's message stands.</summary>
    public SceneObject? m_objMessage;

    /// <summary>Whatever the result says, the module knows best whether somebody is signed in.</summary>
    public void AfterLoginToPublisherCompleted(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        // Closed before any early return, so that the PC and publisher-less editions are rid of
        // the box too.
        ZVMPopUpBox.CloseWaitBox();
        EngineLog.Info("AfterLoginToPublisherCompleted");
        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.AfterSyncAccountComplete);
        // Going on would be wrong without a publisher: ShowPublisherAccount would replace the
        // handler that BindAccount gave the button, which opens the developer's form. In PC builds
        // the change-account object is hidden anyway.
        if (IsPCBuild() || IsPublisherNoneType())
        {
            return;
        }

        var isSignedIn = Auth.LoginToPublisherCompleted;
        Log.Debug(isSignedIn ? "bSyncAccountActive true" : "bSyncAccountActive false");
        ShowPublisherAccount(isSignedIn);
        // This is the second half of the QR decision. Where the module can answer only after a
        // login, BindPublisherButtons has left the button hidden, and it is settled here.
        if (isSignedIn && Auth.CheckNeedToCheckEnableQR_AfterPubLogin())
        {
            SetGameobjectActive(m_csbtnPcQR, Auth.CheckEnableQR_Login());
        }
    }

    /// <summary>Asks for the operator's message now.</summary>
    public void UpdateLoginMsgUI() => m_ZVCUILoginViewerMsg?.ForceUpdateMsg();

    static void OnClickPcQR()
    {
        ZVMPopUpBox.OpenWaitBox();
        Auth.QR_Login(static (resultCode, additionalError) => CheckError(resultCode, additionalError));
    }

    void BindPublisherButtons()
    {
        ZVCUtil.SetBindFunction(NUF_LOGIN_NOTICE, static () => Notice.OpenNotice(null));
        SetGameobjectActive(NUF_LOGIN_NOTICE, IsPirrekPublished());
        ZVCUtil.SetBindFunction(m_csbtnPcQR, OnClickPcQR);
        // Example: if the check has to wait for the login, the middle term is false and the button
        // starts hidden; if not, CheckEnableQR_Login decides at once.
        SetGameobjectActive(
            m_csbtnPcQR,
            IsPirrekPublished() && !Auth.CheckNeedToCheckEnableQR_AfterPubLogin() && Auth.CheckEnableQR_Login()
        );
        SetGameobjectActive(m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON, !IsPCBuild());
    }

    void ShowPublisherAccount(bool isSignedIn)
    {
        // Colour, text and handler follow the same flag and have to change together. Signed out
        // means grey, the no-login text and a null handler; signed in means yellow and a click
        // that changes the account.
        var color = isSignedIn ? ZVCUtil.ButtonColor.BC_LOGIN_YELLOW : ZVCUtil.ButtonColor.BC_GRAY;
        SetImageSprite(m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON_BG, ZVCUtil.GetButtonSprite(color), true);
        SetLabelText(
            m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON_TEXT,
            isSignedIn ? ZVCUtilString.GET_STRING_QOB_LOGIN_CHANGE_ACCOUNT : ZVCUtilString.GET_STRING_QOB_LOGIN_NO_AUTH
        );
        SetLabelTextColor(m_NUF_LOGIN_DEV_CHANGE_ACCOUNT_BUTTON_TEXT, Color.Black);
        ZVCUtil.SetBindFunction(m_comBtnChangeAccount, isSignedIn ? OnChangeAccountPublisher : null);
    }

    /// <summary>
    /// The change reports to the same method as a login does, so the button is redrawn from the
    /// module's state afterwards.
    /// </summary>
    void OnChangeAccountPublisher() => Auth.ChangeAccount(AfterLoginToPublisherCompleted, false);

    void ShowLogos()
    {
        // The first and the last logo exclude each other, since they test the same condition in
        // opposite senses. The middle one has a check of its own.
        SetGameobjectActive(m_objTessalLogo, !IsPirrekPublished());
        SetGameobjectActive(m_objMorlenLogo, IsMorlenPublished());
        SetGameobjectActive(m_objPirrekLogo, IsPirrekPublished());
    }

    void SetLoginMessageUI()
    {
        // A viewer that was destroyed along with its parent counts as missing here, although its
        // field is not null.
        if (IsPirrekPublished() && m_objMessage is not null && m_ZVCUILoginViewerMsg is not { IsDestroyed: false })
        {
            // Gives up what is left of a destroyed message before the fields are overwritten;
            // otherwise its instance could no longer be closed.
            CloseMessage();
            m_ZVCAssetInstanceDataMessage = ZVCAssetResourceManager.OpenInstance<Layout>(MessageBundle, MessageAsset, parent: m_objMessage);
            m_ZVCUILoginViewerMsg = m_ZVCAssetInstanceDataMessage?.m_Instant?.GetComponentBelow<ZVCUILoginViewerMsg>(withInactive: true);
        }

        // Runs for a message that was already open as well, so each Open of the title asks for
        // fresh text.
        UpdateLoginMsgUI();
    }

    void CloseMessage()
    {
        // Both fields are emptied together, which lets the next SetLoginMessageUI open a new
        // instance.
        ZVCAssetResourceManager.CloseInstance(m_ZVCAssetInstanceDataMessage);
        (m_ZVCAssetInstanceDataMessage, m_ZVCUILoginViewerMsg) = (null, null);
    }
}
