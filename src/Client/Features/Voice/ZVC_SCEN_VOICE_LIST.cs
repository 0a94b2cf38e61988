namespace Veltrane.Client;

/// <summary>For developers, from the title screen: who has a recording for which occasion.</summary>
public sealed class ZVC_SCEN_VOICE_LIST() : ScreenScene<ZVCUIVoiceListDev>(ZVM_SCEN_ID.NSI_VOICE_LIST)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIVoiceListDev.Instance?.Open();
    }

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
