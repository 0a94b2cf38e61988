/*
 * Fills one slot of the top player popup, either with a player or as an empty place. Slots are
 * used again for other rows, so SetData and SetEmpty each have to set or hide what the other one
 * changed. Init must come first, as it prepares the profile picture.
 */
namespace Veltrane.Client;

/// <summary>One of the best, who can be looked at.</summary>
public sealed class ZVCPopupTopPlayerSlot : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public ZVCUISlotProfile m_slotProfile = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbFriendCode = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadge = null!;
    public Label m_lbGuildName = null!;
    public Label m_lbScore = null!;
    public Label m_lbRank = null!;
    public Label m_lbRaidTryCount = null!;

    long m_UserUid;

    public void Init() => m_slotProfile.Init();

    public void SetData(ZVMCommonProfile profile, ZVMGuildSimpleData? guild, string score, int raidTries, int mostRaidTries, int rank)
    {
        m_UserUid = profile.userUid;
        // Bound on every fill, since SetEmpty replaces the handler with null.
        ZVCUtil.SetBindFunction(m_btn, OnClickProfile);
        m_slotProfile.SetProfiledata(profile, null);
        // A level of 0 hides the label rather than showing a zero.
        m_lbLevel.Object.SetActive(profile.level > 0);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_lbName.Text = profile.nickname ?? "";
        m_lbFriendCode.Text = $"#{profile.friendCode}";
        // A rank below 1 leaves the label blank.
        m_lbRank.Text = rank >= 1 ? $"{rank}" : "";
        m_objGuild.SetActive(guild is { guildUid: > 0 });
        m_GuildBadge.SetData(guild?.badgeId ?? 0);
        m_lbGuildName.Text = guild?.guildName ?? "";
        // Shown only after at least one try: 2 of 5 reads "2/5", while 0 tries hides the label.
        m_lbRaidTryCount.Object.SetActive(raidTries >= 1);
        m_lbRaidTryCount.Text = $"{raidTries}/{mostRaidTries}";
        m_lbScore.Text = score;
    }

    /// <summary>Nobody has this rank, which stays to be read.</summary>
    public void SetEmpty()
    {
        // The uid goes together with the click handler, so that no click on the empty slot can ask
        // for the player it held before.
        m_UserUid = 0;
        ZVCUtil.SetBindFunction(m_btn, null);
        m_slotProfile.SetProfiledata(0, 0, 0, null);
        m_lbLevel.Object.SetActive(false);
        m_lbRaidTryCount.Object.SetActive(false);
        m_objGuild.SetActive(false);
        m_lbName.Text = m_lbScore.Text = "-";
        m_lbFriendCode.Text = "";
    }

    void OnClickProfile() => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_UserUid, ZVM_DECK_TYPE.NDT_NORMAL);
}
