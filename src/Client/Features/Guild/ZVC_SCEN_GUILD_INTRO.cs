namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GUILD_INTRO() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GUILD_INTRO)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGuildIntro.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGuildIntro.CheckInstanceAndClose();
    }
}
