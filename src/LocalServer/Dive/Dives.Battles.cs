using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.LocalServer;

// The sectors that are fought for. A ship takes its damage into the battle and out of it, and the artifacts lie over all of them.
sealed partial class Dives
{
    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        if (request.diveStageID == 0)
        {
            return null;
        }

        var run = Run(player);
        var (dive, at) = (player.User.m_DiveGameData!, player.User.m_DiveGameData!.Player!.PlayerBase);
        // In Battle the battle has been broken off without an outcome, and begins anew.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.Unless(run.State is BattleReady or BattleLoad or Battle, NEC_FAIL_DIVE_IS_NOT_READY_FOR_BATTLE);
        RefusedException.Unless(
            request.diveStageID == dive.Floor!.stageID && request.dungeonID == at.ReservedDungeonID,
            NEC_FAIL_DIVE_INVALID_DUNGEON_ID
        );
        var squad = SquadOf(player, request.selectDeckIndex);
        RefusedException.Unless(squad.Supply > 0, NEC_FAIL_DIVE_INVALID_DECK_INDEX);
        var game = MakeGame(player.User, run, squad);
        Server.Feature<Battles>().Open(new(game, [player], (seat, notice) => Settle(dive.DiveUid, squad.DeckIndex, seat, notice)));
        (at.State, at.ReservedDeckIndex) = (Battle, squad.DeckIndex);
        return new() { gameData = game };
    }

    static ZVMGameData MakeGame(ZVMUserData user, DiveRun run, ZVMDiveSquad squad)
    {
        var at = user.m_DiveGameData!.Player!.PlayerBase;
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_DIVE,
            m_DungeonID = at.ReservedDungeonID,
            m_TeamASupply = squad.Supply,
            m_TeamBLevelFix = run.EnemyLevel,
        };
        Teams.FromDeck(game.m_ZVMGameTeamDataA, user, new(ZVM_DECK_TYPE.NDT_NORMAL, squad.DeckIndex), game.m_ZVM_GAME_TYPE);
        game.m_ZVMGameTeamDataA.m_fInitHP = ShipHealth.AtStart(squad.CurHp, squad.MaxHp);
        foreach (var artifact in at.Artifacts.GroupBy(static id => ZVMDiveArtifactTemplet.Find(id)?.BattleConditionID ?? 0))
        {
            if (artifact.Key > 0)
            {
                game.m_BattleConditionIDs[artifact.Key] = artifact.Count();
            }
        }

        return game;
    }

    /// <param name="uid">Of the run that the battle belongs to: it may have expired meanwhile.</param>
    void Settle(long uid, int deck, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var player = seat.Player;
        notice.deckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, deck);
        if (seat.HasWon)
        {
            // The client only moves its squads on when the notice has this.
            notice.dungeonClearData = StageClear.PayBattle(player, stage: null, seat.Battle.Game);
        }

        if (player.User.m_DiveGameData?.DiveUid != uid)
        {
            return;
        }

        var run = Run(player);
        notice.diveSyncData = run.Settle(deck, seat.HasWon, ShipHealth.LeftOf(seat.Battle, isAlly: true));
        EndIfOver(player, run, notice.diveSyncData);
    }
}
