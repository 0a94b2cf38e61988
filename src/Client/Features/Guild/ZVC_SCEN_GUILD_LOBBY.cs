namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GUILD_LOBBY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GUILD_LOBBY)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGuildLobby.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGuildLobby.CheckInstanceAndClose();
    }
}
