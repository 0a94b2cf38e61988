namespace Veltrane.Model;

/// <summary>A part of the map's picture that moves with the camera, by this share of its way.</summary>
[TableRecord]
public sealed partial class ZVMMapLayer
{
    public string m_LayerName = "";
    public float m_fMoveFactor;
}
