/*
 * Plays a warfare map at the server by requests alone. Sail settles the clear and its reward by
 * command, lands one squad, and then turns by turn either fights the battle that the map waits for
 * or asks for the next order, until the map has stopped. Run is read from the player's record each
 * time, since every request may change it.
 */
using ClientPacket.Warfare;

namespace Veltrane.Bench;

// Sails with the first squad alone.
sealed partial class HostedCompany
{
    /// <summary>A lone ship may not catch whom it is after.</summary>
    const int MostOrders = 100;

    static readonly ZVMDeckIndex fleet = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    WarfareGameData Run => player.Record.Lobby.warfareGameData!;

    public void Sail(ZVMStageTemplet stage, Action onBattle)
    {
        var first = stage.GetFirstRewardData();
        Command($"clear {stage.Key}");
        Command($"give {first.Type} {first.RewardId} {first.RewardQuantity}");
        Ask(new ZVMPacket_WARFARE_GAME_AUTO_REQ { isAuto = true, isAutoRepair = true });
        if (!Ask(Landing(stage.WarfareTemplet!)))
        {
            throw new InvalidOperationException($"nobody can land on {stage.m_StageBattleStrID}: {lastRefusal}");
        }

        // Counts turns, battles included. From 101 on, or when an order is refused, the map is
        // given up, which is meant to bring the state to stop.
        for (var orders = 0; Run.warfareGameState != ZVM_WARFARE_GAME_STATE.NWGS_STOP; orders++)
        {
            if (Run.warfareGameState == ZVM_WARFARE_GAME_STATE.NWGS_INGAME_PLAY_TRY)
            {
                onBattle();
                // The dungeon is that of the enemy met on the map, not one of the stage.
                Fight(stage, Run.GetUnitData(Run.battleMonsterUid)!.dungeonID, byHand: false);
            }
            else if (orders > MostOrders || !Ask(new ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ()))
            {
                Ask(new ZVMPacket_WARFARE_GAME_GIVE_UP_REQ());
            }
        }
    }

    static ZVMPacket_WARFARE_GAME_START_REQ Landing(ZVMWarfareTemplet map)
    {
        // Throws if the map has no such tile.
        var tile = map.MapTemplet!.Tiles.First(static tile =>
            tile.m_ZVM_WARFARE_SPAWN_POINT_TYPE == ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_DIVE
        );
        return new()
        {
            warfareTempletID = map.m_WarfareID,
            rewardMultiply = 1,
            unitPositionList =
            [
                new()
                {
                    // The only squad on the map, so it has to be the flagship.
                    isFlagShip = true,
                    deckIndex = fleet.m_iIndex,
                    tileIndex = tile.position.Index,
                },
            ],
        };
    }
}
