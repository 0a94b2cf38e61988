namespace Veltrane.Model;

/// <summary>A recipe that turns a unit into the next form of its line.</summary>
public sealed partial class ZVMUnitRearmamentTemplet : IZVMTemplet
{
    public int rearmId;

    /// <summary>The form that is rearmed.</summary>
    public int rearmTargetUnitId;

    /// <summary>The form that comes out.</summary>
    public int rearmUnitId;

    public string? OpenTag;

    public int Key => rearmId;

    public ZVMUnitTempletBase? FromUnitTemplet { get; private set; }

    public ZVMUnitTempletBase? ToUnitTemplet { get; private set; }

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public void Join()
    {
        FromUnitTemplet = ZVMUnitTempletBase.Find(rearmTargetUnitId);
        ToUnitTemplet = ZVMUnitTempletBase.Find(rearmUnitId);
    }

    public void Validate()
    {
    }
}
