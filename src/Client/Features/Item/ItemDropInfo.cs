namespace Veltrane.Client;

/// <summary>A place where an item can be had.</summary>
public sealed class ItemDropInfo : IZVMTemplet
{
    int m_itemId;
    DropContent m_contentType;
    int m_contentID;

    public int ItemID => m_itemId;

    public DropContent ContentType => m_contentType;

    public int ContentID => m_contentID;

    /// <summary>Stands for several places of its kind.</summary>
    public bool Summary { get; set; }

    public int Key => m_itemId;

    public static ItemDropInfo? LoadFromLUA(ZVMLua lua)
    {
        var info = new ItemDropInfo();
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("ItemID", ref info.m_itemId)
                & lua.GetData("DropContent", out info.m_contentType)
                & lua.GetData("ID", ref info.m_contentID)
            ? info
            : null;
    }
}
