namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ)]
public sealed partial class ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ : ISerializable;
