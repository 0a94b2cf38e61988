namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GUILD_COOP() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GUILD_COOP)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGuildCoop.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGuildCoop.CheckInstanceAndClose();
    }
}
