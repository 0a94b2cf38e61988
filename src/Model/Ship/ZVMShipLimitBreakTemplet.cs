/*
 * Describes one step in a ship's limit break: the level it leads to, the items it takes and the
 * ships that may be consumed. LoadFromLUA reads the row, Join then resolves the ship, and Validate
 * checks everything, including each material ship against the joined one. Join has to come before
 * Validate, because without BaseShipTemplet the comparison of ship groups is skipped.
 * ValidateConsumeShipId serves the limit break checks in ZVMShipManager.
 */
namespace Veltrane.Model;

/// <summary>One limit break of a ship: it consumes another ship and items.</summary>
public sealed class ZVMShipLimitBreakTemplet : IZVMTemplet
{
    readonly List<MiscItemUnit> shipLimitBreakItems = [];
    /// <summary>
    /// These are unit IDs of ship kinds, not the unique IDs of ships that a player owns.
    /// </summary>
    readonly List<int> listMaterialShipId = [];

    int id;
    string? openTag;
    int shipId;
    int shipLimitBreakGrade;
    int shipLimitBreakMaxLevel;
    ZVM_UNIT_TYPE unitType = ZVM_UNIT_TYPE.NUT_INVALID;

    public int Key => id;

    public string? OpenTag => openTag;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(openTag);

    public int ShipId => shipId;

    /// <summary>The limit break level that it leads to, from 1.</summary>
    public int ShipLimitBreakGrade => shipLimitBreakGrade;

    public int ShipLimitBreakMaxLevel => shipLimitBreakMaxLevel;

    public ZVM_UNIT_TYPE UnitType => unitType;

    public IReadOnlyList<MiscItemUnit> ShipLimitBreakItems => shipLimitBreakItems;

    /// <summary>One of these is consumed.</summary>
    public IReadOnlyList<int> ListMaterialShipId => listMaterialShipId;

    /// <summary>
    /// Null until Join has run, and still null afterwards if shipId names no unit.
    /// </summary>
    public ZVMUnitTempletBase? BaseShipTemplet { get; set; }

    public static ZVMShipLimitBreakTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMShipLimitBreakTemplet
        {
            id = lua.GetInt32("ID"),
            openTag = lua.GetString("OpenTag"),
            shipId = lua.GetInt32("ShipID"),
            shipLimitBreakGrade = lua.GetInt32("ShipLimitBreakGrade"),
            shipLimitBreakMaxLevel = lua.GetInt32("ShipLimitBreakMaxLevel"),
            unitType = lua.GetEnum("UnitType", ZVM_UNIT_TYPE.NUT_INVALID),
        };
        // Empty item columns come back as null and are dropped here, so the list's positions need
        // not match the column numbers.
        templet.shipLimitBreakItems.AddRange(
            MiscItemColumns
                .Load(lua, "ShipLimitBreakItemID{0}", "ShipLimitBreakItemValue{0}", ZVMCommonConst.ShipLimitBreakItemCount)
                .OfType<MiscItemUnit>()
        );
        // The result is not looked at: a row whose list stays empty still loads, but then accepts
        // no ship for consumption.
        lua.GetData("ListMaterialShipID", templet.listMaterialShipId);
        return templet;
    }

    public bool ValidateConsumeShipId(int shipID) => listMaterialShipId.Contains(shipID);

    /// <summary>
    /// An unknown ship is reported, not thrown, so the other rows can still be joined and checked.
    /// </summary>
    public void Join()
    {
        BaseShipTemplet = ZVMUnitManager.GetUnitTempletBase(shipId);
        if (BaseShipTemplet is null)
        {
            Report($"invalid ship Id. shipId:{shipId}");
        }
    }

    public void Validate()
    {
        if (unitType != ZVM_UNIT_TYPE.NUT_SHIP)
        {
            Report($"not a ship. unitType:{unitType}");
        }

        if (shipLimitBreakGrade < 1)
        {
            Report($"invalid grade. shipLimitBreakGrade:{shipLimitBreakGrade}");
        }

        // 0 is accepted; only a negative level is reported.
        if (shipLimitBreakMaxLevel < 0)
        {
            Report($"invalid level. shipLimitBreakMaxLevel:{shipLimitBreakMaxLevel}");
        }

        if (shipLimitBreakItems.Count == 0)
        {
            Report("no items.");
        }

        // Joining the items happens here and not in Join, so they are not ready until Validate has
        // run.
        foreach (var item in shipLimitBreakItems)
        {
            item.Join();
        }

        // Each item may be listed once, with its full count. The checks compare each entry with
        // the inventory separately, so two entries of 5 would both pass with only 5 owned.
        if (shipLimitBreakItems.RepeatedIds() is { Length: > 0 } repeated)
        {
            Report($"an item repeats. duplicateItemId:{repeated}");
        }

        foreach (var materialShipId in listMaterialShipId)
        {
            ValidateMaterial(materialShipId);
        }
    }

    void ValidateMaterial(int materialShipId)
    {
        // The group is compared only if both ships are known. A missing base ship was already
        // reported by Join and is not reported again for each material.
        if (ZVMUnitManager.GetUnitTempletBase(materialShipId) is not { } material)
        {
            Report($"invalid material ship Id. materialShipId:{materialShipId}");
        }
        else if (BaseShipTemplet is { } ship && material.m_ShipGroupID != ship.m_ShipGroupID)
        {
            Report(
                $"a material of another group. shipId:{shipId} baseShipGruipId:{ship.m_ShipGroupID} "
                    + $"materialShipId:{materialShipId} materialShipGroupID:{material.m_ShipGroupID}"
            );
        }
    }

    /// <summary>
    /// The prefix carries the ship's ID and not the row's key, so all steps of one ship report
    /// under the same prefix.
    /// </summary>
    void Report(string message) => ZVMTempletError.Add($"[ShipLimitBreak:{shipId}] {message}");
}
