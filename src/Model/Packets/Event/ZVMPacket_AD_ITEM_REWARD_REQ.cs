/*
 * Asks for the ad reward of the one item that aditemId names.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_AD_ITEM_REWARD_REQ)]
public sealed partial class ZVMPacket_AD_ITEM_REWARD_REQ : ISerializable
{
    public int aditemId;
}
