namespace Veltrane.Model;

/// <summary>The level rows that some kind of unit follows.</summary>
public sealed partial class ZVMUnitExpTable(ZVMUnitExpTemplet?[] levels)
{
    public ZVMUnitExpTemplet? Get(int level) => levels.ElementAtOrDefault(level - 1);
}
