namespace Veltrane.Client;

/// <summary>A player who lends a deck, and how long until it can be borrowed again.</summary>
public sealed class ZVCUIDeckViewSupportSlot : Component
{
    static readonly TimeSpan Rest = TimeSpan.FromHours(12);

    Action<long>? dOnSelect;
    DateTime m_lastUsedTime;
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton m_btn = null!;
    public ZVCUISlotProfile m_slot = null!;
    public Label m_txtLevel = null!;
    public Label m_txtName = null!;
    public Label m_txtUID = null!;
    public Label m_txtLastConnectTime = null!;
    public Label m_txtPower = null!;
    public Label m_txtCoolTime = null!;
    public SceneObject m_objCoolTime = null!;
    public SceneObject m_objSelect = null!;
    public SceneObject m_objGuest = null!;
    public SceneObject? m_objGuild;
    public ZVCUIGuildBadge? m_GuildBadgeUI;
    public Label? m_lbGuildName;

    public long SuppoterCode { get; private set; }

    public static TimeSpan RestLeft(DateTime lastUsed) => Rest - (ZVCSynchronizedTime.GetServerUTCTime() - lastUsed);

    public void Init()
    {
        m_slot.Init();
        ZVCUtil.SetBindFunction(m_btn, OnSelectButton);
    }

    public void SetData(WarfareSupporterListData data, bool bGuest, Action<long> onSelect)
    {
        var profile = data.commonProfile;
        (dOnSelect, SuppoterCode, m_lastUsedTime) = (onSelect, profile.friendCode, data.lastUsedDate);
        m_slot.SetProfiledata(profile, (_, _) => OnSelectButton());
        m_txtLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_txtName.Text = profile.nickname;
        m_txtUID.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_txtLastConnectTime.Text = ZVCUtilString.GetLastTimeString(data.lastLoginDate);
        m_txtPower.Text = $"{data.deckData?.CalculateArmyPower():N0}";
        m_objGuest.SetActive(bGuest && !ZVCGuildManager.IsGuildMemberByUID(profile.userUid));
        m_objGuild?.SetActive(data.guildData is { guildUid: > 0 });
        if (data.guildData is { guildUid: > 0 } guild)
        {
            m_GuildBadgeUI?.SetData(guild.badgeId);
            m_lbGuildName?.Text = guild.guildName;
        }

        SetCooltime();
    }

    public void SelectUI(bool bSet) => m_objSelect.SetActive(bSet);

    protected override void OnFrame()
    {
        if (m_objCoolTime.ActiveSelf && everySecond.IsDue())
        {
            SetCooltime();
        }
    }

    void SetCooltime()
    {
        var left = RestLeft(m_lastUsedTime);
        m_objCoolTime.SetActive(left > TimeSpan.Zero);
        m_txtCoolTime.Text = left > TimeSpan.Zero ? ZVCUtilString.GetTimeSpanString(left) : "";
    }

    void OnSelectButton() => dOnSelect?.Invoke(SuppoterCode);
}
