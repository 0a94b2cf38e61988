using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// For what has buttons where subtitles stand: while it shows, they run small along the lower edge, where every layout leaves a margin,
/// and begin at the left, where whoever speaks is seen.
/// </summary>
public sealed class LowCaptions : Component
{
    // A line of 48 fits into the margin of 32.
    const float SmallScale = 0.66f;
    const float Edge = 32;

    static int s_showing;
    static Vector4 s_usualMargins;

    protected override void OnActivated()
    {
        s_showing++;
        Place();
    }

    protected override void OnDeactivated()
    {
        s_showing--;
        Place();
    }

    static void Place()
    {
        if (
            ZVCUIManager.ZVCUIOverlayCaption is not { IsDestroyed: false } captions
            || captions.Object.GetComponent<VerticalGroup>() is not { } lines
        )
        {
            return;
        }

        if (lines.Margins != Vector4.Zero)
        {
            s_usualMargins = lines.Margins;
        }

        var isLow = s_showing > 0;
        var side = new Vector2(isLow ? 0 : 0.5f, 0);
        (lines.Margins, lines.Alignment) = isLow ? (Vector4.Zero, ChildAlignment.LowerLeft) : (s_usualMargins, ChildAlignment.LowerCenter);
        (captions.Object.AnchorMin, captions.Object.AnchorMax, captions.Object.Pivot) = (side, side, side);
        captions.Object.AnchoredPosition = new(isLow ? Edge : 0, 0);
        captions.Object.LocalScale = isLow ? new Vector3(SmallScale, SmallScale, 1) : Vector3.One;
    }
}
