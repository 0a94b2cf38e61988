/*
 * Reads a picture's row from Lua, either with all its columns or not at all. LoadFromLUA fills a
 * new object and hands it out only if each read succeeds. Titles and texts of the group stay in
 * the fields as string keys, which the two getters look up when called.
 */
namespace Veltrane.Client;

/// <summary>A row of the album's table: one picture, with the columns of its group and category.</summary>
public sealed class TempZVCCollectionIllustTemplet
{
    public int m_CategoryID;
    public string m_CategoryTitle = "";
    public string m_CategorySubtitle = "";
    public int m_BGGroupID;
    public string m_BGGroupTitle = "";
    public string m_BGGroupText = "";
    public string m_BGThumbnailFileName = "";
    public string m_BGFileName = "";
    public string m_GameObjectBGAniName = "";
    /// <summary>
    /// Says how m_UnlockReqValue is to be read, so the two belong together.
    /// </summary>
    public STAGE_UNLOCK_REQ_TYPE m_UnlockReqType;
    public int m_UnlockReqValue;

    public static TempZVCCollectionIllustTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new TempZVCCollectionIllustTemplet();
        // The chain stops at the first column that fails, leaving later fields at their defaults;
        // such a half-filled row must not get out.
        var complete =
            lua.GetData("m_CategoryID", ref row.m_CategoryID)
            && lua.GetData("m_CategoryTitle", ref row.m_CategoryTitle)
            && lua.GetData("m_CategorySubtitle", ref row.m_CategorySubtitle)
            && lua.GetData("m_BGGroupID", ref row.m_BGGroupID)
            && lua.GetData("m_BGGroupTitle", ref row.m_BGGroupTitle)
            && lua.GetData("m_BGGroupText", ref row.m_BGGroupText)
            && lua.GetData("m_BGThumbnailFileName", ref row.m_BGThumbnailFileName)
            && lua.GetData("m_BGFileName", ref row.m_BGFileName)
            && lua.GetData("m_GameObjectBGAniName", ref row.m_GameObjectBGAniName)
            && lua.GetData("m_UnlockReqType", out row.m_UnlockReqType)
            && lua.GetData("m_UnlockReqValue", ref row.m_UnlockReqValue);
        if (!complete)
        {
            Log.ErrorAndExit($"[{nameof(TempZVCCollectionIllustTemplet)}] data load fail. filename:{lua.Place}");
        }

        // A caller has to expect null for an incomplete row.
        return complete ? row : null;
    }

    public string GetBGGroupTitle() => ZVCStringTable.GetString(m_BGGroupTitle);

    public string GetBGGroupText() => ZVCStringTable.GetString(m_BGGroupText);
}
