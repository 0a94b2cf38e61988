/*
 * Looks up the display texts of collection entries by the string keys in their templets.
 */
namespace Veltrane.Client;

public static class CollectionTexts
{
    public static string GetUnitIntro(this ZVMCollectionUnitTemplet entry) => ZVCStringTable.GetString(entry.m_UnitIntro);

    public static string GetTagName(this ZVMCollectionTagTemplet tag) => ZVCStringTable.GetString(tag.TagName);
}
