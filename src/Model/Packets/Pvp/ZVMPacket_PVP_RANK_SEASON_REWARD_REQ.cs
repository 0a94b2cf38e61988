namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_RANK_SEASON_REWARD_REQ)]
public sealed partial class ZVMPacket_PVP_RANK_SEASON_REWARD_REQ : ISerializable;
