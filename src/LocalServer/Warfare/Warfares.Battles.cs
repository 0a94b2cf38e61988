using ClientPacket.Warfare;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// Where two sides meet. The run says who fights, whatever the request names.
sealed partial class Warfares
{
    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        if (ZVMStageTemplet.Find(request.stageID)?.WarfareTemplet is not { } rules)
        {
            return null;
        }

        var run = Run(player);
        // In NWGS_INGAME_PLAYING the battle has been broken off without an outcome, and begins anew.
        RefusedException.Unless(
            run.warfareTempletID == rules.m_WarfareID && run.warfareGameState is NWGS_INGAME_PLAY_TRY or NWGS_INGAME_PLAYING,
            NEC_FAIL_WARFARE_GAME_STATE_IS_NOT_NWGS_INGAME_PLAY_TRY
        );
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var (ally, enemy) = (run.GetUnitData(run.battleAllyUid)!, run.GetUnitData(run.battleMonsterUid)!);
        RefusedException.Unless(request.dungeonID == enemy.dungeonID, NEC_FAIL_WARFARE_GAME_DUNGEON_ID_OR_DECKINDEX_IS_NOT_MATCH);
        var game = WarfareBattle.Make(player.User, run, rules.MapTemplet!, ally, enemy);
        var (began, tags) = (run.expireTimeTick, run.Enemies.Where(static one => one.hp > 0).Select(TagOf).OfType<string>());
        var plan = new BattlePlan(game, [player], (seat, notice) => Settle(began, seat, notice)) { Neighbourhood = [.. tags] };
        Server.Feature<Battles>().Open(plan);
        run.warfareGameState = NWGS_INGAME_PLAYING;
        return new() { gameData = game };
    }

    static string? TagOf(WarfareUnitData enemy) => ZVMDungeonManager.GetDungeonTemplet(enemy.dungeonID)?.m_DungeonTag;

    /// <param name="began">Of the run that the battle belongs to: it may have ended, and another begun.</param>
    void Settle(long began, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, run) = (seat.Player, Run(seat.Player));
        if (run.warfareGameState != NWGS_INGAME_PLAYING || run.expireTimeTick != began)
        {
            return;
        }

        notice.deckIndex = run.GetUnitData(run.battleAllyUid)!.deckIndex;
        if (seat.HasWon)
        {
            notice.dungeonClearData = StageClear.PayBattle(player, Rules(run).StageTemplet!, seat.Battle.Game);
            player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR, subject: notice.dungeonClearData.dungeonId);
        }

        notice.warfareSyncData = Turns(player).Settle(seat.HasWon, ShipHealth.LeftOf(seat.Battle, seat.HasWon));
    }
}
