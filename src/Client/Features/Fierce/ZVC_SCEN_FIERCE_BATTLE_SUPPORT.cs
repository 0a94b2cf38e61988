namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_FIERCE_BATTLE_SUPPORT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIFierceBattleSupport.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIFierceBattleSupport.CheckInstanceAndClose();
    }
}
