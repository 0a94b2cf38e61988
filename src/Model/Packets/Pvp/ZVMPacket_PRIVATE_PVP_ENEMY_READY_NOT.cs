/*
 * Notifies that the opponent is ready, with the deck they will use.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_ENEMY_READY_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_ENEMY_READY_NOT : ISerializable
{
    public ZVMDummyDeckData? deckData;
}
