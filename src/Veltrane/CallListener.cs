namespace Veltrane;

/// <summary>Brings the window to the front when the game is started once more.</summary>
sealed class CallListener : Component
{
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.2);

    Timer? timer;
    volatile bool isCalled;

    public static void Begin(string folder)
    {
        var listener = new SceneObject(nameof(CallListener)) { SurvivesSceneLoad = true }.AddComponent<CallListener>();
        var call = new Call(folder);
        // Not on the frame: the folder may be on another machine.
        listener.timer = new(_ => listener.isCalled |= call.Hear(), null, Pause, Pause);
    }

    protected override void OnFrame()
    {
        if (isCalled)
        {
            isCalled = false;
            App.Platform.ComeToFront();
        }
    }

    protected override void OnDestroyed() => timer?.Dispose();
}
