namespace Veltrane.Client;

/// <summary>Keeps a label at the time that is left of the trims' period: by the minute, and in the last one by the second.</summary>
sealed class TrimCountdown
{
    const float Minute = 60;

    readonly FrameTimer everySecond = new();
    float secondsSinceWritten;

    public void Write(Label label)
    {
        secondsSinceWritten = 0;
        label.Text = ZVCUtilString.GetRemainTimeStringExWithoutEnd(ZVCUITrimUtility.GetRemainDateMsg());
    }

    /// <summary>Once a frame.</summary>
    public void Update(Label label)
    {
        secondsSinceWritten += Time.Delta;
        if (
            everySecond.IsDue()
            && (secondsSinceWritten >= Minute || ZVCSynchronizedTime.GetTimeLeft(ZVCUITrimUtility.GetRemainDateMsg()).TotalMinutes < 1)
        )
        {
            Write(label);
        }
    }
}
