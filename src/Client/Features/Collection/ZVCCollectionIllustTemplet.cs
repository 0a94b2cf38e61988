namespace Veltrane.Client;

/// <summary>A category of the album.</summary>
public sealed class ZVCCollectionIllustTemplet(TempZVCCollectionIllustTemplet first)
{
    public int m_CategoryID => first.m_CategoryID;

    /// <summary>By group, in the order of the table.</summary>
    public Dictionary<int, ZVCCollectionIllustData> m_dicIllustData { get; } = [];

    public string GetCategoryTitle() => ZVCStringTable.GetString(first.m_CategoryTitle);

    public string GetCategorySubTitle() => ZVCStringTable.GetString(first.m_CategorySubtitle);

    public void Add(TempZVCCollectionIllustTemplet row)
    {
        m_dicIllustData.TryAdd(row.m_BGGroupID, new(row));
        m_dicIllustData[row.m_BGGroupID].m_FileData.Add(new(row.m_BGThumbnailFileName, row.m_BGFileName, row.m_GameObjectBGAniName));
    }
}
