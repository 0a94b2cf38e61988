namespace Veltrane.Client;

/// <summary>Still cleans nothing but calls back.</summary>
public sealed class ZVCMemoryCleaner : Component
{
    public void Clean(Action? onComplete, ZVCUIManager.eUIUnloadFlag eUIUnloadFlag, bool bDontCloseOpenedUI)
    {
        ZVCUIManager.UnloadAllUI(eUIUnloadFlag, bDontCloseOpenedUI);
        onComplete?.Invoke();
    }

    public void DoUnloadUnusedAssetsAndGC()
    {
    }
}
