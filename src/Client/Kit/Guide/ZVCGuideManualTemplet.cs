/*
 * Wraps each group of article rows as a category and keeps the categories in the shared templet
 * container. Reading Categories loads the table if needed and gives them by ascending id; both
 * Find overloads and the static titles go through it, so callers need no load of their own. Drop
 * resets the flag, which makes the next read load again.
 */
namespace Veltrane.Client;

/// <summary>A category of the help guide with its articles. The table is read when it is first needed.</summary>
public sealed class ZVCGuideManualTemplet(int id, List<ZVCGuideManualTempletData> articles) : IZVMTemplet
{
    static bool Loaded;

    public int ID => id;

    public int Key => id;

    public IReadOnlyList<ZVCGuideManualTempletData> lstManualTemplets => articles;

    /// <summary>
    /// The guide id of the first article stands for the category, so a search by string does not
    /// match the later articles. The list must not be empty.
    /// </summary>
    public string ID_STRING => articles[0].GUIDE_ID_STRING;

    public static IEnumerable<ZVCGuideManualTemplet> Categories
    {
        get
        {
            LoadOnce();
            return ZVMTempletContainer<ZVCGuideManualTemplet>.Values.OrderBy(static category => category.ID);
        }
    }

    public static void LoadFromLua()
    {
        var groups = ZVMTempletLoader<ZVCGuideManualTempletData>.LoadGroup(
            TableFiles.Scripts,
            "LUA_GUIDE_MANUAL_TEMPLET",
            "m_GuideManualTemplet",
            ZVCGuideManualTempletData.LoadFromLUA
        );
        // No groups from the loader means an empty container, which still counts as loaded.
        ZVMTempletContainer<ZVCGuideManualTemplet>.Load(
            (groups ?? []).Select(static group => new ZVCGuideManualTemplet(group.Key, group.Value)),
            static category => category.ID_STRING
        );
        Loaded = true;
    }

    public static ZVCGuideManualTemplet? Find(int id) => Categories.FirstOrDefault(category => category.ID == id);

    public static ZVCGuideManualTemplet? Find(string strID) => Categories.FirstOrDefault(category => category.ID_STRING == strID);

    /// <summary>
    /// An unknown id gives an empty title instead of an exception.
    /// </summary>
    public static string GetTitle(int id) => Find(id)?.GetTitle() ?? "";

    public static string GetTitle(string strID) => Find(strID)?.GetTitle() ?? "";

    public string GetTitle() => ZVCStringTable.GetString(articles[0].CATEGORY_TITLE);

    [DropsTables]
    internal static void Drop() => Loaded = false;

    static void LoadOnce()
    {
        if (!Loaded)
        {
            LoadFromLua();
        }
    }
}
