/*
 * Ties an item to one source by kind and content id, read from a table row or made in code. Key is
 * the item's id, so several sources of one item share it.
 */
namespace Veltrane.Client;

/// <summary>A place where an item can be had.</summary>
public sealed class ItemDropInfo : IZVMTemplet
{
    int m_itemId;
    DropContent m_contentType;
    int m_contentID;

    public ItemDropInfo(int itemID = 0, DropContent contentType = default, int contentID = 0) =>
        (m_itemId, m_contentType, m_contentID) = (itemID, contentType, contentID);

    public int ItemID => m_itemId;

    public DropContent ContentType => m_contentType;

    public int ContentID => m_contentID;

    /// <summary>Stands for several places of its kind.</summary>
    public bool Summary { get; private init; }

    public int Key => m_itemId;

    /// <summary>
    /// A marked copy; this source stays unmarked.
    /// </summary>
    public ItemDropInfo AsSummary() => new(m_itemId, m_contentType, m_contentID) { Summary = true };

    public static ItemDropInfo? LoadFromLUA(ZVMLua lua)
    {
        var info = new ItemDropInfo();
        // The single & reads all three fields even if one is missing. Any failure, or a row for
        // another content version, gives null.
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("ItemID", ref info.m_itemId)
                & lua.GetData("DropContent", out info.m_contentType)
                & lua.GetData("ID", ref info.m_contentID)
            ? info
            : null;
    }
}
