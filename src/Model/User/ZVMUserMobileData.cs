namespace Veltrane.Model;

/// <summary>Device, store and client, as the login request names them.</summary>
public sealed partial class ZVMUserMobileData : ISerializable
{
    public const string MvPcMarketId = "WINDOWS";

    public string? m_MarketId;
    public string? m_Country;
    public string? m_Language;
    public string? m_AuthPlatform;
    public string? m_Platform;
    public string? m_OsVersion;
    public string? m_AdId;
    public string? m_ClientVersion;
}
