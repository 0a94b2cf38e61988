namespace Veltrane.Client;

/// <summary>The name over the head of somebody's guest.</summary>
public sealed class ZVCUIComOfficeFriendInfo : Component
{
    public Label m_lbFriendInfo = null!;

    public void SetData(ZVMUserProfileData? profileData)
    {
        Object.SetActive(profileData is not null);
        if (profileData?.commonProfile is { } profile)
        {
            m_lbFriendInfo.Text = ZVCStringTable.GetString("SI_DP_INGAME_USER_A_NAME_TWO_PARAM", profile.level, profile.nickname);
        }
    }

    protected override void OnFrame() => Object.StayReadable();
}
