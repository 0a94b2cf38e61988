namespace Veltrane.Client;

/// <summary>For developers, from the title screen: any cutscene, in any language.</summary>
public sealed class ZVC_SCEN_CUTSCEN_SIM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_CUTSCENE_SIM)
{
    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCUICutsceneSimViewer.OpenNewInstanceAsync();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUICutsceneSimViewer.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUICutsceneSimViewer.CheckInstanceAndClose();
        ZVCUIManager.CloseInstance(ZVCUICutsceneSimViewer.LoadedInstance);
        UnloadUI();
    }

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
