/*
 * Finds the clip for a spoken line by building its bundle and asset names and asking the asset
 * bundles whether they exist. Recordings tries the skin's bundle, the unit's own and the common
 * one, and both CheckAsset by unit and GetAssetList read from it. Each try goes through
 * FirstThatExists to CheckAsset, which loads the bundle at once if need be. Bundles loaded here
 * are remembered in one set, which CleanUp unloads and empties.
 */
namespace Veltrane.Client;

// Which recordings there are. Looking for one loads its bundle, which then stays until the next scene.
public static partial class ZVCUIVoiceManager
{
    const string VoiceBundlePrefix = "AB_UI_UNIT_VOICE_";

    /// <summary>
    /// Names are kept in lower case. A bundle that other code had already loaded does not get in
    /// through CheckAsset, so CleanUp leaves that one alone.
    /// </summary>
    static readonly HashSet<string> s_setLoadedAssetBundleNames = [];

    public static string GetAssetName(string unitStrID, string voicePostID) => $"{VoiceBundlePrefix}{unitStrID}_{voicePostID}";

    /// <summary>
    /// Stops at the first recording found, so bundles further down the order are not loaded for it.
    /// </summary>
    public static bool CheckAsset(string unitStrID, int skinID, string postID, VOICE_BUNDLE bundleType) =>
        Recordings(unitStrID, skinID, postID, bundleType).Any();

    /// <summary>At most one for each place, in the order skin, unit, common.</summary>
    public static List<ZVMAssetName> GetAssetList(string unitStrID, int skinID, string postID, VOICE_BUNDLE bundleType) =>
        [.. Recordings(unitStrID, skinID, postID, bundleType)];

    public static bool CheckAsset(string bundleName, string assetName)
    {
        var bundle = bundleName.ToLowerInvariant();
        if (!AssetBundleManager.IsBundleExists(bundle))
        {
            return false;
        }

        if (!IsAssetBundleLoaded(bundle))
        {
            LoadAssetBundle(bundle);
        }

        return AssetBundleManager.IsAssetExists(bundle, assetName);
    }

    public static void LoadAssetBundle(string bundleName)
    {
        // Add answers false for a name already in the set, so a bundle is requested once until
        // CleanUp.
        if (s_setLoadedAssetBundleNames.Add(bundleName.ToLowerInvariant()))
        {
            AssetBundleManager.LoadAssetBundle(bundleName.ToLowerInvariant(), async: false);
        }
    }

    public static bool IsAssetBundleLoaded(string bundleName) =>
        s_setLoadedAssetBundleNames.Contains(bundleName.ToLowerInvariant())
        || AssetBundleManager.IsAssetBundleLoaded(bundleName.ToLowerInvariant());

    public static void CleanUp()
    {
        foreach (var bundle in s_setLoadedAssetBundleNames)
        {
            AssetBundleManager.UnloadAssetBundle(bundle);
        }

        // Names left in the set would pass for loaded, and LoadAssetBundle would not load them
        // again.
        s_setLoadedAssetBundleNames.Clear();
    }

    /// <summary>
    /// Asks only for the bundle of the base unit, or of the unit itself when it has none; no clip
    /// is looked for.
    /// </summary>
    public static bool UnitHasVoice(ZVMUnitTempletBase? unitTemplet) =>
        unitTemplet is { m_bExistVoiceBundle: true }
        && AssetBundleManager.IsBundleExists((VoiceBundlePrefix + (unitTemplet.BaseUnit ?? unitTemplet).m_UnitStrID).ToLowerInvariant());

    /// <summary>The bundle of the unit that holds a clip of exactly this name.</summary>
    public static bool GetVoiceBundleInfo(ZVMUnitData? unitData, string audioClipName, out ZVMAssetName assetName)
    {
        // No unit leaves the list of bundles empty, which ends in false and an empty asset name.
        var unit = unitData is null ? null : ZVMUnitTempletBase.Find(unitData.m_UnitID);
        string[] bundles = unit is null
            ? []
            : [SkinBundle(unitData!.m_SkinID), .. Speakers(unit).Select(static id => VoiceBundlePrefix + id)];
        var found = FirstThatExists(bundles.Select(bundle => new ZVMAssetName(bundle, audioClipName)));
        assetName = found ?? new ZVMAssetName();
        return found is not null;
    }

    static IEnumerable<ZVMAssetName> Recordings(string unitStrID, int skinID, string postID, VOICE_BUNDLE bundleType)
    {
        // A unit without the voice flag gets nothing, not even from the common bundle.
        if (ZVMUnitManager.GetUnitTempletBase(unitStrID) is not { m_bExistVoiceBundle: true } unit)
        {
            yield break;
        }

        if (bundleType.HasFlag(VOICE_BUNDLE.SKIN) && FirstThatExists(Speakers(unit).Select(InSkin)) is { } ofSkin)
        {
            yield return ofSkin;
        }

        if (bundleType.HasFlag(VOICE_BUNDLE.UNIT) && FirstThatExists(Speakers(unit).Select(InOwn)) is { } ofUnit)
        {
            yield return ofUnit;
        }

        if (
            bundleType.HasFlag(VOICE_BUNDLE.COMMON)
            && unit.m_CommonVoiceBundle.Length > 0
            && FirstThatExists([InOwn(unit.m_CommonVoiceBundle)]) is { } shared
        )
        {
            yield return shared;
        }

        ZVMAssetName InSkin(string speaker) => new(SkinBundle(skinID), GetAssetName(speaker, postID));

        // For speaker A and line P this gives bundle AB_UI_UNIT_VOICE_A and clip
        // AB_UI_UNIT_VOICE_A_P. The common bundle's name is used as a speaker in the same way.
        ZVMAssetName InOwn(string speaker) => new(VoiceBundlePrefix + speaker, GetAssetName(speaker, postID));
    }

    /// <summary>
    /// Clips are tested one by one, so bundles after the first hit stay unloaded. An empty bundle
    /// name, as SkinBundle gives for an unknown skin, is passed over.
    /// </summary>
    static ZVMAssetName? FirstThatExists(IEnumerable<ZVMAssetName> clips) =>
        clips.FirstOrDefault(static clip => clip.m_BundleName.Length > 0 && CheckAsset(clip.m_BundleName, clip.m_AssetName));

    static string SkinBundle(int skinID) => ZVMSkinManager.GetSkinTemplet(skinID)?.m_VoiceBundleName ?? "";

    /// <summary>The unit, then the one that it was rearmed from.</summary>
    static string[] Speakers(ZVMUnitTempletBase unit) =>
        unit.BaseUnit is { } first && first != unit ? [unit.m_UnitStrID, first.m_UnitStrID] : [unit.m_UnitStrID];
}
