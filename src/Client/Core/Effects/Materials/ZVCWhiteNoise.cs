using System.Numerics;

namespace Veltrane.Client;

/// <summary>Makes the renderer of its object show the snow of a television without a signal, through a glitch material.</summary>
public sealed class ZVCWhiteNoise : Component
{
    const int Side = 128;
    const float RollSpeed = 11.3f;

    Material? _material;
    Texture? _noiseTexture;
    float VerticalJumpTime;

    /// <summary>0 to 1: new snow every tenth or every second frame.</summary>
    public float Intensity;

    /// <summary>0 to 1.</summary>
    public float ScanLineJitter;
    public float VerticalJump;
    public float HorizontalShake;

    public void Init() => SetUpResources();

    protected override void OnFrame()
    {
        SetUpResources();
        if (_material is null)
        {
            return;
        }

        if (EffectWorld.Chance > float.Lerp(0.9f, 0.5f, Intensity))
        {
            UpdateNoiseTexture();
        }

        VerticalJumpTime += Time.Delta * VerticalJump * RollSpeed;
        var shift = 0.002f + (MathF.Pow(ScanLineJitter, 3) * 0.05f);
        _material.Set("_ScanLineJitter", new Vector4(shift, Math.Clamp(1 - (1.2f * ScanLineJitter), 0, 1), 0, 0));
        _material.Set("_VerticalJump", new Vector4(VerticalJump, VerticalJumpTime, 0, 0));
        _material.Set("_HorizontalShake", HorizontalShake * 0.2f);
    }

    protected override void OnDestroyed()
    {
        if (_noiseTexture is not null)
        {
            App.Graphics.Release(_noiseTexture);
        }
    }

    /// <summary>Without a renderer that has a material there is nothing to do.</summary>
    void SetUpResources()
    {
        if (_material is not null || GetComponent<Drawable>() is not { Material: { } shared } renderer)
        {
            return;
        }

        renderer.Material = _material = shared.Copy();
        _material.MainTexture = _noiseTexture = new Texture(Side, Side, new byte[Side * Side * 4], "noise") { Smooth = false };
        _material.Set("_Intensity", Intensity);
        UpdateNoiseTexture();
    }

    void UpdateNoiseTexture()
    {
        var pixels = _noiseTexture!.Pixels!;
        for (var i = 0; i < pixels.Length; i += 4)
        {
            pixels.AsSpan(i, 3).Fill(EffectWorld.Chance > 0.5f ? byte.MaxValue : (byte)0);
            pixels[i + 3] = byte.MaxValue;
        }

        _noiseTexture.MarkChanged();
    }
}
