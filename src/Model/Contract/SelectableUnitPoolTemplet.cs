/*
 * Holds the lotteries of a selectable contract's slots, filled from a table in which a row gives a
 * slot, a unit and its ratio. LoadFile groups the rows by pool, Join looks the units up and then
 * checks the slots, and Validate checks the unit types. Slot numbers run from 1 in the table and
 * in the errors, but from 0 in Lotteries.
 */
namespace Veltrane.Model;

/// <summary>A lottery for each of the ten slots of a selectable contract. Open tags have no say here.</summary>
public sealed class SelectableUnitPoolTemplet(int key, string stringId) : IZVMTemplet
{
    public const int SlotCount = ZVMConst.Contract.SelectableContractSlotCount;

    public int Key => key;

    public string StringId => stringId;

    public IReadOnlyList<RatioLottery<SelectableUnitTemplet>> Lotteries { get; } =
    [.. Enumerable.Range(0, SlotCount).Select(static _ => new RatioLottery<SelectableUnitTemplet>())];

    /// <summary>
    /// Builds a new list at each call, but of the same unit objects that the lotteries hold, so
    /// joining these joins those.
    /// </summary>
    List<SelectableUnitTemplet> Units => [.. Lotteries.SelectMany(static slot => slot)];

    public static void LoadFile() =>
        PoolRows.Load<SelectableUnitPoolTemplet>(
            "LUA_SELECTABLE_CONTRACT_UNIT_POOL",
            "SELECTABLE_UNIT_POOL",
            "[SelectableUnitPool]",
            "[SelectableUnitPool]",
            static (id, strId) => new(id, strId),
            static (pool, lua) => pool.LoadFromLua(lua)
        );

    public void Join()
    {
        Units.ForEach(static unit => unit.Join());
        foreach (var (place, slot) in Lotteries.Index())
        {
            // A unit may stand in several slots, but just once within a slot.
            ZVMTempletError.Require(
                slot.DistinctBy(static unit => unit.UnitStringId).Count() == slot.Count,
                $"[{key}]{stringId} 슬롯 내에 중복된 유닛이 존재. slotNumber:{place + 1}"
            );
            // A slot whose units have a ratio of 0 throughout counts as empty too.
            ZVMTempletError.Require(slot.TotalRatio > 0, $"[{key}]{stringId} 비어있는 슬롯 존재. slotNumber:{place + 1}");
        }
    }

    public void Validate() => Units.ForEach(static unit => unit.Validate());

    void LoadFromLua(ZVMLua lua)
    {
        var complete =
            lua.GetData("m_SlotNumber", out int slot, -1)
            & lua.GetData("m_UnitStrId", out string? unitId, "")
            & lua.GetData("m_Ratio", out int ratio, 0);
        // The range check guards the index below: slot 10 goes to Lotteries[9], while slot 0 is
        // reported and left out.
        if (
            lua.Expect(
                complete && slot is >= 1 and <= SlotCount && ratio >= 0,
                $"[SelectableUnitPool] loading failed. id:{key} strId:{stringId}"
            )
        )
        {
            Lotteries[slot - 1].AddCase(ratio, new(unitId, ratio));
        }
    }
}
