/*
 * Loads the font in the first frame, or earlier if LoadFontAsset is called, and assigns it to the
 * labels below the object, inactive ones included.
 */
namespace Veltrane.Client;

/// <summary>Gives all labels of an effect the font that a bundle names, <c>&lt;Font family="Noto Serif"/&gt;</c>.</summary>
public sealed class ZVC_FX_TMPRO_FONT_LOADER : Component
{
    bool isLoaded;

    public string BundleName = "ab_fx_common";
    public string AssetName = "ZV_TMFONT_IDOL";

    public void LoadFontAsset()
    {
        if (isLoaded)
        {
            return;
        }

        if (AssetSource.Load<Font>(BundleName, AssetName) is not { } fontAsset)
        {
            EngineLog.Warning("null resource");
            return;
        }

        var targets = Object.GetComponentsBelow<Label>(withInactive: true);
        targets.ForEach(target => target.Font = fontAsset);
        // Stays false when no label was found, so a later call tries again.
        isLoaded = targets.Count > 0;
    }

    protected override void OnFirstFrame() => LoadFontAsset();
}
