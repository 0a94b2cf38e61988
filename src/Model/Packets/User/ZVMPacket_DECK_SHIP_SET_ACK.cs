namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_SHIP_SET_ACK)]
public sealed partial class ZVMPacket_DECK_SHIP_SET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;
    public ZVMDeckIndex oldDeckIndex;
    public long shipUID;
}
