namespace Veltrane.Model;

/// <summary>What building a ship takes, or upgrading another into it.</summary>
public sealed partial class ZVMShipBuildTemplet : IZVMTemplet
{
    public int m_ShipID;
    public string m_ShipName = "";
    public ShipUITabType m_ShipType;

    /// <summary>What the ship itself can become; 0 for none.</summary>
    public int m_ShipUpgradeTarget1;
    public int m_ShipUpgradeTarget2;

    /// <summary>Price of upgrading another ship into this one.</summary>
    public int m_ShipUpgradeCredit;
    public List<UpgradeMaterial> m_UpgradeMaterialList = [];

    public BuildUnlockType m_BuildUnlockType;

    /// <summary>Its meaning depends on the type: a level, or what has to be cleared or owned.</summary>
    public int m_UnlockValue;

    public List<BuildMaterial> m_BuildMaterialList = [];

    public enum ShipUITabType
    {
        SHIP_NORMAL,
        SHIP_EVENT,
    }

    public enum BuildUnlockType
    {
        BUT_UNABLE,
        BUT_ALWAYS,
        BUT_PLAYER_LEVEL,
        BUT_DUNGEON_CLEAR,
        BUT_WARFARE_CLEAR,
        BUT_SHIP_GET,
        BUT_SHIP_LV100,
        BUT_WORLDMAP_CITY_COUNT,
        BUT_SHADOW_CLEAR,
    }

    public int Key => m_ShipID;

    public int ShipID => m_ShipID;

    public string ShipName => m_ShipName;

    public ShipUITabType ShipType => m_ShipType;

    public int ShipUpgradeTarget1 => m_ShipUpgradeTarget1;

    public int ShipUpgradeTarget2 => m_ShipUpgradeTarget2;

    public int ShipUpgradeCredit => m_ShipUpgradeCredit;

    public IReadOnlyList<UpgradeMaterial> UpgradeMaterialList => m_UpgradeMaterialList;

    public BuildUnlockType ShipBuildUnlockType => m_BuildUnlockType;

    public int UnlockValue => m_UnlockValue;

    public IReadOnlyList<BuildMaterial> BuildMaterialList => m_BuildMaterialList;

    public static ZVMShipBuildTemplet? Find(int key) => ZVMTempletContainer<ZVMShipBuildTemplet>.Find(key);

    public readonly record struct UpgradeMaterial(int m_ShipUpgradeMaterial, int m_ShipUpgradeMaterialCount);

    public readonly record struct BuildMaterial(int m_ShipBuildMaterialID, int m_ShipBuildMaterialCount);
}
