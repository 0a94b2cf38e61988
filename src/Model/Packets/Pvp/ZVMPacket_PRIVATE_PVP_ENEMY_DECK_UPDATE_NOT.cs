/*
 * Notifies of the opponent's changed deck; the deck is null until set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_ENEMY_DECK_UPDATE_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_ENEMY_DECK_UPDATE_NOT : ISerializable
{
    public ZVMDummyDeckData? deckData;
}
