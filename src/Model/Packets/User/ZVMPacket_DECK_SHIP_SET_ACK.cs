namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_SHIP_SET_ACK)]
public sealed partial class ZVMPacket_DECK_SHIP_SET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;

    /// <summary>The deck that the ship left, of type NDT_NONE if it was in none.</summary>
    public ZVMDeckIndex oldDeckIndex;

    public long shipUID;
}
