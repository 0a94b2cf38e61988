namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_OPERATOR_SET_ACK)]
public sealed partial class ZVMPacket_DECK_OPERATOR_SET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;
    public long operatorUid;

    /// <summary>The deck that the operator left, of type NDT_NONE if it was in none.</summary>
    public ZVMDeckIndex oldDeckIndex;
}
