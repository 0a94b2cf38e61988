namespace Veltrane.Client;

/// <summary>Drives shader values of a renderer of the world, without touching the material that it shares with others.</summary>
public sealed class ZVC_FXM_MATERIAL : MaterialModule
{
    readonly PropertyBlock props = new();
    Material? instancedMaterial;

    public string SortLayerName = SortingLayers.Default;
    public int SortLayerOrder;

    /// <summary>None: the one on the own object.</summary>
    public Drawable? Rend;

    /// <summary>Writes into a copy of <see cref="BaseMaterial"/>, where unwritten halves of vectors are the material's and not zero.</summary>
    public bool UseInstanceMaterial;
    public Material? BaseMaterial;

    protected override Drawable? Driven => Rend;

    protected override PropertySet Values => (PropertySet?)instancedMaterial ?? props;

    public override void Init()
    {
        Rend ??= GetComponent<Drawable>();
        if (UseInstanceMaterial && !MakeInstanceMaterial())
        {
            init = Refuse("Null Batcher Material");
            return;
        }

        if (Rend == null)
        {
            init = Fail("Null Renderer -> ");
            return;
        }

        OnStart();
        (Rend.SortingLayer, Rend.SortingOrder) = (SortLayerName, SortLayerOrder);
        shader = Rend.Material?.Shader;
        init = shader is not null || Fail("Material is missing -> ");
    }

    protected override void OnStart()
    {
        if (UseInstanceMaterial)
        {
            Rend!.Material = instancedMaterial;
        }
    }

    /// <summary>Each time, because another module may have shown its own values on the same renderer meanwhile.</summary>
    protected override void Publish()
    {
        if (!UseInstanceMaterial)
        {
            Rend!.Properties = props;
        }
    }

    protected override void Restore()
    {
        props.Clear();
        Publish();
        if (UseInstanceMaterial)
        {
            instancedMaterial!.TakeValuesOf(BaseMaterial!);
            Rend!.Material = BaseMaterial;
        }
    }

    bool MakeInstanceMaterial() =>
        (instancedMaterial ??= BaseMaterial?.Copy()) is not null || Refuse("Null BaseMaterial, Can not instance");
}
