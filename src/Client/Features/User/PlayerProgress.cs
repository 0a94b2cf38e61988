/*
 * Receives the model's callbacks and turns them into client work: unlock checks, statistics,
 * notices, screen updates and one request to the server. Follow has to run before the model
 * reports anything, since it puts the handlers in place. It assigns them rather than adding them,
 * so a second call does not make them run twice.
 */
namespace Veltrane.Client;

/// <summary>What the client does when the player's record changes, beside refreshing its screens.</summary>
public static class PlayerProgress
{
    /// <summary>Takes the calls that the model makes upward.</summary>
    public static void Follow()
    {
        ModelCallbacks.UserLevelChanged = OnLevelUp;
        ModelCallbacks.ContentsMayUnlock = ZVCContentManager.SetUnlockedContent;
        ModelCallbacks.PlayerChanged = OnChange;
        ModelCallbacks.RewardArrives = OnReward;
    }

    static void OnReward(ZVMUserData userData, ZVMRewardData reward)
    {
        ZVCUIGameResultGetUnit.AddFirstGetUnit(userData.m_ArmyData, reward);
        reward.companyBuffDataList.ForEach(static buff => CompanyBuffNotices.Announce(buff, gained: true));
        ZVCEmoticonManager.Add(reward.emoticonList);
        // A tile whose event has no bingo data is skipped.
        reward.bingoTileList.ForEach(static tile => ZVMEventManager.GetBingoData(tile.eventId)?.MarkToLine(tile.tileIndex));
    }

    static void OnLevelUp(int before, int level)
    {
        ZVCContentManager.SetLevelChanged(true);
        ZVCPublisherModule.Statistics.OnUserLevelUp(level);
    }

    static void OnChange(PlayerChange change)
    {
        // A change without a case here is ignored.
        switch (change)
        {
            case PlayerChange.Zeroduze:
                ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.RESOURCE_SUPPLY_COMPLETE, bForce: false);
                break;
            case PlayerChange.Missions:
                ZVCUIManager.OnMissionUpdated();
                break;
            case PlayerChange.StagePlay:
                // Three screens show how often a stage may still be entered; whichever has no open
                // instance is null and skipped.
                ZVCUIPrepareEventDeck.OpenedInstance?.UpdateEnterLimitUI();
                ZVCUIDeckViewer.OpenedInstance?.UpdateEnterLimitUI();
                ZVCWarfareGame.OpenedInstance?.m_ZVCWarfareGameHUD.UpdateStagePlayState();
                break;
            case PlayerChange.RandomMissions:
                ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
                break;
            case PlayerChange.ShipOfModuleChoiceRemoved:
                // Unlike the other cases, this one sends a request, so that the server drops the
                // choice too.
                ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ();
                break;
        }
    }
}
