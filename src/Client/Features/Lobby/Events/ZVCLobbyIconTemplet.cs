/*
 * Holds one row of the lobby icon table: where the icon leads, its look, its time window and its
 * unlock condition. LoadFromLua fills the container through LoadFromLUA, which builds a templet
 * from a row or returns null when a required value cannot be read. Validate compares the unlock
 * condition with that of the content behind the icon, so the content unlock table has to be loaded
 * by then.
 */
namespace Veltrane.Client;

/// <summary>A small icon in the lobby that leads to something for a while.</summary>
public sealed class ZVCLobbyIconTemplet : IZVMTemplet
{
    /// <summary>Also the order in which the icons stand.</summary>
    public int IDX;

    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    /// <summary>
    /// Filled from the column m_ShortCut, not m_ShortCutType; a press hands it to MoveToShortCut
    /// beside the type.
    /// </summary>
    public string m_shortCutParam = "";
    public string m_IconName = "";
    public string m_Desc = "";

    /// <summary>Both in service time; unset for an icon that stays.</summary>
    public DateTime m_StartTime;

    public DateTime m_EndTime;
    public int m_OrderList;
    public STAGE_UNLOCK_REQ_TYPE m_UnlockReqType = STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED;
    public int m_UnlockReqValue;

    public int Key => IDX;

    public DateTime m_StartTimeUTC => ZVMTime.LocalToUTC(m_StartTime);

    public DateTime m_EndTimeUTC => ZVMTime.LocalToUTC(m_EndTime);

    /// <summary>
    /// Needs both ends: an unset DateTime has 0 ticks, so an icon with only one of them counts as
    /// unlimited.
    /// </summary>
    public bool HasDateLimit => m_StartTime.Ticks > 0 && m_EndTime.Ticks > 0;

    public static ZVCLobbyIconTemplet? Find(int key) => ZVMTempletContainer<ZVCLobbyIconTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCLobbyIconTemplet>.Load("AB_SCRIPT", "LUA_LOBBY_ICON_TEMPLET", "LOBBY_ICON_TEMPLET", LoadFromLUA);

    public static ZVCLobbyIconTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVCLobbyIconTemplet();
        templet.m_shortCutParam = lua.GetText("m_ShortCut");
        lua.GetData("m_LobbyIconDesc", out templet.m_Desc, "");
        lua.GetData("m_OrderList", out templet.m_OrderList, 0);
        templet.m_UnlockReqType = lua.GetEnum("m_UnlockReqType", templet.m_UnlockReqType);
        lua.GetData("m_UnlockReqValue", out templet.m_UnlockReqValue, 0);
        // The single & runs every read even after one has failed, where && would stop at the
        // first; one failure is enough to return null.
        return
            lua.GetData("IDX", ref templet.IDX)
            & lua.GetData("m_ShortCutType", out templet.m_ShortCutType)
            & lua.GetData("m_LobbyIconName", ref templet.m_IconName)
            & lua.GetData("m_StartTime", ref templet.m_StartTime)
            & lua.GetData("m_EndTime", ref templet.m_EndTime)
            ? templet
            : null;
    }

    /// <summary>An icon that opens before the content behind it, or after it, would tell players a wrong level.</summary>
    public void Validate()
    {
        // A shortcut without a gate matches no row, so nothing is compared; the same holds when
        // the gate has no row that opens by player level.
        var gate = ShortcutWay.Of(m_ShortCutType)?.Gate;
        var content = ZVMTempletContainer<ZVMContentUnlockTemplet>.Find(row =>
            row.m_eContentsType == gate && row.m_UnlockInfo.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL
        );
        // Type and value must both match: content at level 20 rejects an icon at level 15, and
        // also one that is always unlocked.
        ZVMTempletError.Require(
            content is null || content.m_UnlockInfo == new UnlockInfo(m_UnlockReqType, m_UnlockReqValue),
            $"{m_IconName} opens by {m_UnlockReqType} {m_UnlockReqValue}, but {gate} in LUA_CONTENTS_UNLOCK_TEMPLET by {content?.m_UnlockInfo.eReqType} {content?.m_UnlockInfo.reqValue}"
        );
    }

    public string GetDesc() => m_Desc.Length > 0 ? ZVCStringTable.GetString(m_Desc) : "";
}
