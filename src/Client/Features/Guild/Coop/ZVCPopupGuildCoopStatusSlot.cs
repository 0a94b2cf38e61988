namespace Veltrane.Client;

/// <summary>One member: points against the bosses, and a medal for each fight in an arena. A click opens the profile.</summary>
public sealed class ZVCPopupGuildCoopStatusSlot : Component
{
    public ZVCUIComStateButton m_btnSlot = null!;
    public Label m_lbRank = null!;
    public ZVCUISlotProfile m_slotLeader = null!;
    public SceneObject m_objGuildMaster = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;

    /// <summary>As many as there can be fights, with those that can be bought.</summary>
    public List<GuildCoopHistory> m_lstHistory = [];

    public Label m_lbPoint = null!;

    long m_UserUid;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_btnSlot, () => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_UserUid, ZVM_DECK_TYPE.NDT_NORMAL));
        m_slotLeader.Init();
    }

    public void SetData(GuildDungeonMemberInfo memberInfo, int rank)
    {
        var profile = memberInfo.profile;
        m_UserUid = profile.userUid;
        m_lbRank.Text = $"{rank}";
        m_slotLeader.SetProfiledata(profile, null);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_lbName.Text = profile.nickname;
        m_lbPoint.Text = $"{memberInfo.bossPoint:N0}";
        m_objGuildMaster.SetActive(ZVCGuildManager.FindMember(m_UserUid)?.grade == GuildMemberGrade.Master);
        foreach (var (place, entry) in m_lstHistory.Index())
        {
            if (memberInfo.arenaList.ElementAtOrDefault(place) is { } fight)
            {
                entry.Show(ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.ContainsKey(fight.arenaId), fight.grade, fight.arenaId);
            }
            else
            {
                entry.Show(place < ZVMCommonConst.GuildDungeonConstTemplet.ArenaPlayCountBasic, GuildCoopHistory.NotFought, arena: 0);
            }
        }
    }
}
