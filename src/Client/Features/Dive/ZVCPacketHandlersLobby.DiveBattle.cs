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
        ReserveFall(sync, ZVC_DIVE_GAME_UNIT_DIE_TYPE.NDGUDT_EXPLOSION);
        if (sync.AddedSlotSets.Count > 0)
        {
            ZVC_SCEN_DIVE.SetSectorAddEvent(true);
        }

        if (player.State == ZVMDivePlayerState.Clear && dive.Floor?.Templet is { } stage)
        {
            user.KeepDiveClear(stage);
            Grant(
                user,
                sync.RewardData,
                sync.ArtifactRewardData,
                sync.StormMiscReward is { } storm ? new() { MiscItemDataList = { storm } } : null
            );
        }

        if (player.State is ZVMDivePlayerState.Clear or ZVMDivePlayerState.Annihilation)
        {
            EndDive(user, dive, sync, player.Artifacts, dive.Floor?.Templet);
        }
    }

    /// <summary>The board begins by showing how that squad was lost. The record of the run no longer tells which it was.</summary>
    static void ReserveFall(ZVMDiveSyncData sync, ZVC_DIVE_GAME_UNIT_DIE_TYPE dieType)
    {
        if (sync.UpdatedSquads.Find(static squad => squad?.isDead() == true) is { } fallen)
        {
            ZVCDiveGame.SetReservedUnitDieShow(true, fallen.DeckIndex, dieType);
        }
    }

    /// <summary>Hands the outcome to the result scene, and drops the run.</summary>
    static void EndDive(ZVMUserData user, ZVMDiveGameData dive, ZVMDiveSyncData sync, IEnumerable<int>? artifacts, ZVMDiveTemplet? stage)
    {
        var player = dive.Player!.PlayerBase;
        ZVCDiveGame.ClearReservedUnitDieShow();
        ScenManager
            .Get_ZVC_SCEN_DIVE_RESULT()
            ?.SetData(
                player.State == ZVMDivePlayerState.Clear,
                dive.Floor?.Templet?.IsEventDive == true,
                sync.RewardData,
                sync.ArtifactRewardData,
                sync.StormMiscReward,
                artifacts,
                new(ZVM_DECK_TYPE.NDT_NORMAL, player.LeaderDeckIndex),
                stage
            );
        ZVMDiveGameManager.ProcessWorldmapContentsAfterDiveEnd(user);
        user.ClearDiveGameData();
    }
}
