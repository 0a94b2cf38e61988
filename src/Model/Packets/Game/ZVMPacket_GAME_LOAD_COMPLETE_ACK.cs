/*
 * Answers a finished load with the intrude flag, the reward multiplier and runtime data that stays
 * null unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_COMPLETE_ACK)]
public sealed partial class ZVMPacket_GAME_LOAD_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isIntrude;
    public ZVMGameRuntimeData? gameRuntimeData;
    public int rewardMultiply;
}
