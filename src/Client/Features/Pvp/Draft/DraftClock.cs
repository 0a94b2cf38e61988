namespace Veltrane.Client;

/// <summary>Counts the whole seconds until the step ends.</summary>
public sealed class DraftClock : Component
{
    /// <summary>They are heard, too: whoever is to choose may be reading elsewhere.</summary>
    const int LastSeconds = 5;

    DateTime endTime;
    int remaining;

    public Label m_lbTime = null!;
    public Animator? m_Animator;

    /// <param name="time">Of the service.</param>
    public void SetEndTime(DateTime time)
    {
        endTime = time;
        Show(Remaining());
    }

    protected override void OnFrame()
    {
        if (remaining >= 1 && Remaining() is var now && now != remaining)
        {
            Show(now);
            m_Animator?.Play(now <= LastSeconds ? "COUNT_LAST" : "COUNT_IN");
        }
    }

    int Remaining() => Math.Max(0, (int)Math.Round((endTime - ServiceTime.Now).TotalSeconds));

    void Show(int seconds)
    {
        remaining = seconds;
        m_lbTime.Text = $"{seconds}";
    }
}
