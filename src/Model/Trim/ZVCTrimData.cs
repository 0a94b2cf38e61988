namespace Veltrane.Model;

/// <summary>The player's trim records, as the server sent them.</summary>
public sealed partial class ZVCTrimData
{
    public ZVMTrimIntervalData? trimIntervalData;
    public List<ZVMTrimClearData>? trimClearList;
}
