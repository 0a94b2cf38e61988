namespace Veltrane.Client;

/// <summary>Who one of the two sides is, above its picks and bans.</summary>
public sealed class DraftPlayer : Component
{
    public GauntletPerson m_Who = null!;
    public ZVCUISlotProfile? m_Profile;

    /// <summary>The tier and the score, which mean nothing between friends.</summary>
    public SceneObject m_League = null!;
    public Label TierScore = null!;

    /// <summary>Whoever begins to pick.</summary>
    public SceneObject? FirstPick;
    public SceneObject? BanProgress;
    public SceneObject? BanFinished;

    public void SetData(ZVMUserProfileData profile, bool isOpponent, bool isPrivatePvp)
    {
        var (person, score) = (profile.commonProfile, profile.leaguePvpData.score);
        var season = ZVMPVPManager.FindSeason(ZVM_GAME_TYPE.NGT_PVP_LEAGUE, ZVCSynchronizedTime.GetServerUTCTime());
        var guild = ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD) ? profile.guildData : null;
        m_Who.Set(person.nickname, person.level, person.friendCode, guild, isOpponent);
        m_Who.SetTier(isPrivatePvp ? null : season?.GetTierByScore(score));
        m_Profile?.SetProfiledata(person, null);
        m_League.SetActive(!isPrivatePvp);
        TierScore.Text = $"{score:N0}";
    }

    public void SetBanProgressFinished(bool bFinished)
    {
        BanFinished?.SetActive(bFinished);
        BanProgress?.SetActive(!bFinished);
    }
}
