/*
 * Keeps the addresses of the login and download servers in static state. SetLoginServerInfo
 * creates or amends one entry for each server type, and LoadFromJSON goes through it to take over
 * a publisher's list. ServiceIP, ServicePort and CurrentLoginServerTagSet read the entry of
 * CurrentLoginServerType, so that entry has to be set first, or they throw. Clear drops the login
 * servers with their tags, but leaves the download addresses, the variants and the texts.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

/// <summary>All servers, as the configuration or the publisher's list names them at each boot.</summary>
public static class ZVCConnectionInfo
{
    public const string ConnectionFilePath = "ConnectionInfo.json";
    public const int LOGIN_SERVER_PORT = 22000;
    public const string DEFAULT_SERVER_ADDRESS = "127.0.0.1";

    const string IPJSONName = "ip";
    const string PortJSONName = "port";
    const string ServerTypeJSONName = "type";
    const string ServerInfoJSONName = "server";
    const string CDN = "cdn";
    const string VERSION_JSON = "versionJson";
    const string IGNORE_VARIANT_LIST = "IgnoreVariantList";
    const string DEFAULT_TAG_SET = "defaultTagSet";
    const string DataVersionJSONName = "dv";
    const string m_LOCAL_SAVE_LAST_LOGIN_SERVER_TYPE = "LOCAL_SAVE_LAST_LOGIN_SERVER_TYPE";

    static readonly Dictionary<LOGIN_SERVER_TYPE, LoginServerInfo> m_dicLoginServerInfo = [];
    /// <summary>
    /// Starts as None and counts only under DEFINE_SELECT_SERVER; elsewhere the getter answers
    /// Default whatever was set.
    /// </summary>
    static LOGIN_SERVER_TYPE m_currentLoginServerType;

    /// <summary>
    /// Names and numbers both matter. LoadServers uses the names as JSON keys and walks from None
    /// up to, but without, Max, so a new type belongs before Max. SaveCurrentLoginServerType stores
    /// the number, so reordering would change what a saved choice means.
    /// </summary>
    public enum LOGIN_SERVER_TYPE
    {
        None,
        Default,
        Korea,
        Global,
        Max,
    }

    /// <summary>What players read while the login server does not answer.</summary>
    public static string s_LoginFailMsg { get; set; } = "";

    /// <summary>Stands beside the version on the screens.</summary>
    public static string s_ServerType { get; set; } = "";

    public static string DownloadServerAddress { get; set; } = "";

    public static string DownloadServerAddress2 { get; set; } = "";

    /// <summary>Variants that are never downloaded.</summary>
    public static List<string> IgnoreVariantList { get; } = [];

    public static string VersionJson { get; set; } = "/version.json";

    /// <summary>There is only one choice unless the player selects the server.</summary>
    public static LOGIN_SERVER_TYPE CurrentLoginServerType
    {
        get => ZVCDefineManager.DEFINE_SELECT_SERVER ? m_currentLoginServerType : LOGIN_SERVER_TYPE.Default;
        set => m_currentLoginServerType = value;
    }

    public static LOGIN_SERVER_TYPE LastLoginServerType =>
        (LOGIN_SERVER_TYPE)StoredSettings.Store.GetInt(m_LOCAL_SAVE_LAST_LOGIN_SERVER_TYPE);

    public static string ServiceIP => Current.m_serviceIP;

    public static int ServicePort => Current.m_servicePort;

    public static IReadOnlySet<string> CurrentLoginServerTagSet => Current.m_defaultTagSet;

    /// <summary>
    /// Throws rather than return an empty address; HasLoginServerInfo lets a caller ask first.
    /// </summary>
    static LoginServerInfo Current =>
        m_dicLoginServerInfo.TryGetValue(CurrentLoginServerType, out var info)
            ? info
            : throw new InvalidOperationException($"The configuration names no login server of type {CurrentLoginServerType}");

    public static void SaveCurrentLoginServerType() =>
        StoredSettings.Store.SetInt(m_LOCAL_SAVE_LAST_LOGIN_SERVER_TYPE, (int)CurrentLoginServerType);

    /// <summary>
    /// Forgets only the saved server type; the saved contents tags stay.
    /// </summary>
    public static void DeleteLocalTag()
    {
        Log.Debug("[ConnectionInfo] DeleteLocalTag");
        StoredSettings.Store.Delete(m_LOCAL_SAVE_LAST_LOGIN_SERVER_TYPE);
    }

    public static bool HasLoginServerInfo(LOGIN_SERVER_TYPE type) => m_dicLoginServerInfo.ContainsKey(type);

    /// <summary>An empty address or a port below 0 leaves a known server's as it is.</summary>
    public static void SetLoginServerInfo(LOGIN_SERVER_TYPE type, string? address, int port, JsonArray? defaultTagSet)
    {
        Log.Debug(
            $"ConnectionInfo Updated : type {type}, ip {address}, port {port}, protocol {ZVCUtilString.ProtocolVersion}, data {ZVMDataVersion.DataVersion}"
        );
        if (!m_dicLoginServerInfo.TryGetValue(type, out var info))
        {
            // A new entry takes address and port as given, even an empty address or -1, since
            // there is no older value to keep.
            m_dicLoginServerInfo.Add(type, info = new LoginServerInfo(address ?? "", port));
        }

        if (!string.IsNullOrEmpty(address))
        {
            info.m_serviceIP = address;
        }

        // Separate from the address, so that a caller can change one alone. Port 0 is stored like
        // any other; only negative ones are passed over.
        if (port >= 0)
        {
            info.m_servicePort = port;
        }

        // Tags are only added: null leaves the set as it is, and a tag already there is not
        // doubled.
        foreach (var tag in defaultTagSet ?? [])
        {
            info.m_defaultTagSet.Add(tag?.ToString() ?? "");
        }
    }

    public static void Clear() => m_dicLoginServerInfo.Clear();

    public static void LoadFromJSON(string text)
    {
        // Text that is no JSON object changes nothing.
        if (ConfigDocuments.Parse(text) is { } node)
        {
            LoadFromJSON(node);
        }
    }

    public static void LoadFromJSON(JsonObject node)
    {
        // With a choice of servers, each has its own object under "server", keyed by its type,
        // such as "Korea". Otherwise the address and port stand at the top level and go to
        // Default, without tags.
        if (ZVCDefineManager.DEFINE_SELECT_SERVER)
        {
            LoadServers(node);
        }
        else
        {
            Set(LOGIN_SERVER_TYPE.Default, node, null);
        }

        s_ServerType = node.TextOf(ServerTypeJSONName);
        // The server type above becomes empty when its key is missing, but the download address
        // and the version path are replaced only if their keys are there, so earlier values
        // survive.
        if (node.ContainsKey(CDN))
        {
            DownloadServerAddress = node.TextOf(CDN);
        }

        if (node.ContainsKey(VERSION_JSON))
        {
            VersionJson = node.TextOf(VERSION_JSON);
        }

        // Appends to the variants already listed, for example by ServerInformation.
        IgnoreVariantList.AddRange(node.TextsOf(IGNORE_VARIANT_LIST));
    }

    /// <summary>The release may bring a new data version with it.</summary>
    public static void UpdateDataVersionOnly()
    {
        // Leaves the data version alone when there is no downloader or it gives no path.
        if (ZVCPatchDownloader.Instance?.GetFileFullPath(ConnectionFilePath) is not { Length: > 0 } path)
        {
            return;
        }

        using var file = ZVCPatchUtility.Open(path);
        // A file without the key "dv" sets the version to 0, because IntOf counts a missing node
        // as 0.
        ZVMDataVersion.DataVersion = IntOf(TaggedTree.Read(file)?.AsObject()[DataVersionJSONName]);
    }

    static void LoadServers(JsonObject node)
    {
        for (var type = LOGIN_SERVER_TYPE.None; type < LOGIN_SERVER_TYPE.Max; type++)
        {
            // A type that the list leaves out is skipped and keeps any entry it already has.
            if (node[ServerInfoJSONName]?[type.ToString()] is JsonObject server)
            {
                Set(type, server, server[DEFAULT_TAG_SET] as JsonArray);
            }
        }
    }

    /// <summary>
    /// The number 22000 and the text "22000" both give port 22000; without the key, 0 is passed on
    /// and stored.
    /// </summary>
    static void Set(LOGIN_SERVER_TYPE type, JsonObject server, JsonArray? tags) =>
        SetLoginServerInfo(type, server.TextOf(IPJSONName), IntOf(server[PortJSONName]), tags);

    // Numbers may be written as text; anything else counts as 0.
    static int IntOf(JsonNode? node) =>
        double.TryParse(node?.ToString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? (int)number : 0;

    /// <summary>
    /// Changed in place by SetLoginServerInfo, so an update keeps the entry and its collected tags.
    /// </summary>
    public sealed class LoginServerInfo(string address, int port)
    {
        public string m_serviceIP { get; set; } = address;

        public int m_servicePort { get; set; } = port;

        /// <summary>The contents tags that go with this server.</summary>
        public HashSet<string> m_defaultTagSet { get; } = [];
    }
}
