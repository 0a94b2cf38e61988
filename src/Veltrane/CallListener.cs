namespace Veltrane;

/// <summary>Brings the window to the front when the game is started once more.</summary>
sealed class CallListener : Component
{
    const int FramesBetween = 10;

    Call? call;

    public static void Begin(string folder)
    {
        var listener = new SceneObject(nameof(CallListener)) { SurvivesSceneLoad = true }.AddComponent<CallListener>();
        listener.call = new(folder);
    }

    protected override void OnFrame()
    {
        if (Time.Frame % FramesBetween == 0 && call!.Hear())
        {
            App.Platform.ComeToFront();
        }
    }
}
