namespace Veltrane.Model;

/// <summary>The account record of one publisher's login kit.</summary>
public sealed partial class ZVMMVQobData : ISerializable
{
    public long m_Wdsn;
    public string? m_WdToken;
    public string? m_WdeCode;
    public long m_MorlenSn;
}
