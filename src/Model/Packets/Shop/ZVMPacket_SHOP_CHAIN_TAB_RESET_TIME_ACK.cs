/*
 * Lists the next reset data of the chain tabs, in answer to a request that has no fields to narrow
 * it.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_ACK)]
public sealed partial class ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ShopChainTabNextResetData> list = [];
}
