/*
 * Answers a market review update with nothing but an error code.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_MARKET_REVIEW_ACK)]
public sealed partial class ZVMPacket_UPDATE_MARKET_REVIEW_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
