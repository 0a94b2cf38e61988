/*
 * Describes one emoticon and loads the table of them into the shared templet container, from which
 * Find reads by id. Each row becomes a new record whose fields are filled from the row before it
 * is handed to the container's loader.
 */
namespace Veltrane.Model;

/// <summary>A sticker for chats and battles.</summary>
[TableRecord]
public sealed partial class ZVMEmoticonTemplet : IZVMTemplet
{
    public int m_EmoticonID;
    public string m_EmoticonStrID = "";
    public ZVM_EMOTICON_TYPE m_EmoticonType;
    public ZVM_EMOTICON_GRADE m_EmoticonGrade;

    /// <summary>String keys.</summary>
    public string m_EmoticonName = "";
    public string m_EmoticonDesc = "";

    public string m_EmoticonAssetName = "";

    // The tables spell these two columns so.
    public string m_EmoticonaAnimationName = "";
    public string m_EmoticonaIconName = "";
    public string m_EmoticonSound = "";

    /// <summary>
    /// One shared blank record with id 0 and empty strings; a change to it would be seen by every
    /// user of it.
    /// </summary>
    public static ZVMEmoticonTemplet Invalid { get; } = new();

    public int Key => m_EmoticonID;

    public static ZVMEmoticonTemplet? Find(int key) => ZVMTempletContainer<ZVMEmoticonTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMEmoticonTemplet>.Load(
            "AB_SCRIPT_ITEM_TEMPLET",
            "LUA_ITEM_EMOTICON_TEMPLET",
            "EMOTICON_MANAGER",
            LoadFromLUA
        );

    /// <summary>
    /// Row reader for LoadFromLua. The fields must be filled before Named is called, since its
    /// result is what the loader receives.
    /// </summary>
    static ZVMEmoticonTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMEmoticonTemplet();
        templet.LoadFields(cZVMLua);
        return cZVMLua.Named(templet);
    }
}
