namespace Veltrane.Model;

/// <summary>What building a ship takes, or upgrading another into it.</summary>
public sealed partial class ZVMShipBuildTemplet : IZVMTemplet
{
    public int m_ShipID;
    public int m_ShipUpgradeCredit;
    public List<UpgradeMaterial> m_UpgradeMaterialList = [];

    public int Key => m_ShipID;

    public int ShipUpgradeCredit => m_ShipUpgradeCredit;

    public IReadOnlyList<UpgradeMaterial> UpgradeMaterialList => m_UpgradeMaterialList;

    public static ZVMShipBuildTemplet? Find(int key) => ZVMTempletContainer<ZVMShipBuildTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }

    public readonly record struct UpgradeMaterial(int m_ShipUpgradeMaterial, int m_ShipUpgradeMaterialCount);
}
