/*
 * Replaces a unit's illustration with one that draws nothing and keeps what a screen last set on
 * it. The constructor fills in the pool type and name and marks it as loaded, so the pool can hand
 * it out without reading an asset. Most overrides only write to properties that a test reads
 * afterwards, and a bare scene object serves as the body that screens attach and move.
 */
using System.Numerics;
using Veltrane.Model;

namespace Veltrane.Client.Tests;

/// <summary>An illustration without a picture. It lies in the pool under a name until a screen asks for it.</summary>
sealed class TestIllust : ZVCASUIUnitIllust
{
    readonly SceneObject body = new("Body");

    public TestIllust(string name)
    {
        m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUISpineIllust;
        // Bundle and asset share one name, so a screen has to ask for the same text in both
        // places.
        m_ObjectPoolBundleName = m_ObjectPoolName = name;
        m_bIsLoaded = true;
    }

    public eAnimation Playing { get; private set; }

    /// <summary>
    /// Does not advance with the frames: it changes only when a screen or the test sets it.
    /// </summary>
    public float Position { get; set; }

    public Color Tint { get; private set; } = Color.White;

    public bool ShowsBackground { get; private set; }

    public bool ShowsEffects { get; private set; }

    /// <summary>
    /// Starts at -1 so that a test can tell index 0 from no call at all.
    /// </summary>
    public int Option { get; private set; } = -1;

    /// <summary>
    /// Shown means attached: Close, or a null parent, ends it.
    /// </summary>
    public bool IsShown => body.Parent is not null;

    public override Color GetColor() => Tint;

    public override void SetColor(float fR, float fG, float fB, float fA) => Tint = new Color(fR, fG, fB, fA);

    public override void SetParent(SceneObject? parent, bool worldPositionStays) => body.SetParent(parent, worldPositionStays);

    public override SceneObject GetRectTransform() => body;

    public override void SetEffectMaterial(ZVCUICharacterView.EffectType effect) { }

    public override void SetDefaultMaterial() { }

    public override void SetVFX(bool bSet) => ShowsEffects = bSet;

    public override void SetIllustBackgroundEnable(bool bValue) => ShowsBackground = bValue;

    public override void SetSkinOption(int index) => Option = index;

    public override SceneObject GetTalkTransform(bool bLeft) => body;

    public override bool HasAnimation(eAnimation eAnim) => true;

    /// <summary>
    /// The lengths differ, 6 against 4, so that a test can tell which animation a screen measured.
    /// </summary>
    public override float GetAnimationTime(eAnimation eAnim) => eAnim == eAnimation.UNIT_TIRED ? 6 : 4;

    public override eAnimation GetCurrentAnimation(int trackIndex = 0) => Playing;

    public override float GetCurrentAnimationTime(int trackIndex = 0) => Position;

    public override void SetAnimationTrackTime(float fTrackTime) => Position = fTrackTime;

    /// <summary>
    /// Track, loop and restart flag are ignored: a call on any track replaces Playing and moves
    /// Position to fStartTime, even for the animation already playing.
    /// </summary>
    public override void SetAnimation(
        eAnimation eAnim,
        bool loop,
        int trackIndex = 0,
        bool bForceRestart = true,
        float fStartTime = 0,
        bool bReturnDefault = true
    ) => (Playing, Position) = (eAnim, fStartTime);

    public override void InitializeAnimation() { }

    public override void Close() => body.SetParent(null, false);
}
