/*
 * Decides the conditions that IsMet does not handle itself and passes on to IsClearMet. Most cases
 * look up a clear in the player's records by the id in reqValue; the dated and interval types must
 * also pass a time test. SURT_UNLOCK_STAGE leads back into IsContentUnlocked with another stage's
 * condition. A type unknown here as well is logged and counts as not met.
 */
namespace Veltrane.Model;

// What waits for a battle to be won, some of it only within a time.
public static partial class ZVMContentUnlockManager
{
    static bool IsClearMet(ZVMUserData user, in UnlockInfo info)
    {
        var value = info.reqValue;
        switch (info.eReqType)
        {
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE:
                return user.CheckWarfareClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON:
                return user.CheckDungeonClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE:
                return IsPhaseClear(user, value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DIVE:
                return user.CheckDiveClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_DIVE_HISTORY_CLEARED:
                return user.CheckDiveHistory(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE_START_DATETIME:
                // Both must hold: the clear may come before the date, but it opens nothing until
                // the date has passed. At the exact moment of reqDateTime the condition is still
                // unmet.
                return info.reqDateTime < ServiceTime.Recent && user.CheckWarfareClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON_START_DATETIME:
                return info.reqDateTime < ServiceTime.Recent && user.CheckDungeonClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE_INTERVAL:
                // IsRunning takes an empty interval name as no time limit, while a name that
                // matches no interval is logged and fails.
                return IsRunning(info.reqValueStr) && user.CheckWarfareClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON_INTERVAL:
                return IsRunning(info.reqValueStr) && user.CheckDungeonClear(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE_INTERVAL:
                return IsRunning(info.reqValueStr) && IsPhaseClear(user, value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE or STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_LAST_STAGE:
                return IsStageClear(user, info);
            case STAGE_UNLOCK_REQ_TYPE.SURT_UNLOCK_STAGE:
                // Asks whether that stage is open, not whether it is cleared. Stages may chain
                // this way, so the chain must end in a condition of another type.
                return ZVMStageTemplet.Find(value) is { } stage && IsContentUnlocked(user, stage.m_UnlockInfo);
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PALACE:
                return IsPalaceClear(user, value);
            default:
                Log.Debug($"ZVMContentUnlockManager::IsContentUnlocked() Undefined Type:{info.eReqType}");
                return false;
        }
    }

    static bool IsStageClear(ZVMUserData user, in UnlockInfo info)
    {
        if (ZVMStageTemplet.Find(info.reqValue) is { } stage)
        {
            // This passes super users even when the caller set ignoreSuperUser, so for an existing
            // last stage the bAdmin overloads see the condition as truly met.
            return (info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_LAST_STAGE && user.IsSuperUser()) || user.CheckStageCleared(stage);
        }

        // A missing stage is an error only for SURT_CLEAR_STAGE; a last stage that does not exist
        // just stays unmet.
        if (info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE)
        {
            Log.Error($"ZVMStageTemplet is null : stageId : {info.reqValue}");
        }

        return false;
    }

    /// <summary>Every battle of it has been won at least once.</summary>
    static bool IsPalaceClear(ZVMUserData user, int palaceID) =>
        ZVMShadowPalaceManager.GetBattleTemplets(palaceID) is { } battles
        && user.m_ShadowPalace.palaceDataList.Find(palace => palace.palaceId == palaceID) is { } palace
        && palace.dungeonDataList.Count(static dungeon => dungeon.bestTime != 0) == battles.Count;

    /// <summary>Clears are kept by stage, conditions name the phase.</summary>
    static bool IsPhaseClear(ZVMUserData user, int phaseID) => user.CheckStageCleared(ZVMPhaseTemplet.Find(phaseID)?.StageTemplet);
}
