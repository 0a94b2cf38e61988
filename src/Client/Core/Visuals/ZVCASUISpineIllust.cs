/*
 * Loads a layout with one or two skeleton graphics and keeps the parts of it that the rest of the
 * class works on. The constructor starts the load, and LoadComplete looks up graphics, effects,
 * speech bubble anchors and default materials. From then on Open and Close alternate as the figure
 * is used and put away, until Unload closes the layout and forgets the parts. Each part may be
 * missing, so all uses of them allow for null.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A character moved by a skeleton. It may have a second one for its background.</summary>
public sealed partial class ZVCASUISpineIllust : ZVCASUIUnitIllust
{
    const string MainGraphic = "SPINE_SkeletonGraphic";
    const string BackgroundGraphic = "SPINE_BG";

    ZVCAssetInstanceData? m_SpineIllustInstant;
    SkeletonGraphic? m_SpineIllustInstant_SkeletonGraphic;
    SkeletonGraphic? m_SpineIllustBG;
    ZVCComSpineSkeletonAnimationEvent? m_ZVCComSpineSkeletonAnimationEvent;
    ZVC_FX_SPINE_ILLUST? m_ZVCFxSpineIllust;
    ZVC_FX_SPINE_EVENT_STATE? m_ZVCFxSpineEventState;
    SceneObject? m_vfx_back;
    SceneObject? m_vfx_front;
    SceneObject? m_trTalk_L;
    SceneObject? m_trTalk_R;
    /// <summary>
    /// The colour last asked for. It fills in the channels given as -1 and spares the graphics a
    /// change to the same colour.
    /// </summary>
    Color tint = Color.White;

    public ZVCASUISpineIllust(string bundleName, string name, bool bAsync)
    {
        m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUISpineIllust;
        (m_ObjectPoolBundleName, m_ObjectPoolName) = (bundleName, name);
        m_bUnloadable = true;
        Load(bAsync);
    }

    /// <summary>
    /// Checks for destruction on each access, since the object can go while its record is still
    /// held.
    /// </summary>
    SceneObject? Instance => m_SpineIllustInstant?.m_Instant is { IsDestroyed: false } instance ? instance : null;

    public override void Load(bool bAsync)
    {
        // Closes the record of an earlier load before the field is overwritten.
        CloseInstance();
        m_SpineIllustInstant = ZVCAssetResourceManager.OpenInstance<Layout>(m_ObjectPoolBundleName, m_ObjectPoolName, bAsync);
    }

    public override bool LoadComplete()
    {
        if (Instance is not { } instance)
        {
            return false;
        }

        // Searches inactive objects too, because parts of the layout may be switched off when it
        // arrives.
        FindGraphics(instance.GetComponentsBelow<SkeletonGraphic>(withInactive: true));
        m_ZVCComSpineSkeletonAnimationEvent = instance.GetComponentBelow<ZVCComSpineSkeletonAnimationEvent>(withInactive: true);
        m_ZVCFxSpineIllust = instance.GetComponentBelow<ZVC_FX_SPINE_ILLUST>(withInactive: true);
        m_ZVCFxSpineEventState = m_ZVCComSpineSkeletonAnimationEvent?.m_EFFECT_ROOT?.GetComponent<ZVC_FX_SPINE_EVENT_STATE>();
        // Taken before an effect can replace them; SetDefaultMaterial returns to these.
        m_matDefault = m_SpineIllustInstant_SkeletonGraphic?.Material;
        m_matDefaultBG = m_SpineIllustBG?.Material;
        m_vfx_back = instance.Find("VFX_BACK");
        m_vfx_front = instance.Find("VFX_FRONT");
        m_trTalk_L = instance.Find("Root_Speach_Bubble_L");
        m_trTalk_R = instance.Find("Root_Speach_Bubble_R");
        return true;
    }

    public override void Open()
    {
        if (Instance is { } instance)
        {
            // The previous user may have left an effect material or hidden effects, so both are
            // reset before the figure is shown.
            SetDefaultMaterial();
            ShowEffects(true);
            instance.Show();
            SetColor(1, 1, 1, 1);
        }
    }

    /// <summary>The next user finds the figure as it was made, and not in the mood of this one.</summary>
    public override void Close()
    {
        m_SpineIllustInstant?.Close();
        // SetDefaultAnimation may have changed it, and SetAnimation would lead the next user's
        // figure back to that mood.
        m_eDefaultAnimation = eAnimation.UNIT_IDLE;
        // Done here because InitializeAnimation makes only the main graphic anew. That call
        // follows and also reattaches the listeners.
        m_SpineIllustBG?.Initialize();
        InitializeAnimation();
    }

    public override void Unload()
    {
        CloseInstance();
        // Only the effect's copy is unloaded; the default materials belong to the graphics and are
        // just forgotten.
        UnloadEffectMaterial();
        (m_ZVCFxSpineIllust, m_ZVCFxSpineEventState) = (null, null);
        (m_SpineIllustInstant_SkeletonGraphic, m_SpineIllustBG, m_matDefault, m_matDefaultBG) = (null, null, null, null);
        (m_ZVCComSpineSkeletonAnimationEvent, m_vfx_back, m_vfx_front, m_trTalk_L, m_trTalk_R) = (null, null, null, null, null);
    }

    public override Color GetColor() => m_SpineIllustInstant_SkeletonGraphic?.Color ?? Color.White;

    public override void SetColor(float fR, float fG, float fB, float fA)
    {
        // On a white figure, SetColor(-1, -1, -1, 0.5) changes the alpha alone and gives (1, 1, 1,
        // 0.5).
        var wanted = new Color(fR == -1 ? tint.R : fR, fG == -1 ? tint.G : fG, fB == -1 ? tint.B : fB, fA == -1 ? tint.A : fA);
        if (wanted != tint)
        {
            tint = wanted;
            m_SpineIllustInstant_SkeletonGraphic?.Color = wanted;
            m_SpineIllustBG?.Color = wanted;
        }
    }

    public override void SetParent(SceneObject? parent, bool worldPositionStays) => Instance?.SetParent(parent, worldPositionStays);

    public override SceneObject? GetRectTransform() => Instance;

    public override void SetVFX(bool bSet)
    {
        // Listeners are attached again even when the effects are being hidden.
        ListenAnew();
        ShowEffects(bSet);
    }

    public override SceneObject? GetTalkTransform(bool bLeft) => bLeft ? m_trTalk_L : m_trTalk_R;

    public override Vector3 GetBoneWorldPosition(string boneName)
    {
        // A bone's position is in the skeleton's units: UnitScale brings it to those of the
        // graphic, and ToWorld from there into the world. A missing skeleton is logged like a
        // missing bone and gives the zero vector.
        if (m_SpineIllustInstant_SkeletonGraphic is { Skeleton: { } skeleton } graphic && skeleton.FindBone(boneName) is { } bone)
        {
            return graphic.Object.ToWorld(new Vector3(bone.Position * graphic.UnitScale, 0));
        }

        Log.Error($"Bone {boneName} not found!");
        return default;
    }

    void FindGraphics(List<SkeletonGraphic> graphics)
    {
        // A single graphic is the main one whatever it is called. Among several the name decides,
        // regardless of case, and only then is a background looked for.
        m_SpineIllustInstant_SkeletonGraphic = graphics.Count == 1 ? graphics[0] : Named(graphics, MainGraphic);
        m_SpineIllustBG = graphics.Count > 1 ? Named(graphics, BackgroundGraphic) : null;
        if (m_SpineIllustInstant_SkeletonGraphic is null && graphics.Count > 0)
        {
            Log.Error(
                "복수개의 Spine 오브젝트가 존재하나 SPINE_SkeletonGraphic가 존재하지 않음. 가장 앞의 오브젝트를 메인 오브젝트로 사용함"
            );
            // With several graphics and none of the expected name, the last in the list serves as
            // the main one.
            m_SpineIllustInstant_SkeletonGraphic = graphics[^1];
        }
    }

    static SkeletonGraphic? Named(List<SkeletonGraphic> graphics, string name) =>
        graphics.Find(graphic => graphic.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Listens again, since the skeleton may have been made anew.</summary>
    void ListenAnew()
    {
        m_ZVCFxSpineIllust?.InitEventListener();
        m_ZVCFxSpineEventState?.InitEventListener();
    }

    void ShowEffects(bool shows)
    {
        ZVCUtil.SetGameobjectActive(m_vfx_back, shows);
        ZVCUtil.SetGameobjectActive(m_vfx_front, shows);
    }

    void CloseInstance()
    {
        // Clearing the field makes a second call harmless, as when Load follows Unload.
        if (m_SpineIllustInstant is { } record)
        {
            ZVCAssetResourceManager.CloseInstance(record);
            m_SpineIllustInstant = null;
        }
    }
}
