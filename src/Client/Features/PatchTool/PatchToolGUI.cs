namespace Veltrane.Client;

/// <summary>The same window for the impatient: it runs at once, and shows only the buttons that have something to do.</summary>
public sealed class PatchToolGUI : PatchToolView
{
    public IConfigChecker ConfigCheckController => Model.PatchController;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartRoutine(ConfigCheckController.UpdateServerInfo());
        StartRoutine(ConfigCheckController.RunAll());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        CleanUpButton?.Object.SetActive(PatchToolVMExtension.HasBundles);
        SaveTagButton?.Object.SetActive(ConfigCheckController.IsSaveToTag);
    }
}
