namespace Veltrane.Model;

/// <summary>A contract's own copy of a shared pool, with one more unit. One that the pool has already is replaced in its place.</summary>
public sealed class RandomUnitPoolIntrusive : RandomUnitPool
{
    readonly RandomUnitPoolTempletV2 sourceTemplet;
    readonly RandomUnitTempletV2 addUnit;

    /// <param name="addUnit">A unit whose join has run already.</param>
    public RandomUnitPoolIntrusive(RandomUnitPoolTempletV2 sourceTemplet, RandomUnitTempletV2 addUnit)
    {
        (this.sourceTemplet, this.addUnit) = (sourceTemplet, addUnit);
        sourceTemplet.Join();
        Recalculate();
    }

    public override string DebugName => $"[{sourceTemplet.DebugName} + {addUnit.UnitTemplet?.DebugName}]";

    /// <summary>To be called after the shared pool has been recalculated.</summary>
    public void Recalculate()
    {
        var units = new OrderedDictionary<string, RandomUnitTempletV2>(
            sourceTemplet.UnitTemplets.Select(static unit => KeyValuePair.Create(unit.UnitStringId, unit.Clone()))
        );
        if (addUnit.IsValidUnitByTag)
        {
            units[addUnit.UnitStringId] = addUnit;
        }

        Fill(units.Values);
    }
}
