using System.Numerics;

namespace Veltrane.Client;

/// <summary>For what has buttons where subtitles stand: while it shows, they run small along the lower edge, where every layout leaves a margin.</summary>
public sealed class LowCaptions : Component
{
    const float SmallScale = 0.75f;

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

        lines.Margins = s_showing > 0 ? Vector4.Zero : s_usualMargins;
        captions.Object.LocalScale = s_showing > 0 ? new Vector3(SmallScale, SmallScale, 1) : Vector3.One;
    }
}
