namespace Veltrane.Client;

// Which pieces the player has, and which of them he has seen or marked.
public sealed partial class ZVCUIJukeBox
{
    static readonly StoredTracks Seen = new("Juke_");
    static readonly StoredTracks Favourites = new("JukeF_");

    // Opening a piece only to learn its length takes milliseconds.
    static readonly Dictionary<string, float> Lengths = [];

    static IEnumerable<ZVCBGMInfoTemplet> Tracks => ZVMTempletContainer<ZVCBGMInfoTemplet>.Values;

    public static bool HasNewMusic() => NewTracks().Any();

    public static bool CheckOpenCond(ZVCBGMInfoTemplet track) => ZVCScenManager.CurrentUserData() is { } user && track.IsOpenTo(user);

    /// <summary>Seconds; none if the piece is not in the packs.</summary>
    internal static float? LengthOf(ZVCBGMInfoTemplet track)
    {
        var (bundle, asset) = ("ab_music/" + track.m_BgmAssetID, track.m_BgmAssetID);
        if (!ZVCAssetResourceManager.IsBundleExists(bundle, asset))
        {
            return null;
        }

        if (Lengths.TryGetValue(bundle, out var known))
        {
            return known;
        }

        return ZVCResourceUtility.GetOrLoadAssetResource<AudioClip>(bundle, asset) is { } clip ? Lengths[bundle] = clip.Length : null;
    }

    /// <summary>Null until somebody has asked for it.</summary>
    internal static float? KnownLengthOf(ZVCBGMInfoTemplet track) =>
        Lengths.TryGetValue("ab_music/" + track.m_BgmAssetID, out var known) ? known : null;

    internal static string Clock(float seconds) => $"{(int)seconds / 60 % 60:00}:{(int)seconds % 60:00}";

    static IEnumerable<int> OpenTracks() => Tracks.Where(CheckOpenCond).Select(static track => track.Key);

    static IEnumerable<int> NewTracks() => OpenTracks().Except(Seen.Read());
}
