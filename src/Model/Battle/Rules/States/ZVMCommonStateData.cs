namespace Veltrane.Model;

/// <summary>Another way to stand or run.</summary>
[TableRecord]
public sealed partial class ZVMCommonStateData : ZVMStateChoice;
