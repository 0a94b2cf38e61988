namespace Veltrane.LocalServer;

// The players that roads are played with.
sealed partial class Trims
{
    /// <summary>The veteran is at level 3 of the first trim. The hoarder has been through all of them, and has no entries left this week.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var (records, isHoarder) = (player.User.TrimData.trimClearList ??= [], sample == SamplePlayer.Hoarder);
        foreach (var trim in ZVMTrimTemplet.Values.Take(isHoarder ? int.MaxValue : 1))
        {
            for (var level = 1; level <= (isHoarder ? trim.MaxTrimLevel : 2); level++)
            {
                var best = ZVMTrimPointTemplet.Find(level)!.Point.Sum(static stage => stage.StageClearPoint + stage.MaxDamagePoint);
                records.Add(
                    new()
                    {
                        isWin = true,
                        trimId = trim.TrimId,
                        trimLevel = level,
                        score = best,
                    }
                );
            }
        }

        if (Now is { } interval)
        {
            (player.State<TrimRun>().IntervalId, player.State<TrimRun>().Week) = (interval.TrimIntervalID, ThisWeek);
            var counts = Counts(player);
            (counts.trimTryCount, counts.trimRetryCount) = (isHoarder ? interval.WeeklyEnterLimit : 1, interval.ResultResetLimit);
        }
    }
}
