/*
 * Asks to sign in by account id and password, and states the authority level and the device of the
 * user.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_LOGIN_REQ)]
public sealed partial class ZVMPacket_LOGIN_REQ : ISerializable
{
    /// <summary>64 bits only in this message.</summary>
    public long protocolVersion;

    public string? accountID;
    public string? password;
    public ZVM_USER_AUTH_LEVEL userAuthLevel;
    public string? deviceUid;
}
