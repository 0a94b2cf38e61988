/*
 * Answers the request for the next order with the map changes; clear and episode data stay null
 * unless set.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public WarfareSyncData warfareSyncData = new();
    public ZVMWarfareClearData? warfareClearData;
    public ZVMEpisodeCompleteData? episodeCompleteData;
}
