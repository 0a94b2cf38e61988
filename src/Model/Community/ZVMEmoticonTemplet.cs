/*
 * Names one sticker by number and by string id; Find fetches it from the shared container by the
 * number that Key returns.
 */
namespace Veltrane.Model;

/// <summary>A sticker for chats and battles.</summary>
public sealed partial class ZVMEmoticonTemplet : IZVMTemplet
{
    public int m_EmoticonID;
    public string m_EmoticonStrID = "";

    public int Key => m_EmoticonID;

    public static ZVMEmoticonTemplet? Find(int key) => ZVMTempletContainer<ZVMEmoticonTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
