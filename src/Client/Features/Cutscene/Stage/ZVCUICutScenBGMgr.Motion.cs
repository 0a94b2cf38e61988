using System.Numerics;

namespace Veltrane.Client;

// Pan, zoom and shake. They go on from cut to cut; a pan rests during a shake.
public sealed partial class ZVCUICutScenBGMgr
{
    readonly CutShake shake = new();
    readonly ZVMTrackingVector2 pan = new();
    readonly ZVMTrackingVector3 zoom = new();
    float m_Crash;
    float m_fCrashTime;
    Vector2 m_orgPos;
    Vector2 m_OffsetPos;
    Vector3 m_OffsetScale = Vector3.One;
    bool m_bAniPos;
    bool m_bAniScale;
    bool m_bNoWaitBGAni;

    /// <summary>The <see cref="BaseScale"/> that the layout was last given.</summary>
    Vector3 fitted;

    SceneObject Moving => m_goBG?.m_Instant is { } layout ? layout.Find("STAGE") ?? layout : m_imgBG.Object;

    Vector3 BaseScale => m_goBG?.m_Instant is not null ? CutPictures.ScaleToCover(Object.Size) : Vector3.One;

    /// <summary>Fits the background anew when the window has another shape.</summary>
    public void Refit()
    {
        if (m_goBG?.m_Instant is not null)
        {
            Moving.LocalScale *= BaseScale / fitted;
            fitted = BaseScale;
        }
    }

    public bool IsCrashing() => m_fCrashTime > 0;

    public bool IsAnimating() => !m_bNoWaitBGAni && (m_bAniPos || m_bAniScale);

    public void SetCrash(int crash, float fCrashTime)
    {
        if (crash > 0 && fCrashTime > 0)
        {
            StopAni();
            (m_Crash, m_fCrashTime) = (crash, fCrashTime);
        }
    }

    public void SetAni(ZVCCutTemplet cut)
    {
        if (cut.m_fBGAnITime <= 0 || !(cut.m_bBGAniPos || cut.m_bBGAniScale))
        {
            return;
        }

        (m_OffsetPos, m_OffsetScale) = (cut.m_BGOffsetPose, cut.m_BGOffsetScale);
        (m_bAniPos, m_bAniScale, m_bNoWaitBGAni) = (cut.m_bBGAniPos, cut.m_bBGAniScale, cut.m_bNoWaitBGAni);
        if (m_bAniPos && cut.m_fBGAnITime <= 0.01f)
        {
            Moving.AnchoredPosition = m_OffsetPos;
        }

        pan.SetNowValue(Moving.AnchoredPosition);
        pan.SetTracking(m_OffsetPos, cut.m_fBGAnITime, cut.m_tdtBGPos);
        var scale = Moving.LocalScale / BaseScale;
        zoom.SetNowValue(scale.X, scale.Y, scale.Z);
        zoom.SetTracking(m_OffsetScale.X, m_OffsetScale.Y, m_OffsetScale.Z, cut.m_fBGAnITime, cut.m_tdtBGScale);
    }

    public void StopCrash()
    {
        if (IsCrashing())
        {
            (m_fCrashTime, Moving.AnchoredPosition) = (0, m_orgPos);
        }
    }

    /// <summary>Jumps to where pan and zoom would end.</summary>
    public void StopAni()
    {
        if (m_bAniPos)
        {
            Moving.AnchoredPosition = m_orgPos = m_OffsetPos;
        }

        if (m_bAniScale)
        {
            Moving.LocalScale = m_OffsetScale * BaseScale;
        }

        m_bAniPos = m_bAniScale = false;
    }

    protected override void OnFrame()
    {
        if (m_bPause)
        {
            return;
        }

        if (m_fCrashTime > Time.Delta)
        {
            m_fCrashTime -= Time.Delta;
            Moving.AnchoredPosition = m_orgPos + shake.Step(m_Crash);
        }
        else if (IsCrashing())
        {
            StopCrash();
        }
        else if (m_bAniPos || m_bAniScale)
        {
            Move();
        }
    }

    void Move()
    {
        pan.Update(Time.Delta);
        zoom.Update(Time.Delta);
        if (!pan.IsTracking())
        {
            StopAni();
        }

        if (m_bAniPos)
        {
            Moving.AnchoredPosition = pan.GetNowValue();
        }

        if (m_bAniScale)
        {
            Moving.LocalScale = new Vector3(zoom.GetNowValueX(), zoom.GetNowValueY(), zoom.GetNowValueZ()) * BaseScale;
        }
    }

    void ResetMotion()
    {
        (m_fCrashTime, m_bAniPos, m_bAniScale, m_bNoWaitBGAni) = (0, false, false, false);
        m_imgBG.Object.AnchoredPosition = m_orgPos = m_OffsetPos = Vector2.Zero;
        m_imgBG.Object.LocalScale = m_OffsetScale = Vector3.One;
    }
}
