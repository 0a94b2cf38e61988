/*
 * Starts crafting count of a mold in the slot at index.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_START_REQ)]
public sealed partial class ZVMPacket_CRAFT_START_REQ : ISerializable
{
    public byte index;
    public int moldID;
    public int count;
}
