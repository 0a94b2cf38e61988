/*
 * Gives the professor's lines to the shared behaviour, and picks the reply to work on a unit from
 * the state of the laboratory and the style of the unit.
 */
using static Veltrane.Client.ZVCUILab;

namespace Veltrane.Client;

/// <summary>The professor of the laboratory.</summary>
public sealed class ZVCUINPCProfessorDurovi : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.PROFESSOR_DUROVI;

    protected override bool PansScene => true;

    public void PlayVoice(ZVM_UNIT_STYLE_TYPE unitStyleType, LAB_DETAIL_STATE labState)
    {
        // Null for the other states, in which the professor says nothing.
        NPC_ACTION_TYPE? forCounters = labState switch
        {
            LAB_DETAIL_STATE.LDS_UNIT_ENHANCE => NPC_ACTION_TYPE.ENHANCE_COUNTER,
            LAB_DETAIL_STATE.LDS_UNIT_LIMITBREAK => NPC_ACTION_TYPE.LIMIT_BREAK_COUNTER,
            LAB_DETAIL_STATE.LDS_UNIT_SKILL_TRAIN => NPC_ACTION_TYPE.TRAINING_COUNTER,
            _ => null,
        };

        // The actions stand in the order of the styles.
        if (forCounters is { } first && unitStyleType - ZVM_UNIT_STYLE_TYPE.NUST_COUNTER is >= 0 and <= 2 and var style)
        {
            // The distance from NUST_COUNTER is added to the action: in a limit break, a style one
            // further on gives the action right after LIMIT_BREAK_COUNTER.
            PlayAni(first + style);
        }
    }
}
