/*
 * Simulates a dive in memory and returns its course as one line of text. Dive builds the run with
 * DiveRun.Begin, then calls Step until the run is cleared, all squads are gone or the cap is
 * reached. Step does one action for the current state, and reads the ZVMDiveGameData that DiveRun
 * updates, so each step builds on the last.
 */
using System.Text;

namespace Veltrane.LocalServer;

static class DiveCommands
{
    /// <summary>
    /// Bounds the loop, so the command answers even if a run reaches neither end state.
    /// </summary>
    const int Steps = 100;

    /// <summary>
    /// Plays a whole dive with dice in place of battles, and tells how it went: dive 2. The player only lends the squads.
    /// </summary>
    [Command]
    static string Dive(Player player, int stageId)
    {
        var (stage, log) = (ZVMDiveTemplet.Find(stageId)!, new StringBuilder());
        var squads = Enumerable.Range(0, stage.SquadCount).Select(static deck => new ZVMDiveSquad(deck, 100));
        var dive = DiveRun.Begin(stage, squads, isJump: false);
        var (run, at) = (new DiveRun(dive), dive.Player!.PlayerBase);
        for (var step = 0; step < Steps && run.State is not (ZVMDivePlayerState.Clear or ZVMDivePlayerState.Annihilation); step++)
        {
            log.Append(Step(run, dive)).Append(" | ");
        }

        return log.Append($"{run.State} at {at.Distance} of {stage.RandomSetCount + 1}, artifacts {string.Join(' ', at.Artifacts)}")
            .ToString();
    }

    static string Step(DiveRun run, ZVMDiveGameData dive)
    {
        var (squads, at) = (dive.Player!, dive.Player!.PlayerBase);
        switch (run.State)
        {
            case ZVMDivePlayerState.Exploring:
                squads.GetMovableSlotRange(dive.Floor!, squads.GetNextSlotSetIndex(), out var lowest, out var highest);
                var column = dive.Floor!.SlotSets[squads.GetNextSlotSetIndex()]
                    .Slots.Select(static slot => $"{slot.SectorType}:{slot.EventType}");
                // Built before Move, which reveals random events and drops the passed column.
                var said = $"{at.Distance + 1}: [{string.Join(' ', column).Replace("NDST_SECTOR_", "").Replace("NDET_", "")}]";
                run.Move(RandomGenerator.Range(lowest, highest + 1));
                // Met keeps its value from an earlier sector when a battle comes up, so it is told
                // only without one.
                return $"{said} to {at.SlotIndex}{(run.State == ZVMDivePlayerState.BattleReady ? "" : $", {run.Met}")}";
            case ZVMDivePlayerState.SelectArtifact:
                // Copied first, since Take empties the reservation. An empty offer gives 0, which
                // Take treats as choosing none.
                var offer = at.ReservedArtifacts.ToList();
                run.Take(offer.FirstOrDefault());
                return $"artifact {offer.FirstOrDefault()} of {string.Join(' ', offer)}";
            default:
                var squad = squads.GetSquadForBattleByAuto()!;
                if (squad.Supply < 1)
                {
                    run.Abandon(squad.DeckIndex);
                    return $"squad {squad.DeckIndex + 1} abandoned";
                }

                // The name is read before Settle, which clears ReservedDungeonID after a win.
                var (dungeon, isWon) = (ZVMDungeonManager.GetDungeonStrID(at.ReservedDungeonID), RandomGenerator.Next(100) < 85);
                run.Settle(squad.DeckIndex, isWon, squad.CurHp * RandomGenerator.Range(0.5f, 1f));
                return $"{dungeon} {(isWon ? "won" : "lost")} by squad {squad.DeckIndex + 1}, {squad.CurHp:0} % left";
        }
    }
}
