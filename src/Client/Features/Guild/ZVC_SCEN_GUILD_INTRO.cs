namespace Veltrane.Client;

/// <summary>For a player without a guild.</summary>
public sealed class ZVC_SCEN_GUILD_INTRO() : ScreenScene<ZVCUIGuildIntro>(ZVM_SCEN_ID.NSI_GUILD_INTRO)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is null)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }

        ZVCUIGuildIntro.Instance?.Open();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.ConsortiumMain);
    }
}
