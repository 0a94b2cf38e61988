/*
 * Answers a defence-deck update with the deck, which is null until set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_DEFENCE_DECK_ACK)]
public sealed partial class ZVMPacket_UPDATE_DEFENCE_DECK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckData? deckData;
}
