/*
 * Decides whether a unit can take its next limit break or transcendence, and at what price.
 * GetUnitLimitbreakStatus judges level and table rows alone; CanThisUnitLimitBreakNow adds the
 * duplicates and substitute items at hand, and CanLimitBreak checks a concrete request with chosen
 * units. In both of these, items make up for missing duplicates. Nothing here changes the unit or
 * the inventory: the caller gets a status, a count, or an error code with a cost list.
 */
namespace Veltrane.Model;

public static partial class ZVMUnitLimitBreakManager
{
    /// <summary>
    /// Kept apart from 0, which means that the limit break is possible with items alone.
    /// </summary>
    const int NotPossible = -1;

    /// <summary>
    /// The checks run from final to temporary: no unit, highest level reached, no further rows, and
    /// only then the unit level. A status of level not enough thus implies that a next step exists.
    /// </summary>
    public static UnitLimitBreakStatus GetUnitLimitbreakStatus(ZVMUnitData? unitData)
    {
        if (unitData is null)
        {
            return UnitLimitBreakStatus.Invalid;
        }

        if (unitData.m_LimitBreakLevel >= ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT)
        {
            return UnitLimitBreakStatus.TranscendenceMax;
        }

        // At the last ordinary limit break the next step is already a transcendence, hence the
        // comparison with the current level and not the next.
        var transcends = unitData.m_LimitBreakLevel >= ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT;
        // Without a row for the next level, or without a substitute item row for this style and
        // grade, the unit's path ends here. Which maximum is reported depends on the current
        // level's row, or on the level number if that row is missing.
        if (GetLBInfo(unitData.m_LimitBreakLevel + 1) is not { } next || GetLBSubstituteItemInfo(unitData) is null)
        {
            return GetLBInfo(unitData)?.m_bTranscendence ?? unitData.m_LimitBreakLevel > ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT
                ? UnitLimitBreakStatus.TranscendenceMax
                : UnitLimitBreakStatus.LimitBreakMax;
        }

        if (unitData.m_UnitLevel >= next.m_iRequiredLevel)
        {
            return transcends ? UnitLimitBreakStatus.CanTranscendence : UnitLimitBreakStatus.CanLimitBreak;
        }

        return transcends ? UnitLimitBreakStatus.TranscendenceLevelNotEnough : UnitLimitBreakStatus.LimitBreakLevelNotEnough;
    }

    /// <summary>
    /// The two modes differ in kind: the transcendence maximum also takes the tables into account,
    /// while the ordinary one compares the level alone. A unit whose status is LimitBreakMax is
    /// therefore not at its maximum when asked with true.
    /// </summary>
    public static bool IsMaxLimitBreak(ZVMUnitData unitData, bool bIsMaxTrancendence) =>
        bIsMaxTrancendence
            ? GetUnitLimitbreakStatus(unitData) == UnitLimitBreakStatus.TranscendenceMax
            : unitData.m_LimitBreakLevel >= ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT;

    /// <summary>Whether level and kind allow a limit break. What it costs is not checked.</summary>
    public static bool CanThisUnitLimitBreak(ZVMUnitData? unitData) =>
        ZVMUnitManager.GetUnitTempletBase(unitData)?.IsTrophy() != true
        && GetUnitLimitbreakStatus(unitData) is UnitLimitBreakStatus.CanLimitBreak or UnitLimitBreakStatus.CanTranscendence;

    /// <summary>How many duplicates could be consumed, or -1 while they and the items don't suffice. Credits are not asked.</summary>
    /// <remarks>Duplicates are looked for in the whole army, or among the given units.</remarks>
    public static int CanThisUnitLimitBreakNow(ZVMUnitData? unitData, ZVMUserData? userData, IEnumerable<ZVMUnitData>? among = null)
    {
        if (
            unitData is null
            || userData is null
            || !CanThisUnitLimitBreak(unitData)
            || GetLBInfo(unitData.m_LimitBreakLevel + 1) is not { } next
            || GetLBSubstituteItemInfo(unitData) is not { } cost
        )
        {
            return NotPossible;
        }

        // The whole count is returned, even beyond what the step requires.
        var duplicates = (among ?? userData.m_ArmyData.m_dicMyUnit.Values).Count(unit => IsUsableDuplicate(unit, unitData, userData));
        // If the step requires 2 and 1 duplicate is usable, items must replace 1. A surplus is cut
        // to 0 so that it doesn't turn into a negative need.
        var missing = Math.Max(0, next.m_iUnitRequirement - duplicates);
        return FindLackingItem(userData, cost, missing) is null ? duplicates : NotPossible;
    }

    /// <summary>Duplicates needed up to the last limit break, or the last transcendence.</summary>
    public static int GetRequiredDuplicateCount(ZVMUnitData? unitData, bool bIncludeTranscendence)
    {
        var count = 0;
        if (ZVMUnitManager.GetUnitTempletBase(unitData) is null)
        {
            return count;
        }

        var last = bIncludeTranscendence ? ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT : ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT;
        // Starts after the level already reached and stops at the first level without a row, so a
        // gap in the table ends the sum.
        for (var level = unitData!.m_LimitBreakLevel + 1; level <= last && GetLBInfo(level) is { } row; level++)
        {
            count += row.m_iUnitRequirement;
        }

        return count;
    }

