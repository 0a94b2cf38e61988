/*
 * Asks to enter a shadow palace with a chosen reward multiplier.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_SHADOW_PALACE_START_REQ)]
public sealed partial class ZVMPacket_SHADOW_PALACE_START_REQ : ISerializable
{
    public int palaceId;
    /// <summary>
    /// Starts at 1, so a request that leaves it unset multiplies rewards by one rather than zero.
    /// </summary>
    public int rewardMultiply = 1;
}
