/*
 * Returns the emoticon preset and the set of collected emoticon ids, with an error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_EMOTICON_DATA_ACK)]
public sealed partial class ZVMPacket_EMOTICON_DATA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public EmoticonPresetData presetData = new();
    public HashSet<int> collections = [];
}
