namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_TURN_FINISH_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ : ISerializable;
