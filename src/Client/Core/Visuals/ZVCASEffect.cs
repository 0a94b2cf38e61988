using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// One reusable instance of an effect: a hit, a number, a cut-in. Animators, skeletons, timelines and particles may move it in any mix.
/// The <see cref="ZVCEffectManager"/> sets it up, steps it and gives it back to the pool.
/// </summary>
public sealed partial class ZVCASEffect : ZVCASInstance, IDissolving
{
    const float None = -1;
    const string WorldSkeleton = "SPINE_SkeletonAnimation";

    readonly ZVCAnim2D m_Anim2D = new();
    readonly ZVCAnimSpine m_AnimSpine = new();
    Animator? m_Animator;
    ParticleSystem[] m_ParticleSystems = [];
    Camera[] m_Cameras = [];
    bool m_bSpineUI;
    Drawable? m_MeshRenderer;
    Material? m_Material;
    Dissolve? m_DissolveMaterial;
    ZVMUnit? m_MasterUnit;
    bool m_canIgnoreStopTime;
    bool m_applyStopTime;

    /// <summary>0 while it lies in the pool.</summary>
    public int m_EffectUID;
    public ZVM_EFFECT_PARENT_TYPE m_ZVM_EFFECT_PARENT_TYPE;
    public short m_MasterUnitGameUID;
    public bool m_bPlayed;

    /// <summary>It is the look of a damage effect, and so freezes with the world.</summary>
    public bool m_bDEEffect;
    public bool m_bAutoDie;
    public bool m_bCutIn;

    /// <summary>The bone of its unit that it is kept on.</summary>
    public string m_BoneName = "";

    /// <summary>Its unit stops it when the unit's state ends.</summary>
    public bool m_bStateEndStop;
    public bool m_bStateEndStopForce;

    public ZVCASEffect(string bundleName, string name, bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, bundleName, name)
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    public SceneObject? m_EffectInstant => Instance;

    /// <summary>Its unit keeps it at the gauge instead of the body.</summary>
    public bool m_bUseGuageAsRoot { get; private set; }

    /// <summary>It is a figure of the world.</summary>
    public bool m_bSpine { get; private set; }

    /// <summary>It plays "END" when it is stopped, and is not over before.</summary>
    public bool m_bEndAnim { get; private set; }

    /// <summary>A part of the effect, by name.</summary>
    public SceneObject? GetTransform(string boneName) => Record?.GetTransform(boneName);

    public void SetGuageRoot(bool value) => m_bUseGuageAsRoot = value;

    public void SetCanIgnoreStopTime(bool bValue) => m_canIgnoreStopTime = bValue;

    public void SetApplyStopTime(bool bValue) => m_applyStopTime = bValue;

    public bool CanIgnoreStopTime() => m_canIgnoreStopTime;

    public bool ApplyStopTime() => m_applyStopTime;

    public bool GetLoadFail() => Record?.GetLoadFail() ?? true;

    public ZVMUnit? GetMasterUnit() =>
        m_MasterUnit ??= m_MasterUnitGameUID == 0 ? null : BattleStage.Game?.GetUnit(m_MasterUnitGameUID, bChain: true, bPool: false);

    public override void Load(bool bAsync)
    {
        Init();
        base.Load(bAsync);
    }

    public override bool LoadComplete()
    {
        if (GetLoadFail() || Instance is not { } effect)
        {
            return false;
        }

        // It has no place yet, and nothing of it may run before its start.
        effect.Hide();
        Record!.ResetTransformToOrg();
        m_RectTransform = effect.GetComponentBelow<Graphic>(withInactive: true) is null ? null : effect;
        m_ParticleSystems = [.. effect.GetComponentsBelow<ParticleSystem>(withInactive: true)];
        m_Cameras = [.. effect.GetComponentsBelow<Camera>(withInactive: true)];
        BindAnimator(effect);
        if (!BindWorldSkeleton(effect))
        {
            BindCanvasSkeleton(effect);
            RememberPaces(effect);
        }

        (scaleOrg, m_RotateOrg) = (effect.LocalScale, effect.LocalAngles);
        m_fScale = scaleOrg;
        return true;
    }

