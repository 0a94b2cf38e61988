using ClientPacket.Warfare;

namespace Veltrane.Bench;

/// <summary>
/// Sails a map of the story with the first squad. It counts as won beforehand, with its first reward, so that it plays itself and stops
/// nobody; its battles are fought all the same, for what they bring.
/// </summary>
sealed class Voyage(PlayedCompany company, ZVMStageTemplet stage)
{
    /// <summary>A lone ship may not catch whom it is after.</summary>
    const int MostOrders = 100;

    static readonly ZVMDeckIndex fleet = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    ZVMWarfareTemplet Map => stage.WarfareTemplet!;

    WarfareGameData Run => company.Record.Lobby.warfareGameData!;

    /// <param name="onBattle">Before each.</param>
    public void Sail(Action onBattle)
    {
        var first = stage.GetFirstRewardData();
        company.Command($"clear {stage.Key}");
        company.Command($"give {first.Type} {first.RewardId} {first.RewardQuantity}");
        company.Ask(new ZVMPacket_WARFARE_GAME_AUTO_REQ { isAuto = true, isAutoRepair = true });
        if (!company.Ask(Landing()))
        {
            throw new InvalidOperationException($"nobody can land on {stage.m_StageBattleStrID}");
        }

        for (var orders = 0; Run.warfareGameState != ZVM_WARFARE_GAME_STATE.NWGS_STOP; orders++)
        {
            if (Run.warfareGameState == ZVM_WARFARE_GAME_STATE.NWGS_INGAME_PLAY_TRY)
            {
                onBattle();
                company.Fight(stage, Run.GetUnitData(Run.battleMonsterUid)!.dungeonID, byHand: false);
            }
            else if (orders > MostOrders || !company.Ask(new ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ()))
            {
                company.Ask(new ZVMPacket_WARFARE_GAME_GIVE_UP_REQ());
            }
        }
    }

    ZVMPacket_WARFARE_GAME_START_REQ Landing() =>
        new()
        {
            warfareTempletID = Map.m_WarfareID,
            rewardMultiply = 1,
            unitPositionList =
            [
                new()
                {
                    isFlagShip = true,
                    deckIndex = fleet.m_iIndex,
                    tileIndex = Map.MapTemplet!.Tiles.First(static tile =>
                        tile.m_ZVM_WARFARE_SPAWN_POINT_TYPE == ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_DIVE
                    ).position.Index,
                },
            ],
        };
}
