/*
 * Answers who is banned or boosted in PvP, and by how many levels. The lists lie in one shared
 * result, which UpdatePVPBanData refreshes; the getters choose the casting, final or rotation
 * list, and the Is and Level methods look an ID up in it. The ByUTB methods take a templet
 * instead, look ships up by group and all else by unit ID, and ask only the final list. The data
 * of the casting vote is kept apart from these lists.
 */
namespace Veltrane.Client;

/// <summary>Who costs more in PvP for being too strong, and who costs less. Ships count by their group.</summary>
public static class ZVCBanManager
{
    public static readonly Color UP_COLOR = new(0, 1, 1, 1);

    /// <summary>
    /// The object stays the same while its lists are exchanged one by one, so a dictionary fetched
    /// before an update may no longer be the current one.
    /// </summary>
    static readonly ZVMPvpBanResult held = new();

    public enum BAN_DATA_TYPE
    {
        /// <summary>Chosen by the players' vote.</summary>
        CASTING,

        /// <summary>In force in battles.</summary>
        FINAL,

        /// <summary>Chosen by the server.</summary>
        ROTATION,
    }

    public static Dictionary<int, ZVMUnitUpData> m_dicZVMUpData => held.unitUpList;

    public static PvpCastingVoteData? m_CastingVoteData { get; private set; }

    public static Dictionary<int, ZVMBanData> GetBanData(BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        Pick(banType, held.unitCastingBanList, held.unitFinalBanList, held.unitBanList);

    public static Dictionary<int, ZVMBanShipData> GetBanDataShip(BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        Pick(banType, held.shipCastingBanList, held.shipFinalBanList, held.shipBanList);

    public static Dictionary<int, ZVMBanOperatorData> GetBanDataOperator(BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        Pick(banType, held.operatorCastingBanList, held.operatorFinalBanList, held.operatorBanList);

    /// <summary>
    /// A value outside the enum is banned nowhere; without this test Pick would answer it with the
    /// final list.
    /// </summary>
    public static bool IsBanUnit(int unitID, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        Enum.IsDefined(banType) && GetBanData(banType).ContainsKey(unitID);

    /// <summary>
    /// Group 0 is never banned, even if the list has such a key.
    /// </summary>
    public static bool IsBanShip(int shipGroupId, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        shipGroupId != 0 && Enum.IsDefined(banType) && GetBanDataShip(banType).ContainsKey(shipGroupId);

    public static bool IsBanOperator(int operID, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        Enum.IsDefined(banType) && GetBanDataOperator(banType).ContainsKey(operID);

    /// <summary>
    /// The lookup by key is reached only after IsBanUnit has found the key, so an unlisted unit
    /// gives 0 and no exception.
    /// </summary>
    public static int GetUnitBanLevel(int unitID, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        unitID != 0 && IsBanUnit(unitID, banType) ? GetBanData(banType)[unitID].m_BanLevel : 0;

    public static int GetShipBanLevel(int shipGroupId, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        IsBanShip(shipGroupId, banType) ? GetBanDataShip(banType)[shipGroupId].m_BanLevel : 0;

    public static int GetOperBanLevel(int operID, BAN_DATA_TYPE banType = BAN_DATA_TYPE.FINAL) =>
        operID != 0 && IsBanOperator(operID, banType) ? GetBanDataOperator(banType)[operID].m_BanLevel : 0;

    public static bool IsUpUnit(int unitID) => m_dicZVMUpData.ContainsKey(unitID);

    public static int GetUnitUpLevel(int unitID) => unitID != 0 && m_dicZVMUpData.TryGetValue(unitID, out var up) ? up.upLevel : 0;

    public static bool IsBanUnitByUTB(ZVMUnitTempletBase templet) =>
        IsShip(templet) ? IsBanShip(templet.m_ShipGroupID) : IsBanUnit(templet.m_UnitID);

    public static int GetUnitBanLevelByUTB(ZVMUnitTempletBase templet) =>
        IsShip(templet) ? GetShipBanLevel(templet.m_ShipGroupID) : GetUnitBanLevel(templet.m_UnitID);

    /// <summary>
    /// Ships have no boosts: they answer false here and level 0 below, without a look at the list.
    /// </summary>
    public static bool IsUpUnitByUTB(ZVMUnitTempletBase templet) => !IsShip(templet) && IsUpUnit(templet.m_UnitID);

    public static int GetUnitUpLevelByUTB(ZVMUnitTempletBase templet) => IsShip(templet) ? 0 : GetUnitUpLevel(templet.m_UnitID);

    /// <summary>A list that the server leaves out stays as it was.</summary>
    public static void UpdatePVPBanData(ZVMPvpBanResult? pvpBanData)
    {
        // Only null keeps the old list. An empty one replaces it and so lifts its bans, while null
        // for the whole result changes nothing.
        held.unitBanList = pvpBanData?.unitBanList ?? held.unitBanList;
        held.shipBanList = pvpBanData?.shipBanList ?? held.shipBanList;
        held.operatorBanList = pvpBanData?.operatorBanList ?? held.operatorBanList;
        held.unitUpList = pvpBanData?.unitUpList ?? held.unitUpList;
        held.unitCastingBanList = pvpBanData?.unitCastingBanList ?? held.unitCastingBanList;
        held.shipCastingBanList = pvpBanData?.shipCastingBanList ?? held.shipCastingBanList;
        held.operatorCastingBanList = pvpBanData?.operatorCastingBanList ?? held.operatorCastingBanList;
        held.unitFinalBanList = pvpBanData?.unitFinalBanList ?? held.unitFinalBanList;
        held.shipFinalBanList = pvpBanData?.shipFinalBanList ?? held.shipFinalBanList;
        held.operatorFinalBanList = pvpBanData?.operatorFinalBanList ?? held.operatorFinalBanList;
    }

    /// <summary>
    /// Unlike the ban lists, null is taken over here and clears the vote.
    /// </summary>
    public static void UpdatePVPCastingVoteData(PvpCastingVoteData? voteData) => m_CastingVoteData = voteData;

    /// <summary>
    /// One vote in any of the three lists is enough; missing data and missing lists count as no
    /// vote.
    /// </summary>
    public static bool IsCastingBanVoted() =>
        m_CastingVoteData is { unitIdList.Count: > 0 } or { shipIdList.Count: > 0 } or { operatorIdList.Count: > 0 };

    static bool IsShip(ZVMUnitTempletBase templet) => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;

    /// <summary>
    /// Anything but CASTING and ROTATION gets the final list.
    /// </summary>
    static T Pick<T>(BAN_DATA_TYPE banType, T casting, T final, T rotation) =>
        banType switch
        {
            BAN_DATA_TYPE.CASTING => casting,
            BAN_DATA_TYPE.ROTATION => rotation,
            _ => final,
        };
}
