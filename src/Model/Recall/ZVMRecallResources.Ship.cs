namespace Veltrane.Model;

public sealed partial class ZVMRecallResources
{
    // The forms of a ship have ids that far apart.
    internal const int FormDistance = 1000;

    /// <summary>The ship's forms from the first to the present one.</summary>
    internal List<int> RecallUpgrades()
    {
        var forms = new List<int>();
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

            forms.Insert(0, id);
        }

        return forms;
    }
}
