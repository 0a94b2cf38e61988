namespace Veltrane.Client;

// The scene hands the server's answers on to here.
public sealed partial class ZVCWarfareGame
{
    public void OnRecv(ZVMPacket_WARFARE_GAME_START_ACK reply)
    {
        // TODO(ZVCWarfareGame): PrepareWarfareGameStart
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_MOVE_ACK reply) => ProcessWarfareGameSyncData(reply.warfareSyncData);

    public void OnRecv(ZVMPacket_WARFARE_GAME_TURN_FINISH_ACK reply) => ProcessWarfareGameSyncData(reply.warfareSyncData);

    public void OnRecv(ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK reply)
    {
        // TODO(ZVCWarfareGame): or ZVCUIWarfareResult, when the map is over
        ProcessWarfareGameSyncData(reply.warfareSyncData);
    }

    public void OnRecv(ZVMPacket_WARFARE_RECOVER_ACK reply) => ProcessWarfareGameSyncData(reply.warfareSyncData);

    public void OnRecv(ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK reply)
    {
        // TODO(ZVCWarfareGame): the service's effect
    }

    public void OnRecv(ZVMPacket_WARFARE_FRIEND_LIST_ACK reply)
    {
        // TODO(ZVCWarfareGame): the squad screen opens with them
    }
}
