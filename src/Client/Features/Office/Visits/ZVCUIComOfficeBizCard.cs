namespace Veltrane.Client;

/// <summary>Somebody's business card.</summary>
public sealed class ZVCUIComOfficeBizCard : Component
{
    public delegate void OnClick(long uid);

    OnClick? dOnClick;
    long m_userUID;

    /// <summary>In UTC; the smallest date for a card that does not go.</summary>
    DateTime m_dtEndTime;

    public ZVCUIComUserSimpleInfo m_userInfo = null!;
    public Label m_lbTimeleft = null!;
    public ZVCUIComStateButton m_csbtnCard = null!;

    public void Init()
    {
        m_userInfo.Init();
        ZVCUtil.SetBindFunction(m_csbtnCard, OnTouch);
    }

    public void SetData(ZVMOfficePost? post, OnClick? onClick)
    {
        if (post is not null)
        {
            SetData(post.senderProfile, post.senderGuildData, post.expirationDate, onClick);
        }
    }

    public void SetData(ZVMUserProfileData profile, OnClick? onClick) =>
        SetData(profile.commonProfile, profile.guildData, DateTime.MinValue, onClick);

    public void SetData(ZVMCommonProfile profile, ZVMGuildSimpleData? guild, DateTime endTime, OnClick? onClick)
    {
        (dOnClick, m_userUID, m_dtEndTime) = (onClick, profile.userUid, endTime);
        m_userInfo.SetData(profile, guild);
        m_lbTimeleft.Object.SetActive(endTime > DateTime.MinValue);
        SetTime();
    }

    protected override void OnFrame() => SetTime();

    void SetTime()
    {
        if (m_dtEndTime > DateTime.MinValue)
        {
            m_lbTimeleft.Text = ZVCSynchronizedTime.GetTimeLeftString(m_dtEndTime);
        }
    }

    void OnTouch() => dOnClick?.Invoke(m_userUID);
}
