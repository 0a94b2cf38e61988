namespace Veltrane.Client;

public static class ShadowTexts
{
    extension(ZVMShadowPalaceTemplet palace)
    {
        public string PalaceName => ZVCStringTable.GetString(palace.PALACE_NAME);

        public string PalaceDesc => ZVCStringTable.GetString(palace.PALACE_NAME_SUB);
    }

    /// <summary>Below 1 there is none.</summary>
    public static string Time(int seconds) => seconds < 1 ? "-:--:--" : ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(seconds));
}
