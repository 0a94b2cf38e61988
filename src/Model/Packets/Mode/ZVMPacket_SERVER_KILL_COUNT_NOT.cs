/*
 * Pushes server-wide kill counts, several entries in one message.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_SERVER_KILL_COUNT_NOT)]
public sealed partial class ZVMPacket_SERVER_KILL_COUNT_NOT : ISerializable
{
    public List<ZVMServerKillCountData> serverKillCountDataList = [];
}
