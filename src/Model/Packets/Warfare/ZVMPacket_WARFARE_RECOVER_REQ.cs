/*
 * Asks to recover a deck, placing it on the given tile.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_RECOVER_REQ)]
public sealed partial class ZVMPacket_WARFARE_RECOVER_REQ : ISerializable
{
    public byte deckIndex;
    public short tileIndex;
}
