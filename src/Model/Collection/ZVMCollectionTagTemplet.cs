namespace Veltrane.Model;

/// <summary>A tag by which the collection groups its units. Every service region has all of them.</summary>
public sealed partial class ZVMCollectionTagTemplet : IZVMTemplet
{
    /// <summary>The most tags that one player can give a unit.</summary>
    public const int MostVotes = 7;

    int m_TagOrder;
    string m_TagName = "";

    public int Key => m_TagOrder;

    public int TagOrder => m_TagOrder;

    public string TagName => m_TagName;

    public static ZVMCollectionTagTemplet? Find(int tagOrder) => ZVMTempletContainer<ZVMCollectionTagTemplet>.Find(tagOrder);

    public static ZVMCollectionTagTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVMCollectionTagTemplet();
        return lua.GetData("m_TagOrder", ref templet.m_TagOrder) & lua.GetData("m_TagName", ref templet.m_TagName) ? templet : null;
    }
}
