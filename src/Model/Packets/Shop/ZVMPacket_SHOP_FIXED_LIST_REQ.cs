namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_FIXED_LIST_REQ)]
public sealed partial class ZVMPacket_SHOP_FIXED_LIST_REQ : ISerializable;
