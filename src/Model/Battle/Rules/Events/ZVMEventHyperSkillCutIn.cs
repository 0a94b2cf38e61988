/*
 * Names the background and cut-in effects, empty until set, and the cut-in's animation, with their
 * timing.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventHyperSkillCutIn : ZVMTimedEvent
{
    public float m_fEventTime;
    public float m_fDurationTime = 1;
    public string m_BGEffectName = "";
    public string m_CutInEffectName = "";
    public string m_CutInEffectAnimName = "BASE";
}
