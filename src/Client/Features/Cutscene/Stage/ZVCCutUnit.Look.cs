using static Veltrane.Client.ZVCUICharacterView;

namespace Veltrane.Client;

// Who is shown, with which face, and how bright.
public sealed partial class ZVCCutUnit
{
    const float DARK_COLOR = 0.25f;
    static readonly Color Night = new(0.5f, 0.53f, 0.67f);
    const float UNIT_COLOR_CHANGE_TIME = 0.15f;
    const float WhitenSeconds = 0.2f;
    const float FadeSeconds = 1.5f;

    readonly ZVMTrackingFloat m_ZVMTrackingFloatUnitColor = new();
    readonly ZVMTrackingFloat m_ZVMTrackingFloatUnitAlpha = new();
    string m_prefab = "";

    public void DarkenUnit()
    {
        if (m_ZVCUICharacterView.HasCharacterIllust())
        {
            Track(m_ZVMTrackingFloatUnitColor, GreyOf(m_ZVCUICharacterView.GetColor()), DARK_COLOR, UNIT_COLOR_CHANGE_TIME);
        }
    }

    /// <summary>Plain grey would give pale people dark faces. Who is silent stands in the blue of the night instead.</summary>
    static Color Shade(float grey) => Color.Lerp(Night, Color.White, (grey - DARK_COLOR) / (1 - DARK_COLOR));

    static float GreyOf(Color shade) => DARK_COLOR + ((shade.R - Night.R) / (1 - Night.R) * (1 - DARK_COLOR));

    static void Track(ZVMTrackingFloat tracker, float from, float to, float seconds)
    {
        tracker.SetNowValue(from);
        tracker.SetTracking(to, seconds, TRACKING_DATA_TYPE.TDT_NORMAL);
    }

    void SetUnitIllust(ZVCCutScenCharTemplet character, ZVCCutTemplet cut, ZVCCutUnit? from)
    {
        var (view, isNew) = (m_ZVCUICharacterView, m_prefab != character.m_PrefabStr);
        var darkAlpha = view.GetCurrEffectType() == EffectType.Hologram ? 0.5f : 1;
        m_prefab = character.m_PrefabStr;
        view.SetColor(Color.White, bIncludeEffect: true);
        view.SetCharacterIllust(m_prefab, character.m_Background, bVFX: false);
        view.SetCharacterIllustBackgroundEnable(character.m_Background);
        if (cut.CutUnitAction == CutUnitPosAction.DARK)
        {
            view.SetColor(Shade(DARK_COLOR).WithAlpha(darkAlpha), bIncludeEffect: true);
        }

        if (cut.m_bCharFadeOut)
        {
            Track(m_ZVMTrackingFloatUnitAlpha, 1, 0, FadeSeconds);
        }
        else if (isNew && cut.CutUnitAction != CutUnitPosAction.DARK)
        {
            Enter(cut);
        }

        Object.MakeLast();
        ShowFace(cut, from);
        if (cut.m_bCharHologramEffect)
        {
            view.PlayEffect(EffectType.Hologram);
        }

        view.SetPinup(cut.m_bCharPinup, cut.m_bCharPinupEasingTime);
    }

    void Enter(ZVCCutTemplet cut)
    {
        if (cut.m_bCharFadeIn)
        {
            Track(m_ZVMTrackingFloatUnitAlpha, 0, 1, FadeSeconds);
            m_ZVCUICharacterView.SetColor(1, 1, 1, 0, bIncludeEffect: true);
        }
        else if (cut.CutUnitAction != CutUnitPosAction.MOVE)
        {
            Track(m_ZVMTrackingFloatUnitColor, 0, 1, WhitenSeconds);
        }
    }

    /// <summary>Somebody who changes places keeps breathing in the same rhythm.</summary>
    void ShowFace(ZVCCutTemplet cut, ZVCCutUnit? from)
    {
        if (from?.m_ZVCCutTemplet?.m_Face == cut.m_Face && from.m_ZVCUICharacterView.GetUnitIllust() is { } before)
        {
            m_ZVCUICharacterView.SetAnimationTrackTime(before.GetCurrentAnimationTime());
        }

        if (cut.m_Face != ZVCASUIUnitIllust.eAnimation.NONE)
        {
            m_ZVCUICharacterView.SetAnimation(cut.m_Face, cut.m_bFaceLoop);
        }
    }

    void UpdateUnitColor()
    {
        if (m_ZVMTrackingFloatUnitColor.IsTracking())
        {
            m_ZVMTrackingFloatUnitColor.Update(Time.Delta);
            var shade = Shade(m_ZVMTrackingFloatUnitColor.GetNowValue());
            m_ZVCUICharacterView.SetColor(shade.WithAlpha(m_ZVCUICharacterView.GetColor().A), bIncludeEffect: true);
        }

        if (m_ZVMTrackingFloatUnitAlpha.IsTracking())
        {
            m_ZVMTrackingFloatUnitAlpha.Update(Time.Delta);
            m_ZVCUICharacterView.SetColor(1, 1, 1, m_ZVMTrackingFloatUnitAlpha.GetNowValue(), bIncludeEffect: true);
        }
    }

    void FinishFade()
    {
        if (m_ZVMTrackingFloatUnitAlpha.IsTracking())
        {
            m_ZVMTrackingFloatUnitAlpha.StopTracking();
            m_ZVCUICharacterView.SetColor(1, 1, 1, m_ZVMTrackingFloatUnitAlpha.GetTargetValue(), bIncludeEffect: true);
        }
    }
}
