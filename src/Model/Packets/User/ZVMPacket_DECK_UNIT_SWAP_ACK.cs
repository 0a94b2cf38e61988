/*
 * Answers a swap of two deck slots, giving a unit UID beside both slot indexes and a leader slot.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SWAP_ACK)]
public sealed partial class ZVMPacket_DECK_UNIT_SWAP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;

    /// <summary>-1 keeps the leader.</summary>
    public sbyte leaderSlotIndex = -1;

    public byte slotIndexFrom;
    public byte slotIndexTo;
    public long slotUnitUIDFrom;
    public long slotUnitUIDTo;
}
