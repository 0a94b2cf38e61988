/*
 * Models level-up, upgrade and limit break as records that share one course: Price lists the cost,
 * Check decides, and ApplyTo changes the ship it is given. Check runs the test common to all steps
 * first, then the step's own CheckOwn. ApplyTo tests nothing and takes no payment, so Check has to
 * come before it. Prices are worked out from Ship on each read, so read them before applying a
 * step to Ship itself.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>
/// A step in a ship's growth: what it costs, whether it may be taken, and what it makes of the ship. The shipyard previews with it and the
/// server applies it.
/// </summary>
public abstract record ShipStep(ZVMUnitData Ship)
{
    /// <summary>Credits included.</summary>
    public abstract List<(int ItemID, int Count)> Price { get; }

    /// <summary>A copy; the ship itself stays as it is.</summary>
    public ZVMUnitData Preview()
    {
        var copy = Ship.DeepCopy();
        ApplyTo(copy);
        return copy;
    }

    /// <summary>
    /// An error from the common test is returned as it is, and CheckOwn is then not run.
    /// </summary>
    public ZVM_ERROR_CODE Check(ZVMUserData user) =>
        ZVMShipManager.CanModuleOptionChange(Ship, user.m_ArmyData) is not NEC_OK and var away ? away : CheckOwn(user);

    public abstract void ApplyTo(ZVMUnitData ship);

    protected abstract ZVM_ERROR_CODE CheckOwn(ZVMUserData user);

    public sealed record LevelUp(ZVMUnitData Ship, int Level) : ShipStep(Ship)
    {
        public override List<(int ItemID, int Count)> Price =>
            [
                .. ZVMShipManager
                    .GetMaterialListInLevelup(Ship.m_UnitID, Ship.m_UnitLevel, Level, Ship.m_LimitBreakLevel)
                    .Select(static item => (item.Key, item.Value)),
            ];

        public override void ApplyTo(ZVMUnitData ship) => ship.m_UnitLevel = Level;

        /// <summary>
        /// The order decides the error: a ship at its highest level reports that, even when the
        /// level asked for is too low as well.
        /// </summary>
        protected override ZVM_ERROR_CODE CheckOwn(ZVMUserData user) =>
            Ship.m_UnitLevel >= ZVMShipManager.GetShipMaxLevel(Ship) ? NEC_FAIL_SHIP_MAX_LEVEL
            : Level <= Ship.m_UnitLevel ? NEC_FAIL_INVALID_REQUEST
            : ZVMShipManager.CanShipLevelup(user, Ship, Level);
    }

    /// <summary>The ship becomes its next form, and keeps its level.</summary>
    public sealed record Upgrade(ZVMUnitData Ship, int NextShipID) : ShipStep(Ship)
    {
        /// <summary>
        /// A known next form has at least the credit entry, so an empty list means there is no
        /// build row, not that the upgrade is free.
        /// </summary>
        public override List<(int ItemID, int Count)> Price =>
            ZVMShipManager.GetShipBuildTemplet(NextShipID) is { } next
                ?
                [
                    .. next.UpgradeMaterialList.Select(static item => (item.m_ShipUpgradeMaterial, item.m_ShipUpgradeMaterialCount)),
                    (ZVMMain.IMI_CREDIT, next.ShipUpgradeCredit),
                ]
                : [];

        public override void ApplyTo(ZVMUnitData ship)
        {
            ship.m_UnitID = NextShipID;
            ship.FillSkillLevelByUnitID(NextShipID);
        }

        protected override ZVM_ERROR_CODE CheckOwn(ZVMUserData user) => ZVMShipManager.CanShipUpgrade(user, Ship, NextShipID);
    }

    /// <summary>Uses up another ship, and brings a command module with empty sockets.</summary>
    public sealed record LimitBreak(ZVMUnitData Ship, long MaterialUID) : ShipStep(Ship)
    {
        /// <summary>
        /// The row of the level to be reached: a ship at limit break 1 reads row 2. Null when there
        /// is none, and Price is then empty.
        /// </summary>
        public ZVMShipLimitBreakTemplet? Row => ZVMShipManager.GetShipLimitBreakTemplet(Ship.m_UnitID, Ship.m_LimitBreakLevel + 1);

        public override List<(int ItemID, int Count)> Price =>
            [.. Row?.ShipLimitBreakItems.Select(static item => (item.ItemId, (int)item.Count)) ?? []];

        /// <summary>
        /// Level and module are added together, so that the module at index 0 matches row 1 in
        /// GetModuleTemplet. The ship used up is not touched here.
        /// </summary>
        public override void ApplyTo(ZVMUnitData ship)
        {
            ship.m_LimitBreakLevel++;
            ship.ShipCommandModule.Add(new());
        }

        /// <summary>
        /// A ship cannot be its own material. The deck and lobby tests apply only to a ship the
        /// user has; any other UID goes on to CanShipLimitBreak.
        /// </summary>
        protected override ZVM_ERROR_CODE CheckOwn(ZVMUserData user) =>
            MaterialUID == Ship.m_UnitUID ? NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID
            : user.m_ArmyData.IsHaveShipFromUID(MaterialUID) && user.m_ArmyData.IsShipInAnyDeck(MaterialUID) ? NEC_FAIL_UNIT_IN_DECK
            : user.m_ArmyData.IsHaveShipFromUID(MaterialUID) && user.GetBackgroundUnitIndex(MaterialUID) >= 0 ? NEC_FAIL_UNIT_IS_LOBBYUNIT
            : ZVMShipManager.CanShipLimitBreak(user, Ship, MaterialUID);
    }
}
