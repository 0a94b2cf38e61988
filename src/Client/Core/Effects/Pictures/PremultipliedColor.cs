namespace Veltrane.Client;

/// <summary>
/// The colours of the PMA modules: red, green and blue are the light that is added, alpha is how much of the background is hidden.
/// The light counts double, so that a boost of 0.5 shows a picture as it is and more makes faint parts glow.
/// </summary>
static class PremultipliedColor
{
    const float Gain = 2;

    public static Color Of(Color color, float opacity, float boost, float blend)
    {
        var alpha = color.A * opacity;
        var light = alpha * boost;
        return new Color(color.R * light, color.G * light, color.B * light, alpha * Math.Clamp(blend, 0, 1));
    }

    /// <summary>Parts it into colour and cover, so that opacity groups above still fade it.</summary>
    public static void Paint(Drawable target, Color color)
    {
        var alpha = Math.Min(1, Math.Max(color.A, Gain * Math.Max(color.R, Math.Max(color.G, color.B))));
        if (alpha <= 0)
        {
            target.Color = Color.Clear;
            return;
        }

        var factor = Gain / alpha;
        target.Color = new Color(color.R * factor, color.G * factor, color.B * factor, alpha);
        target.Cover = color.A / alpha;
    }
}
