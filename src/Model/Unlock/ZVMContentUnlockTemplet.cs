/*
 * Reads one record of content that is locked behind progress from a Lua table and keeps it under
 * idx as its key. LoadFromLUA tests the record against the contents version before it creates
 * anything, then fills a new object and hands it out only when all three identifying fields were
 * read. Validate is a separate check for a record that has been loaded.
 */
namespace Veltrane.Model;

/// <summary>A content that opens by the player's progress, with what is shown while it is locked and when it opens.</summary>
public sealed partial class ZVMContentUnlockTemplet : IZVMTemplet
{
    public int idx;
    public ContentsType m_eContentsType;

    /// <summary>Which content of that type, for example an episode.</summary>
    public int m_ContentsValue;

    public UnlockInfo m_UnlockInfo;
    public string? m_LockedText;
    public string? m_strPopupTitle;
    public string? m_strPopupDesc;
    public string? m_strPopupImageName;
    public string? m_PopupIconAssetBundleName;
    public string? m_PopupIconName;

    public int Key => idx;

    public static ZVMContentUnlockTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMContentUnlockTemplet();
        // The single & runs all three reads even when the first fails, where && would stop early.
        var complete =
            cZVMLua.GetData("IDX", ref templet.idx)
            & cZVMLua.GetData("eContentsType", out templet.m_eContentsType)
            & cZVMLua.GetData("m_ContentsValue", ref templet.m_ContentsValue);
        templet.m_UnlockInfo = UnlockInfo.LoadFromLua(cZVMLua, nullable: false);
        // The results of these reads are ignored, so a record without texts or images still loads.
        cZVMLua.GetData("m_Text", out templet.m_LockedText, null);
        cZVMLua.GetData("m_PopupTitle", out templet.m_strPopupTitle, null);
        cZVMLua.GetData("m_PopupDesc", out templet.m_strPopupDesc, null);
        cZVMLua.GetData("m_PopupImage", out templet.m_strPopupImageName, null);
        cZVMLua.GetData("m_PopupIconAssetBundleName", out templet.m_PopupIconAssetBundleName, null);
        cZVMLua.GetData("m_PopupIconImage", out templet.m_PopupIconName, null);
        return complete ? templet : null;
    }

    public void Validate()
    {
        // RANK is not to be used in the data, where LEADERBOARD takes its place.
        if (m_eContentsType == ContentsType.RANK)
        {
            Log.ErrorAndExit("ContentsType.RANK - 사용하지 않는 enum. LEADERBOARD 로 사용");
        }
    }
}
