/*
 * Starts an asynchronous game with its game data, plus refreshed data for the target and a target
 * list.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_START_GAME_ACK)]
public sealed partial class ZVMPacket_ASYNC_PVP_START_GAME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMGameData? gameData;
    public AsyncPvpTarget refreshedTargetData = new();
    public List<AsyncPvpTarget> targetList = [];
}
