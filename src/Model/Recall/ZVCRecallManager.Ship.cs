/*
 * Works out what a ship's building, upgrades, levels and limit breaks give back. The public
 * methods pass Collect a step that adds to a fresh ZVMRecallResources. For levels, RecallUpgrades
 * first adds the upgrade costs and returns the ship's forms, which AddLevels then prices one after
 * another. A missing level price is logged and passed over, so the other stages still count.
 */
namespace Veltrane.Model;

public static partial class ZVCRecallManager
{
    public static List<ZVMItemMiscData> ConvertShipBuildToResource(ZVMUnitData ship) =>
        ship.m_UnitLevel <= 0 ? [] : Collect(ship, (refund, _) => AddBuild(refund, GetFirstLevelShipID(ship.m_UnitID)));

    /// <summary>Upgrades and levels.</summary>
    public static List<ZVMItemMiscData> ConvertShipToResources(ZVMUnitData ship) =>
        ship.m_UnitLevel < 2 ? [] : Collect(ship, (refund, _) => AddLevels(refund, ship, refund.RecallUpgrades()));

    /// <summary>Each form, and then each limit break, had its own price for the levels up to its cap.</summary>
    static void AddLevels(ZVMRecallResources refund, ZVMUnitData ship, List<int> forms)
    {
        // Order matters, since each stage pays only for levels above the last cap. At level 90
        // with caps of 60, 80 and 100, the stages pay for 59, 20 and 10 levels, together 89, as
        // level 1 is free.
        var stages = forms
            .Select(static id => FindLevelPrice(id, 0))
            .Concat(Enumerable.Range(1, ship.m_LimitBreakLevel).Select(level => FindLevelPrice(ship.m_UnitID, level)));
        var paidLevel = 1;
        foreach (var price in stages.OfType<ZVMShipLevelUpTemplet>())
        {
            // The Max keeps a cap below the paid level from giving a negative count, which would
            // lower the refund.
            var levels = Math.Max(0, Math.Min(price.m_ShipMaxLevel, ship.m_UnitLevel) - paidLevel);
            price.m_LevelupMaterialList.ForEach(item =>
                refund.AddResource(item.m_LevelupMaterialItemID, item.m_LevelupMaterialCount * levels)
            );
            refund.AddResource(ZVMMain.IMI_CREDIT, price.m_Credit * levels);
            paidLevel += levels;
        }
    }

    static ZVMShipLevelUpTemplet? FindLevelPrice(int shipID, int limitBreakLevel)
    {
        if (ZVMUnitTempletBase.Find(shipID) is not { } ship)
        {
            Log.Error($"Can not found UnitTempletBase. ShipId:{shipID}");
            return null;
        }

        var (stars, grade) = (ship.m_StarGradeMax, ship.m_ZVM_UNIT_GRADE);
        var price = ZVMShipLevelUpTemplet.Find(stars, grade, limitBreakLevel);
        if (price is null)
        {
            Log.Error($"Can not found ShipLevelIpTemplet. GradeMax:{stars} Grade:{grade} LimitBreakLevel:{limitBreakLevel}");
        }

        return price;
    }

    /// <summary>The ship that was used up comes back as what it took to build.</summary>
    static void AddShipLimitBreak(ZVMRecallResources refund, int shipID, int level)
    {
        // Handles a single step; ConvertLimitBreakToResources calls it for each level the ship has
        // reached.
        if (ZVMShipManager.GetShipLimitBreakTemplet(shipID, level) is not { } step)
        {
            Log.Error($"Can not found ZVMShipLimitBreakTemplet {shipID}, {level}");
        }
        else if (step.ListMaterialShipId.Count == 0 || AddBuild(refund, ZVMShipManager.GetMinLevelShipID(step.ListMaterialShipId.Min())))
        {
            foreach (var item in step.ShipLimitBreakItems)
            {
                refund.AddResource(item.ItemId, item.Count32);
            }
        }
    }

    /// <summary>
    /// Tells whether a build entry exists. Where a ship was used up, AddShipLimitBreak adds the
    /// step's own items only on true.
    /// </summary>
    static bool AddBuild(ZVMRecallResources refund, int shipID)
    {
        var build = ZVMShipBuildTemplet.Find(shipID);
        build?.m_BuildMaterialList.ForEach(item => refund.AddResource(item.m_ShipBuildMaterialID, item.m_ShipBuildMaterialCount));
        return build is not null;
    }
}
