namespace Veltrane.Model;

/// <summary>The order in which the dungeons of a phase run are fought.</summary>
public sealed partial class ZVMPhaseGroupTemplet;
