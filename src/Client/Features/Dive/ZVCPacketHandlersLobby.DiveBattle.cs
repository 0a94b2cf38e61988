namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>What a battle has done to the dive that it was fought in, which may be over with it.</summary>
    static void UpdateDive(ZVMUserData user, ZVMDiveSyncData? sync, bool isWon)
    {
        if (sync is null || user.m_DiveGameData is not { Player.PlayerBase: var player } dive)
        {
            return;
        }

        dive.UpdateData(isWon, sync);
        // TODO(ZVC_SCEN_DIVE): after a defeat the squad of ReservedDeckIndex is shown to explode; added columns are announced (SetSectorAddEvent)
        if (player.State == ZVMDivePlayerState.Clear && dive.Floor?.Templet is { } stage)
        {
            KeepDiveClear(user, stage);
            Grant(
                user,
                sync.RewardData,
                sync.ArtifactRewardData,
                sync.StormMiscReward is { } storm ? new() { MiscItemDataList = { storm } } : null
            );
        }

        if (player.State is ZVMDivePlayerState.Clear or ZVMDivePlayerState.Annihilation)
        {
            // TODO(ZVC_SCEN_DIVE_RESULT): SetData with the outcome, the rewards, the artifacts and the leading deck
            ZVMDiveGameManager.ProcessWorldmapContentsAfterDiveEnd(user);
            user.ClearDiveGameData();
        }
    }

    static void KeepDiveClear(ZVMUserData user, ZVMDiveTemplet stage)
    {
        if (!stage.IsEventDive)
        {
            user.m_DiveClearData.Add(stage.StageID);
        }

        // The history before this dive tells the screens whether it was cleared for the first time.
        if (user.m_DiveHistoryData.Contains(stage.StageID))
        {
            user.m_LastDiveHistoryData.Add(stage.StageID);
        }
        else
        {
            user.m_LastDiveHistoryData = [.. user.m_DiveHistoryData];
            user.m_DiveHistoryData.Add(stage.StageID);
        }
    }
}
