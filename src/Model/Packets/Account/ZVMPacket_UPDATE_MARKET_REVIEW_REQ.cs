/*
 * Sends the text of a market review, which may be null.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_MARKET_REVIEW_REQ)]
public sealed partial class ZVMPacket_UPDATE_MARKET_REVIEW_REQ : ISerializable
{
    public string? description;
}
