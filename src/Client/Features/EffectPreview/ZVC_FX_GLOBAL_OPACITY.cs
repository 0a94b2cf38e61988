namespace Veltrane.Client;

/// <summary>Starts the slider of its object at how faint all effects are.</summary>
public sealed class ZVC_FX_GLOBAL_OPACITY : Component
{
    const string Property = "_FxGlobalTransparency";

    /// <param name="factor">0 shows effects fully, 1 not at all.</param>
    public static void Execute(float factor) => Shader.SetGlobal(Property, factor);

    protected override void OnFirstFrame() => GetComponent<Slider>()?.Value = Shader.GetGlobal(Property);
}
