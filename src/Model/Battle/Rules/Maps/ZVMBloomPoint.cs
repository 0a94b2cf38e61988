namespace Veltrane.Model;

/// <summary>A light on the map. The nearer the camera, the more it glows.</summary>
[TableRecord]
public sealed partial class ZVMBloomPoint
{
    public ZVMAssetName m_LensFlareName = new();
    public float m_fBloomPointX;
    public float m_fBloomPointY;

    /// <summary>Shares of the camera's own values.</summary>
    public float m_fBloomAddIntensity;
    public float m_fBloomAddThreshHold;

    public float m_fBloomDistance;
}
