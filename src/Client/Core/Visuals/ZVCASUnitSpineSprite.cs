/*
 * Wraps a pooled instance whose skeleton sits in the child SPINE_SkeletonAnimation. LoadComplete
 * reads the renderer, its material and the bones from that child, and the other methods work on
 * what it stored, treating null as nothing to do. Replacement and dissolve materials are shown
 * through the skeleton's MaterialOverrides, entered under m_Material as the key. A skin takes two
 * calls: SetReplaceMatResource opens the asset, then SetOverrideMaterial copies and shows it.
 * Close takes the material changes off the renderer, and Unload also lets go of the references
 * into the instance.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A unit's figure in the world. Its owner moves the skeleton; this holds its tint, materials and bones.</summary>
public class ZVCASUnitSpineSprite : ZVCASInstance, IDissolving
{
    const float Keep = -1;

    readonly PropertyBlock m_MPB = new();
    readonly Dictionary<string, Bone> m_dicBone = [];
    string m_SortingLayerNameOrg = SortingLayers.Default;
    /// <summary>
    /// The renderer's material as found at load. It is the key in MaterialOverrides and what Close
    /// puts back, so it must stay the same object while the figure is loaded.
    /// </summary>
    Material? m_Material;
    Dissolve? m_DissolveMaterial;
    /// <summary>
    /// An open handle that this object owns. CloseReplaceMatResource hands it back and sets null,
    /// so calling that from both Close and Unload closes it once.
    /// </summary>
    ZVCAssetResourceData? m_ReplaceMatResource;
    Material? m_ReplaceMaterial;
    Dissolve? m_ReplaceDissolveMaterial;

    public ZVCASUnitSpineSprite(string bundleName, string name, bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSpineSprite, bundleName, name)
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    public SceneObject? m_UnitSpineSpriteInstant => Instance;

    public SceneObject? m_SPINE_SkeletonAnimation { get; private set; }

    public SkeletonAnimation? m_cSkeletonAnimation { get; private set; }

    public SkeletonRenderer? m_MeshRenderer { get; private set; }

    public Color m_Color { get; private set; } = Color.White;

    public Bone? m_Bone_Move { get; private set; }

    public Bone? m_Bone_Head { get; private set; }

    public Vector3 m_Bone_MovePos { get; private set; }

    public Vector3 m_Bone_HeadPos { get; private set; }

    /// <summary>
    /// The constructor calls this virtual method. Sealing it keeps a derived class from running its
    /// own override before its constructor body has run.
    /// </summary>
    public sealed override void Load(bool bAsync) => base.Load(bAsync);

    public override bool LoadComplete()
    {
        if (Instance is not { } figure)
        {
            return false;
        }

        figure.GetComponent<ZVCComSpineAnimControl>()?.Enabled = false;
        m_SPINE_SkeletonAnimation = figure.Find("SPINE_SkeletonAnimation");
        if (m_SPINE_SkeletonAnimation is null)
        {
            Log.Error($"{m_ObjectPoolName} has no sub prefab name SPINE_SkeletonAnimation");
            return false;
        }

        // A missing renderer or material is logged in there but does not fail the load, so later
        // code has to go on checking both for null.
        TakeRenderer(m_SPINE_SkeletonAnimation);
        ZVCUtil.SetParticleSystemRendererSortOrder(figure.GetComponentsBelow<ParticleRenderer>(withInactive: true), true);
        m_Color = Color.White;
        // Must be set before the two GetBone calls, which search the skeleton through this field
        // and would find nothing without it.
        m_cSkeletonAnimation = m_SPINE_SkeletonAnimation.GetComponent<SkeletonAnimation>();
        (m_Bone_Move, m_Bone_Head) = (GetBone("MOVE"), GetBone("BIP01_HEAD"));
        return true;
    }

    public override void Open()
    {
        base.Open();
        SetColor(1, 1, 1, 1, bForce: true);
        SetOverrideMaterial();
    }

    public override void Close()
    {
        SetSortingLayerName(m_SortingLayerNameOrg);
        Record?.Close();
        m_MeshRenderer?.Material = m_Material;
        m_MeshRenderer?.Properties = null;
        ClearReplaceMat();

        // The next user may wear another skin.
        CloseReplaceMatResource();
    }

    public override void Unload()
    {
        // Has to come before the fields are set to null: the overrides are reached through
        // m_cSkeletonAnimation.
        ClearReplaceMat();
        CloseReplaceMatResource();
        (m_SPINE_SkeletonAnimation, m_cSkeletonAnimation, m_MeshRenderer, m_Material, m_DissolveMaterial) = (null, null, null, null, null);
        (m_Bone_Move, m_Bone_Head) = (null, null);
        // The cached bones belong to the skeleton that goes away. Left here, they would be
        // returned by GetBone after another load.
        m_dicBone.Clear();
        base.Unload();
    }

    /// <summary>A skin's own material. It shows from the next <see cref="SetOverrideMaterial"/> on.</summary>
    public void SetReplaceMatResource(string bundleName, string assetName, bool bAsync)
    {
        CloseReplaceMatResource();
        m_ReplaceMaterial = null;
        // A name of one character or none means no replacement: the resource stays null, and the
        // next SetOverrideMaterial leaves the figure in its own material.
        if (assetName.Length > 1)
        {
            m_ReplaceMatResource = ZVCAssetResourceManager.OpenResource<Material>(bundleName, assetName, bAsync);
        }
    }

    /// <summary>
    /// Builds the replacement anew on each call. If the resource is still loading, the figure falls
    /// back to its own material and nothing retries later, so the caller has to call again once it
    /// is done.
    /// </summary>
    public void SetOverrideMaterial()
    {
        if (!m_bIsLoaded)
        {
            return;
        }

        ClearReplaceMat();
        if (m_ReplaceMatResource is { } resource && resource.IsDone() && resource.GetAsset<Material>() is { } replacement)
        {
            (m_ReplaceMaterial, m_ReplaceDissolveMaterial) = (replacement.Copy(), new Dissolve(replacement));
            SetDissolveOn(false);
        }
    }

    public void ClearReplaceMat()
    {
        m_cSkeletonAnimation?.MaterialOverrides.Clear();
        (m_ReplaceMaterial, m_ReplaceDissolveMaterial) = (null, null);
    }

    /// <param name="fA">-1 keeps the alpha.</param>
    /// <param name="bForce">Shows the tint that is stored, whatever the other arguments say.</param>
    public void SetColor(float fR, float fG, float fB, float fA = Keep, bool bForce = false)
    {
        if (!bForce)
        {
            // With a stored tint of (1, 1, 1, 0.5), SetColor(1, 0, 0) gives (1, 0, 0, 0.5).
            var color = new Color(fR, fG, fB, fA == Keep ? m_Color.A : fA);
            if (color == m_Color)
            {
                return;
            }

            m_Color = color;
        }

        m_MPB.Set(Material.ColorProperty, m_Color);
        // White changes nothing, so the renderer then gets no property block at all and draws with
        // the plain values of its material.
        m_MeshRenderer?.Properties = m_Color == Color.White ? null : m_MPB;
    }

    public void SetSortingLayerName(string sortingLayerName) => m_MeshRenderer?.SortingLayer = sortingLayerName;

    /// <summary>
    /// When on, the replacement's dissolve goes before the figure's own. When off, the replacement
    /// is shown if there is one; otherwise no override is entered and the skeleton draws with
    /// m_Material.
    /// </summary>
    public void SetDissolveOn(bool bOn)
    {
        if (m_Material is null || m_cSkeletonAnimation?.MaterialOverrides is not { } overrides)
        {
            return;
        }

        // Taken out first so that the former choice does not linger when there is nothing to show,
        // and so that Add does not meet an existing key.
        overrides.Remove(m_Material);
        if ((bOn ? (m_ReplaceDissolveMaterial ?? m_DissolveMaterial)?.Material : m_ReplaceMaterial) is { } shown)
        {
            overrides.Add(m_Material, shown);
        }
    }

    public void SetDissolveBlend(float fBlend) => (m_ReplaceDissolveMaterial ?? m_DissolveMaterial)?.SetBlend(fBlend);

    /// <inheritdoc cref="Dissolve.SetGlow"/>
    public void SetDissolveColor(Color color) => (m_ReplaceDissolveMaterial ?? m_DissolveMaterial)?.SetGlow(color);

    /// <summary>
    /// The position is a snapshot: call this again after the skeleton has moved. Without the bone
    /// the last value stays.
    /// </summary>
    public void CalcBoneMoveWorldPos() => m_Bone_MovePos = m_Bone_Move is { } bone ? WorldPosOf(bone) : m_Bone_MovePos;

    public void CalcBoneHeadWorldPos() => m_Bone_HeadPos = m_Bone_Head is { } bone ? WorldPosOf(bone) : m_Bone_HeadPos;

    /// <summary>
    /// Only bones that were found are cached. A miss is searched again next time, so asking before
    /// the skeleton is there does no lasting harm.
    /// </summary>
    public Bone? GetBone(string boneName)
    {
        if (!m_dicBone.TryGetValue(boneName, out var bone) && (bone = m_cSkeletonAnimation?.Skeleton?.FindBone(boneName)) is not null)
        {
            m_dicBone.Add(boneName, bone);
        }

        return bone;
    }

    /// <summary>
    /// The result tells a missing bone, which gives false and the zero vector, from a bone that
    /// lies at the origin.
    /// </summary>
    public bool GetBoneWorldPos(string boneName, out Vector3 worldPos)
    {
        var bone = GetBone(boneName);
        worldPos = bone is null ? default : WorldPosOf(bone);
        return bone is not null;
    }

    Vector3 WorldPosOf(Bone bone) => m_SPINE_SkeletonAnimation?.ToWorld(new Vector3(bone.Position, 0)) ?? default;

    void TakeRenderer(SceneObject skeleton)
    {
        m_MeshRenderer = skeleton.GetComponentBelow<SkeletonRenderer>(withInactive: true);
        m_SortingLayerNameOrg = m_MeshRenderer?.SortingLayer ?? SortingLayers.Default;
        m_Material = m_MeshRenderer?.Material;
        m_DissolveMaterial = m_Material is null ? null : new Dissolve(m_Material);
        if (m_MeshRenderer is null)
        {
            Log.Error($"m_MeshRenderer is null : {m_ObjectPoolBundleName} / {m_ObjectPoolName}");
        }
        else if (m_Material is null)
        {
            Log.Error($"m_MeshRendererOrg.sharedMaterial is null : {m_ObjectPoolBundleName} / {m_ObjectPoolName}");
        }
    }

    void CloseReplaceMatResource()
    {
        if (m_ReplaceMatResource is { } resource)
        {
            ZVCAssetResourceManager.CloseResource(resource);
            m_ReplaceMatResource = null;
        }
    }
}
