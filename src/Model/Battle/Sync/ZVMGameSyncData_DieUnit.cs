namespace Veltrane.Model;

/// <summary>Units that are off the field.</summary>
public sealed partial class ZVMGameSyncData_DieUnit : ISerializable
{
    public HashSet<short> m_DieGameUnitUID = [];
}
