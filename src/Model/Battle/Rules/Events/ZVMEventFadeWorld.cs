/*
 * Holds a map colour, white until set, and separate times for keeping it and returning from it.
 */
namespace Veltrane.Model;

/// <summary>Tints the map.</summary>
[TableRecord]
public sealed partial class ZVMEventFadeWorld : ZVMWindowEvent
{
    public float m_fColorR = 1;
    public float m_fColorG = 1;
    public float m_fColorB = 1;
    public float m_fMapColorKeepTime;
    public float m_fMapColorReturnTime;
}
