/*
 * Holds one article row and reads it from Lua. A row comes back only if it passes the content
 * version check and all six fields can be read; otherwise the result is null.
 */
namespace Veltrane.Client;

/// <summary>An article of the help guide.</summary>
public sealed class ZVCGuideManualTempletData : IZVMTemplet
{
    public int CATEGORY_ID;

    public string CATEGORY_STRING = "";

    public string CATEGORY_TITLE = "";

    /// <summary>The id by which screens open it.</summary>
    public string ARTICLE_ID = "";

    public string ARTICLE_STRING_ID = "";

    /// <summary>Names its pages.</summary>
    public string GUIDE_ID_STRING = "";

    /// <summary>
    /// Articles of one category share this key, so it does not identify a single row.
    /// </summary>
    public int Key => CATEGORY_ID;

    public static ZVCGuideManualTempletData? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCGuideManualTempletData();
        // The chain stops at the first failure, so a row for another content version is not read
        // any further.
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData(nameof(CATEGORY_ID), ref row.CATEGORY_ID)
            && lua.GetData(nameof(CATEGORY_STRING), ref row.CATEGORY_STRING)
            && lua.GetData(nameof(CATEGORY_TITLE), ref row.CATEGORY_TITLE)
            && lua.GetData(nameof(ARTICLE_ID), ref row.ARTICLE_ID)
            && lua.GetData(nameof(ARTICLE_STRING_ID), ref row.ARTICLE_STRING_ID)
            && lua.GetData(nameof(GUIDE_ID_STRING), ref row.GUIDE_ID_STRING);
        return isWhole ? row : null;
    }
}
