/*
 * Reports the contents version with its tags, and the UTC time and offset; the tag list starts out
 * empty.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_CONTENTS_VERSION_ACK)]
public sealed partial class ZVMPacket_CONTENTS_VERSION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? contentsVersion;
    public List<string> contentsTag = [];
    public DateTime utcTime;
    public TimeSpan utcOffset;
}
