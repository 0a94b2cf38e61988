namespace Veltrane.Client;

/// <summary>A camera of an effect that draws into a texture. Of the stages that share a tag only one draws, for all.</summary>
public sealed class ZVC_FX_RENDER_STAGE : Component
{
    readonly List<SceneObject> group = [];
    RenderTexture? instanceRT;
    Material? instanceMat;
    bool init;

    /// <summary>None: the one on the own object.</summary>
    public Camera? m_Camara;
    public RenderTexture? m_RenderTexture;
    public string m_TagName = "";

    /// <summary>Works on its own copies of texture and material.</summary>
    public bool m_UseInstance;

    /// <summary>The copy is shown by the graphics, not by the renderers.</summary>
    public bool m_IsMaskableGraphic;
    public Material? m_Material;
    public Drawable[] m_Renderers = [];
    public RawImage[] m_MaskableGraphics = [];

    /// <summary>This is the one of its group that draws.</summary>
    [NotInLayout]
    public bool RenderMain { get; set; }

    protected override void OnCreated()
    {
        m_Camara ??= GetComponent<Camera>();
        if (m_Camara is null || m_RenderTexture is null)
        {
            EffectWorld.Warn(this, m_Camara is null ? "Null Camara" : "Null RendTexture");
            EffectWorld.Warn(this, "Not Initialized");
            return;
        }

        init = true;
        if (m_UseInstance)
        {
            MakeInstances(m_RenderTexture);
        }
        else
        {
            m_Material?.MainTexture = m_RenderTexture;
        }
    }

    protected override void OnActivated()
    {
        if (init)
        {
            Show(instanceRT, instanceMat);
            SetRenderStage(instanceRT ?? m_RenderTexture);
        }
    }

    protected override void OnDeactivated()
    {
        if (init)
        {
            (RenderMain, m_Camara!.Enabled, m_Camara.Target) = (false, false, null);
            Show(m_RenderTexture, m_Material);
        }
    }

    protected override void OnDestroyed()
    {
        m_RenderTexture?.Release();
        instanceRT?.Release();
    }

    void MakeInstances(RenderTexture shared)
    {
        instanceRT = new RenderTexture(shared.Width, shared.Height, shared.Name);
        if (m_IsMaskableGraphic)
        {
            return;
        }

        instanceMat = m_Material?.Copy();
        instanceMat?.MainTexture = instanceRT;
        if (instanceMat is null)
        {
            EffectWorld.Warn(this, "Null Material");
        }
    }

    void Show(Texture? tex, Material? mat)
    {
        foreach (var graphic in m_UseInstance && m_IsMaskableGraphic ? m_MaskableGraphics : [])
        {
            graphic.Texture = tex;
        }

        foreach (var renderer in m_UseInstance && !m_IsMaskableGraphic ? m_Renderers : [])
        {
            renderer.Material = mat;
        }
    }

    void SetRenderStage(RenderTexture? rt)
    {
        m_Camara!.Target ??= rt;
        World.FindTagged(m_TagName, group);
        var stages = group
            .Select(static one => one.GetComponent<ZVC_FX_RENDER_STAGE>())
            .Append(this)
            .OfType<ZVC_FX_RENDER_STAGE>()
            .ToList();
        var main = stages.Find(static stage => stage.RenderMain) ?? stages.Find(static stage => stage.IsRunning && stage.init);
        foreach (var stage in stages)
        {
            stage.RenderMain = ReferenceEquals(stage, main);
            stage.m_Camara?.Enabled = stage.RenderMain;
        }
    }
}
