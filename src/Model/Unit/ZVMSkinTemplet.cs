namespace Veltrane.Model;

/// <summary>Another look of a unit.</summary>
public sealed partial class ZVMSkinTemplet : IZVMTemplet
{
    public int m_SkinID;
    public string m_Title = "";
    public string? m_OpenTag;

    public int Key => m_SkinID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
