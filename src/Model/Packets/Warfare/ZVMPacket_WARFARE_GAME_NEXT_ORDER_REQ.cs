namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ : ISerializable;
