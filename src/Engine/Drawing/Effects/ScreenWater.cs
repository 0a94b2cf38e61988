namespace Veltrane.Engine;

/// <summary>The picture as seen through running water.</summary>
public sealed class ScreenWater : ImageEffect
{
    readonly Material water = new("water");
    float phase;

    public float Speed { get; set; }

    public float Intens { get; set; }

    public override int Order => 30;

    public override void OnRenderImage(RenderTexture source, RenderTexture destination)
    {
        // Summed up, because a changed speed must not make the waves jump.
        phase = (phase + (Speed * Time.Delta)) % (MathF.Tau * 100);
        water.Set("_Phase", phase);
        water.Set("_Intens", Intens);
        Blit.Draw(source, destination, water);
    }
}
