namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ)]
public sealed partial class ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ : ISerializable;
