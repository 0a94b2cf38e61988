/*
 * Keeps the contents that wait for a condition, and answers from them whether something is open,
 * locked or hidden and what the player is told about it. AddUnlockableContents sorts the rows by
 * the current player's progress, so that player's record has to be in place first: of a met
 * condition just the code goes to m_hsUnlockCompletedContents, the other rows go to
 * m_dicUnlockableContents. The queries look a row up by type and value and test its condition
 * afresh. DoAfterLogout empties the shared state before another account comes in.
 */
namespace Veltrane.Client;

/// <summary>Which contents the signed-in player may see and enter, and what opens as he goes on.</summary>
public static partial class ZVCContentManager
{
    /// <summary>
    /// GetStatus gives Lock for an unmet condition or SURT_ALWAYS_LOCKED, and Hide for
    /// SURT_ALWAYS_HIDDEN or a content of which neither a row nor a completed code is known.
    /// </summary>
    public enum eContentStatus
    {
        Open,
        Lock,
        Hide,
    }

    /// <summary>By code. An opened content stays here until its popup has been shown; its condition then passes.</summary>
    static readonly Dictionary<int, ZVCUnlockableContent> m_dicUnlockableContents = [];

    /// <summary>Contents that are known to be open.</summary>
    static readonly HashSet<int> m_hsUnlockCompletedContents = [];

