/*
 * Wraps each group of page rows as a guide, which the help guide looks up by its string id. Both
 * Find overloads go through All, which loads the table on first use and again after Drop.
 */
namespace Veltrane.Client;

/// <summary>The pages of an article. The table is read when it is first needed.</summary>
public sealed class ZVCGuideTemplet(int id, List<ZVCGuideTempletImage> pages) : IZVMTemplet
{
    static bool Loaded;

    public int ID => id;

    public int Key => id;

    public IReadOnlyList<ZVCGuideTempletImage> lstImages => pages;

    /// <summary>
    /// Taken from the first page, so a guide needs at least one, and a differing string on a later
    /// page is not found.
    /// </summary>
    public string ID_STRING => pages[0].ID_STRING;

    public static void LoadFromLua()
    {
        var groups = ZVMTempletLoader<ZVCGuideTempletImage>.LoadGroup(
            TableFiles.Scripts,
            "LUA_GUIDE_TEMPLET",
            "m_GuideTemplet",
            ZVCGuideTempletImage.LoadFromLUA
        );
        ZVMTempletContainer<ZVCGuideTemplet>.Load(
            (groups ?? []).Select(static group => new ZVCGuideTemplet(group.Key, group.Value)),
            static guide => guide.ID_STRING
        );
        // Set last: if loading throws, the flag stays false and the next search tries again.
        Loaded = true;
    }

    public static ZVCGuideTemplet? Find(int id) => All().FirstOrDefault(guide => guide.ID == id);

    public static ZVCGuideTemplet? Find(string strID) => All().FirstOrDefault(guide => guide.ID_STRING == strID);

    [DropsTables]
    internal static void Drop() => Loaded = false;

    static IEnumerable<ZVCGuideTemplet> All()
    {
        if (!Loaded)
        {
            LoadFromLua();
        }

        return ZVMTempletContainer<ZVCGuideTemplet>.Values;
    }
}
