/*
 * Takes in the server's draft messages and hands them to ZVCLeaguePVPMgr. Notices about the room
 * go on directly, while each reply first passes its error code through Check. Some replies end
 * there, and the others go on only if Check returns true.
 */
namespace Veltrane.Client;

// The messages of a draft. The room's news drives the screens; a reply only leads on where the next question follows from it.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT sPacket)
    {
        // Just one of the two private match managers hears of the accepted match, depending on
        // HasRooms; the draft manager gets it in both cases.
        if (HasRooms)
        {
            ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        }
        else
        {
            ZVCPrivatePVPMgr.OnRecv(sPacket);
        }

        // The search is ended before the draft manager takes the packet.
        EndSearch();
        ZVCLeaguePVPMgr.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_UPDATED_NOT sPacket) => ZVCLeaguePVPMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DRAFT_PVP_GLOBAL_BAN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaguePVPMgr.OnRecv(sPacket);
        }
    }

    /// <summary>
    /// Only the error code matters here, as the change itself arrives with the next room update.
    /// The replies to a unit pick and to giving up are treated alike.
    /// </summary>
    public static void OnRecv(ZVMPacket_DRAFT_PVP_SELECT_UNIT_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_UNIT_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_GIVEUP_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaguePVPMgr.OnRecv(sPacket);
        }
    }

    /// <summary>
    /// A refused ship stops here, so the manager does not lead on from a choice that the server did
    /// not take.
    /// </summary>
    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_SHIP_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaguePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaguePVPMgr.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_LEADER_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCLeaguePVPMgr.OnRecv(sPacket);
        }
    }

    /// <summary>The result of a league match that ended in its draft.</summary>
    internal static void UpdateLeagueGiveupUserData(ZVMPVPResultDataForClient result)
    {
        // Without user data there is nobody to keep the match for, and the result is dropped.
        if (UserData is { } user)
        {
            KeepMatch(user, ZVM_GAME_TYPE.NGT_PVP_LEAGUE, result);
        }
    }
}
