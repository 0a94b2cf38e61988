/*
 * Answers a move with the map changes, which start as an empty set.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_MOVE_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_MOVE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public WarfareSyncData warfareSyncData = new();
}
