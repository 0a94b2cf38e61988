namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_WARFARE_GAME() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_WARFARE_GAME)
{
    string m_WarfareStrID = "";

    public string GetWarfareStrID() => m_WarfareStrID;

    public void SetWarfareStrID(string warfareStrID) => m_WarfareStrID = warfareStrID;

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCWarfareGame.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCWarfareGame.CheckInstanceAndClose();
    }
}
