namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_SHADOW_BATTLE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_SHADOW_BATTLE)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIShadowBattle.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIShadowBattle.CheckInstanceAndClose();
    }
}
