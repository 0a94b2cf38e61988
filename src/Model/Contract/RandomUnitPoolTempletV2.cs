/*
 * Keeps the full unit list of a pool as loaded, while the base class holds the part whose tags are
 * open. LoadFile sends the table's rows through PoolRows to LoadFromLua, Join then resolves the
 * units, and RecalculateUnitTemplets filters the full list again and refills the lotteries. A unit
 * that is closed now can therefore come in later without a reload.
 */
namespace Veltrane.Model;

/// <summary>A named list of units that contracts share.</summary>
public sealed class RandomUnitPoolTempletV2(int key, string stringId) : RandomUnitPool, IZVMTemplet
{
    readonly List<RandomUnitTempletV2> unitTemplets = [];
    bool joined;

    public int Key => key;

    public string StringId => stringId;

    public override string DebugName => $"[{key}] {stringId}";

    public static RandomUnitPoolTempletV2? Find(int key) => ZVMTempletContainer<RandomUnitPoolTempletV2>.Find(key);

    public static RandomUnitPoolTempletV2? Find(string key) => ZVMTempletContainer<RandomUnitPoolTempletV2>.Find(key);

    public static void LoadFile() =>
        PoolRows.Load<RandomUnitPoolTempletV2>(
            "LUA_CONTRACT_UNIT_POOL",
            "UNIT_POOL",
            "[RandomUnitPool]",
            "[ContractUnitPool]",
            static (id, strId) => new(id, strId),
            static (pool, lua) => pool.LoadFromLua(lua)
        );

    /// <summary>Only the first call counts: a contract that copies the pool may come before the pass over the pools.</summary>
    public void Join()
    {
        if (!joined)
        {
            joined = true;
            // The units go first: the tag filter drops a unit whose UnitTemplet is still null, and
            // its lottery is chosen by the PickGrade that its Join sets.
            unitTemplets.ForEach(static unit => unit.Join());
            RecalculateUnitTemplets();
        }
    }

    public void Validate() => this.ValidateCommon();

    /// <summary>To be called after a change of the open tags.</summary>
    public void RecalculateUnitTemplets() => Fill(unitTemplets.Where(static unit => unit.IsValidUnitByTag));

    void LoadFromLua(ZVMLua lua)
    {
        // The single & runs both reads, so that ratio is assigned whichever way the first one
        // ends.
        var complete = lua.GetData("m_UnitStrId", out string? unitId, "") & lua.GetData("m_Ratio", out int ratio, 0);
        // A repeated unit is reported and the first row stays: ratios 10 and then 20 for one unit
        // leave 10. A negative ratio is reported later, by the unit's Join.
        if (
            lua.Expect(complete, $"[RandomUnitPool] loading failed. id:{key} strId:{stringId}")
            && lua.Expect(
                !unitTemplets.Exists(unit => unit.UnitStringId == unitId),
                $"[RandomUnitPool] unit id duplicated. id:{key} strId:{stringId} unitId:{unitId}"
            )
        )
        {
            unitTemplets.Add(new(unitId, ratio, lua.GetBoolean("m_PickupTarget", false), lua.GetBoolean("m_RatioupTarget", false)));
        }
    }
}
