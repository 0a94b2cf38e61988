using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// Matches between friends. Where rooms are open, their manager takes the messages that both kinds share.
public static partial class ZVCPacketHandlersLobby
{
    internal static bool HasRooms => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_ROOM);

    /// <summary>A failure ends the invitation, so the manager looks at it itself.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_ACK sPacket) => ZVCPrivatePVPMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_NOT sPacket) => ZVCPrivatePVPMgr.OnRecv(sPacket);

    /// <summary>Cancellations of both sides may cross: what then fails has had its effect.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        var isOver = sPacket.errorCode switch
        {
            NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID => sPacket.targetUserUid == ZVCPrivatePVPMgr.GetTargetUserUID(),
            NEC_FAIL_PRIVATE_PVP_GAME_ALREADY_JOINED => false,
            NEC_FAIL_PRIVATE_PVP_STATE_NOT_JOINED => true,
            _ => Check(sPacket.errorCode),
        };
        if (isOver)
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT sPacket)
    {
        if (ZVCLeaguePVPMgr.OnRecv(sPacket))
        {
            return;
        }

        if (HasRooms)
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    /// <summary>The notice of a cancellation that is being read has told of this failure.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        var isKnown = sPacket.errorCode == NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID && ZVCPrivatePVPMgr.CancelNotPopupOpened;
        if (!isKnown && Check(sPacket.errorCode))
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_NOT sPacket) => ZVCPrivatePVPMgr.OnRecv(sPacket);

    /// <summary>In a room, the room's news tells who is ready.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_READY_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && !HasRooms)
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT sPacket)
    {
        if (HasRooms)
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCLeaguePVPMgr.OnRecv(sPacket))
        {
            return;
        }

        if (HasRooms)
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            // The list says that it is empty, which it does not while it waits.
            ZVCUIGauntletPrivateRoomInvite.OpenedInstance?.SetUI();
            ZVCUIGauntletLobby.OpenedInstance?.m_ZVCUIGauntletLobbyCustom.SetUI();
            return;
        }

        if (HasRooms)
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }
    }
}
