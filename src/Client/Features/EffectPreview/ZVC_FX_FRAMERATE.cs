namespace Veltrane.Client;

/// <summary>Shows how long frames take, on average over the last few dozen.</summary>
public sealed class ZVC_FX_FRAMERATE : Component
{
    float m_fFPSTime;

    public Label FPS = null!;

    protected override void OnFrame()
    {
        m_fFPSTime += (Time.Delta - m_fFPSTime) * 0.1f;
        if (Time.Scale > 0)
        {
            FPSView(m_fFPSTime);
        }
    }

    void FPSView(float time) => FPS.Text = $"{time * 1000:0.0} ms ({1 / time:0.} fps)";
}
