namespace Veltrane.Client;

public sealed partial class ZVCUIShipInfoRepair
{
    public enum RepairState
    {
        None,
        LevelUp,
        Upgrade,
        LimitBreak,
    }

    /// <summary>Which step is next for a ship, and what the player has chosen for it.</summary>
    public sealed class ShipRepairInfo
    {
        /// <summary>Forms whose levels end below this have a next one.</summary>
        const int LastFormLevel = 100;

        public ShipRepairInfo(ZVMUnitData ship)
        {
            ShipData = ship.DeepCopy();
            iMaximumLevel = ZVCExpManager.GetUnitMaxLevel(ship);
            iTargetLevel = iMinimumLevel = Math.Min(ship.m_UnitLevel + 1, iMaximumLevel);
            iNextShipID = ZVMShipManager.GetShipBuildTemplet(ship.m_UnitID)?.ShipUpgradeTarget1 ?? 0;
            eRepairState =
                ship.m_UnitLevel < iMaximumLevel ? RepairState.LevelUp
                : ship.m_UnitLevel < LastFormLevel && iNextShipID != 0 ? RepairState.Upgrade
                : new ShipStep.LimitBreak(ship, 0).Row is not null ? RepairState.LimitBreak
                : RepairState.LevelUp;
        }

        /// <summary>A copy, so that the record still tells how things stood once the step has been taken.</summary>
        public ZVMUnitData ShipData { get; }

        /// <summary>LevelUp also for a ship that has nothing left to do.</summary>
        public RepairState eRepairState { get; }

        public int iMinimumLevel { get; }

        public int iMaximumLevel { get; }

        public int iNextShipID { get; }

        public int iCurShipLevel => ShipData.m_UnitLevel;

        public int iCurShipMaxLevel => ZVMShipManager.GetShipMaxLevel(ShipData);

        public int iNextShipMaxLevel => ZVMShipManager.GetShipMaxLevel(Step.Preview());

        public int iNextStar => Step.Preview().GetStarGrade();

        public int iCurSkillCnt => ZVMUnitTempletBase.Find(ShipData.m_UnitID)?.GetSkillCount() ?? 0;

        public int iNeedCredit => Step.Price.Find(static item => item.ItemID == ZVMMain.IMI_CREDIT).Count;

        /// <summary>The price without its credits.</summary>
        public List<(int ItemID, int Count)> dicMaterialList => Step.Price.FindAll(static item => item.ItemID != ZVMMain.IMI_CREDIT);

        public int iTargetLevel
        {
            get;
            set => field = Math.Clamp(value, iMinimumLevel, iMaximumLevel);
        }

        /// <summary>The ship that a limit break uses up; 0 for none yet.</summary>
        public long m_SelectedCostShipUID { get; set; }

        public bool IsFinished => eRepairState == RepairState.LevelUp && iCurShipLevel >= iMaximumLevel;

        /// <summary>A target beyond what the player can pay shows what is missing, and goes no higher.</summary>
        public bool CanAimHigher => iTargetLevel < iMaximumLevel && iTargetLevel <= GetMaximumLevel();

        public ShipStep Step =>
            eRepairState switch
            {
                RepairState.Upgrade => new ShipStep.Upgrade(ShipData, iNextShipID),
                RepairState.LimitBreak => new ShipStep.LimitBreak(ShipData, m_SelectedCostShipUID),
                _ => new ShipStep.LevelUp(ShipData, iTargetLevel),
            };

        /// <summary>The highest level that the player can pay for; the ship's own where there is none.</summary>
        public int GetMaximumLevel() =>
            Enumerable
                .Range(iMinimumLevel, iMaximumLevel - iMinimumLevel + 1)
                .LastOrDefault(level => Bill.CanPay(new ShipStep.LevelUp(ShipData, level).Price), iCurShipLevel);
    }
}
