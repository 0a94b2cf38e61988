/*
 * Sorts the dives for the screens and answers questions about them. Initialize must run before the
 * order, BeginIndex, EndIndex or GetCurrNormalDiveTemplet are used, and Drop empties the order
 * again. The start check, cost and discount are handed on to ZVMDiveGameManager, the latter two
 * with the city looked up here. The sector and event tests are plain comparisons that need no
 * state.
 */
using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;
using static Veltrane.Model.ZVM_DIVE_SECTOR_TYPE;

namespace Veltrane.Client;

/// <summary>The dives in their order, the one that the player is at, and the kinds of sector as the screens group them.</summary>
public static class ZVCDiveManager
{
    public const int MAX_SQUAD_COUNT = 5;
    public const int NO_SUPPLY_DISADVANTAGE_RATE = 100;
    public const int MAX_RESERVED_ARTIFACT_COUNT = 3;

    /// <summary>The least and the greatest depth of the dives that are no events.</summary>
    public static int BeginIndex { get; set; }
    public static int EndIndex { get; set; }
    public static IReadOnlyList<ZVMDiveTemplet> SortedTemplates { get; set; } = [];

    /// <summary>
    /// Filtered anew from SortedTemplates at each use, so it follows Initialize and Drop without a
    /// copy of its own.
    /// </summary>
    static IEnumerable<ZVMDiveTemplet> NormalDives => SortedTemplates.Where(static dive => !dive.IsEventDive);

    public static void Initialize()
    {
        SortedTemplates = [.. ZVMDiveTemplet.Values.OrderBy(static dive => dive.IndexID)];
        // NormalDives reads SortedTemplates, so the sorting comes first. With no normal dives the
        // bounds are crossed: BeginIndex is int.MaxValue and EndIndex int.MinValue.
        BeginIndex = NormalDives.FirstOrDefault()?.IndexID ?? int.MaxValue;
        EndIndex = NormalDives.LastOrDefault()?.IndexID ?? int.MinValue;
    }

    /// <summary>The first that is open and not cleared, else the last.</summary>
    public static ZVMDiveTemplet? GetCurrNormalDiveTemplet(out int selectedIndex)
    {
        // The index counts normal dives, also those whose tag is off, and is -1 when there is no
        // user.
        selectedIndex = -1;
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return null;
        }

        var dives = NormalDives.ToList();
        var next = dives.FindIndex(dive =>
            ZVMContentUnlockManager.IsContentUnlocked(user, dive.Unlock) && !user.CheckDiveClear(dive.StageID)
        );
        // With 4 dives and none both open and uncleared, this gives 3. With no dives it gives -1,
        // for which ElementAtOrDefault returns null.
        selectedIndex = next >= 0 ? next : dives.Count - 1;
        return dives.ElementAtOrDefault(selectedIndex);
    }

    /// <summary>
    /// Searches by condition, not by dive: given the clearing of stage 7, it finds the dive which
    /// that opens. The first match wins, and null means that no dive has this condition.
    /// </summary>
    public static ZVMDiveTemplet? GetTempletByUnlockData(STAGE_UNLOCK_REQ_TYPE reqType, int reqValue) =>
        ZVMDiveTemplet.Values.FirstOrDefault(dive => dive.StageUnlockReqType == reqType && dive.StageUnlockReqValue == reqValue);

    public static ZVM_ERROR_CODE CanStart(int cityID, int stageID, List<int> deckIndexes, ZVMUserData? user, DateTime utcNow, bool bJump) =>
        user is null
            ? ZVM_ERROR_CODE.NEC_FAIL_USER_DATA_NULL
            : ZVMDiveGameManager.CanStart(cityID, stageID, deckIndexes, user, utcNow, bJump);

    public static int GetDiveCost(ZVMDiveTemplet? templet, int cityID, bool bJump) =>
        templet is null ? 0 : ZVMDiveGameManager.GetCost(templet, CityOf(cityID), bJump);

    public static int GetDiveDiscountCost(int cityID, int cost) => ZVMDiveGameManager.GetDiscount(CityOf(cityID), cost);

    /// <summary>A jump goes straight to the boss's column.</summary>
    public static bool IsDiveJump() => ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Floor?.SlotSets.Count == 1;

    /// <summary>
    /// This group and the four after it take in the normal and the hard kind. IsSectorHardType cuts
    /// across them, so a hard boss answers true to both.
    /// </summary>
    public static bool IsBossSectorType(ZVM_DIVE_SECTOR_TYPE type) => type is NDST_SECTOR_BOSS or NDST_SECTOR_BOSS_HARD;

    public static bool IsPoincareSectorType(ZVM_DIVE_SECTOR_TYPE type) => type is NDST_SECTOR_POINCARE or NDST_SECTOR_POINCARE_HARD;

    public static bool IsReimannSectorType(ZVM_DIVE_SECTOR_TYPE type) => type is NDST_SECTOR_REIMANN or NDST_SECTOR_REIMANN_HARD;

    public static bool IsGauntletSectorType(ZVM_DIVE_SECTOR_TYPE type) => type is NDST_SECTOR_GAUNTLET or NDST_SECTOR_GAUNTLET_HARD;

    public static bool IsEuclidSectorType(ZVM_DIVE_SECTOR_TYPE type) => type is NDST_SECTOR_EUCLID or NDST_SECTOR_EUCLID_HARD;

    public static bool IsSectorHardType(ZVM_DIVE_SECTOR_TYPE type) =>
        type
            is NDST_SECTOR_BOSS_HARD
                or NDST_SECTOR_POINCARE_HARD
                or NDST_SECTOR_REIMANN_HARD
                or NDST_SECTOR_GAUNTLET_HARD
                or NDST_SECTOR_EUCLID_HARD;

    public static bool IsItemEventType(ZVM_DIVE_EVENT_TYPE type) => type == NDET_ITEM;

    public static bool IsRescueSignalEventType(ZVM_DIVE_EVENT_TYPE type) => type == NDET_UNIT;

    public static bool IsSafetyEventType(ZVM_DIVE_EVENT_TYPE type) => type == NDET_BLANK;

    public static bool IsRepairKitEventType(ZVM_DIVE_EVENT_TYPE type) => type == NDET_REPAIR;

    public static bool IsLostContainerEventType(ZVM_DIVE_EVENT_TYPE type) => type == NDET_SUPPLY;

    /// <summary>
    /// A range test relies on the order of the enum: a value added between the two ends would count
    /// as a lost ship too.
    /// </summary>
    public static bool IsLostShipEventType(ZVM_DIVE_EVENT_TYPE type) => type is >= NDET_LOSTSHIP_RANDOM and <= NDET_LOSTSHIP_SUPPLY;

    public static bool IsRandomEventType(ZVM_DIVE_EVENT_TYPE type) => type is >= NDET_BEACON_RANDOM and <= NDET_BEACON_STORM;

    /// <summary>
    /// Null without user data; the cost and the discount are then asked for without a city.
    /// </summary>
    static ZVMWorldMapCityData? CityOf(int cityID) => ZVCScenManager.CurrentUserData()?.m_WorldmapData.GetCityData(cityID);

    [DropsTables]
    static void Drop() => SortedTemplates = [];
}
