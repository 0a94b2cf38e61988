/*
 * Opens the animated illustrations and small figures of units and skins through the scene
 * manager's object pool. The overloads reduce unit data, templets and ids to one name, which
 * OpenNamed uses for both bundle and asset, and end in the OpenSpineIllust that takes two strings.
 * Where a skin is given it is tried first, with the unit's own look as fallback. These objects are
 * not in the sprite caches, so ClearResource and SwapResource do not close them; hand them to
 * CloseSpineIllust.
 */
namespace Veltrane.Client;

/// <remarks>Illustrations and small figures belong to whoever opens them, until they are closed.</remarks>
public static partial class ZVCResourceUtility
{
    const string UNIT_ILLUST_PREFIX = "AB_UNIT_ILLUST_";

    /// <summary>
    /// Gives null when there is no scene manager or pool yet, or when the pool returns an object of
    /// another class. Small figures are opened here too, under the same pool type.
    /// </summary>
    public static ZVCASUIUnitIllust? OpenSpineIllust(string bundleName, string assetName, bool bAsync = false) =>
        ZVCScenManager
            .GetScenManager()
            ?.GetObjectPool()
            ?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUISpineIllust, bundleName, assetName, bAsync) as ZVCASUIUnitIllust;

    public static ZVCASUIUnitIllust? OpenSpineIllust(ZVMUnitTempletBase? unitTempletBase, bool bAsync = false) =>
        OpenNamed(unitTempletBase?.m_SpineIllustName, bAsync);

    public static ZVCASUIUnitIllust? OpenSpineIllust(ZVMSkinTemplet? skinTemplet, bool bAsync = false) =>
        OpenNamed(skinTemplet?.m_SpineIllustName, bAsync);

    public static ZVCASUIUnitIllust? OpenSpineIllust(ZVMUnitData? cZVMUnitData, bool bAsync = false) =>
        OpenSpineIllust(ZVMUnitManager.GetUnitTempletBase(cZVMUnitData), cZVMUnitData?.m_SkinID ?? 0, bAsync);

    /// <summary>A skin loads at once: should it be missing, there is still time for the unit's own look.</summary>
    public static ZVCASUIUnitIllust? OpenSpineIllust(ZVMUnitTempletBase? unitTempletBase, int skinID, bool bAsync = false)
    {
        if (unitTempletBase is null)
        {
            return null;
        }

        if (skinID != 0)
        {
            // The skin is looked up together with the unit's id. If no templet comes back,
            // OpenNamed receives null and the fallback below runs, so a nonzero skinID that opens
            // nothing is logged.
            if (OpenSpineIllust(ZVMSkinManager.GetSkinTemplet(skinID, unitTempletBase.m_UnitID)) is { } skin)
            {
                return skin;
            }

            Log.Error("Skin Spineillust load failed, or not a skin for target unit. fallback to base sprite");
        }

        return OpenSpineIllust(unitTempletBase, bAsync);
    }

    /// <summary>Opens the figure of a character that has no templet.</summary>
    public static ZVCASUIUnitIllust? OpenSpineIllustWithManualNaming(string unitStrID, bool bAsync = false) =>
        OpenSpineIllust(UNIT_ILLUST_PREFIX + unitStrID, UNIT_ILLUST_PREFIX + unitStrID, bAsync);

    /// <summary>
    /// Serves small figures as well, since OpenSpineSD returns the same class. Without a scene
    /// manager or pool nothing happens.
    /// </summary>
    public static void CloseSpineIllust(ZVCASUIUnitIllust? spineIllust) =>
        ZVCScenManager.GetScenManager()?.GetObjectPool()?.CloseObj(spineIllust);

    public static ZVCASUIUnitIllust? OpenSpineSD(string spineSDName, bool bAsync = false) => OpenNamed(spineSDName, bAsync);

    /// <summary>
    /// Needed where the figure's bundle has a name different from the figure's. An empty figure
    /// name gives null; the name itself must not be null.
    /// </summary>
    public static ZVCASUIUnitIllust? OpenSpineSD(string bundleName, string spineSDName, bool bAsync = false) =>
        spineSDName.Length > 0 ? OpenSpineIllust(bundleName, spineSDName, bAsync) : null;

    public static ZVCASUIUnitIllust? OpenSpineSD(ZVMUnitTempletBase? unitTempletBase, bool bAsync = false) =>
        OpenNamed(unitTempletBase?.m_SpineSDName, bAsync);

    public static ZVCASUIUnitIllust? OpenSpineSD(ZVMSkinTemplet? skinTemplet, bool bAsync = false) =>
        OpenNamed(skinTemplet?.m_SpineSDName, bAsync);

    public static ZVCASUIUnitIllust? OpenSpineSD(ZVMUnitData? cZVMUnitData, bool bAsync = false) =>
        OpenSpineSD(cZVMUnitData?.m_UnitID ?? 0, cZVMUnitData?.m_SkinID ?? 0, bAsync);

    /// <summary>
    /// In contrast to the illustrations, the skin is opened with the caller's bAsync, and a skinID
    /// with no matching templet falls back to the unit without a log entry. The error appears just
    /// when a skin was found but its figure did not open.
    /// </summary>
    public static ZVCASUIUnitIllust? OpenSpineSD(int unitID, int skinID, bool bAsync = false)
    {
        if (ZVMSkinManager.GetSkinTemplet(skinID, unitID) is { } skin)
        {
            if (OpenSpineSD(skin, bAsync) is { } figure)
            {
                return figure;
            }

            Log.Error("Skin SD load failed. fallback to base sprite");
        }

        return OpenSpineSD(ZVMUnitManager.GetUnitTempletBase(unitID), bAsync);
    }

    /// <summary>The bundle has the name of its only figure.</summary>
    static ZVCASUIUnitIllust? OpenNamed(string? name, bool bAsync) =>
        string.IsNullOrEmpty(name) ? null : OpenSpineIllust(name, name, bAsync);
}
