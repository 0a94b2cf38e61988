using System.Runtime.InteropServices;

namespace Veltrane.Client;

// What the first messages to the servers have in common in every edition.
public abstract partial class ZVCPublisherModule
{
    /// <summary>A player who was here a moment ago comes back with the key of that time.</summary>
    protected static ISerializable ReconnectOr(Func<ISerializable> makeLogin)
    {
        var reconnectKey = ZVCScenManager.GetScenManager()?.GetConnectGame().GetReconnectKey();
        return string.IsNullOrWhiteSpace(reconnectKey) ? makeLogin() : new ZVMPacket_RECONNECT_REQ { reconnectKey = reconnectKey };
    }

    protected static ISerializable JoinLobby(string accessToken) =>
        new ZVMPacket_JOIN_LOBBY_REQ { protocolVersion = ZVCUtilString.ProtocolVersion, accessToken = accessToken };

    /// <param name="authPlatform">Who has signed the player in.</param>
    protected static ZVMUserMobileData DescribeDevice(string authPlatform, string market, string country, string language) =>
        new()
        {
            m_AdId = "",
            m_MarketId = market,
            m_AuthPlatform = authPlatform,
            m_Country = country,
            m_Language = language,
            m_Platform = App.RuntimePlatform.ToString(),
            m_OsVersion = RuntimeInformation.OSDescription,
            m_ClientVersion = AppVersion.Text,
        };
}
