namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ)]
public sealed partial class ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ : ISerializable;
