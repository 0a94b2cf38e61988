namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SET_ACK)]
public sealed partial class ZVMPacket_DECK_UNIT_SET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;
    public byte slotIndex;
    public long slotUnitUID;

    /// <summary>The deck that the unit left, of type NDT_NONE if it was in none.</summary>
    public ZVMDeckIndex oldDeckIndex;

    public sbyte oldSlotIndex;
    public sbyte leaderSlotIndex;
    public sbyte oldLeaderSlotIndex;
}
