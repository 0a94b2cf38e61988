namespace Veltrane.Client;

public sealed partial class ZVCPatcher
{
    /// <summary>Still nothing plays films: the still picture stays.</summary>
    public void PlayBGMovie() => m_objFallbackBG?.Show();

    public void StopBG()
    {
        Log.Debug("[VideoPlayer] StopBG");
        m_objFallbackBG?.Show();
    }
}
