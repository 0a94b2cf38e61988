/*
 * Holds a blur colour for a time window, bluish until set.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventMotionBlur : ZVMWindowEvent
{
    public float m_fColorR = 0.5f;
    public float m_fColorG = 0.5f;
    public float m_fColorB = 1;
}
