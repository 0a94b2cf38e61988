namespace Veltrane.Client;

public static class ShadowTexts
{
    extension(ZVMShadowPalaceTemplet palace)
    {
        public string PalaceName => ZVCStringTable.GetString(palace.PALACE_NAME);

        public string PalaceDesc => ZVCStringTable.GetString(palace.PALACE_NAME_SUB);
    }
}
