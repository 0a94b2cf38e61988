/*
 * Writes a text and a fill level to a label and a bar, either at once or as a short tween from
 * empty. Both public Show overloads end in Set and Fill, which work independently, so a caller may
 * leave out the label or the bar.
 */
namespace Veltrane.Client;

/// <summary>A number that rolls to its value when its tab comes to the front, with the bar beside it.</summary>
static class CountingLabel
{
    const float m_fAnimTime = 0.6f;

    /// <summary>
    /// The cast keeps the fraction: 30 of 120 gives 0.25, not 0. A maximum of zero gives an empty
    /// bar.
    /// </summary>
    public static float GetFillRate(int count, int maximum) => maximum == 0 ? 0 : (float)count / maximum;

    public static void Show(Label? label, int count, Image? bar, float fill, bool isAnimated) =>
        Show(label, $"{count:N0}", bar, fill, isAnimated);

    public static void Show(Label? label, string text, Image? bar, float fill, bool isAnimated)
    {
        Set(label, text, isAnimated);
        Fill(bar, fill, isAnimated);
    }

    static void Fill(Image? bar, float fill, bool isAnimated)
    {
        if (bar is not { IsDestroyed: false })
        {
            return;
        }

        // A tween still running from an earlier call would go on overwriting the level set below.
        Tweens.Stop(bar);
        bar.FillAmount = isAnimated ? 0 : fill;
        if (isAnimated)
        {
            bar.TweenFill(fill, m_fAnimTime).Eased(Ease.InCubic);
        }
    }

    static void Set(Label? label, string text, bool isAnimated)
    {
        if (label is not { IsDestroyed: false })
        {
            return;
        }

        Tweens.Stop(label);
        if (isAnimated)
        {
            // Starts from nothing, so the old value is not seen while the new one rolls in.
            label.Text = "";
            label.TweenText(text, m_fAnimTime, scrambleDigits: true).Eased(Ease.InCubic);
        }
        else
        {
            label.Text = text;
        }
    }
}
