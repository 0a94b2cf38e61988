namespace Veltrane.Client;

static class AsyncUnits
{
    extension(ZVMAsyncUnitData? unit)
    {
        /// <summary>Somebody else's unit, to be shown; null for an empty place.</summary>
        public ZVMUnitData? ToUnit() =>
            unit is { unitId: > 0 }
                ? ZVMDungeonManager.MakeUnitDataFromID(unit.unitId, -1, unit.unitLevel, (short)unit.limitBreakLevel, unit.skinId)
                : null;
    }
}
