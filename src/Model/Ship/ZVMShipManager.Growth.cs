/*
 * Checks whether a ship may gain levels, be upgraded into another or break its limit, and works
 * out what levels cost. Each check returns the code of the first condition that fails, so the
 * order of the tests decides what the player is told. Prices come from the templets and are
 * compared with the inventory through Lacks; nothing is spent or changed here. Level-up and
 * upgrade also ask IsShipBusy, which CanShipLimitBreak does not.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

public static partial class ZVMShipManager
{
    public static ZVM_ERROR_CODE CanShipLevelup(ZVMUserData? user, ZVMUnitData? ship, int nextLevel)
    {
        if (user is null || ship is null)
        {
            return NEC_FAIL_UNIT_NOT_EXIST;
        }

        // The pattern tests the code and keeps it, so the deck's own reason reaches the caller. A
        // ship in no deck counts as free.
        if (IsShipBusy(user, ship) is not NEC_OK and var busy)
        {
            return busy;
        }

        if (nextLevel > GetShipMaxLevel(ship))
        {
            return NEC_FAIL_SHIP_MAX_LEVEL;
        }

        // nextLevel may lie several levels up, so the price is the sum of all steps and the player
        // must afford them together.
        var price = GetMaterialListInLevelup(ship.m_UnitID, ship.m_UnitLevel, nextLevel, ship.m_LimitBreakLevel);
        return price.Any(item => Lacks(user, item.Key, item.Value)) ? NEC_FAIL_INVALID_ITEM_ID : NEC_OK;
    }

    /// <summary>By item, credit included.</summary>
    public static Dictionary<int, int> GetMaterialListInLevelup(int shipID, int startLevel, int endLevel, int limitBreakLevel)
    {
        var price = new Dictionary<int, int>();
        if (ZVMUnitManager.GetUnitTempletBase(shipID) is not { } ship)
        {
            // An unknown ship gives an empty price, the same as no steps at all.
            return price;
        }

        // Each level pays for the step that leaves it, so endLevel itself is not charged: from 3
        // to 5 the steps of levels 3 and 4 are paid.
        for (var level = startLevel; level < endLevel; level++)
        {
            // The row is chosen anew for each level, as the price can change when a row's maximum
            // is reached on the way.
            var step = GetShipLevelupTempletByLevel(level, ship.m_ZVM_UNIT_GRADE, limitBreakLevel);
            foreach (var material in step.m_LevelupMaterialList)
            {
                Add(material.m_LevelupMaterialItemID, material.m_LevelupMaterialCount);
            }

            // Credit is kept as an item like the others, which lets callers check the whole price
            // in one pass.
            Add(ZVMMain.IMI_CREDIT, step.ShipUpgradeCredit);
        }

        return price;

        // Amounts of the same item add up over rows and levels: two steps of 10 become one entry
        // of 20.
        void Add(int item, int count) => price[item] = price.GetValueOrDefault(item) + count;
    }

    /// <summary>A ship has to be at its last level to become another.</summary>
    public static ZVM_ERROR_CODE CanShipUpgrade(ZVMUserData user, ZVMUnitData? ship, int nextShipID)
    {
        if (ZVMUnitManager.GetUnitTempletBase(nextShipID) is null)
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_ID;
        }

        if (ship is null)
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_UID;
        }

        // A ship that is away is refused before its level is looked at.
        if (IsShipBusy(user, ship) is not NEC_OK and var busy)
        {
            return busy;
        }

        if (ZVMUnitManager.GetUnitTempletBase(ship) is null)
        {
            return NEC_FAIL_GET_UNIT_BASE_TEMPLET_NULL;
        }

        if (ship.m_UnitLevel < GetShipMaxLevel(ship))
        {
            return NEC_FAIL_SHIP_REMODEL_NOT_ENOUGH_LEVEL;
        }

        // Two build rows are involved: that of the current ship names the allowed targets, and
        // that of the target holds the price. Both must exist.
        if (
            GetShipBuildTemplet(ship.m_UnitID) is not { } build
            || (nextShipID != build.ShipUpgradeTarget1 && nextShipID != build.ShipUpgradeTarget2)
            || GetShipBuildTemplet(nextShipID) is not { } next
        )
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_ID;
        }

        // Upgrading A into B costs what B's row says; the upgrade price in A's own row is for
        // becoming A.
        return
            Lacks(user, ZVMMain.IMI_CREDIT, next.ShipUpgradeCredit)
            || next.UpgradeMaterialList.Any(material => Lacks(user, material.m_ShipUpgradeMaterial, material.m_ShipUpgradeMaterialCount))
            ? NEC_FAIL_INSUFFICIENT_ITEM
            : NEC_OK;
    }

    /// <summary>Null also while ships have no limit breaks.</summary>
    public static ZVMShipLimitBreakTemplet? GetShipLimitBreakTemplet(int shipID, int nextLimitBreakLevel) =>
        ZVMOpenTagManager.IsOpened(SHIP_LIMITBREAK_TAG)
            ? ZVMTempletContainer<ZVMShipLimitBreakTemplet>.Find(row =>
                row.ShipId == shipID && row.ShipLimitBreakGrade == nextLimitBreakLevel
            )
            : null;

    /// <summary>Does not ask whether the consumed ship is another one, or in a deck.</summary>
    public static ZVM_ERROR_CODE CanShipLimitBreak(ZVMUserData user, ZVMUnitData? ship, long consumeShipUid)
    {
        if (ship is null)
        {
            return NEC_FAIL_SHIP_NOT_EXISTS;
        }

        // Only negative IDs are refused here; 0 goes on to the lookup below and fails there if the
        // player has no such ship.
        if (consumeShipUid < 0)
        {
            return NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID;
        }

        if (ZVMUnitManager.GetUnitTempletBase(ship) is null)
        {
            return NEC_FAIL_GET_UNIT_BASE_TEMPLET_NULL;
        }

        // As with an upgrade, the ship must have reached the maximum of its current limit break
        // first.
        if (ship.m_UnitLevel < GetShipMaxLevel(ship))
        {
            return NEC_FAIL_SHIP_REMODEL_NOT_ENOUGH_LEVEL;
        }

        if (user.m_ArmyData.GetShipFromUID(consumeShipUid) is not { } consumed)
        {
            return NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID;
        }

        // Only the consumed ship's lock matters; a locked ship can still have its own limit
        // broken.
        if (consumed.m_bLock)
        {
            return NEC_FAIL_SHIP_LIMITBREAK_LOCKED_CONSUMED_SHIP;
        }

        // Rows are stored under the level they lead to, so a ship at 0 looks for 1. No row is
        // found after the last step or while the tag is closed.
        if (GetShipLimitBreakTemplet(ship.m_UnitID, ship.m_LimitBreakLevel + 1) is not { } step)
        {
            return NEC_FAIL_SHIP_LIMITBREAK_TEMPLET;
        }

        // The list holds kinds of ships, so the consumed ship's unit ID is compared, not the
        // unique ID passed in.
        if (!step.ValidateConsumeShipId(consumed.m_UnitID))
        {
            return NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID;
        }

        return step.ShipLimitBreakItems.Any(item => Lacks(user, item.ItemId, item.Count)) ? NEC_FAIL_INSUFFICIENT_ITEM : NEC_OK;
    }

    /// <summary>
    /// The last step is found by counting the ship's rows: with three of them, level 3 is the
    /// maximum. This relies on steps numbered from 1 without gaps, and the tag is not asked.
    /// </summary>
    public static bool IsMaxLimitBreak(ZVMUnitData ship) => IsMaxLimitBreak(ship.m_UnitID, ship.m_LimitBreakLevel);

    /// <summary>False for a ship without limit breaks.</summary>
    public static bool IsMaxLimitBreak(int shipID, int limitBreakCount) =>
        ZVMTempletContainer<ZVMShipLimitBreakTemplet>.Values.Count(row => row.ShipId == shipID) is > 0 and var steps
        && limitBreakCount >= steps;

    /// <summary>
    /// Tells only whether the kind of ship fits the next step. Level, lock and items are left to
    /// CanShipLimitBreak, and without a next step the answer is false.
    /// </summary>
    public static bool CanUseForShipLimitBreakMaterial(ZVMUnitData ship, int consumeShipID) =>
        GetShipLimitBreakTemplet(ship.m_UnitID, ship.m_LimitBreakLevel + 1)?.ValidateConsumeShipId(consumeShipID) ?? false;

    /// <summary>What the ship's deck is away for, if anything.</summary>
    static ZVM_ERROR_CODE IsShipBusy(ZVMUserData user, ZVMUnitData ship) =>
        user.m_ArmyData.GetDeckDataByShipUID(ship.m_UnitUID)?.IsValidState() ?? NEC_OK;
}
