/*
 * Holds one row of the music table and decides whether a user has unlocked that piece. LoadFromLua
 * fills the container, which calls LoadFromLUA for the rows; Find then looks them up by m_Idx.
 * Validate checks a loaded row against the rules for its condition and needs the interior templets
 * to be loaded by then. IsOpenTo puts each listed id to Holds and joins the answers by
 * bAllCollecte.
 */
namespace Veltrane.Client;

/// <summary>A piece of music that the player can choose for his lobby.</summary>
public sealed class ZVCBGMInfoTemplet : IZVMTemplet
{
    public int m_Idx;
    public string m_BgmID = "";
    public string m_BgmNameStringID = "";
    public string m_BgmAssetID = "";
    public string m_BgmCoverIMGID = "";
    public ZVC_BGM_COND m_UnlockCond;
    public List<int> m_UnlockCondValue1 = [];
    public int m_UnlockCondValue2;

    /// <summary>Whether all of the listed units are needed, and not just one of them.</summary>
    public bool bAllCollecte;
    /// <summary>
    /// Whole percent as it stands in the table: 70 gives a BGMVolume of 0.7.
    /// </summary>
    int m_BgmVolume;

    public int Key => m_Idx;

    /// <summary>From 0 to 1.</summary>
    public float BGMVolume => m_BgmVolume * 0.01f;

    public static ZVCBGMInfoTemplet? Find(int key) => ZVMTempletContainer<ZVCBGMInfoTemplet>.Find(key);

    /// <summary>
    /// Loads the whole table. LoadFromLUA, which differs only in case, reads a single row of it.
    /// </summary>
    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCBGMInfoTemplet>.Load("AB_SCRIPT", "LUA_BGM_INFO_TEMPLETE", "BGM_INFO_TEMPLETE", LoadFromLUA);

    public static ZVCBGMInfoTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCBGMInfoTemplet
        {
            m_UnlockCond = lua.GetEnum("UnlockCond", ZVC_BGM_COND.COLLECT_BACKGRUND),
            m_UnlockCondValue2 = lua.GetInt32("UnlockCondValue2", 0),
            bAllCollecte = lua.GetBoolean("AndTrue", false),
        };
        // The result is ignored, so a row without this list is kept and has no ids.
        lua.GetData("UnlockCondValue1", templet.m_UnlockCondValue1);
        // The single & reads all six fields even after one has failed; && would stop at the first.
        // One failure is enough to give up the row.
        return
            lua.GetData("IDX", ref templet.m_Idx)
            & lua.GetData("BgmID", ref templet.m_BgmID)
            & lua.GetData("BgmNameStringID", ref templet.m_BgmNameStringID)
            & lua.GetData("BgmAssetID", ref templet.m_BgmAssetID)
            & lua.GetData("BgmVolume", ref templet.m_BgmVolume)
            & lua.GetData("BgmCoverIMGID", ref templet.m_BgmCoverIMGID)
            ? templet
            : null;
    }

    public void Validate()
    {
        ZVMTempletError.Require(
            m_UnlockCond == ZVC_BGM_COND.STAGE_CLEAR_TOTAL_CNT || m_UnlockCondValue2 == 0,
            $"[ZVCBGMInfoTemplet:{Key}] {m_UnlockCond} does not use a second value: {m_UnlockCondValue2}"
        );
        // Other conditions loop over an empty list, so their ids are not checked here.
        foreach (var id in m_UnlockCond == ZVC_BGM_COND.COLLECT_ITEM_MISC ? m_UnlockCondValue1 : [])
        {
            ZVMTempletError.Require(
                ZVMOfficeInteriorTemplet.Find(id) is not null,
                $"[ZVCBGMInfoTemplet:{Key}] {m_UnlockCond}는 ZVMOfficeInteriorTemplet : {id}이 존재 하지 않습니다."
            );
        }
    }

    public bool IsOpenTo(ZVMUserData user)
    {
        if (user.IsSuperUser())
        {
            return true;
        }

        // A stage that is not cleared yet counts neither way.
        var ids = m_UnlockCondValue1.Where(id => m_UnlockCond != ZVC_BGM_COND.STAGE_CLEAR_TOTAL_CNT || user.CheckStageCleared(id));
        // Both stop at the first id that decides. On an empty list All is true and Any is false.
        return bAllCollecte ? ids.All(id => Holds(user, id)) : ids.Any(id => Holds(user, id));
    }

    bool Holds(ZVMUserData user, int id)
    {
        switch (m_UnlockCond)
        {
            case ZVC_BGM_COND.COLLECT_BACKGRUND or ZVC_BGM_COND.COLLECT_ITEM_MISC:
                return user.m_InventoryData.GetCountMiscItem(id) > 0;
            case ZVC_BGM_COND.COLLECT_SKIN:
                return user.m_InventoryData.HasItemSkin(id);
            case ZVC_BGM_COND.COLLECT_UNIT:
                return !user.m_ArmyData.IsFirstGetUnit(id);
            case ZVC_BGM_COND.STAGE_CLEAR_TOTAL_CNT:
                // Each stage is measured by itself and nothing is summed: with 10 needed, stages
                // played 6 and 5 times both fall short.
                return user.GetStatePlayCnt(id, bSkipNextResetData: true, bTotalCnt: true) >= m_UnlockCondValue2;
            case ZVC_BGM_COND.COLLECT_ITEM_INTERIOR:
                return user.OfficeData.GetInteriorCount(id) > 0;
            default:
                // A condition without a case here keeps the piece locked, so a new enum member
                // needs its own case.
                Log.Info($"<color=red>unknow unlock cond type : {m_UnlockCond}, key : {m_Idx}</color>");
                return false;
        }
    }
}