    /// <summary>The first reason against the request, or what it costs besides the units.</summary>
    public static ZVM_ERROR_CODE CanLimitBreak(
        ZVMUserData userData,
        ZVMUnitData? targetUnitData,
        IReadOnlyList<long>? lstConsumedUnitUid,
        out List<ZVMItemMiscData> lstCost
    )
    {
        // Empty for each refusal up to the credit check.
        lstCost = [];
        if (lstConsumedUnitUid is null || targetUnitData is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        // Only the transcendence maximum is caught here. A unit that ends at LimitBreakMax goes on
        // and is refused by one of the checks below.
        if (IsMaxLimitBreak(targetUnitData, bIsMaxTrancendence: true))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_ALREADY_MAX_LEVEL;
        }

        if (GetLBInfo(targetUnitData.m_LimitBreakLevel + 1) is not { } next)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GET_UNIT_LIMIT_BREAK_TEMPLET_NULL;
        }

        if (targetUnitData.m_UnitLevel < next.m_iRequiredLevel)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_LOW_LEVEL;
        }

        if (GetLBSubstituteItemInfo(targetUnitData) is not { } cost)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GET_ITEM_LIMIT_BREAK_TEMPLET_NULL;
        }

        // With a requirement of 3 and 1 chosen unit, 2 are missing and each substitute item is
        // charged twice its count. More units than required are refused.
        var missing = next.m_iUnitRequirement - lstConsumedUnitUid.Count;
        if (missing < 0)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_USING_TOO_MUCH;
        }

        if (FindLackingItem(userData, cost, missing) is not null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM;
        }

        if (userData.GetCredit() < cost.m_CreditReq)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT;
        }

        if (missing > 0)
        {
            // The cast to long comes before the multiplication, so the product cannot overflow an
            // int.
            lstCost.AddRange(cost.m_lstRequiredItem.Select(item => new ZVMItemMiscData(item.itemID, (long)missing * item.count, 0)));
        }

        // Credits are due in full whether units or items are used; they don't scale with the
        // missing count.
        lstCost.Add(new(ZVMMain.IMI_CREDIT, cost.m_CreditReq, 0));
        // The cost list is already filled at this point, so a caller has to go by the returned
        // code and not by the presence of costs.
        return CheckConsumedUnits(userData, targetUnitData, lstConsumedUnitUid);
    }

    static ZVM_ERROR_CODE CheckConsumedUnits(ZVMUserData user, ZVMUnitData target, IReadOnlyList<long> uids)
    {
        // The same unit cannot stand in for two.
        if (uids.Distinct().Count() != uids.Count)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_INVALID_UNIT_UID;
        }

        // Evaluated lazily in the order of the request: the first unit that fails decides the code
        // and later ones are not looked at. An empty list gives NEC_OK, the case in which items
        // pay for everything.
        return uids.Select(uid => CheckConsumedUnit(user, target, uid))
            .FirstOrDefault(code => code != ZVM_ERROR_CODE.NEC_OK, ZVM_ERROR_CODE.NEC_OK);
    }

    /// <summary>
    /// Existence is checked first because the later checks need the unit's record. The deletion
    /// rules come last, and their code is passed on unchanged.
    /// </summary>
    static ZVM_ERROR_CODE CheckConsumedUnit(ZVMUserData user, ZVMUnitData target, long uid)
    {
        if (user.m_ArmyData.GetUnitOrTrophyFromUID(uid) is not { } unit)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (uid == target.m_UnitUID)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_USING_SELF;
        }

        if (!target.IsSameBaseUnit(unit.m_UnitID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LIMITBREAK_DIFFRENT_UNIT;
        }

        return unit.isSeized ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED : ZVMUnitManager.GetCanDeleteUnit(unit, user);
    }

    /// <summary>
    /// Mirrors the conditions of CheckConsumedUnit. Change both together, or the count offered to
    /// the player will include units that the request then refuses.
    /// </summary>
    static bool IsUsableDuplicate(ZVMUnitData unit, ZVMUnitData target, ZVMUserData user) =>
        unit.m_UnitUID != target.m_UnitUID
        && !unit.isSeized
        && target.IsSameBaseUnit(unit.m_UnitID)
        && ZVMUnitManager.GetCanDeleteUnit(unit, user) == ZVM_ERROR_CODE.NEC_OK;

    /// <summary>The first item of which the user has too few to replace that many duplicates.</summary>
    static int? FindLackingItem(ZVMUserData user, ZVMLimitBreakItemTemplet cost, int missing)
    {
        foreach (var (itemID, count) in cost.m_lstRequiredItem)
        {
            // Each item needs its count times the missing duplicates: 2 missing at 5 apiece need
            // 10, and holding exactly 10 is enough. With none missing the need is 0.
            if (user.m_InventoryData.GetCountMiscItem(itemID) < (long)missing * count)
            {
                return itemID;
            }
        }

        return null;
    }
}
