/*
 * Submits a whole defence deck, not just the index of one.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_DEFENCE_DECK_REQ)]
public sealed partial class ZVMPacket_UPDATE_DEFENCE_DECK_REQ : ISerializable
{
    public ZVMDeckData? deckData;
}
