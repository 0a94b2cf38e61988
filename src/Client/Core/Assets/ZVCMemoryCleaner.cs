using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// Frees memory in one sequence over several frames: screens, sounds and pooled objects first, then the assets that nobody uses any
/// more. One cleaning runs at a time; those asked for meanwhile follow it, since whoever waits for one would wait for ever.
/// </summary>
public sealed class ZVCMemoryCleaner : Component
{
    readonly Queue<Request> waiting = new();
    bool m_bWaitingMemCleaning;

    public delegate void OnComplete();

    /// <param name="eUIUnloadFlag">Screens whose flag is not above it are unloaded.</param>
    /// <param name="bDontCloseOpenedUI">Leaves open screens and those about to open alone.</param>
    public void Clean(OnComplete? onComplete, ZVCUIManager.eUIUnloadFlag eUIUnloadFlag, bool bDontCloseOpenedUI)
    {
        var request = new Request(onComplete, eUIUnloadFlag, bDontCloseOpenedUI);
        if (m_bWaitingMemCleaning)
        {
            EngineLog.Warning("Waiting ZVC Memory Cleaning");
            waiting.Enqueue(request);
            return;
        }

        StartRoutine(Clean_(request));
    }

    public void UnloadObjectPool()
    {
        if (m_bWaitingMemCleaning)
        {
            EngineLog.Warning("Waiting ZVC Memory Cleaning");
        }
        else
        {
            ZVCScenManager.GetScenManager()?.GetObjectPool()?.Unload();
        }
    }

    /// <summary>Only the assets. Nothing happens while a cleaning runs, which does the same.</summary>
    public void DoUnloadUnusedAssetsAndGC()
    {
        if (!m_bWaitingMemCleaning)
        {
            StartRoutine(DoUnloadUnusedAssetsAndGC_());
        }
    }

    IEnumerator Clean_(Request request)
    {
        m_bWaitingMemCleaning = true;
        EngineLog.Info("ZVCMemoryCleaner Clean Start");
        Try(() => ZVCUIManager.UnloadAllUI(request.UnloadFlag, request.DontCloseOpenedUI));
        Try(ZVCSoundManager.Unload);
        Try(static () => ZVCScenManager.GetScenManager()?.GetObjectPool()?.Unload());
        yield return Wait.EndOfFrame;
        yield return UnusedAssets.Unload();
        EngineLog.Info("ZVCMemoryCleaner Clean Finish");
        Finish();
        request.Complete?.Invoke();
    }

    IEnumerator DoUnloadUnusedAssetsAndGC_()
    {
        m_bWaitingMemCleaning = true;
        yield return Wait.EndOfFrame;
        yield return UnusedAssets.Unload(atOnce: false);
        Finish();
    }

    /// <summary>A screen that fails while it closes must not keep the others, and whoever waits for the end, from their turn.</summary>
    static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, nameof(ZVCMemoryCleaner));
        }
    }

    void Finish()
    {
        m_bWaitingMemCleaning = false;
        if (waiting.TryDequeue(out var next))
        {
            StartRoutine(Clean_(next));
        }
    }

    sealed record Request(OnComplete? Complete, ZVCUIManager.eUIUnloadFlag UnloadFlag, bool DontCloseOpenedUI);
}
