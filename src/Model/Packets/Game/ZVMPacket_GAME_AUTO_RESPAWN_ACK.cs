namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_AUTO_RESPAWN_ACK)]
public sealed partial class ZVMPacket_GAME_AUTO_RESPAWN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;

    /// <summary>A refusal leaves it as it starts.</summary>
    public bool isAutoRespawn = true;
}
