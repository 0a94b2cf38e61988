/*
 * Reads a ship's build row and checks it in two separate passes. LoadFromLUA turns one row into a
 * templet, or null when the row belongs to another contents version or lacks a required column,
 * and then hands it to LoadMaterials for the two material lists. Validate looks up units,
 * dungeons, warfare, palaces and items in other tables, so those have to be loaded before it runs.
 * Bad references go to ZVMTempletError, while a bad material ends in Log.ErrorAndExit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShipBuildTemplet
{
    public static ZVMShipBuildTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMShipBuildTemplet
        {
            m_ShipUpgradeTarget1 = lua.GetInt32("m_ShipUpgradeTarget1", 0),
            m_ShipUpgradeTarget2 = lua.GetInt32("m_ShipUpgradeTarget2", 0),
            m_ShipUpgradeCredit = lua.GetInt32("m_ShipUpgradeCredit", 0),
        };
        // The single & makes each read run even after one has failed. One failed read is enough to
        // reject the row, whereas the upgrade columns above fall back to 0.
        var complete =
            lua.GetData("m_ShipID", ref templet.m_ShipID)
            & lua.GetData("m_ShipName", ref templet.m_ShipName)
            & lua.GetData("m_ShipType", out templet.m_ShipType)
            & lua.GetData("m_ShipBuildUnlockType", out templet.m_BuildUnlockType)
            & lua.GetData("m_ShipBuildUnlockValue", ref templet.m_UnlockValue);
        if (!complete)
        {
            return null;
        }

        templet.LoadMaterials(lua);
        return templet;
    }

    public void Validate()
    {
        Check(IsUnit(m_ShipID), "no such ship.", "");
        // A target of 0 or less means no upgrade, so only positive IDs are looked up.
        Check(
            m_ShipUpgradeTarget1 <= 0 || IsUnit(m_ShipUpgradeTarget1),
            "no such upgrade.",
            $", m_ShipUpgradeTarget1 : {m_ShipUpgradeTarget1}"
        );
        Check(
            m_ShipUpgradeTarget2 <= 0 || IsUnit(m_ShipUpgradeTarget2),
            "no such upgrade.",
            $", m_ShipUpgradeTarget2 : {m_ShipUpgradeTarget2}"
        );
        Check(CanBeUnlocked(), "invalid unlock value.", $", m_BuildUnlockType : {m_BuildUnlockType}, m_UnlockValue : {m_UnlockValue}");
        foreach (var (id, count) in m_UpgradeMaterialList)
        {
            CheckMaterial("Upgrade", id, count);
        }

        foreach (var (id, count) in m_BuildMaterialList)
        {
            CheckMaterial("Build", id, count);
        }
    }

    static bool IsUnit(int id) => ZVMUnitManager.GetUnitTempletBase(id) is not null;

    /// <summary>
    /// Only unlock types whose value is an ID can be checked against a table. Levels and city
    /// counts fall to the default and pass with whatever number they carry.
    /// </summary>
    bool CanBeUnlocked() =>
        m_BuildUnlockType switch
        {
            BuildUnlockType.BUT_DUNGEON_CLEAR => ZVMDungeonManager.GetDungeonTempletBase(m_UnlockValue) is not null,
            BuildUnlockType.BUT_WARFARE_CLEAR => ZVMWarfareTemplet.Find(m_UnlockValue) is not null,
            BuildUnlockType.BUT_SHIP_GET or BuildUnlockType.BUT_SHIP_LV100 => IsUnit(m_UnlockValue),
            BuildUnlockType.BUT_SHADOW_CLEAR => ZVMShadowPalaceTemplet.Find(m_UnlockValue) is not null,
            _ => true,
        };

    void Check(bool isRight, string problem, string details)
    {
        if (!isRight)
        {
            ZVMTempletError.Add($"[ShipBuildTemplet] {problem} m_ShipID : {m_ShipID}{details}");
        }
    }

    /// <summary>
    /// Rows from LoadMaterials already have a nonzero ID and a count of at least 1, so for them the
    /// item lookup decides.
    /// </summary>
    void CheckMaterial(string use, int id, int count)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(id) is null || count <= 0)
        {
            Log.ErrorAndExit(
                $"[ShipBuildTemplet] invalid material. m_ShipID : {m_ShipID}, m_Ship{use}Material : {id}, m_Ship{use}MaterialCount : {count}"
            );
        }
    }

    void LoadMaterials(ZVMLua lua)
    {
        // Columns are numbered from 1, and a gap does not end the loop: with 1 and 3 filled, the
        // list holds those two side by side.
        for (var i = 1; i <= ZVMShipManager.UPGRADE_MATERIAL_MAX_COUNT; i++)
        {
            if (
                !(lua.GetData($"m_ShipUpgradeMaterial{i}", out int id, 0) & lua.GetData($"m_ShipUpgradeMaterialCount{i}", out int count, 0))
            )
            {
                continue;
            }

            if (IsMaterial("upgrade", id, count))
            {
                m_UpgradeMaterialList.Add(new(id, count));
            }
        }

        for (var i = 1; i <= ZVMShipManager.BUILD_MATERIAL_MAX_COUNT; i++)
        {
            // The type column has to be readable but its value is discarded. The single & also
            // guarantees that id and count are assigned before they are used below.
            var complete =
                lua.GetData($"m_ShipBuildMaterialType_{i}", out _, null)
                & lua.GetData($"m_ShipBuildMaterialID_{i}", out int id, 0)
                & lua.GetData($"m_ShipBuildMaterialValue_{i}", out int count, 0);
            if (complete && IsMaterial("build", id, count))
            {
                m_BuildMaterialList.Add(new(id, count));
            }
        }
    }

    /// <summary>
    /// An unusable pair is logged and left out, but the ship itself still loads with its remaining
    /// materials.
    /// </summary>
    bool IsMaterial(string use, int id, int count)
    {
        if (id != 0 && count >= 1)
        {
            return true;
        }

        Log.Error($"WARNING : ZVMShipBuildTemplet : weird {use} material data. ID : {m_ShipID}");
        return false;
    }
}
