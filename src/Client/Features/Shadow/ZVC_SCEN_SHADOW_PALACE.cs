namespace Veltrane.Client;

/// <summary>Where a palace is chosen.</summary>
public sealed class ZVC_SCEN_SHADOW_PALACE() : ScreenScene<ZVCUIShadowPalace>(ZVM_SCEN_ID.NSI_SHADOW_PALACE)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIShadowPalace.Instance?.Open(ZVCScenManager.CurrentUserData()?.m_ShadowPalace.currentPalaceId ?? 0);
        // Its ranking shows the player's face.
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is null)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }
    }
}
