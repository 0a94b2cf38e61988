namespace Veltrane.Client;

// Rooms in which friends play and watch.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
    }

    /// <summary>The room's news has the change.</summary>
    public static void OnRecv(ZVMPacket_PVP_ROOM_CHANGE_ROLE_ACK sPacket) { }

    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPRoomMgr.CancelInviteProcess();
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_NOT sPacket) => ZVCPrivatePVPRoomMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT sPacket) => ZVCPrivatePVPRoomMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT sPacket) => ZVCPrivatePVPRoomMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PVP_ROOM_START_GAME_SETTING_ACK sPacket) => Check(sPacket.errorCode);
}
