/*
 * Turns progress into announcements. SetUnlockedContent sends a won battle to OnClear and any
 * other condition to OnContentUnlock; both walk the table of content still to open and pass what
 * matches to MarkAsUnlockedContent. That method queues a popup where one is due and stores a key
 * for types that glow. RemoveUnlockedContent takes an entry out of the table, and deletes its key
 * once the player has looked. The conditions are checked against the current user's data, so that
 * has to be up to date before these calls.
 */
using System.Globalization;

namespace Veltrane.Client;

// What the player's progress opens: a popup waits for it, and some of it glows until the player has looked.
public static partial class ZVCContentManager
{
    /// <summary>
    /// Only these types get a stored key when they open, and so a glow.
    /// </summary>
    static readonly HashSet<ContentsType> SET_NEED_UNLOCK_EFFECTS =
    [
        ContentsType.EPISODE,
        ContentsType.ACT,
        ContentsType.DUNGEON,
        ContentsType.FIELD,
        ContentsType.DAILY,
        ContentsType.SIDESTORY,
        ContentsType.VELTRANECASE,
    ];

    /// <summary>
    /// Reading it does not reset it; a caller has to do that through SetLevelChanged.
    /// </summary>
    static bool m_bLevelChanged;

    public static void SetLevelChanged(bool bValue) => m_bLevelChanged = bValue;

    public static bool CheckLevelChanged() => m_bLevelChanged;

