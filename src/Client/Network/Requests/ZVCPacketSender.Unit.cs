/*
 * Wraps the requests on units, from skins and contracts to recall, rearmament and mission rewards.
 * Arguments called UID are longs and go with one unit, while unit ids, item ids and mission ids
 * are ints. Locking and marking as favorite ask for the small wait box; the others take Send's
 * default.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// A skinID of 0 stands for the unit's own look, as on the skin cards.
    /// </summary>
    public static void Send_ZVMPacket_SET_UNIT_SKIN_REQ(long unitUID, int skinID) =>
        Send(new ZVMPacket_SET_UNIT_SKIN_REQ { unitUID = unitUID, skinID = skinID });

    public static void Send_ZVMPacket_CONTRACT_PERMANENTLY_REQ(long unitUID) =>
        Send(new ZVMPacket_CONTRACT_PERMANENTLY_REQ { unitUID = unitUID });

    public static void Send_ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ(int itemID, int count) =>
        Send(new ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ { itemId = itemID, count = count });

    /// <summary>
    /// The unit given up is named by its UID, the one wanted in exchange by its unit id.
    /// </summary>
    public static void Send_ZVMPacket_RECALL_UNIT_REQ(long sourceUnitUID, int targetUnitID) =>
        Send(new ZVMPacket_RECALL_UNIT_REQ { recallUnitUid = sourceUnitUID, exchangeUnitId = targetUnitID });

    public static void Send_ZVMPacket_EXTRACT_UNIT_REQ(List<long> lstExtractUnits) =>
        Send(new ZVMPacket_EXTRACT_UNIT_REQ { extractUnitUidList = lstExtractUnits });

    public static void Send_ZVMPacket_REARMAMENT_UNIT_REQ(long lResourceUnitUID, int iRearmUnitID) =>
        Send(new ZVMPacket_REARMAMENT_UNIT_REQ { unitUid = lResourceUnitUID, rearmamentId = iRearmUnitID });

    /// <summary>
    /// Three ints in a row: the order is unit, mission, step, and a mix-up would still compile.
    /// </summary>
    public static void Send_ZVMPacket_UNIT_MISSION_REWARD_REQ(int unitId, int missionId, int stepId) =>
        Send(new ZVMPacket_UNIT_MISSION_REWARD_REQ { unitId = unitId, missionId = missionId, stepId = stepId });

    public static void Send_ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ(int unitId) =>
        Send(new ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ { unitId = unitId });

    public static void Send_ZVMPacket_LOCK_UNIT_REQ(long targetUnitUID, bool bLock) =>
        Send(new ZVMPacket_LOCK_UNIT_REQ { unitUID = targetUnitUID, isLock = bLock }, NOWBT_SMALL);

    public static void Send_ZVMPacket_FAVORITE_UNIT_REQ(long targetUnitUID, bool bFavorite) =>
        Send(new ZVMPacket_FAVORITE_UNIT_REQ { unitUid = targetUnitUID, isFavorite = bFavorite }, NOWBT_SMALL);
}
