namespace Veltrane.Client;

/// <summary>How many medals of one difficulty the player has, with a mark at each share that is rewarded.</summary>
public sealed class EpisodeProgressBar : Component
{
    public Image PROGRESS_BAR = null!;

    /// <summary>In percent.</summary>
    public Label? PROGRESS_TEXT;

    /// <summary>"22 / 60".</summary>
    public Label? Count;

    /// <summary>Children of the bar.</summary>
    public List<Image> METAL = [];

    /// <summary>Hides itself where the difficulty is not played, or rewards nothing.</summary>
    public void SetData(ZVMEpisodeTemplet episode, EPISODE_DIFFICULTY difficulty)
    {
        var rates = episode.GetLayer(difficulty)!.CompletionRewards.Select(static reward => reward.m_CompleteRate).ToList();
        var share = ZVMEpisodeMgr.GetEPProgressPercent(Operations.User, episode, difficulty);
        // A share of just 0.3 is a hair below 30 percent as a float.
        var percent = (int)((share * 100) + 0.001f);
        var color = difficulty == EPISODE_DIFFICULTY.HARD ? Palette.Gold : Palette.Info;
        Object.SetActive(rates.Count > 0 && (difficulty == EPISODE_DIFFICULTY.NORMAL || episode.UseDifficulty));
        (PROGRESS_BAR.FillAmount, PROGRESS_BAR.Color) = (share, color);
        PROGRESS_TEXT?.Text = $"{percent}%";
        Count?.Text =
            $"{ZVMEpisodeMgr.GetEPProgressClearCount(Operations.User, episode, difficulty)}"
            + $"<color=muted> / {ZVMEpisodeMgr.GetEPProgressTotalCount(episode, difficulty)}</color>";
        foreach (var (medal, rate) in METAL.ShowFor(rates))
        {
            medal.Object.AnchorMin = medal.Object.AnchorMax = new(rate / 100f, 0.5f);
            medal.Color = percent >= rate ? color : Palette.Muted;
        }
    }
}
