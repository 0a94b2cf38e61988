/*
 * Reduces units, operators and skins to one immutable record, so that the screen can queue and
 * draw them alike. Each constructor settles the star counts for its kind, and the ConvertList
 * overloads turn rewards into lists of records. The templet is not stored but looked up from
 * m_UnitID on each read, and may be null for an unknown id; MakeQueue drops such records before
 * they reach the screen.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIGameResultGetUnit
{
    /// <summary>One unit, ship, operator or skin to present.</summary>
    public readonly record struct GetUnitResultData
    {
        const int ShipStars = 6;
        const int LastLimitBreak = 3;

        public GetUnitResultData(ZVMUnitData unitData)
        {
            (m_UnitID, m_SkinID, m_UnitUID, m_LimitBreakLevel) = (
                unitData.m_UnitID,
                unitData.m_SkinID,
                unitData.m_UnitUID,
                unitData.m_LimitBreakLevel
            );
            // Templet looks up m_UnitID, so the assignment above has to come first.
            var isShip = Templet?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;
            limitBreakStarCount = unitData.GetStarGrade();
            // Ships have a fixed maximum, others that of their templet. A unit of star grade 4
            // with a maximum of 6 gives 4 of 6; without a templet the maximum is 0.
            StarMaxCount = isShip ? ShipStars : Templet?.m_StarGradeMax ?? 0;
            bFullTranscendence = isShip
                ? ZVMShipManager.IsMaxLimitBreak(unitData)
                : ZVMUnitLimitBreakManager.IsMaxLimitBreak(unitData, true);
        }

        /// <summary>
        /// The skin stays 0 and full transcendence false, as neither is assigned.
        /// </summary>
        public GetUnitResultData(ZVMOperator operatorData) =>
            (m_UnitID, m_UnitUID, m_LimitBreakLevel, limitBreakStarCount, StarMaxCount) = (
                operatorData.id,
                operatorData.uid,
                LastLimitBreak,
                -1,
                -1
            );

        public GetUnitResultData(ZVMSkinTemplet skinTemplet)
        {
            (m_UnitID, m_SkinID, m_LimitBreakLevel, m_bSkin) = (skinTemplet.m_SkinEquipUnitID, skinTemplet.m_SkinID, LastLimitBreak, true);
            // A skin says nothing of the wearer's progress, so the count equals the maximum and
            // the row is full. The UID stays 0, as no particular unit is meant.
            limitBreakStarCount = StarMaxCount = Templet?.m_StarGradeMax ?? 0;
        }

        /// <summary>For a skin, who wears it.</summary>
        public int m_UnitID { get; }
        public int m_SkinID { get; }
        public long m_UnitUID { get; }
        public int m_LimitBreakLevel { get; }

        /// <summary>-1 for operators, who have no stars.</summary>
        public int limitBreakStarCount { get; }
        public int StarMaxCount { get; }
        public bool bFullTranscendence { get; }
        public bool m_bSkin { get; }
        public ZVMUnitTempletBase? Templet => ZVMUnitManager.GetUnitTempletBase(m_UnitID);

        /// <summary>
        /// Keeps the order units, operators, skins, which is what the player sees if the queue is
        /// not sorted. A null list counts as empty, and skin ids without a templet drop out.
        /// </summary>
        public static List<GetUnitResultData> ConvertList(
            IEnumerable<ZVMUnitData>? lstUnitData,
            IEnumerable<ZVMOperator>? lstOperator,
            IEnumerable<int>? lstSkinID
        ) =>
            [
                .. (lstUnitData ?? []).Select(static unit => new GetUnitResultData(unit)),
                .. (lstOperator ?? []).Select(static one => new GetUnitResultData(one)),
                .. (lstSkinID ?? [])
                    .Select(static id => ZVMSkinManager.GetSkinTemplet(id))
                    .OfType<ZVMSkinTemplet>()
                    .Select(static skin => new GetUnitResultData(skin)),
            ];

        public static List<GetUnitResultData> ConvertList(ZVMRewardData? rewardData) =>
            ConvertList(rewardData?.unitDataList, rewardData?.operatorList, rewardData?.skinIdList);

        /// <summary>
        /// Runs reward by reward, so unsorted records stay grouped by reward; a null reward adds
        /// nothing.
        /// </summary>
        public static List<GetUnitResultData> ConvertList(IEnumerable<ZVMRewardData?>? lstRewardData) =>
            [.. (lstRewardData ?? []).SelectMany(static reward => ConvertList(reward))];
    }
}
