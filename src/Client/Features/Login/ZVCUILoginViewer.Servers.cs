/*
 * Lets a developer type, pick, store and recall the login server's address. The address field is
 * the centre: the dropdown, the slots and the last edited value all write into it through
 * SetAddress, and Keep copies its text to a settings key. Nothing reaches ZVCConnectionInfo until
 * LoadConnectionAddressFromUI parses the field, which OnLogin does just before it signs in.
 */
using System.Globalization;

namespace Veltrane.Client;

// Developers choose the login server: an address, with a port behind a colon or the usual one. Three of them can be kept.
public sealed partial class ZVCUILoginViewer
{
    const string LastEditedKey = "ZVM_LOCAL_SAVE_KEY_LOGIN_SERVER_LAST_EDITED";
    const string Slot1Key = "ZVM_LOCAL_SAVE_KEY_LOGIN_SERVER_1ST";
    const string Slot2Key = "ZVM_LOCAL_SAVE_KEY_LOGIN_SERVER_2ND";
    const string Slot3Key = "ZVM_LOCAL_SAVE_KEY_LOGIN_SERVER_3RD";

    public SceneObject? m_NUF_LOGIN_DEV_SERVER_LIST;
    public Dropdown? m_NUF_LOGIN_DEV_SERVER_LIST_DROPDOWN;
    public InputField? m_IFServerAddress;
    public ZVCUIComStateButton? m_comBtnSSTest;
    public ZVCUIComStateButton? m_comBtnServer1STSave;
    public ZVCUIComStateButton? m_comBtnServer1STLoad;
    public ZVCUIComStateButton? m_comBtnServer2NDSave;
    public ZVCUIComStateButton? m_comBtnServer2NDLoad;
    public ZVCUIComStateButton? m_comBtnServer3RDSave;
    public ZVCUIComStateButton? m_comBtnServer3RDLoad;

    /// <summary>The game has started its own server, whose port differs from run to run: a stored address is of no use.</summary>
    public static bool HasOwnServer { get; set; }

    public static string GetCurrentServerAddress() => ZVCConnectionInfo.ServiceIP;

    public static int GetCurrentServerPort() => ZVCConnectionInfo.ServicePort;

    public void OnEndEditServerAddress() => Keep(LastEditedKey);

    /// <summary>A port that is no number changes nothing.</summary>
    public void LoadConnectionAddressFromUI()
    {
        var text = m_IFServerAddress?.Text ?? "";
        Log.Debug($"[Login] LoadConnectionAddressFromUI m_IFServerAddress[{text}]");
        // Example: "host:9000" gives the parts "host" and "9000", so port 9000. "host" alone has
        // one part and keeps LOGIN_SERVER_PORT. "host:" has an empty second part, which fails to
        // parse and ends in the error below.
        var parts = text.Split(':');
        var port = ZVCConnectionInfo.LOGIN_SERVER_PORT;
        if (parts.Length > 1 && !int.TryParse(parts[1], CultureInfo.InvariantCulture, out port))
        {
            Log.Error($"[Login] \"{parts[1]}\" is no port");
            // The failed parse has set port to 0, so the method must leave before that is handed
            // on. The former connection stays in force.
            return;
        }

        ZVCConnectionInfo.SetLoginServerInfo(ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default, parts[0], port, null);
        Log.Debug($"[Login] ZVCConnectionInfo s_ServiceIP[{GetCurrentServerAddress()}] s_ServicePort[{GetCurrentServerPort()}]");
    }

    void BindServers()
    {
        // Only the first slot falls back on the default server; the other two load as empty until
        // something is saved in them.
        BindSlot(m_comBtnServer1STSave, m_comBtnServer1STLoad, Slot1Key, ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS);
        BindSlot(m_comBtnServer2NDSave, m_comBtnServer2NDLoad, Slot2Key, "");
        BindSlot(m_comBtnServer3RDSave, m_comBtnServer3RDLoad, Slot3Key, "");
        SetGameobjectActive(m_comBtnSSTest, ZVCDefineManager.DEFINE_SELECT_SERVER);
        ZVCUtil.SetBindFunction(m_comBtnSSTest, static () => ZVCPopupSelectServer.Instance?.Open(bPatchScene: false));
        m_IFServerAddress?.EditEnded.Add(_ => OnEndEditServerAddress());
        m_NUF_LOGIN_DEV_SERVER_LIST_DROPDOWN?.ValueChanged.Add(_ => OnServerListDropDown());
        // The list appears only when neither define is set: not in service builds, and not where
        // the server is chosen in the popup instead.
        SetGameobjectActive(m_NUF_LOGIN_DEV_SERVER_LIST, !ZVCDefineManager.DEFINE_SERVICE && !ZVCDefineManager.DEFINE_SELECT_SERVER);
    }

    void OnServerListDropDown()
    {
        // The dropdown cannot be null here, because this handler is attached only to an existing
        // one. A choice for which no address is found leaves the field as it was.
        if (DeveloperServers.FindAddress(m_NUF_LOGIN_DEV_SERVER_LIST_DROPDOWN!.Chosen) is { } address)
        {
            SetAddress(address);
        }
    }

    void BindSlot(ZVCUIComStateButton? save, ZVCUIComStateButton? load, string key, string fallback)
    {
        // The field is read at the click, not at binding, so the slot receives what stands there
        // at that moment.
        ZVCUtil.SetBindFunction(save, () => Keep(key));
        ZVCUtil.SetBindFunction(
            load,
            () =>
            {
                SetAddress(StoredSettings.Store.GetString(key, fallback));
                // Keep stores the field's text, so it has to follow SetAddress. The recalled
                // address thereby becomes the one that the next Open shows.
                Keep(LastEditedKey);
            }
        );
    }

    void LoadLastEditServerAddress()
    {
        if (HasOwnServer)
        {
            // Shown but not stored, so the developer's last address outlives runs that have their
            // own server.
            SetAddress($"{GetCurrentServerAddress()}:{GetCurrentServerPort()}");
            return;
        }

        SetAddress(StoredSettings.Store.GetString(LastEditedKey, ZVCConnectionInfo.DEFAULT_SERVER_ADDRESS));
        // On a device with nothing stored this writes the default address under the key.
        Keep(LastEditedKey);
    }

    void SetAddress(string address) => m_IFServerAddress?.Text = address;

    void Keep(string key)
    {
        // Without an address field nothing is written, and the stored value stays as it was.
        if (m_IFServerAddress is { } field)
        {
            StoredSettings.Store.SetString(key, field.Text);
        }
    }
}
