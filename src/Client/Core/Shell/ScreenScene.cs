namespace Veltrane.Client;

/// <summary>
/// A scene that is one screen: it is loaded and made behind the loading screen, and given up at the scene's end. The scene opens it in
/// <see cref="ZVC_SCEN_BASIC.ScenStart"/>.
/// </summary>
public abstract class ScreenScene<T>(ZVM_SCEN_ID scenID) : ZVC_SCEN_BASIC(scenID)
    where T : SingleScreen<T>
{
    protected override ZVCUIBase?[] FirstScreens => [SingleScreen<T>.Instance];

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!SingleScreen<T>.HasInstance)
        {
            SingleScreen<T>.OpenNewInstanceAsync();
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        SingleScreen<T>.CheckInstanceAndClose();
        ZVCUIManager.CloseInstance(SingleScreen<T>.LoadedInstance);
        UnloadUI();
    }
}
