/*
 * Sends the player's draft choices to the server as request packets. Nothing here changes the room
 * that the class holds; the screens follow once the server sends a new one. SelectGlobalBanUnit
 * and the SELECT_UNIT request look at the held room first, and the others send what they are
 * given. All go through Send, with the small wait box unless the player gives up or exits.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

// What the player chooses.
public static partial class ZVCLeaguePVPMgr
{
    /// <returns>False when the player has banned everybody he may.</returns>
    public static bool SelectGlobalBanUnit(ZVMUnitTempletBase unitTempletBase)
    {
        // The pattern fails on a null team as well as on a full ban list, so without a room
        // nothing is sent and the answer is false.
        if (GetDraftTeamData(m_myTeamType) is not { globalBanUnitIdList.Count: < MaxGlobalBanCount })
        {
            return false;
        }

        Send(new ZVMPacket_DRAFT_PVP_GLOBAL_BAN_REQ { unitId = unitTempletBase.m_UnitID });
        return true;
    }

    /// <summary>Shows the other side whom the player thinks of.</summary>
    public static void Send_ZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ(long unitUID)
    {
        // Out of turn the request is dropped silently, so screens may call this on any click.
        if (CanPickUnit(m_myTeamType))
        {
            Send(new ZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ { unitUid = unitUID });
        }
    }

    public static void Send_ZVMPacket_DRAFT_PVP_PICK_UNIT_REQ(long unitUID) =>
        Send(new ZVMPacket_DRAFT_PVP_PICK_UNIT_REQ { unitUid = unitUID });

    public static void Send_ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ(int slotIndex)
    {
        // Stored before sending, so that the index is already there when the reply arrives.
        m_requestedBanIndex = slotIndex;
        Send(new ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ { unitIndex = slotIndex });
    }

    public static void Send_ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ(long shipUID) =>
        Send(new ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ { shipUid = shipUID });

    /// <param name="operatorUID">0 for none.</param>
    public static void Send_ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ(long operatorUID) =>
        Send(new ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ { operatorUid = operatorUID });

    public static void Send_ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ(int leaderIndex) =>
        Send(new ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ { leaderIndex = leaderIndex });

    public static void Send_ZVMPacket_LEAGUE_PVP_GIVEUP_REQ() => Send(new ZVMPacket_LEAGUE_PVP_GIVEUP_REQ(), NOWBT_NORMAL);

    public static void Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ() => Send(new ZVMPacket_PRIVATE_PVP_EXIT_REQ(), NOWBT_NORMAL);

    /// <summary>
    /// Without a scene manager the request is dropped and no error is raised.
    /// </summary>
    static void Send(ISerializable request, ZVC_OPEN_WAIT_BOX_TYPE waitBox = NOWBT_SMALL) =>
        ZVCScenManager.GetScenManager()?.GetConnectGame().Send(request, waitBox);
}
