/*
 * Looks up a skin's title and description in the string table from the keys its templet holds.
 */
namespace Veltrane.Client;

public static class SkinTexts
{
    extension(ZVMSkinTemplet skin)
    {
        public string GetTitle() => ZVCStringTable.GetString(skin.m_Title);

        public string GetSkinDesc() => ZVCStringTable.GetString(skin.m_SkinDesc);
    }
}
