/*
 * Opens the gauntlet's async ready screen once the base scene has started, and closes it after the
 * base has ended.
 */
namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_ASYNC_READY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_ASYNC_READY)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletAsyncReady.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletAsyncReady.CheckInstanceAndClose();
    }
}
