/*
 * Fills one row of a raid's ranking with a fighter's tries, damage, unit and guild. Init readies
 * the unit slot that SetUI then fills; the rank comes from the caller, as nothing is sorted here.
 */
namespace Veltrane.Client;

/// <summary>A line of a raid's damage ranking.</summary>
public sealed class ZVCUIRaidSupportUserSlot : Component
{
    public ZVCUISlot m_ZVCUISlotUnit = null!;
    public Label m_lbUserName = null!;
    public Label m_lbUID = null!;
    public Label m_lbDamageAmount = null!;
    public Label m_lbDamagePercent = null!;
    public Label m_lbTryCount = null!;
    public Label m_lbRanking = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadgeUI = null!;
    public Label m_lbGuildName = null!;
    public SceneObject m_objHighScore = null!;

    public void Init() => m_ZVCUISlotUnit.Init();

    public void SetUI(ZVMRaidDetailData raid, ZVMRaidJoinData fighter, int ranking)
    {
        // An unknown stage leaves the row as it was, since nothing has been written yet.
        if (ZVMRaidTemplet.Find(raid.stageID) is not { } stage)
        {
            return;
        }

        m_lbTryCount.Text = $"{fighter.tryCount}/{stage.RaidTryCount}";
        m_lbRanking.Text = $"{ranking}";
        m_lbUserName.Text = fighter.nickName ?? "";
        // Without user data the comparison is with null and fails, so the name keeps the plain
        // colour.
        m_lbUserName.Color = fighter.userUID == ZVCScenManager.CurrentUserData()?.m_UserUID ? Palette.Gold : Palette.Text;
        m_lbUID.Text = ZVCUtilString.GetFriendCode(fighter.friendCode);
        // The cast cuts the fraction where N0 alone would round: 1999.9 shows as 1,999, not 2,000.
        m_lbDamageAmount.Text = $"{(long)fighter.damage:N0}";
        m_lbDamagePercent.Text = $"{RaidShare.Percent(fighter.damage, raid.maxHP):0.##}%";
        SetGuildData(fighter);
        m_ZVCUISlotUnit.SetUnitData(
            fighter.mainUnitID,
            1,
            fighter.mainUnitSkinID,
            bShowName: false,
            bShowLevel: false,
            bEnableLayoutElement: false,
            null
        );
        m_objHighScore.SetActive(fighter.highScore);
    }

    void SetGuildData(ZVMRaidJoinData fighter)
    {
        // A guildUid of 0 counts as no guild; the block is then hidden and its old badge and name
        // stay unseen.
        var guild = fighter.guildData is { guildUid: > 0 } own ? own : null;
        m_objGuild.SetActive(guild is not null);
        if (guild is not null)
        {
            m_GuildBadgeUI.SetData(guild.badgeId);
            m_lbGuildName.Text = guild.guildName ?? "";
        }
    }
}
