namespace Veltrane.Client;

public sealed class ZVCOfficeWall : ZVCOfficeFloorBase
{
    /// <summary>All that hangs here is shown turned, whatever its record says.</summary>
    public bool bInvertRequired;

    public override bool GetFunitureInvert(ZVCOfficeFunitureData funitureData) => bInvertRequired;

    public override bool GetFunitureInvert() => bInvertRequired;
}
