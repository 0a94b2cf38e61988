/*
 * Describes one command module, found by ship style, grade and limit break. LoadFromLUA builds the
 * row from its columns, and Validate later checks it against the passive groups and joins its
 * items. The slot IDs lead to groups in ZVMShipModuleGroupTemplet, so those must be loaded before
 * Validate runs. Problems are collected through Report and do not stop the remaining checks.
 */
namespace Veltrane.Model;

/// <summary>What the two slots of a ship's command module draw from, and what drawing costs.</summary>
public sealed class ZVMShipCommandModuleTemplet : IZVMTemplet
{
    const int moduleLockItemCount = 2;

    readonly List<MiscItemUnit> shipModuleReqItem = [];
    /// <summary>
    /// The position tells which slot an item locks: index 0 is for slot 1, index 1 for slot 2.
    /// Empty entries therefore stay as null and must not be filtered out.
    /// </summary>
    MiscItemUnit?[] moduleLockItems = new MiscItemUnit?[moduleLockItemCount];

    int id;
    string? openTag;
    ZVM_UNIT_STYLE_TYPE shipType;
    ZVM_UNIT_GRADE shipGrade;
    int shipLimitBreakGrade;
    int commandModuleSlot1Id;
    int commandModuleSlot2Id;

    public int Key => id;

    public string? OpenTag => openTag;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(openTag);

    public ZVM_UNIT_STYLE_TYPE ShipType => shipType;

    public ZVM_UNIT_GRADE ShipGrade => shipGrade;

    /// <summary>The limit break that brings the module, which is also the module's number.</summary>
    public int LimitBreakGrade => shipLimitBreakGrade;

    /// <summary>The passive groups from which the two slots draw.</summary>
    public int Slot1Id => commandModuleSlot1Id;

    public int Slot2Id => commandModuleSlot2Id;

    /// <summary>What keeping a slot costs while the other is drawn; null for nothing.</summary>
    public List<MiscItemUnit?> ModuleLockItems => [.. moduleLockItems];

    public IReadOnlyList<MiscItemUnit> ModuleReqItems => shipModuleReqItem;

    public static ZVMShipCommandModuleTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMShipCommandModuleTemplet
        {
            id = lua.GetInt32("ID"),
            openTag = lua.GetString("OpenTag"),
            shipType = lua.GetEnum("ShipType", ZVM_UNIT_STYLE_TYPE.NUST_INVALID),
            shipGrade = lua.GetEnum("ShipGrade", ZVM_UNIT_GRADE.NUG_N),
            shipLimitBreakGrade = lua.GetInt32("ShipLimitBreakGrade"),
            commandModuleSlot1Id = lua.GetInt32("CommandModuleSlot1"),
            commandModuleSlot2Id = lua.GetInt32("CommandModuleSlot2"),
            moduleLockItems =
            [
                .. MiscItemColumns.Load(lua, "ModuleSlot{0}_LockItemID", "ModuleSlot{0}_LockItemValue", moduleLockItemCount),
            ],
        };
        // Position means nothing here, so OfType drops the empty columns: with columns 1 and 3
        // filled, the list has two entries.
        templet.shipModuleReqItem.AddRange(
            MiscItemColumns
                .Load(lua, "ModuleReqItemID{0}", "ModuleReqItemValue{0}", ZVMCommonConst.ShipModuleReqItemCount)
                .OfType<MiscItemUnit>()
        );
        return templet;
    }

    /// <summary>
    /// The limit break has to match exactly: a ship at limit break 2 does not match the row for 1.
    /// </summary>
    public bool IsTargetTemplet(ZVM_UNIT_STYLE_TYPE style, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        shipType == style && shipGrade == grade && shipLimitBreakGrade == limitBreakGrade;

    /// <summary>
    /// Besides checking, this joins the items, so it is a needed step of loading and not just a
    /// diagnostic.
    /// </summary>
    public void Validate()
    {
        // This is a range check on the enum's numeric order, as is the one on the style below. A
        // new member placed between the bounds is accepted without a change here.
        if (shipGrade is < ZVM_UNIT_GRADE.NUG_N or > ZVM_UNIT_GRADE.NUG_SSR)
        {
            Report($"invalid grade. shipGrade:{shipGrade}");
        }

        if (shipType is < ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT or > ZVM_UNIT_STYLE_TYPE.NUST_SHIP_PATROL)
        {
            Report($"not a ship's style. shipType:{shipType}");
        }

        // OfType passes over the slots that have no lock item, as there is nothing to join for
        // them.
        foreach (var item in moduleLockItems.OfType<MiscItemUnit>().Concat(shipModuleReqItem))
        {
            item.Join();
        }

        // Limit breaks count from 1, so a ship that has none has no module either.
        if (shipLimitBreakGrade < 1)
        {
            Report($"invalid module. shipLimitBreakGrade:{shipLimitBreakGrade}");
        }

        // Both slots need a group with passives; an ID left at 0 is looked up like any other
        // instead of being taken as no slot.
        foreach (var slotId in (int[])[commandModuleSlot1Id, commandModuleSlot2Id])
        {
            if (ZVMShipModuleGroupTemplet.GetPassiveListsByGroupId(slotId) is null)
            {
                Report($"a slot without passives. statGroupId:{slotId}");
            }
        }
    }

    void Report(string message) => ZVMTempletError.Add($"[ZVMShipCommandModuleTemplet:{id}] {message}");
}
