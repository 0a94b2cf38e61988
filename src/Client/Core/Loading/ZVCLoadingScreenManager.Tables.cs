/*
 * Fills the tables behind the loading screens: entries grouped by place, pictures and tips.
 * LoadFromLua has to run before anything is looked up or drawn. The tips live in a list of this
 * class, the other two in shared containers. Met unlocks are remembered inside the rows, so
 * ResetUnlockCache walks both the tips and the screen rows.
 */
namespace Veltrane.Client;

public static partial class ZVCLoadingScreenManager
{
    const string ScriptBundle = "AB_SCRIPT";

    static readonly List<ZVCLoadingDescTemplet> s_lstLoadingDescTemplet = [];

    public static void LoadFromLua()
    {
        // Rows with the same key, the same kind and value, come as one group and become one
        // templet. No groups at all leaves the container empty, which the check for the default
        // entry below reports.
        var groups = ZVMTempletLoader<LoadingScreenData>.LoadGroup(
            ScriptBundle,
            "LUA_LOADING_TEMPLET",
            "m_LoadingTemplet",
            LoadingScreenData.LoadFromLUA
        );
        ZVMTempletContainer<ZVCLoadingScreenTemplet>.Load(
            (groups ?? []).Select(static group => new ZVCLoadingScreenTemplet(group.Key, group.Value)),
            null
        );
        ZVMTempletContainer<ZVCLoadingImgTemplet>.Load(
            ScriptBundle,
            "LUA_LOADING_IMG_TEMPLET",
            "m_LoadingImg",
            ZVCLoadingImgTemplet.LoadFromLUA
        );
        // Cleared first, so that loading again does not double the tips.
        s_lstLoadingDescTemplet.Clear();
        s_lstLoadingDescTemplet.AddRange(
            ZVMTempletLoader.LoadCommonPath(ScriptBundle, "LUA_TOOLTIP_TEMPLET", "m_TooltipTemplet", ZVCLoadingDescTemplet.LoadFromLUA)
        );
        if (ZVMTempletContainer<ZVCLoadingScreenTemplet>.Find(DEFAULT_KEY) is null)
        {
            Log.Error("Default Loading Screen Not Exist!!!");
        }
    }

    /// <summary>
    /// Empty while there is no user or when no tip is unlocked for him.
    /// </summary>
    public static string GetRandomLoadingTip() =>
        ZVCScenManager.CurrentUserData() is { } user && Draw(s_lstLoadingDescTemplet.FindAll(tip => tip.Unlock.IsMet(user))) is { } tip
            ? tip.m_StrTooltipDesc
            : "";

    /// <summary>Forgets what the last player had unlocked.</summary>
    [DropsPlayer]
    public static void ResetUnlockCache()
    {
        s_lstLoadingDescTemplet.ForEach(static tip => tip.Unlock.Reset());
        foreach (var templet in ZVMTempletContainer<ZVCLoadingScreenTemplet>.Values)
        {
            templet.m_lstLoadingScreenData.ForEach(static data => data.Unlock.Reset());
        }
    }

    /// <summary>A random entry; null for an empty list.</summary>
    static T? Draw<T>(List<T> list)
        where T : class => list.Count > 0 ? list[ZVMRandom.Range(0, list.Count)] : null;

    [DropsTables]
    static void Drop() => s_lstLoadingDescTemplet.Clear();
}
