/*
 * Looks up an emoticon's name and description, which its template holds as string-table keys.
 */
namespace Veltrane.Client;

public static class EmoticonTexts
{
    extension(ZVMEmoticonTemplet emoticon)
    {
        public string GetEmoticonName() => ZVCStringTable.GetString(emoticon.m_EmoticonName);

        public string GetEmoticonDesc() => ZVCStringTable.GetString(emoticon.m_EmoticonDesc);
    }
}
