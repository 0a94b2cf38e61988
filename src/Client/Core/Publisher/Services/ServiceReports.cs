using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>Brings what publishers' services answer to the main thread, never within the call that asked.</summary>
public sealed class ServiceReports : Component
{
    static readonly ConcurrentQueue<Action> Waiting = new();
    static ServiceReports? instance;

    /// <summary>Can be called from any thread; the report is delivered in the next frame.</summary>
    public static void Post(Action report)
    {
        Waiting.Enqueue(report);
        if (instance is not { IsDestroyed: false })
        {
            instance = new SceneObject(nameof(ServiceReports)) { SurvivesSceneLoad = true }.AddComponent<ServiceReports>();
        }
    }

    protected override void OnFrame()
    {
        for (var left = Waiting.Count; left > 0 && Waiting.TryDequeue(out var report); left--)
        {
            report();
        }
    }
}
