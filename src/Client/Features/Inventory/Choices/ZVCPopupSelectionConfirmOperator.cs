using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

public sealed class ZVCPopupSelectionConfirmOperator : CandidateSheet
{
    public ZVCUIOperatorSelectListSlot m_slot = null!;
    public ZVCUIOperatorSkill m_skillMain = null!;

    protected override void Show(ZVMUnitTempletBase candidate)
    {
        var id = candidate.m_UnitID;
        m_slot.SetOperatorData(candidate, 1, bEnableLayoutElement: false, null);
        ShowStats(type => ZVCOperatorUtil.GetStatPercentageString(id, 1, type), NST_HP, NST_ATK, NST_DEF, NST_SKILL_COOL_TIME_REDUCE_RATE);
        m_skillMain.SetData(ZVCOperatorUtil.GetMainSkill(id), 1);
    }
}
