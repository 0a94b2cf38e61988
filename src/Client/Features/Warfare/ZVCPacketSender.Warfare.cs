using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ(int warfareGameUnitUID, ZVM_WARFARE_SERVICE_TYPE serviceType) =>
        Send(new ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ { warfareGameUnitUID = warfareGameUnitUID, serviceType = serviceType });

    public static void Send_ZVMPacket_WARFARE_GAME_GIVE_UP_REQ() => Send(new ZVMPacket_WARFARE_GAME_GIVE_UP_REQ());

    public static void Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bool bAuto, bool bRepair) =>
        Send(new ZVMPacket_WARFARE_GAME_AUTO_REQ { isAuto = bAuto, isAutoRepair = bRepair });

    public static void Send_ZVMPacket_WARFARE_RECOVER_REQ(byte deckIndex, short tileIndex) =>
        Send(new ZVMPacket_WARFARE_RECOVER_REQ { deckIndex = deckIndex, tileIndex = tileIndex });

    public static void Send_ZVMPacket_WARFARE_GAME_MOVE_REQ(byte fromTileIndex, byte toTileIndex) =>
        Send(new ZVMPacket_WARFARE_GAME_MOVE_REQ { tileIndexFrom = fromTileIndex, tileIndexTo = toTileIndex }, NOWBT_SMALL);

    public static void Send_ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ() => Send(new ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ(), NOWBT_SMALL);

    public static void Send_ZVMPacket_WARFARE_FRIEND_LIST_REQ() => Send(new ZVMPacket_WARFARE_FRIEND_LIST_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_WARFARE_GAME_START_REQ(ZVMPacket_WARFARE_GAME_START_REQ req) => Send(req, NOWBT_SMALL);

    public static void Send_ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ()
    {
        Log.Debug($"ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ - CurrentScenID : {Host.NowScenID}");
        Send(new ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ(), NOWBT_SMALL);
    }

    /// <summary>Leaves repairs to the option that the player has chosen.</summary>
    public static void Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bool bAuto) =>
        Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto, Host.CurrentUserData is { m_UserOption.m_bAutoWarfareRepair: true });
}
