/*
 * Holds a dissolve and its colour, whose parts start at -1, so unset differs from black.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventDissolve : ZVMOneTimeEvent
{
    public float m_fColorR = -1;
    public float m_fColorG = -1;
    public float m_fColorB = -1;
    public float m_fDissolve;
    public float m_fTrackTime;
}
