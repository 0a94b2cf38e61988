namespace Veltrane.Client;

/// <summary>Drives shader values of a graphic of a canvas, in a copy of its material.</summary>
public sealed class ZVC_FXM_MATERIAL_UI : MaterialModule
{
    Material? drivenMaterial;

    /// <summary>None: the one on the own object.</summary>
    public Graphic? Target;

    /// <summary>None: the graphic's own.</summary>
    public Material? OriginMaterial;

    protected override Drawable? Driven => Target;

    protected override PropertySet Values => drivenMaterial!;

    public override void Init()
    {
        Target ??= GetComponent<Graphic>();
        OriginMaterial ??= Target?.Material;
        drivenMaterial ??= OriginMaterial?.Copy();
        shader = drivenMaterial?.Shader;
        init = Target == null ? Fail("Can not found Image Component. -> ") : shader is not null || Fail("Material is missing -> ");
    }

    public void ResetImage() => Target?.Material = OriginMaterial ?? Target.Material;

    protected override void OnStart() => Target!.Material = drivenMaterial;

    protected override void Restore()
    {
        drivenMaterial!.TakeValuesOf(OriginMaterial!);
        ResetImage();
    }
}
