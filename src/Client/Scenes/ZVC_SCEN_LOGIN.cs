namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_LOGIN() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_LOGIN)
{
    bool m_bShutdownPopup;
    bool m_bDuplicateConnect;

    public override void ScenStart()
    {
        base.ScenStart();
        (m_bShutdownPopup, m_bDuplicateConnect) = (m_bShutdownPopup && !m_bShutdownPopup, m_bDuplicateConnect && !m_bDuplicateConnect);
    }

    public ZVCUILoginViewer? LoginViewerUI { get; private set; }

    /// <summary>The next start of the scene says that playing time is over.</summary>
    public void SetShutdownPopup() => m_bShutdownPopup = true;

    /// <summary>The next start of the scene says that somebody else signed in with the account.</summary>
    public void SetDuplicateConnectPopup() => m_bDuplicateConnect = true;

    public void UpdateLoginMsgUI() => LoginViewerUI?.UpdateLoginMsgUI();
}
