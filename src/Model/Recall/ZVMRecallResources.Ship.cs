/*
 * Adds what a ship's upgrades and levels cost to the refund. RecallShip lets RecallUpgrades walk
 * the forms, which adds the upgrade costs on the way, and passes the resulting list to
 * RecallLevels for the level costs. Both read unitData and add through AddResource.
 * ZVCRecallManager calls RecallUpgrades too; it should run once per refund, since a second call
 * would add the upgrade costs again.
 */
namespace Veltrane.Model;

public sealed partial class ZVMRecallResources
{
    // The forms of a ship have ids that far apart.
    internal const int FormDistance = 1000;

    void RecallShip()
    {
        if (unitData.m_UnitLevel >= 2)
        {
            RecallLevels(RecallUpgrades());
        }
    }

    /// <summary>The ship's forms from the first to the present one.</summary>
    internal List<int> RecallUpgrades()
    {
        var forms = new List<int>();
        // Id 23004 leads to 22004 and then 21004, and the walk ends at the first id without a
        // build entry.
        for (var id = unitData.m_UnitID; ZVMShipManager.GetShipBuildTemplet(id) is { } build; id -= FormDistance)
        {
            foreach (var material in build.UpgradeMaterialList)
            {
                AddResource(material.m_ShipUpgradeMaterial, material.m_ShipUpgradeMaterialCount);
            }

            if (build.ShipUpgradeCredit > 0)
            {
                AddResource(ZVMMain.IMI_CREDIT, build.ShipUpgradeCredit);
            }

            // The walk goes backwards, but the level prices have to be applied from the first form
            // on, as the lowest levels were paid at its price.
            forms.Insert(0, id);
        }

        return forms;
    }

    /// <summary>Each form had its own price for the levels up to its cap.</summary>
    void RecallLevels(List<int> forms)
    {
        var paidLevel = 0;
        foreach (var id in forms)
        {
            // A form without a price leaves paidLevel as it is, so its levels fall to the next
            // form.
            if (FindLevelUp(id) is not { } price)
            {
                continue;
            }

            var reached = Math.Min(price.m_ShipMaxLevel, unitData.m_UnitLevel);
            // With 60 levels paid and a cap of 80, a ship at level 90 adds 20 levels here.
            var levels = reached - paidLevel;
            if (levels < 1)
            {
                return;
            }

            foreach (var material in price.m_LevelupMaterialList)
            {
                AddResource(material.m_LevelupMaterialItemID, levels * material.m_LevelupMaterialCount);
            }

            AddResource(ZVMMain.IMI_CREDIT, levels * price.m_Credit);
            paidLevel = reached;
        }
    }

    ZVMShipLevelUpTemplet? FindLevelUp(int shipId)
    {
        if (ZVMUnitTempletBase.Find(shipId) is not { } ship)
        {
            Log.Error($"Can not found UnitTempletBase. ShipId:{shipId}");
            return null;
        }

        var price = ZVMShipLevelUpTemplet.Find(ship.m_StarGradeMax, ship.m_ZVM_UNIT_GRADE, unitData.m_LimitBreakLevel);
        if (price is null)
        {
            Log.Error($"Can not found ShipLevelIpTemplet. GradeMax:{ship.m_StarGradeMax} Grade:{ship.m_ZVM_UNIT_GRADE}");
        }

        return price;
    }
}
