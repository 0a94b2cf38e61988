/*
 * Translates the store, login platform and device names of the mobile data into the short ids,
 * codes and enum values used elsewhere. Each method is a lookup on one string field, with a
 * fallback for null or unknown names. The comparisons are exact, including upper and lower case,
 * so a constant must match what is written into the field.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserMobileData
{
    /// <summary>What the publisher modules write into <see cref="m_AuthPlatform"/> for a login through the launcher.</summary>
    public const string LauncherLogin = "Launcher";

    /// <summary>The same for a login through the web portal.</summary>
    public const string WebPortalLogin = "WebPortal";

    public const string AndroidPlatform = "Android";
    public const string IPhonePlatform = "iPhone";

    const string GoogleStore = "Google Play Store";
    const string AppleStore = "Apple App Store";
    const string OneStore = "One Store";

    /// <summary>
    /// Every field holds the text "DevDefault", which none of the lookups knows, so the numeric ids
    /// are 0 and the OS type is Unknown. It is one shared instance with writable fields: changing
    /// it changes it for all its users.
    /// </summary>
    public static readonly ZVMUserMobileData DevDefault = new()
    {
        m_MarketId = nameof(DevDefault),
        m_Country = nameof(DevDefault),
        m_Language = nameof(DevDefault),
        m_AuthPlatform = nameof(DevDefault),
        m_Platform = nameof(DevDefault),
        m_OsVersion = nameof(DevDefault),
        m_AdId = nameof(DevDefault),
        m_ClientVersion = nameof(DevDefault),
    };

    /// <summary>
    /// The reverse of GetMarketID for 1, 2, 3 and 200; a new store needs a case in both. The
    /// fallbacks agree too: 0 gives "Unknown", which GetMarketID turns back into 0.
    /// </summary>
    public static string GetMarketStr(short index) =>
        index switch
        {
            1 => GoogleStore,
            2 => AppleStore,
            3 => OneStore,
            200 => MvPcMarketId,
            _ => "Unknown",
        };

    public short GetMarketID() =>
        m_MarketId switch
        {
            GoogleStore => 1,
            AppleStore => 2,
            OneStore => 3,
            MvPcMarketId => 200,
            _ => 0,
        };

    /// <summary>
    /// The PC market has no code here and gives an empty string, just as an unknown store does.
    /// </summary>
    public string GetMarketStrID() =>
        m_MarketId switch
        {
            GoogleStore => "GPS",
            AppleStore => "AAS",
            OneStore => "ONE",
            _ => "",
        };

    /// <summary>
    /// The system is inferred from the store, not read from m_Platform.
    /// </summary>
    public ClientOsType GetOsType() =>
        m_MarketId switch
        {
            GoogleStore or OneStore => ClientOsType.Android,
            AppleStore => ClientOsType.iOS,
            MvPcMarketId => ClientOsType.Windows,
            _ => ClientOsType.Unknown,
        };

    /// <summary>
    /// Builds on GetOsType, so a store added there is covered here as long as its system has a
    /// case.
    /// </summary>
    public ClientOsMvLogType GetMvLogOsType() =>
        GetOsType() switch
        {
            ClientOsType.Android => ClientOsMvLogType.Android,
            ClientOsType.iOS => ClientOsMvLogType.iOS,
            ClientOsType.Windows => ClientOsMvLogType.Windows,
            _ => ClientOsMvLogType.Unknown,
        };

    public byte GetAuthPlatformID() =>
        m_AuthPlatform switch
        {
            LauncherLogin => 1,
            "KaKao" => 2,
            "WDE" => 3,
            WebPortalLogin => 4,
            "inner" => 5,
            _ => 0,
        };

    public string GetPlatformStrID() =>
        m_Platform switch
        {
            AndroidPlatform => "A",
            IPhonePlatform => "I",
            _ => "",
        };

    /// <summary>
    /// Both spellings of Korea become "KR"; anything else, null included, is returned unchanged.
    /// </summary>
    public string? GetCountryCode() => m_Country is "KO_KR" or "Korea" ? "KR" : m_Country;
}
