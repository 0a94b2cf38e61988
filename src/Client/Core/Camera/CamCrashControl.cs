namespace Veltrane.Client;

/// <summary>One shake of the camera: a push that falls back, or a tremble to both sides.</summary>
sealed class CamCrashControl
{
    const float UsualFlip = 0.05f;

    float m_fCrashTime;
    float m_fCrashTimeGap;
    float m_fCrashTimeGapOrg = UsualFlip;
    bool m_bCrashPositive;
    float m_fCrashSpeed;
    float m_fCrashAccel;

    /// <summary>World units.</summary>
    public float m_fCrashGap { get; private set; }

    public float Tremble => m_bCrashPositive ? m_fCrashGap : -m_fCrashGap;

    /// <summary>Goes on until the acceleration has brought it back to where it started.</summary>
    public void Push(float fSpeed, float fAccel) => (m_fCrashGap, m_fCrashSpeed, m_fCrashAccel) = (0, fSpeed, fAccel);

    /// <summary>A weaker tremble does not end a stronger one.</summary>
    public void StartTremble(float fGap, float fTime, float fFlip)
    {
        if (m_fCrashTime <= 0 || m_fCrashGap <= fGap)
        {
            (m_fCrashGap, m_fCrashTime, m_fCrashTimeGapOrg, m_fCrashTimeGap) = (fGap, fTime, fFlip, fFlip);
        }
    }

    public void GoOnTrembling(float fGap, float fTime) => (m_fCrashGap, m_fCrashTime, m_fCrashTimeGapOrg) = (fGap, fTime, UsualFlip);

    public void Stop() => (m_fCrashGap, m_fCrashSpeed, m_fCrashAccel, m_fCrashTime, m_fCrashTimeGap) = (0, 0, 0, 0, 0);

    /// <param name="direction">1 for a push upward, -1 for one downward.</param>
    public void StepPush(float deltaTime, int direction)
    {
        if (m_fCrashGap * direction < 0 || m_fCrashAccel == 0)
        {
            Stop();
            return;
        }

        m_fCrashGap += m_fCrashSpeed * deltaTime;
        m_fCrashSpeed += m_fCrashAccel * deltaTime;
    }

    public void StepTremble(float deltaTime)
    {
        if (m_fCrashTime <= 0)
        {
            (m_fCrashTime, m_fCrashGap) = (0, 0);
            return;
        }

        m_fCrashTime -= deltaTime;
        m_fCrashTimeGap -= deltaTime;
        if (m_fCrashTimeGap <= 0)
        {
            m_fCrashTimeGap = m_fCrashTimeGapOrg;
            m_bCrashPositive = !m_bCrashPositive;
        }
    }
}
