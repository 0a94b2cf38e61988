namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_FRIEND() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_FRIEND)
{
    /// <summary>The player's own profile, once it has been asked for.</summary>
    public ZVMUserProfileData? m_UserProfileData { get; set; }

    public override void DoAfterLogout() => m_UserProfileData = null;

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIFriend.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIFriend.CheckInstanceAndClose();
    }
}