    public override void Open()
    {
        m_bPlayed = false;
        m_ZVM_GAME_SPEED_TYPE = default;
        SetPace(BattleStage.IsRunning ? BattleStage.EffectPace(default) : 1);
    }

    public override void Close()
    {
        m_AnimSpine.ResetParticleSimulSpeedOrg();
        base.Close();
        SetDissolveOn(false);
        Init();
    }

    public override void Unload()
    {
        foreach (var camera in m_Cameras)
        {
            camera.Target = null;
        }

        base.Unload();
        m_Anim2D.Init();
        m_AnimSpine.Init();
        (m_Animator, m_MeshRenderer, m_Material, m_DissolveMaterial, m_RectTransform) = (null, null, null, null, null);
        (m_ParticleSystems, m_Cameras) = ([], []);
        ForgetPaces();
    }

    public void SetDissolveOn(bool bOn) => m_MeshRenderer?.Material = bOn && m_DissolveMaterial is { } eaten ? eaten.Material : m_Material;

    public void SetDissolveBlend(float fBlend) => m_DissolveMaterial?.SetBlend(fBlend);

    /// <inheritdoc cref="Dissolve.SetGlow"/>
    public void SetDissolveColor(Color color) => m_DissolveMaterial?.SetGlow(color);

    void Init()
    {
        (m_EffectUID, m_ZVM_EFFECT_PARENT_TYPE, m_MasterUnitGameUID, m_MasterUnit) = (0, default, 0, null);
        (m_AnimName, m_fAnimSpeed, m_fAnimSpeedFinal, m_UseMasterAnimSpeed, m_ZVM_GAME_SPEED_TYPE) = ("", 1, 1, false, default);
        (m_bDEEffect, m_bDie, m_fReserveDieTime, m_bAutoDie, m_bCutIn) = (false, false, None, true, false);
        (m_bRight, m_OffsetX, m_OffsetY, m_OffsetZ, m_fAddRotate) = (true, 0, 0, 0, 0);
        (m_fScale, m_fScaleFactor, m_bUseZScale, m_bScaleChange) = (scaleOrg, Vector3.One, false, false);
        (m_BoneName, m_bUseBoneRotate, m_bStateEndStop, m_bStateEndStopForce) = ("", false, false, false);
        (m_bUseGuageAsRoot, m_canIgnoreStopTime, m_applyStopTime) = (false, false, false);
    }

    void BindAnimator(SceneObject effect)
    {
        m_Animator = effect.GetComponentBelow<Animator>(withInactive: true);
        if (m_Animator is null)
        {
            return;
        }

        m_Anim2D.SetAnimObj(effect);
        m_bEndAnim = HasState(EndAnim);
        if (HasState("BASE_LOOP"))
        {
            m_Anim2D.SetAnimAutoChange("BASE", "BASE_LOOP", bLoop: true, 1);
        }

        bool HasState(string state) => m_Animator.HasState(state) || m_Animator.HasState($"{m_ObjectPoolName}_{state}");
    }

    bool BindWorldSkeleton(SceneObject effect)
    {
        if (effect.Find(WorldSkeleton) is not { } skeleton)
        {
            return false;
        }

        m_bSpine = true;
        m_MeshRenderer = skeleton.GetComponentBelow<SkeletonRenderer>(withInactive: true);
        m_Material = m_MeshRenderer?.Material;
        m_AnimSpine.SetAnimObj(effect, bPreload: true);
        m_bEndAnim |= m_AnimSpine.HasAnim(EndAnim);
        if (m_Material is null)
        {
            Log.Error($"m_MeshRendererOrg.sharedMaterial is null, m_ObjectPoolName: {m_ObjectPoolName}");
            return true;
        }

        m_DissolveMaterial = new Dissolve(m_Material);
        if (!m_DissolveMaterial.CanGlow)
        {
            Log.Error($"m_DissolveMaterial does not have _DissolveGlowColor prop, m_ObjectPoolName: {m_ObjectPoolName}");
        }

        return true;
    }

    void BindCanvasSkeleton(SceneObject effect)
    {
        m_bSpineUI = effect.Find("SPINE_SkeletonGraphic") is not null;
        if (m_bSpineUI)
        {
            m_AnimSpine.SetAnimObj(effect, bPreload: true);
        }
    }
}
