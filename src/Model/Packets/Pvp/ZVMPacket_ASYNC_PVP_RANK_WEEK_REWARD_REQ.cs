namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ)]
public sealed partial class ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ : ISerializable;
