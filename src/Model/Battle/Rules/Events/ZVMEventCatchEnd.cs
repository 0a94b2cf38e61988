namespace Veltrane.Model;

/// <summary>Lets go of the units that this one has caught.</summary>
[TableRecord]
public sealed partial class ZVMEventCatchEnd : ZVMOneTimeEvent;
