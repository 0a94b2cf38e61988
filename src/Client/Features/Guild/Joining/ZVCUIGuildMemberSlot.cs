namespace Veltrane.Client;

/// <summary>Somebody in a list of the guild: a member, or one who might become it.</summary>
public sealed class ZVCUIGuildMemberSlot : Component
{
    long m_Useruid;

    public ZVCUIComStateButton m_btnSlot = null!;
    public ZVCUIGuildMemberSlotNormal m_slotNormal = null!;
    public ZVCUIGuildMemberSlotRequest m_slotRequest = null!;

    public void Init(Action<long> onSelectedSlot)
    {
        m_slotNormal.Init();
        m_slotRequest.Init();
        ZVCUtil.SetBindFunction(m_btnSlot, () => onSelectedSlot(m_Useruid));
    }

    public void SetData(ZVMGuildMemberData memberData, bool bIsMyGuild)
    {
        Show(memberData.commonProfile, isMember: true);
        m_slotNormal.SetData(memberData, bIsMyGuild);
    }

    public void SetData(FriendListData userData, ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE lobbyUIType)
    {
        Show(userData.commonProfile, isMember: false);
        m_slotRequest.SetData(userData, lobbyUIType);
    }

    void Show(ZVMCommonProfile person, bool isMember)
    {
        m_Useruid = person.userUid;
        Object.Name = $"Person{person.friendCode}";
        m_slotNormal.Object.SetActive(isMember);
        m_slotRequest.Object.SetActive(!isMember);
    }
}
