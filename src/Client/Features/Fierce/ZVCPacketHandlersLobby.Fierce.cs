/*
 * Takes the server's messages about the boss season, stores what they bring in the season manager
 * and the user data, and then redraws what is open. Where an answer carries an error code, Check
 * decides whether it is applied. Data is stored before the screens are told, because they read it
 * back from the manager. FierceScene is null in another scene, so the data is then still kept and
 * only the drawing falls away.
 */
namespace Veltrane.Client;

// The season's bosses. Their battles are battles like any other.
public static partial class ZVCPacketHandlersLobby
{
    static ZVCFierceBattleSupportDataMgr? FierceSeason => ScenManager.GetZVCFierceBattleSupportDataMgr();

    /// <summary>Null while another scene is open.</summary>
    static ZVC_SCEN_FIERCE_BATTLE_SUPPORT? FierceScene =>
        ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT ? ScenManager.Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT() : null;

    /// <summary>Whoever stands in the lobby meanwhile sees the new bosses.</summary>
    public static void OnRecv(ZVMPacket_FIERCE_SEASON_NOT sPacket)
    {
        // Comes before the redraw, as it swaps the season and resets the selected boss.
        FierceSeason?.Init(sPacket.fierceId);
        if (FierceScene is not null)
        {
            ZVCUIFierceBattleSupport.OpenedInstance?.OnNewSeason();
        }
    }

    /// <summary>Whatever it says, the lobby waits for it, and home's way to the world map shows what there is to collect.</summary>
    public static void OnRecv(ZVMPacket_FIERCE_DATA_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FierceSeason?.UpdateFierceData(sPacket);
            // The remembered profile may predate this data, so IsSameProfile must no longer match
            // it.
            ZVCPopupFierceUserInfo.LoadedInstance?.ForgetProfile();
        }

        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Worldmap);
        }

        ScenManager.Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT()?.OnDataAnswered();
    }

    public static void OnRecv(ZVMPacket_FIERCE_BOSS_RESET_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.UpdateStagePlayData(sPacket.stagePlayData);
        // Removes the record and picks the current boss again, so it has to run before the scene
        // is reset.
        FierceSeason?.ClearFierceBattleData(sPacket.fierceBossId);
        FierceScene?.ResetUI(FierceSeason?.CurBossGroupID ?? 0);
        // The rank of the season goes with the points. The lobby shows it with the ranking that comes after it.
        ZVCPacketSender.Send_ZVMPacket_FIERCE_DATA_REQ();
        // The group is taken from the boss in the answer and not from the selection, which may
        // have moved on since the request.
        if (ZVMFierceBossGroupTemplet.Find(sPacket.fierceBossId) is { } boss)
        {
            ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ(boss.FierceBossGroupID, bIsAll: false);
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_PROFILE_ACK sPacket)
    {
        // The "or" belongs to the pattern, so a failed check keeps the popup shut in both scenes.
        // An answer that arrives after the player has gone elsewhere is dropped.
        if (Check(sPacket.errorCode) && ScenManager.GetNowScenID() is ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT or ZVM_SCEN_ID.NSI_HOME)
        {
            ZVCPopupFierceUserInfo.Instance?.Open(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // The reward is booked in whatever scene the player is; only the redraw and the reward
        // popup depend on it.
        UserData?.GetReward(sPacket.rewardData);
        FierceSeason?.SetReceivedRankReward();
        if (FierceScene is not null)
        {
            ZVCUIFierceBattleSupport.OpenedInstance?.UpdateUI();
            ZVCUIPopupFierceBattleRankReward.Instance?.Open(sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // One id is wrapped in a list so that single and collective rewards share the same
            // steps.
            TakePointRewards([sPacket.pointRewardId], sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakePointRewards(sPacket.pointRewardIds, sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK sPacket)
    {
        // Without user data there is nobody to book the reward to, so the season's daily state is
        // left alone too.
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.GetReward(sPacket.rewardData);
        FierceSeason?.SetDailyRewardInfo(new() { isRecevied = true, nextResetDate = sPacket.nextResetDate });
        ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, "", RefreshBoards);

        // Looks at the scene when it is called, not when the answer came, so it refreshes the
        // board of the place where the player is by then.
        static void RefreshBoards()
        {
            if (FierceScene is { } scene)
            {
                scene.RefreshLeaderBoard();
            }
            else
            {
                ZVCUILeaderBoard.OpenedInstance?.RefreshUI();
            }
        }
    }

    public static void OnRecv(ZVMPacket_FIERCE_PENALTY_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // The answer is only logged; it changes no state here.
            Log.Debug($"FIERCE_PENALTY_ACK {sPacket.fierceBossId} : {string.Join(", ", sPacket.penaltyIds)}");
        }
    }

    /// <summary>
    /// Expects a checked answer. The ids are marked as received before the score popup and the red
    /// dot are refreshed, or those would still offer the rewards just taken.
    /// </summary>
    static void TakePointRewards(List<int> ids, ZVMRewardData? reward)
    {
        UserData?.GetReward(reward);
        ids.ForEach(id => FierceSeason?.UpdateRecevePointRewardID(id));
        if (FierceScene is { } scene)
        {
            // OpenedInstance limits this to a popup that is there already; it is filled anew, not
            // brought up for the first time.
            ZVCUIPopupFierceBattleScoreReward.OpenedInstance?.Open();
            scene.UpdatePointRewardRedDot();
        }

        ZVCUIResult.Instance?.OpenRewardGain(reward, null, ZVCStringTable.GetString("SI_PF_FIERCE_BATTLE_POINT_REWARD_TITLE"));
    }
}
