namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_FRIEND() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_FRIEND)
{
    /// <summary>The player's own profile, once it has been asked for.</summary>
    public ZVMUserProfileData? m_UserProfileData { get; set; }

    public override void DoAfterLogout() => m_UserProfileData = null;
}
