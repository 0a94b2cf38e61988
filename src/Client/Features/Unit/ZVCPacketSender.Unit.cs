/*
 * Builds the requests that concern units and hands them to Send. Most methods only copy their
 * arguments into a packet and leave refusals to the server. Limit break, skill training and
 * negotiation ask Rules first. Nothing here edits the player's data; ZVCPacketHandlersLobby does
 * that when an answer arrives.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_SET_UNIT_SKIN_REQ(long unitUID, int skinID) =>
        Send(new ZVMPacket_SET_UNIT_SKIN_REQ { unitUID = unitUID, skinID = skinID });

    /// <summary>
    /// Neither the target nor the consumed units are checked here, so a refusal shows up as the
    /// error code of the answer.
    /// </summary>
    public static void Send_ZVMPacket_ENHANCE_UNIT_REQ(long unitUID, List<long> consumeUnitUIDList) =>
        Send(new ZVMPacket_ENHANCE_UNIT_REQ { unitUID = unitUID, consumeUnitUIDList = consumeUnitUIDList });

    public static void Send_ZVMPacket_CONTRACT_PERMANENTLY_REQ(long unitUID) =>
        Send(new ZVMPacket_CONTRACT_PERMANENTLY_REQ { unitUID = unitUID });

    public static void Send_ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ(int itemID, int count) =>
        Send(new ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ { itemId = itemID, count = count });

    /// <summary>
    /// The unit given up is one the player owns, named by its long uid, while the target is a kind
    /// of unit, named by its int id.
    /// </summary>
    public static void Send_ZVMPacket_RECALL_UNIT_REQ(long sourceUnitUID, int targetUnitID) =>
        Send(new ZVMPacket_RECALL_UNIT_REQ { recallUnitUid = sourceUnitUID, exchangeUnitId = targetUnitID });

    public static void Send_ZVMPacket_EXTRACT_UNIT_REQ(List<long> lstExtractUnits) =>
        Send(new ZVMPacket_EXTRACT_UNIT_REQ { extractUnitUidList = lstExtractUnits });

    public static void Send_ZVMPacket_REARMAMENT_UNIT_REQ(long lResourceUnitUID, int iRearmUnitID) =>
        Send(new ZVMPacket_REARMAMENT_UNIT_REQ { unitUid = lResourceUnitUID, rearmamentId = iRearmUnitID });

    /// <summary>
    /// Three ints in a row compile in any order, so check the order of arguments at each call.
    /// </summary>
    public static void Send_ZVMPacket_UNIT_MISSION_REWARD_REQ(int unitId, int missionId, int stepId) =>
        Send(
            new ZVMPacket_UNIT_MISSION_REWARD_REQ
            {
                unitId = unitId,
                missionId = missionId,
                stepId = stepId,
            }
        );

    public static void Send_ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ(int unitId) =>
        Send(new ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ { unitId = unitId });

    /// <summary>
    /// NOWBT_SMALL is asked for by name here; calls without it leave the wait box to Send.
    /// </summary>
    public static void Send_ZVMPacket_LOCK_UNIT_REQ(long targetUnitUID, bool bLock) =>
        Send(new ZVMPacket_LOCK_UNIT_REQ { unitUID = targetUnitUID, isLock = bLock }, NOWBT_SMALL);

    public static void Send_ZVMPacket_FAVORITE_UNIT_REQ(long targetUnitUID, bool bFavorite) =>
        Send(new ZVMPacket_FAVORITE_UNIT_REQ { unitUid = targetUnitUID, isFavorite = bFavorite }, NOWBT_SMALL);

    public static void Send_Packet_ZVMPacket_LIMIT_BREAK_UNIT_REQ(long targetUnitUID, List<long> lstConsumedUnitUid)
    {
        // Any other refusal is the server's to give.
        var unit = Host.CurrentUserData?.m_ArmyData.GetUnitFromUID(targetUnitUID);
        // User and unit may both be null here. Only the answer for a unit already at its maximum
        // stops the request, and it is logged without a box.
        if (Rules.CanLimitBreak(Host.CurrentUserData, unit, lstConsumedUnitUid) == ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_ALREADY_MAX_LEVEL)
        {
            Log.Error("이미 최대치까지 초월한 유닛을 초월 시도");
        }
        else
        {
            Send(new ZVMPacket_LIMIT_BREAK_UNIT_REQ { unitUID = targetUnitUID, consumeUnitUIDList = lstConsumedUnitUid });
        }
    }

    public static void Send_Packet_ZVMPacket_UNIT_SKILL_UPGRADE_REQ(long targetUnitUID, int skillID)
    {
        // A missing user and an unknown uid end in the same box.
        if (Host.CurrentUserData is not { } userData || userData.m_ArmyData.GetUnitFromUID(targetUnitUID) is not { } unit)
        {
            Host.OpenOKBox("SI_DP_NOTICE", "SI_DP_NO_EXIST_UNIT");
            return;
        }

        // The packet is built whatever the rule says; SendIf gets the answer and the packet
        // together.
        SendIf(
            Rules.CanTrainSkill(userData, unit, skillID),
            new ZVMPacket_UNIT_SKILL_UPGRADE_REQ { unitUID = targetUnitUID, skillID = skillID }
        );
    }

    /// <returns>Whether the request went out.</returns>
    public static bool Send_ZVMPacket_NEGOTIATE_REQ2(
        ZVMUnitData unitData,
        NEGOTIATE_BOSS_SELECTION bossSelection,
        List<MiscItemData> materials
    )
    {
        // The rule sees the full list of materials, including those with a count of zero; they are
        // filtered out only afterwards.
        var answer = Rules.CanStartNegotiate(Host.CurrentUserData, unitData, bossSelection, materials);
        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            Host.OpenOKBox(answer);
            return false;
        }

        var used = Used(materials);
        // With counts 0 and 0 nothing is left, so the player gets a box and no packet goes out.
        // Both ways to false open a box first, and true means sent, not accepted.
        if (used.Count == 0)
        {
            Host.OpenOKBox("SI_DP_ERROR", "SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS");
            return false;
        }

        Send(
            new ZVMPacket_NEGOTIATE_REQ
            {
                unitUid = unitData.m_UnitUID,
                negotiateBossSelection = bossSelection,
                materials = used,
            },
            NOWBT_SMALL
        );
        return true;
    }

    /// <summary>
    /// Makes a new list in the same order and leaves the caller's alone: counts 3, 0, 2 become 3,
    /// 2.
    /// </summary>
    static List<MiscItemData> Used(List<MiscItemData> materials) => [.. materials.Where(material => material.count > 0)];
}
