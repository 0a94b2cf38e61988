namespace Veltrane.Client;

/// <summary>Which stages are open to the player: asks the unlock conditions, which only the client evaluates.</summary>
public static class StageEntry
{
    extension(ZVMEpisodeMgr)
    {
        public static bool CheckEpisodeMission(ZVMUserData cZVMUserData, ZVMStageTemplet stageTemplet) =>
            stageTemplet.EnableByTag && ZVMContentUnlockManager.IsContentUnlocked(cZVMUserData, stageTemplet.m_UnlockInfo);
    }

    extension(ZVMDungeonManager)
    {
        /// <summary>Whether the player may open a side case with information points.</summary>
        public static ZVM_ERROR_CODE CanVeltraneCaseUnlock(ZVMUserData userData, ZVMDungeonTempletBase dungeonTemplet)
        {
            if (dungeonTemplet.StageTemplet is not { } stage || !ZVMEpisodeMgr.CheckEpisodeMission(userData, stage))
            {
                return ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE;
            }

            return userData.CheckUnlockedVeltraneCase(dungeonTemplet.m_DungeonID) ? ZVM_ERROR_CODE.NEC_FAIL_VELTRANECASE_ALREADY_UNLOCKED
                : userData.GetInformation() < stage.m_StageReqItemCount ? ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_INFORMATION
                : ZVM_ERROR_CODE.NEC_OK;
        }
    }
}
