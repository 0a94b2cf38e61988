/*
 * Every check runs against synchronized server time and looks the templet up anew, so nothing
 * about the period is kept here but the unit itself. SetData alone decides whether the mark is
 * visible; OnFrame afterwards rewrites only the text. A click therefore repeats the checks before
 * it hands the unit to ZVCPopupRecall.
 */
namespace Veltrane.Client;

/// <summary>Shows in a unit's or ship's file for how long it can still be given back, and opens the recall.</summary>
public sealed class RecallMark : Component
{
    ZVMUnitData? unit;
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton m_btnRecall = null!;
    public Label m_lbRecallTime = null!;

    static DateTime Now => ZVCSynchronizedTime.GetServerUTCTime();

    public void SetData(ZVMUnitData? unitData)
    {
        unit = unitData;
        Object.SetActive(ZVCRecallManager.IsRecallTargetUnit(unitData, Now));
        SetRecallRemainTime();
    }

    protected override void OnCreated() => ZVCUtil.SetBindFunction(m_btnRecall, OnClickRecall);

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            SetRecallRemainTime();
        }
    }

    void SetRecallRemainTime()
    {
        // With no templet or no interval the label keeps its former text.
        if (ZVCRecallManager.FindTemplet(unit, Now)?.IntervalTemplet is { } period)
        {
            m_lbRecallTime.Text = ZVCStringTable.GetString(
                "SI_PF_RECALL_DESC_END_DATE",
                ZVCUtilString.GetRemainTimeStringEx(period.GetEndDateUtc())
            );
        }
    }

    void OnClickRecall()
    {
        if (unit is null || ZVCRecallManager.FindTemplet(unit, Now) is not { } entry || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // The pattern lets NEC_OK fall through to the next check and binds any other code to
        // refusal, which the box then shows.
        if (ZVCRecallManager.CheckDates(user, unit, entry, Now) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupOKCancel.OpenOKBox(refusal);
        }
        else if (ZVCRecallManager.IsInUse(user, unit))
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_WARNING", "SI_PF_RECALL_ERROR_ALT_USING_UNIT");
        }
        else
        {
            ZVCPopupRecall.Instance?.Open(unit);
        }
    }
}
