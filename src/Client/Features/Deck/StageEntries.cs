namespace Veltrane.Client;

/// <summary>What the signed-in player pays for a stage and how often it may be entered, for the screens from which it is started.</summary>
public static class StageEntries
{
    extension(ZVMStageTemplet stage)
    {
        /// <summary>None without a limit.</summary>
        public int? EntriesLeft() => stage.EnterLimit > 0 ? stage.EnterLimit - (User?.GetStatePlayCnt(stage.Key) ?? 0) : null;

        /// <summary>The cost of one run, with the company's discount.</summary>
        public int EntryCost()
        {
            var count = stage.m_StageReqItemCount;
            if (stage is { m_StageReqItemID: ZVMMain.IMI_ZERODUZE, m_STAGE_TYPE: STAGE_TYPE.ST_WARFARE })
            {
                ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringWarfare(User?.m_companyBuffDataList ?? [], ref count);
            }
            else if (stage.m_StageReqItemID == ZVMMain.IMI_ZERODUZE)
            {
                ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringDungeon(User?.m_companyBuffDataList ?? [], ref count);
            }

            return count;
        }

        /// <summary>The price of more entries, once they are used up.</summary>
        public MiscItemUnit? DueRestoreCost() => stage.EntriesLeft() < 1 ? stage.RestoreReqItem : null;

        /// <summary>Offers more entries, or says why there are none to be had.</summary>
        public void OfferRestore()
        {
            var restores = User?.GetStageRestoreCnt(stage.Key) ?? 0;
            if (stage.Restorable && restores < stage.RestoreLimit)
            {
                ZVCPopupResourceWithdraw.Instance?.OpenForRestoreEnterLimit(
                    stage,
                    () => ZVCPacketSender.Send_ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ(stage.Key),
                    restores
                );
            }
            else
            {
                var reason = stage.Restorable ? "SI_DP_WARFARE_GAEM_HUD_RESTORE_LIMIT_OVER_DESC" : "SI_DP_ENTER_LIMIT_OVER";
                Prompts.Tell(reason);
            }
        }

        /// <summary>Multiplying and skipping take all medals; a daily stage only has to be won.</summary>
        public bool MayBeMultiplied(bool tellsWhyNot)
        {
            if (User is not { } user)
            {
                return false;
            }

            var isDaily = stage.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY;
            if (user.IsSuperUser() || IsMastered(user, stage, isDaily))
            {
                return user.IsSuperUser()
                    || (stage.DungeonTempletBase?.m_RewardMultiplyMax ?? stage.WarfareTemplet?.m_RewardMultiplyMax) > 1;
            }

            if (tellsWhyNot)
            {
                var reason = isDaily ? "SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_CLEAR_STAGE" : "SI_DP_MULTIPLY_OPERATION_MEDAL_COND";
                Prompts.Say(reason);
            }

            return false;
        }
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static bool IsMastered(ZVMUserData user, ZVMStageTemplet stage, bool isDaily) =>
        user.GetDungeonClearData(stage.DungeonTempletBase?.m_DungeonID ?? 0) is { } dungeon
            ? isDaily || (dungeon.missionResult1 && dungeon.missionResult2)
            : user.GetWarfareClearData(stage.WarfareTemplet?.m_WarfareID ?? 0) is { m_mission_result_1: true, m_mission_result_2: true };
}
