/*
 * Fills one mode's card at the arena entrance. SetSeason looks up the season for a game type and
 * sets icon, battle condition, standing and reward from it; SetLock then covers the card with what
 * opens the mode. The season is kept in a field so that OnFrame can renew the remaining time
 * without another lookup. The owner of the card calls both methods again whenever the modes are
 * redrawn.
 */
namespace Veltrane.Client;

/// <summary>One of the modes at the entrance: its season, what that changes in battles, and how the player stands in it.</summary>
public sealed class GauntletModeCard : Component
{
    public Label m_lbSeason = null!;
    public Image m_imgSeasonIcon = null!;
    public SceneObject m_objBattleCond = null!;
    public Image m_imgBattleCond = null!;
    public Label m_lbBattleCondTitle = null!;
    public Label m_lbBattleCondDesc = null!;
    public Label m_lbTimeLeft = null!;

    /// <summary>The player's own tier, score and rank.</summary>
    public SceneObject m_objStanding = null!;
    public ZVCUILeagueTier m_Tier = null!;
    public Label m_lbTier = null!;
    public Label m_lbScore = null!;

    /// <summary>The lobby has a reward to hand over.</summary>
    public SceneObject m_objReward = null!;
    public SceneObject m_objLocked = null!;
    public Label m_lbLocked = null!;

    readonly FrameTimer everySecond = new();
    /// <summary>
    /// The season of the last SetSeason; null between seasons, which empties the time label.
    /// </summary>
    PvpSeason? shown;

    public ZVCUIComStateButton Button => GetComponent<ZVCUIComStateButton>()!;

    /// <summary>Between seasons the name stays as it was.</summary>
    public void SetSeason(ZVM_GAME_TYPE gameType, DateTime now)
    {
        var season = shown = ZVMPVPManager.FindSeason(gameType, now);
        // A season without an icon name, or no season at all, gives null, and the picture is
        // hidden.
        var icon = string.IsNullOrEmpty(season?.SeasonIcon) ? null : ZVCUtil.GetSpriteBattleConditionICon(season.SeasonIcon);
        m_imgSeasonIcon.Sprite = icon;
        m_imgSeasonIcon.Object.SetActive(icon is not null);
        SetBattleCondition(season);
        // Standing and reward start hidden, so a missing season or missing player state can't
        // leave an earlier player's or season's values on the card.
        m_objStanding.Hide();
        m_objReward.Hide();
        ShowTimeLeft();
        if (season is null)
        {
            return;
        }

        m_lbSeason.Text = NameOf(season);
        if (ZVCPVPManager.GetState(ZVCScenManager.CurrentUserData(), gameType) is { } state)
        {
            SetStanding(gameType, state);
            m_objReward.SetActive(IsRewardWaiting(gameType, state, season.Key, now));
        }
    }

    /// <summary>What opens the mode; null when it is open.</summary>
    public void SetLock(string? condition)
    {
        // Call this after SetSeason, which may show the standing again. On a locked card the
        // standing is hidden; on an open one it is left as SetSeason made it.
        m_objLocked.SetActive(condition is not null);
        m_lbLocked.Text = condition ?? "";
        if (condition is not null)
        {
            m_objStanding.Hide();
        }
    }

    protected override void OnFrame()
    {
        // The text is only built again when the timer is due, not in each frame.
        if (everySecond.IsDue())
        {
            ShowTimeLeft();
        }
    }

    void ShowTimeLeft() => m_lbTimeLeft.Text = shown is null ? "" : ZVCUtilString.GetRemainTimeStringEx(shown.EndDateUTC);

    /// <summary>A season without a lobby of its own is called by its number.</summary>
    static string NameOf(PvpSeason season) =>
        season.IsSeasonLobbyPrefab
            ? season.GetSeasonStrID()
            : ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_NUMBERING_NAME", ZVCStringTable.GetString(season.SeasonLobbyName));

    /// <summary>
    /// Either reward lights the mark: the season's, when the check answers NEC_OK, or the week's.
    /// </summary>
    static bool IsRewardWaiting(ZVM_GAME_TYPE gameType, PvpState state, int season, DateTime now) =>
        ZVCPVPManager.CanRewardSeason(state, season, now) == ZVM_ERROR_CODE.NEC_OK
        || ZVCPVPManager.IsWeekRewardDue(gameType, state, season, now);

    void SetStanding(ZVM_GAME_TYPE gameType, PvpState state)
    {
        var (_, tier, score, isCurrent) = ArenaStanding.Of(gameType, state);
        m_objStanding.Show();
        m_Tier.SetUI(tier);
        m_lbTier.Text = tier?.GetLeagueName() ?? "";
        // The rank is only added for a current standing and a rank above 0. With rank 12 the label
        // has score and rank; with rank 0, or a standing that isn't current, the score alone.
        m_lbScore.Text =
            isCurrent && state.Rank > 0
                ? $"{ZVCUtilString.GetArenaScore(score)}   {ZVCStringTable.GetString("SI_DP_TOTAL_RANK_ONE_PARAM", state.Rank)}"
                : ZVCUtilString.GetArenaScore(score);
    }

    void SetBattleCondition(PvpSeason? season)
    {
        // No season and a season without a condition come out alike, and the whole block is
        // hidden.
        var condition = season?.BattleConditiaon;
        m_objBattleCond.SetActive(condition is not null);
        if (condition is not null)
        {
            m_imgBattleCond.Sprite = ZVCUtil.GetSpriteBattleConditionICon(condition);
            (m_lbBattleCondTitle.Text, m_lbBattleCondDesc.Text) = (
                condition.BattleCondName_Translated,
                condition.BattleCondDesc_Translated
            );
        }
    }
}
