namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ)]
public sealed partial class ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ : ISerializable;
