using System.Collections;

namespace Veltrane.Client;

/// <summary>A page of figures that stays for a while in an automatic run.</summary>
public abstract class ResultScorePage : ZVCUIResultSubUIBase
{
    public float UI_END_DELAY_TIME = 2;

    protected static string Clock(float seconds) =>
        seconds > 0 ? ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(seconds)) : "-:--:--";

    protected override IEnumerator InnerProcess(bool bAutoSkip) => Stand(bAutoSkip, UI_END_DELAY_TIME);
}
