/*
 * Gives a theme row a Picture property, which parses its image name against the theme bundle and
 * requests the sprite at each read.
 */
namespace Veltrane.Client;

public static class ThemeExtensions
{
    extension(ZVMOfficeThemePresetTemplet theme)
    {
        /// <summary>A small picture of the furnished room.</summary>
        public Sprite? Picture =>
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                ZVMAssetName.ParseBundleName(ZVMOfficeThemePresetTemplet.THEMA_PRESET_BUNDLE, theme.ThemaPresetIMG)
            );
    }
}
