namespace Veltrane.Client;

/// <summary>For developers, from the title screen: any cutscene, in any language.</summary>
public sealed class ZVC_SCEN_CUTSCEN_SIM() : ScreenScene<ZVCUICutsceneSimViewer>(ZVM_SCEN_ID.NSI_CUTSCENE_SIM)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUICutsceneSimViewer.Instance?.Open();
    }

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
