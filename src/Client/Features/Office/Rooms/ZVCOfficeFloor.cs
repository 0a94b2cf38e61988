namespace Veltrane.Client;

/// <summary>The floor of a room, or the layer of rugs and tiles on it.</summary>
public sealed class ZVCOfficeFloor : ZVCOfficeFloorBase
{
    public override bool GetFunitureInvert(ZVCOfficeFunitureData funitureData) => funitureData.bInvert;

    public override bool GetFunitureInvert() => false;
}
