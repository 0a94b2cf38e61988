using System.Numerics;

namespace Veltrane.Client;

/// <summary>For a screen without a footer whose buttons stand where subtitles do: while it shows, they go to the lower edge.</summary>
public sealed class LowCaptions : Component
{
    Vector4 usualMargins;

    static VerticalGroup? Lines =>
        ZVCUIManager.ZVCUIOverlayCaption is { IsDestroyed: false } captions ? captions.Object.GetComponent<VerticalGroup>() : null;

    protected override void OnActivated()
    {
        if (Lines is { } lines)
        {
            (usualMargins, lines.Margins) = (lines.Margins, Vector4.Zero);
        }
    }

    protected override void OnDeactivated() => Lines?.Margins = usualMargins;
}
