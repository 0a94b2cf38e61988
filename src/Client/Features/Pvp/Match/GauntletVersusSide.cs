using static Veltrane.Client.ZVCUICharacterView;
using eAnimation = Veltrane.Client.ZVCASUIUnitIllust.eAnimation;

namespace Veltrane.Client;

/// <summary>One of the two opponents before a match: the leader, and who they are.</summary>
public sealed class GauntletVersusSide : Component
{
    /// <summary>Shorter winning streaks are not shown.</summary>
    const int WIN_STREAK_SHOW_COUNT = 2;

    /// <summary>It stands behind the plates, in a layer of its own.</summary>
    [NotInLayout]
    public ZVCUICharacterView m_CharacterView = null!;

    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Label m_lbScore = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public SceneObject m_objWinStreak = null!;
    public Label m_lbWinStreak = null!;
    public SceneObject m_objDemotionAlert = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadge = null!;
    public Label m_lbGuildName = null!;

    /// <summary>Whether this is the opponent, whom a player who streams may want hidden.</summary>
    public bool IsOpponent { get; set; }

    public void SetLeader(ZVMUnitData? leader)
    {
        m_CharacterView.Object.SetActive(leader is not null);
        if (leader is not null)
        {
            m_CharacterView.SetCharacterIllust(leader, bEnableBackground: false);
            m_CharacterView.SetDefaultAnimation(IsOpponent ? eAnimation.UNIT_PRIDE : eAnimation.UNIT_SKILL);
            m_CharacterView.PlayEffect(IsOpponent ? EffectType.VersusMaskR : EffectType.VersusMaskL);
        }
    }

    public void SetName(string? name, int level, ZVMGuildSimpleData? guild)
    {
        m_lbName.Text = ZVCUtilString.GetUserNickname(name, IsOpponent);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
        m_objGuild.SetActive(guild is { guildUid: > 0 });
        if (guild is { guildUid: > 0 })
        {
            m_GuildBadge.SetData(guild.badgeId, IsOpponent);
            m_lbGuildName.Text = ZVCUtilString.GetUserGuildName(guild.guildName, IsOpponent);
        }
    }

    /// <param name="score">Null where it does not count.</param>
    public void SetStanding(int? score, PvpTier? tier, int winStreak)
    {
        m_lbScore.Object.SetActive(score is not null);
        m_lbScore.Text = $"{score:N0}";
        m_ZVCUILeagueTier.Object.SetActive(tier is not null);
        m_ZVCUILeagueTier.SetUI(tier);
        m_objWinStreak.SetActive(winStreak >= WIN_STREAK_SHOW_COUNT);
        m_lbWinStreak.Text = ZVCStringTable.GetString("SI_DP_GAUNTLET_WIN_STREAK_ONE_PARAM", winStreak);
    }
}
