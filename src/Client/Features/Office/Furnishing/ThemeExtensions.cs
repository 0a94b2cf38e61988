namespace Veltrane.Client;

public static class ThemeExtensions
{
    extension(ZVMOfficeThemePresetTemplet theme)
    {
        /// <summary>The furnished room in small.</summary>
        public Sprite? Picture =>
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                ZVMAssetName.ParseBundleName(ZVMOfficeThemePresetTemplet.THEMA_PRESET_BUNDLE, theme.ThemaPresetIMG)
            );
    }
}
