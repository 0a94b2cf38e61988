/*
 * Checks that a replay ends as its match did. NoteEnd keeps a description of the match's end in
 * notedEnd, and ExpectSameEnd compares a later end with it, so the noting has to come first;
 * likewise KeepReplay must have copied a file before PlayReplay can load it. WaitEnd makes the
 * text for both sides of the comparison.
 */
namespace Veltrane.Roads;

public static class ReplaySteps
{
    /// <summary>Seconds of game time: no match lasts longer.</summary>
    const float LongestMatch = 400;

    static string? notedEnd;

    [Step("waits until the match is decided, and notes its winner and how the ships stand")]
    public static void NoteEnd(this Road road) => notedEnd = road.WaitEnd();

    [Step("waits until the match is decided, and expects the end that was noted")]
    public static void ExpectSameEnd(this Road road)
    {
        // The whole text is compared, so another winner or one hit point more on a ship is enough
        // to fail, and so is having noted nothing.
        if (road.WaitEnd() is var end && end != notedEnd)
        {
            throw new RoadFailure($"it ended {end}, not {notedEnd}");
        }
    }

    [Step("keeps a copy of the newest replay file for `play replay`: the arena's lobby clears away those of matches in no history")]
    public static void KeepReplay(this Road road)
    {
        road.Settle();

        // Another thread writes the file, and running frames would not hurry that.
        if (!SpinWait.SpinUntil(static () => NewestFile() is not null, TimeSpan.FromMinutes(1)))
        {
            throw new RoadFailure("no replay was written");
        }

        File.Copy(NewestFile()!, KeptFile, overwrite: true);
    }

    [Step("plays the replay that was kept, without the way to it")]
    public static void PlayReplay(this Road road)
    {
        road.Settle();
        road.Game.GetZVCReplayMgr().StartPlaying(ReplayLoader.Load(KeptFile));
        road.WaitPlay();
    }

    /// <summary>
    /// Trimming the separator puts the copy beside the folder and not into it: replays/ becomes
    /// replays plus the extension. There NewestFile does not see it.
    /// </summary>
    static string KeptFile => ZVCReplayMgr.Folder.TrimEnd('/', '\\') + ReplayRecorder.FileExtension;

    static string? NewestFile() =>
        Directory.Exists(ZVCReplayMgr.Folder)
            ? Directory.GetFiles(ZVCReplayMgr.Folder, "*" + ReplayRecorder.FileExtension).MaxBy(File.GetLastWriteTimeUtc)
            : null;

    static string WaitEnd(this Road road)
    {
        var patience = road.Patience;
        // A match may outlast the usual patience, which comes back once it is decided.
        road.Patience = LongestMatch;
        road.Until(() => road.BattleState() != ZVM_GAME_STATE.NGS_PLAY, "the match's end");
        road.Patience = patience;

        // The last blows land after the decision.
        road.Frames(1);
        var battle = road.Battle();
        return $"with winner {battle.GetGameRuntimeData().m_WinTeam}, ships {Health(ZVM_TEAM_TYPE.NTT_A1)} and {Health(ZVM_TEAM_TYPE.NTT_B1)}";

        // Cuts fractions off, and a ship that is not found counts as 0.
        int Health(ZVM_TEAM_TYPE team) => (int)(battle.GetLiveBossUnit(team)?.GetUnitSyncData().GetHP() ?? 0);
    }
}
