using System.Collections;
using static Veltrane.Client.ZVCConnectionInfo;

namespace Veltrane.Client;

/// <summary>Which login server to use. The patch scene has one of its own, and waits until a server is known.</summary>
[ScreenLayout("AB_UI_ZVM_UI_SELECT_SERVER", "ZVM_UI_POPUP_SELECT_SERVER", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSelectServer : Popup<ZVCPopupSelectServer>
{
    LOGIN_SERVER_TYPE m_selectedServerType;

    public ZVCUIComToggleGroup m_ctglGroup = null!;
    public ZVCUIComToggle m_ctglKorea = null!;
    public ZVCUIComToggle m_ctglGlobal = null!;
    public ZVCUIComStateButton m_csbtnOk = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public SceneObject m_objServerListDev = null!;
    public Dropdown m_ddServerListDev = null!;
    public InputField m_ifServerAddressDev = null!;

    public override string MenuName => "SelectServer";

    /// <summary>Ends at once where a choice is stored.</summary>
    public static IEnumerator ProcessSelectServer()
    {
        if (LastLoginServerType != LOGIN_SERVER_TYPE.None)
        {
            CurrentLoginServerType = LastLoginServerType;
        }

        yield return Wait.Until(static () => CurrentLoginServerType != LOGIN_SERVER_TYPE.None);
    }

    public void Open(bool bPatchScene)
    {
        m_selectedServerType = LOGIN_SERVER_TYPE.None;
        m_csbtnClose.Object.SetActive(!bPatchScene);
        m_ctglGroup.Object.SetActive(ZVCDefineManager.DEFINE_SERVICE);
        m_objServerListDev.SetActive(!ZVCDefineManager.DEFINE_SERVICE);
        Offer(m_ctglKorea, LOGIN_SERVER_TYPE.Korea);
        Offer(m_ctglGlobal, LOGIN_SERVER_TYPE.Global);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnOk, () => OnClickOk(bPatchScene));
        Object.Show();
        if (!bPatchScene)
        {
            UIOpened();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_ddServerListDev.ValueChanged.Add(_ => OnDevServerListDropDown());
        m_ifServerAddressDev.EditEnded.Add(OnDevServerAddressInputFieldValueChanged);
    }

    /// <summary>A port that is no number changes nothing.</summary>
    static void OnDevServerAddressInputFieldValueChanged(string address)
    {
        var (parts, port) = (address.Split(':'), LOGIN_SERVER_PORT);
        if (parts[0].Length > 0 && (parts is [_] or [_, ""] || int.TryParse(parts[1], out port)))
        {
            CurrentLoginServerType = LOGIN_SERVER_TYPE.Default;
            SetLoginServerInfo(LOGIN_SERVER_TYPE.Default, parts[0], port, null);
        }
    }

    void Offer(ZVCUIComToggle toggle, LOGIN_SERVER_TYPE type)
    {
        toggle.Object.SetActive(HasLoginServerInfo(type));
        toggle.Select(false, bForce: true);
        ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => OnClickServer(isOn ? type : m_selectedServerType));
    }

    void OnClickServer(LOGIN_SERVER_TYPE type) => m_selectedServerType = type;

    void OnDevServerListDropDown()
    {
        m_ifServerAddressDev.Text = DeveloperServers.FindAddress(m_ddServerListDev.Chosen) ?? m_ifServerAddressDev.Text;
        OnDevServerAddressInputFieldValueChanged(m_ifServerAddressDev.Text);
    }

    /// <summary>Another server has other languages and other data, so both are settled anew.</summary>
    void OnClickOk(bool bPatchScene)
    {
        if (m_selectedServerType == LOGIN_SERVER_TYPE.None || m_selectedServerType == CurrentLoginServerType)
        {
            return;
        }

        CurrentLoginServerType = m_selectedServerType;
        SaveCurrentLoginServerType();
        ZVCGameOptionData.DeleteLanguageCode();
        ZVCPatchDownloader.Instance?.VersionCheckStatus = ZVCPatchDownloader.VersionStatus.Unchecked;
        if (!bPatchScene)
        {
            Close();
            ZVCScenManager.GetScenManager()?.MoveToPatchScene();
        }
    }
}
