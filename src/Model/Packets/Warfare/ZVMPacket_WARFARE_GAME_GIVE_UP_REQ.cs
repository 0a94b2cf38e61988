namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_GIVE_UP_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_GIVE_UP_REQ : ISerializable;
