namespace Veltrane.Client;

/// <summary>One of the two companies: whose it is, and what it has.</summary>
public sealed class ZVCPopupAccountSelectSlot : Component
{
    public ZVCUIComToggle m_button = null!;
    public Label m_nickName = null!;
    public Label m_level = null!;
    public Label m_publisherCode = null!;
    public Label m_creditCount = null!;
    public Label m_zeroduzeCount = null!;
    public Label m_cashCount = null!;
    public Label m_medalCount = null!;
    public SceneObject m_iconSteam = null!;
    public SceneObject m_iconMobile = null!;
    public SceneObject m_highlight = null!;
    public SceneObject m_grey = null!;

    public void InitData()
    {
        SetData(new(), static _ => { });
        m_level.Text = "";
        m_iconSteam.Hide();
        m_iconMobile.Hide();
    }

    /// <param name="onToggleSelected">None: it is the chosen one, and stays so.</param>
    public void SetData(ZVMAccountLinkUserProfile userProfile, Action<bool>? onToggleSelected)
    {
        var profile = userProfile.commonProfile;
        m_creditCount.Text = Count(userProfile.creditCount);
        m_zeroduzeCount.Text = Count(userProfile.zeroduzeCount);
        m_cashCount.Text = Count(userProfile.cashCount);
        m_medalCount.Text = Count(userProfile.medalCount);
        m_nickName.Text = profile.nickname ?? "";
        m_level.Text = $"{profile.level}";
        m_publisherCode.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_iconSteam.SetActive(userProfile.publisherType == ZVM_PUBLISHER_TYPE.NPT_STEAM);
        m_iconMobile.SetActive(userProfile.publisherType != ZVM_PUBLISHER_TYPE.NPT_STEAM);
        m_button.OnValueChanged.RemoveAll();
        if (onToggleSelected is null)
        {
            m_button.Select(true, bForce: true, bImmediate: true);
        }
        else
        {
            m_button.OnValueChanged.Add(onToggleSelected);
        }
    }

    static string Count(long count) => $"{count:N0}";
}
