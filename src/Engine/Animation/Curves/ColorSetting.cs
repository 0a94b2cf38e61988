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
public sealed class ColorSetting
{
    public ColorSettingMode Mode { get; init; }

    public Color Color { get; init; } = Color.White;

    public Color SecondColor { get; init; } = Color.White;

    public Gradient Gradient { get; init; } = new(Color.White);

    public Gradient SecondGradient { get; init; } = new(Color.White);

    /// <summary>
    /// A colour or a gradient, "#FFFFFF 0.3:#FFB224 #FFB224,0"; two of either with ".." between them; or "any" before a gradient, of
    /// which each run takes one colour.
    /// </summary>
    public static bool TryParse(ReadOnlySpan<char> text, out ColorSetting setting)
    {
        const string Any = "any ";
        setting = new ColorSetting();
        var isRandom = text.StartsWith(Any);
        text = isRandom ? text[Any.Length..] : text;
        var dots = text.IndexOf("..");
        var first = (dots < 0 ? text : text[..dots]).Trim();
        var second = dots < 0 ? first : text[(dots + 2)..].Trim();
        if (!isRandom && Color.TryParseWithAlpha(first, out var color) && Color.TryParseWithAlpha(second, out var secondColor))
        {
            var mode = dots < 0 ? ColorSettingMode.Color : ColorSettingMode.TwoColors;
            setting = new ColorSetting
            {
                Mode = mode,
                Color = color,
                SecondColor = secondColor,
            };
            return true;
        }

        if (Gradient.TryParse(first, out var gradient) && Gradient.TryParse(second, out var secondGradient))
        {
            var mode =
                isRandom ? ColorSettingMode.RandomColor
                : dots < 0 ? ColorSettingMode.Gradient
                : ColorSettingMode.TwoGradients;
            setting = new ColorSetting
            {
                Mode = mode,
                Gradient = gradient,
                SecondGradient = secondGradient,
            };
            return true;
        }

        return false;
    }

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
