/*
 * Wraps a pooled instance drawn by several sprite renderers and lets them be tinted, given a
 * shared material or moved to another sorting layer together. Load also opens that shared material
 * from the pool, and LoadComplete succeeds only when both are there. It then stores each renderer
 * with its own colour and material, which SetColor and SetMaterial use as their starting point.
 * Close puts the sorting layer back.
 */
namespace Veltrane.Client;

/// <summary>The figure of a unit that is made of plain pictures, without a skeleton.</summary>
public sealed class ZVCASUnitSprite : ZVCASInstance
{
    const float Keep = -1;

    (SpriteRenderer Renderer, Color OwnColor, Material? OwnMaterial)[] m_MainSpriteRenderer = [];
    ZVCASMaterial? m_MainMaterial;
    SortingGroup? m_SortingGroup;
    string m_OrgSortingLayerName = SortingLayers.Default;
    Color tint = Color.Clear;

    public ZVCASUnitSprite(string bundleName, string name, bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSprite, bundleName, name)
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    public SceneObject? m_UnitSpriteInstant => Instance;

    public override void Load(bool bAsync)
    {
        base.Load(bAsync);
        var pool = BattleStage.Pool;

        // A material that is queued before this object is complete before it.
        m_MainMaterial ??= pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASMaterial, "AB_MATERIAL", "MAT_ZVC_MAIN", bAsync) as ZVCASMaterial;
    }

    public override bool LoadComplete()
    {
        // The shared material counts as part of the load: without it SetMaterial(false) would have
        // nothing to assign.
        if (Instance is not { } figure || m_MainMaterial?.m_Material is null)
        {
            return false;
        }

        // Taken before any tint is applied, since these colours are the base of every later one.
        // Inactive parts are included, so they match when they are shown.
        m_MainSpriteRenderer =
        [
            .. figure.GetComponentsBelow<SpriteRenderer>(withInactive: true).Select(static part => (part, part.Color, part.Material)),
        ];
        ZVCUtil.SetParticleSystemRendererSortOrder(figure.GetComponentsBelow<ParticleRenderer>(withInactive: true), true);
        m_SortingGroup = figure.GetComponent<SortingGroup>();
        m_OrgSortingLayerName = m_SortingGroup?.SortingLayer ?? SortingLayers.Default;
        return true;
    }

    public override void Close()
    {
        ChangeSortingLayerName(m_OrgSortingLayerName);
        Record?.Close();
    }

    public override void Unload()
    {
        m_MainMaterial?.Unload();
        (m_MainSpriteRenderer, m_MainMaterial, m_SortingGroup) = ([], null, null);
        base.Unload();
    }

    public void ChangeSortingLayerName(string layerName) => m_SortingGroup?.SortingLayer = layerName;

    /// <param name="fA">-1: every part has its own alpha.</param>
    public void SetColor(float fR, float fG, float fB, float fA = Keep)
    {
        // The alpha is a factor on each part's own. For a part with alpha 0.5, leaving fA out
        // gives 0.5, and passing 0.5 gives 0.25.
        var wanted = new Color(fR, fG, fB, fA == Keep ? 1 : fA);
        if (wanted == tint)
        {
            return;
        }

        tint = wanted;
        foreach (var (renderer, own, _) in m_MainSpriteRenderer)
        {
            // Multiplies the stored colour and not the current one, so repeated tints replace each
            // other and do not pile up.
            renderer.Color = own * tint;
        }
    }

    public void SetMaterial(bool bOrg)
    {
        foreach (var (renderer, _, own) in m_MainSpriteRenderer)
        {
            renderer.Material = bOrg ? own : m_MainMaterial?.m_Material;
        }
    }
}
