namespace Veltrane.Engine;

public enum ColorSettingMode
{
    Color,
    Gradient,
    TwoColors,
    TwoGradients,
    RandomColor,
}

/// <summary>Where an effect takes its colour from: fixed, over its time, or different for each of its runs.</summary>
[LayoutRecord]
public sealed class ColorSetting
{
    public ColorSettingMode Mode { get; set; }

    public Color Color { get; set; } = Color.White;

    public Color SecondColor { get; set; } = Color.White;

    public Gradient Gradient { get; set; } = new(Color.White);

    public Gradient SecondGradient { get; set; } = new(Color.White);

    /// <summary>The colour at a time from 0 to 1. The seed, drawn once a run from the same range, chooses between the two ends.</summary>
    public Color Evaluate(float time, float seed) =>
        Mode switch
        {
            ColorSettingMode.Gradient => Gradient.Evaluate(time),
            ColorSettingMode.TwoColors => Color.Lerp(Color, SecondColor, seed),
            ColorSettingMode.TwoGradients => Color.Lerp(Gradient.Evaluate(time), SecondGradient.Evaluate(time), seed),
            ColorSettingMode.RandomColor => Gradient.Evaluate(seed),
            _ => Color,
        };
}
