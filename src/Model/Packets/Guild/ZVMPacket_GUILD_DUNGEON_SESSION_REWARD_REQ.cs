namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ : ISerializable;
