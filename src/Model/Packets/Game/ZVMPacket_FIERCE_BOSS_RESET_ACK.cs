/*
 * Answers a fierce boss reset with the boss id and stage play data, which starts blank, not null.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_BOSS_RESET_ACK)]
public sealed partial class ZVMPacket_FIERCE_BOSS_RESET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int fierceBossId;
    public ZVMStagePlayData stagePlayData = new();
}
