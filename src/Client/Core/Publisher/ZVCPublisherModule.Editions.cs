namespace Veltrane.Client;

// What differs between the editions, as the rest of the client asks for it.
public abstract partial class ZVCPublisherModule
{
    public static bool IsPublisherNoneType() => PublisherType == ePublisherType.None;

    /// <summary>Numbers and dates are always written the English way.</summary>
    public static bool ApplyCultureInfo() => PublisherType is ePublisherType.TL_Gamebase or ePublisherType.STEAM;

    public static bool IsMorlenPCBuild() => PublisherType is ePublisherType.MorlenPC or ePublisherType.JPPC;

    public static bool IsSteamPC() => PublisherType == ePublisherType.STEAM;

    public static bool IsPCBuild() => PublisherType is ePublisherType.MorlenPC or ePublisherType.JPPC or ePublisherType.STEAM;

    public static bool ShowGameOptionGradeCheck() => PublisherType == ePublisherType.MorlenPC;

    public static bool IsMorlenPublished() =>
        PublisherType is ePublisherType.MorlenQob or ePublisherType.MorlenPC or ePublisherType.MorlenQobJP or ePublisherType.JPPC;

    public static bool IsPirrekPublished() => PublisherType == ePublisherType.Pirrek;

    public static bool IsGamebasePublished() => PublisherType == ePublisherType.TL_Gamebase;
}