    /// <summary>
    /// The level passed on does not affect the outcome, since OnContentUnlock takes only the type
    /// and asks CurrentUserData, which has to hold the new level by now.
    /// </summary>
    public static void OnUserLevelChanged(ZVMUserData userData) =>
        SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL, userData.UserLevel);

    /// <param name="reqValue">The battle that was won; for everything else it plays no part.</param>
    public static void SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE eReqType, int reqValue = -1)
    {
        switch (eReqType)
        {
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE:
                OnWarfareClear(reqValue);
                break;
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON:
                OnDungeonClear(reqValue);
                break;
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE:
                OnPhaseClear(reqValue);
                break;
            default:
                OnContentUnlock(eReqType);
                break;
        }
    }

    /// <summary>
    /// A stage without a warfare yields null in the comparison, which equals no id, so it is passed
    /// over. The dungeon and phase versions work the same way.
    /// </summary>
    public static void OnWarfareClear(int warfareID) =>
        OnClear(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE, warfareID, stage => stage.WarfareTemplet?.m_WarfareID == warfareID);

    public static void OnDungeonClear(int dungeonID) =>
        OnClear(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON, dungeonID, stage => stage.DungeonTempletBase?.m_DungeonID == dungeonID);

    public static void OnPhaseClear(int phaseID) =>
        OnClear(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE, phaseID, stage => stage.PhaseTemplet?.Id == phaseID);

    /// <param name="eReqType"><see cref="STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED"/>: whatever is met by now.</param>
    public static void OnContentUnlock(STAGE_UNLOCK_REQ_TYPE eReqType)
    {
        // Marking leaves this table alone, so it can run inside the loop. An entry that stays in
        // the table is marked again whenever its condition comes up.
        foreach (var content in m_dicUnlockableContents.Values)
        {
            if (
                (eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED || content.m_UnlockInfo.eReqType == eReqType)
                && ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), content.m_UnlockInfo)
            )
            {
                MarkAsUnlockedContent(content);
            }
        }
    }

    /// <summary>
    /// Can run repeatedly for the same content. UnlockPopupProcessRequired has to stay the first
    /// operand: for a product it also reserves a refresh of the shop, which would be skipped if the
    /// queue were tested before it.
    /// </summary>
    public static void MarkAsUnlockedContent(ZVCUnlockableContent content)
    {
        // Each is told once: it leaves the table when its turn has come. A product is told only when it can be bought, perhaps later.
        if (UnlockPopupProcessRequired(content) && !m_qUnlockedContent.Contains(content))
        {
            m_dicUnlockedContent.TryAdd(content.m_Code, content);
        }

        // Recorded whether or not a popup is due, so content without a popup counts as completed
        // too.
        m_hsUnlockCompletedContents.Add(content.m_Code);
        if (SET_NEED_UNLOCK_EFFECTS.Contains(content.m_eContentsType))
        {
            // UnlockEffectRequired tests only that the key exists; the 1 carries no meaning there.
            StoredSettings.Store.SetInt(GetPreferenceString(content.m_eContentsType, content.m_ContentsValue), 1);
        }
    }

    /// <summary>The player has not looked at it yet.</summary>
    public static bool UnlockEffectRequired(ContentsType contentsType, int contentsValue = 0) =>
        StoredSettings.Store.Has(GetPreferenceString(contentsType, contentsValue));

    /// <summary>
    /// User 12345, ACT and 7 give "12345_ACT_7". The enum member's name is part of the stored key,
    /// so renaming a member would cut off the glows saved under it.
    /// </summary>
    public static string GetPreferenceString(ContentsType contentsType, int contentsValue) =>
        ZVCScenManager.CurrentUserData() is { } user
            ? string.Create(CultureInfo.InvariantCulture, $"{user.m_UserUID}_{contentsType}_{contentsValue}")
            : "";

    /// <param name="bRemoveKey">The player has looked at it.</param>
    public static void RemoveUnlockedContent(ContentsType contentsType, int contentsValue, bool bRemoveKey)
    {
        // Once out of the table the content can't be marked again by later progress, so a glow the
        // player has dismissed does not come back. A popup that already waits is not withdrawn.
        m_dicUnlockableContents.Remove(ZVCUnlockableContent.Encode(contentsType, contentsValue));
        // The popup passes false here, so the glow outlasts the announcement until the player
        // looks at the content itself.
        if (bRemoveKey)
        {
            StoredSettings.Store.Delete(GetPreferenceString(contentsType, contentsValue));
        }
    }

    /// <summary>The glow on what has opened, for as long as <see cref="UnlockEffectRequired"/> holds.</summary>
    public static SceneObject? AddUnlockedEffect(SceneObject parent) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Layout>("ab_fx_ui_deck_open", "AB_FX_UI_CONTENT_UNLOCK_LOOP_NOPARTICLE")?.Create(parent);

    /// <summary>
    /// Finds what a won battle opens, by a condition on the battle itself, on a stage fought as
    /// that battle, or on the content's own stage. The first two take the call as proof of the win
    /// and do not ask the user data.
    /// </summary>
    static void OnClear(STAGE_UNLOCK_REQ_TYPE clearType, int battleID, Func<ZVMStageTemplet, bool> isStageOfBattle)
    {
        foreach (var content in m_dicUnlockableContents.Values)
        {
            var info = content.m_UnlockInfo;
            // With OnDungeonClear(1001), a condition SURT_CLEAR_DUNGEON with 1001 matches at once.
            // SURT_CLEAR_STAGE with 20 matches when stage 20 has dungeon 1001.
            if (
                (info.eReqType == clearType && info.reqValue == battleID)
                || (
                    info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE
                    && ZVMStageTemplet.Find(info.reqValue) is { } stage
                    && isStageOfBattle(stage)
                )
                || OpensWithStage(content, battleID)
            )
            {
                MarkAsUnlockedContent(content);
            }
        }
    }

    /// <summary>An act, episode or dungeon whose own stage has waited for this battle.</summary>
    static bool OpensWithStage(ZVCUnlockableContent content, int battleID) =>
        content
            is {
                // Such content has no condition of its own and borrows that of the stage named by
                // m_ContentsValue. Say an act names stage 30, which needs stage 29 cleared: if the
                // battle of stage 29 is 1001, winning 1001 matches. The user data then has to
                // confirm the condition, so the win must be entered there first.
                m_UnlockInfo.eReqType: STAGE_UNLOCK_REQ_TYPE.SURT_UNLOCK_STAGE,
                m_eContentsType: ContentsType.ACT or ContentsType.EPISODE or ContentsType.DUNGEON
            }
        && ZVMStageTemplet.Find(content.m_ContentsValue)?.m_UnlockInfo is { } info
        && (
            info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE
                ? ZVMEpisodeMgr.GetBattleID(ZVMStageTemplet.Find(info.reqValue))
                : info.reqValue
        ) == battleID
        && ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), info);
}