    /// <summary>Lists them anew at every join.</summary>
    public static void AddUnlockableContents()
    {
        // The completed codes are not cleared here but at logout; adding a code again does not
        // change the set.
        m_dicUnlockableContents.Clear();
        foreach (var templet in ZVMTempletContainer<ZVMContentUnlockTemplet>.Values)
        {
            // A row that opens together with a stage is left out when its m_ContentsValue names no
            // existing stage.
            if (
                templet.m_UnlockInfo.eReqType != STAGE_UNLOCK_REQ_TYPE.SURT_UNLOCK_STAGE
                || ZVMStageTemplet.Find(templet.m_ContentsValue) is not null
            )
            {
                Add(new ZVCUnlockableContent(templet));
            }
        }

        // A locked product with neither a banner nor an instant purchase gets no row, so
        // IsContentsUnlocked would call it open.
        foreach (var product in ZVCShopManager.GetLockedProductList().Where(static one => one.m_bUnlockBanner || one.IsInstantProduct))
        {
            Add(new(product));
        }

        // The code of an alarm is made from ALARM_ONLY and the required value. If rank and league
        // asked for the same value, the league alarm, added second, would be dropped with a
        // warning.
        var pvp = ZVMPvpCommonConst.Instance;
        AddAlarm(
            pvp.RankUnlockInfo,
            pvp.RankUnlockPopupTitle,
            pvp.RankUnlockPopupDesc,
            pvp.RankUnlockPopupImageName,
            "랭크전 언락정보 중복"
        );
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_LEAGUE_MODE))
        {
            AddAlarm(
                pvp.LeagueUnlockInfo,
                pvp.LeagueUnlockPopupTitle,
                pvp.LeagueUnlockPopupDesc,
                pvp.LeagueUnlockPopupImageName,
                "리그전 언락정보 중복"
            );
        }
    }

    /// <summary>What one account has opened says nothing of the next one.</summary>
    [DropsPlayer]
    public static void DoAfterLogout()
    {
        m_dicUnlockableContents.Clear();
        // GetStatus consults these codes when it finds no row, so leftovers would show as Open to
        // the next account.
        m_hsUnlockCompletedContents.Clear();
        m_dicUnlockedContent.Clear();
        m_qUnlockedContent.Clear();
        (dOnClose, m_bPopupOpened, m_bLevelChanged) = (null, false, false);
        m_dicLockedVeltraneCaseStageTemplet.Clear();
    }

    /// <summary>Called once for each player record.</summary>
    public static void RegisterCallback(ZVMUserData? userData) => userData?.dOnUserLevelUpdate += OnUserLevelChanged;

    public static bool IsUnlockableContents(ContentsType contentsType, int contentsValue = 0) =>
        Find(contentsType, contentsValue) is not null;

    public static bool IsContentAlwaysLocked(ContentsType contentsType, int contentsValue = 0) =>
        Find(contentsType, contentsValue)?.m_UnlockInfo.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED;

    /// <summary>For menus that hide what the player need not know of yet: without a row, a content is hidden.</summary>
    /// <param name="bAdmin">Open only because of the player's authority.</param>
    public static eContentStatus CheckContentStatus(ContentsType contentsType, out bool bAdmin, int contentsValue = 0)
    {
        bAdmin = false;
        // Without a player the battle options of IsOpenToAll are Open and the rest is hidden.
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return IsOpenToAll(contentsType) ? eContentStatus.Open : eContentStatus.Hide;
        }

        if (contentsType == ContentsType.None)
        {
            return eContentStatus.Open;
        }

        // GetStatus can set bAdmin as well, when the condition itself passes by authority.
        var status = GetStatus(user, contentsType, contentsValue, out bAdmin);
        if (status == eContentStatus.Open || !user.IsSuperUser())
        {
            return status;
        }

        // For a super user Lock and Hide both turn into Open, even with SURT_ALWAYS_LOCKED; bAdmin
        // lets the caller tell this from real progress.
        bAdmin = true;
        return eContentStatus.Open;
    }

    /// <summary>What has no row is open.</summary>
    public static bool IsContentsUnlocked(ContentsType contentsType, int contentsValue = 0)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return IsOpenToAll(contentsType);
        }

        // A content with neither a row nor a completed code is open here but Hide in
        // CheckContentStatus, so the two cannot be swapped. Super users are let in before a row is
        // looked up.
        return contentsType == ContentsType.None
            || user.IsSuperUser()
            || Find(contentsType, contentsValue) is not { } content
            || ZVMContentUnlockManager.IsContentUnlocked(user, content.m_UnlockInfo);
    }

    /// <summary>Empty for what has no row.</summary>
    public static string GetLockedMessage(ContentsType contentsType, int contentsValue = 0) =>
        Find(contentsType, contentsValue) is not { } content ? ""
        : content.m_LockedText.Length > 0 ? ZVCStringTable.GetString(content.m_LockedText)
        : MakeUnlockConditionString(content.m_UnlockInfo, bSimple: false);

    public static string MakeUnlockConditionString(in UnlockInfo info, bool bSimple) =>
        ZVCUtilString.GetUnlockConditionRequireDesc(info, bSimple);

    /// <summary>False when there is nothing to say.</summary>
    public static bool ShowLockedMessagePopup(ContentsType contentsType, int contentsValue = 0)
    {
        // Does not test whether the content is locked. An open content that still has its row
        // would get a message too, so ask IsContentsUnlocked first, as Admits does.
        var message = GetLockedMessage(contentsType, contentsValue);
        if (message.Length > 0)
        {
            ZVCPopupMessageManager.AddPopupMessage(message);
        }

        return message.Length > 0;
    }

    /// <summary>Locks nothing, but is announced when the player gets there.</summary>
    static void AddAlarm(UnlockInfo unlock, string title, string desc, string image, string duplicate)
    {
        // What has been reached already needs no announcement, and unlike Add this leaves no
        // completed code behind.
        if (ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), unlock))
        {
            return;
        }

        var alarm = new ZVCUnlockableContent(ContentsType.ALARM_ONLY, unlock.reqValue, unlock, title, desc, image);
        if (!m_dicUnlockableContents.TryAdd(alarm.m_Code, alarm))
        {
            Log.Warn(duplicate);
        }
    }

    static void Add(ZVCUnlockableContent content)
    {
        // The first row with a code wins; a later one is logged and dropped. A SURT_ALWAYS_LOCKED
        // row stays listed even if its condition counts as met, because IsContentAlwaysLocked and
        // GetStatus recognise it by its row.
        if (m_dicUnlockableContents.ContainsKey(content.m_Code))
        {
            Log.Warn($"{content.m_eContentsType} 중복");
        }
        else if (
            ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), content.m_UnlockInfo)
            && content.m_UnlockInfo.eReqType != STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED
        )
        {
            m_hsUnlockCompletedContents.Add(content.m_Code);
        }
        else
        {
            m_dicUnlockableContents.Add(content.m_Code, content);
        }
    }

    static eContentStatus GetStatus(ZVMUserData user, ContentsType contentsType, int contentsValue, out bool bAdmin)
    {
        bAdmin = false;
        if (Find(contentsType, contentsValue) is not { } content)
        {
            // Add keeps no row for what was open at the join, just its code, so the set tells open
            // from unknown.
            return m_hsUnlockCompletedContents.Contains(ZVCUnlockableContent.Encode(contentsType, contentsValue))
                ? eContentStatus.Open
                : eContentStatus.Hide;
        }

        // The two fixed types are answered without testing the condition, so bAdmin stays false
        // for them here.
        return content.m_UnlockInfo.eReqType switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED => eContentStatus.Lock,
            STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_HIDDEN => eContentStatus.Hide,
            _ => ZVMContentUnlockManager.IsContentUnlocked(user, content.m_UnlockInfo, out bAdmin)
                ? eContentStatus.Open
                : eContentStatus.Lock,
        };
    }

    /// <summary>Battles without a player, such as a replay, have these.</summary>
    static bool IsOpenToAll(ContentsType contentsType) =>
        contentsType is ContentsType.BATTLE_AUTO_RESPAWN or ContentsType.BATTLE_2X or ContentsType.BATTLE_AUTO_SKILL;

    /// <summary>
    /// The value is part of the key: a row listed for one stage or product is not found with value
    /// 0.
    /// </summary>
    static ZVCUnlockableContent? Find(ContentsType contentsType, int contentsValue) =>
        m_dicUnlockableContents.GetValueOrDefault(ZVCUnlockableContent.Encode(contentsType, contentsValue));
}
