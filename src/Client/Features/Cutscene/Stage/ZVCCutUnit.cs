using System.Numerics;
using static Veltrane.Client.CutUnitPosAction;
using static Veltrane.Model.TRACKING_DATA_TYPE;

namespace Veltrane.Client;

/// <summary>One place on the stage of a cutscene, and how whoever stands there comes, goes, hops and trembles.</summary>
public sealed partial class ZVCCutUnit : Component
{
    const float BOUNCE_DIST_VALUE_Y = 50;

    readonly ZVMTrackingVector2 m_ZVMTrackingVector2Pos = new();
    readonly ZVMTrackingVector2 scaling = new();
    readonly CutShake shake = new();
    ZVCCutTemplet? m_ZVCCutTemplet;
    Vector2? m_orgPos;
    Vector2 offset;
    int m_crash;
    TweenSequence? m_bounceSequence;

    public ZVCUICharacterView m_ZVCUICharacterView = null!;

    Vector2 RestPos => (m_orgPos ??= Object.AnchoredPosition) + offset;

    public bool IsFinished() =>
        !m_ZVMTrackingVector2Pos.IsTracking()
        && m_bounceSequence is not { IsRunning: true }
        && !m_ZVMTrackingFloatUnitAlpha.IsTracking()
        && !scaling.IsTracking();

    /// <param name="from">The place that the character comes over from.</param>
    public void SetUnit(ZVCCutScenCharTemplet character, ZVCCutTemplet cut, ZVCCutUnit? from)
    {
        var start = from?.Object.AnchoredPosition;
        StopEasing();
        Object.Show();
        SetUnitIllust(character, cut, from);
        (m_ZVCCutTemplet, m_crash, offset) = (cut, cut.m_Crash, cut.m_CharOffSet);
        SetUnitScaleByTime(cut);
        Object.AnchoredPosition = RestPos;
        if (cut.CutUnitAction is IN or MOVE)
        {
            SetUnitMovePos(start ?? RestPos + cut.m_StartPos, RestPos + cut.m_TargetPos, cut.m_TrackingTime);
        }

        if (cut.m_BounceCount > 0)
        {
            BounceUnit(cut.m_BounceCount, cut.m_BounceTime);
        }
    }

    public void ClearUnit(ZVCCutTemplet cut)
    {
        Neutralise();
        (m_ZVCCutTemplet, m_crash, Object.AnchoredPosition) = (cut, 0, RestPos);
        if (cut.CutUnitAction == PLACE)
        {
            Object.Hide();
        }
        else if (cut.CutUnitAction == OUT)
        {
            SetUnitMovePos(RestPos, RestPos + cut.m_TargetPos, cut.m_TrackingTime);
        }
    }

    /// <summary>The illustration stays loaded: the same character comes back without an entrance.</summary>
    public void Vanish()
    {
        Neutralise();
        FinishUnit();
        Object.Hide();
    }

    public void Close()
    {
        Vanish();
        m_ZVCUICharacterView.SetColor(Color.White, bIncludeEffect: true);
        m_ZVCUICharacterView.CleanUp();
        (m_prefab, m_ZVCCutTemplet) = ("", null);
    }

    public void FinishUnit()
    {
        m_bounceSequence?.Stop();
        m_ZVMTrackingVector2Pos.StopTracking();
        (m_bounceSequence, m_crash, Object.AnchoredPosition) = (null, 0, RestPos);
        FinishFade();
        if (scaling.IsTracking())
        {
            scaling.StopTracking();
            Object.LocalScale = new Vector3(scaling.GetTargetValue(), 1);
        }

        if (m_ZVCCutTemplet?.CutUnitAction == OUT)
        {
            Object.Hide();
        }
    }

    public void StopUnitCrash()
    {
        if (m_crash > 0)
        {
            (m_crash, Object.AnchoredPosition) = (0, RestPos);
        }
    }

    public void ManualUpdate()
    {
        if (m_ZVMTrackingVector2Pos.IsTracking())
        {
            UpdateUnitPos();
        }

        if (m_crash > 0)
        {
            Object.AnchoredPosition = RestPos + shake.Step(m_crash);
        }

        UpdateUnitColor();
        if (scaling.IsTracking())
        {
            scaling.Update(Time.Delta);
            Object.LocalScale = new Vector3(scaling.GetNowValue(), 1);
        }
    }

    void UpdateUnitPos()
    {
        m_ZVMTrackingVector2Pos.Update(Time.Delta);
        Object.AnchoredPosition = m_ZVMTrackingVector2Pos.GetNowValue();
        if (!m_ZVMTrackingVector2Pos.IsTracking())
        {
            FinishUnit();
        }
    }

    void SetUnitMovePos(Vector2 start, Vector2 target, float seconds)
    {
        if (start != target)
        {
            Object.AnchoredPosition = start;
            m_ZVMTrackingVector2Pos.SetNowValue(start);
            m_ZVMTrackingVector2Pos.SetTracking(target, Math.Max(seconds, float.Epsilon), TDT_SLOWER);
        }
    }

    /// <summary>A change of size begins at the size before this cut, and overrules the flip.</summary>
    void SetUnitScaleByTime(ZVCCutTemplet cut)
    {
        if (cut.m_CharScaleTime > 0)
        {
            scaling.SetNowValue(new ZVMVector2(Object.LocalScale.X, Object.LocalScale.Y));
            scaling.SetTracking(cut.m_CharScale, cut.m_CharScaleTime, TDT_NORMAL);
        }

        Object.LocalScale = new Vector3(cut.m_bFlip ? -1 : 1, 1, 1);
    }

    void BounceUnit(int count, float time)
    {
        m_bounceSequence = Tweens.Sequence();
        for (var hop = 0; hop < count; hop++)
        {
            m_bounceSequence
                .Append(Object.TweenAnchoredY(RestPos.Y + BOUNCE_DIST_VALUE_Y, time))
                .Append(Object.TweenAnchoredY(RestPos.Y, time));
        }

        m_bounceSequence.Then(FinishUnit);
    }

    void StopEasing()
    {
        scaling.StopTracking();
        m_ZVMTrackingFloatUnitAlpha.StopTracking();
        m_ZVMTrackingFloatUnitColor.StopTracking();
    }

    void Neutralise()
    {
        StopEasing();
        Object.LocalScale = Vector3.One;
        m_ZVCUICharacterView.SetColor(Color.White);
        m_ZVCUICharacterView.CleanupAllEffect();
    }
}
