namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_SHADOW_PALACE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_SHADOW_PALACE)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIShadowPalace.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIShadowPalace.CheckInstanceAndClose();
    }
}
