/*
 * Loads the entrance's screen while the scene loads, and opens it at the start, followed by the
 * notice of what has been unlocked. Leaving the scene closes the screen; ClearCacheData closes
 * whatever instance is loaded, without the scene having to run.
 */
namespace Veltrane.Client;

/// <summary>The arena's entrance, where a mode is chosen.</summary>
public sealed class ZVC_SCEN_GAUNTLET_INTRO() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO)
{
    public static void ClearCacheData() => ZVCUIManager.CloseInstance(ZVCUIGauntletIntro.LoadedInstance);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ZVCUIGauntletIntro.HasInstance)
        {
            ZVCUIGauntletIntro.OpenNewInstanceAsync();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (ZVCUIGauntletIntro.Instance is { } intro)
        {
            intro.Open();
            ShowUnlocked();
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletIntro.CheckInstanceAndClose();
    }
}
