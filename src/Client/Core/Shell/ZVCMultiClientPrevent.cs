namespace Veltrane.Client;

/// <summary>Ends the program at once where another copy of it runs already, in editions that allow only one.</summary>
public sealed class ZVCMultiClientPrevent : Component
{
    const string MutexName = "VeltraneMvkPC";

    static SceneObject? s_objMultiClientPrevent;

    Mutex? m_hMutex;

    public static void QuitAppIfMultiClient()
    {
        Log.Debug("QuitAppIfMultiClient Prepare");
        if (!ZVCDefineManager.DEFINE_MV_PC || s_objMultiClientPrevent is { IsDestroyed: false })
        {
            return;
        }

        Log.Debug("ZVCMultiClientPrevent prepare");
        s_objMultiClientPrevent = new SceneObject(nameof(ZVCMultiClientPrevent)) { SurvivesSceneLoad = true };
        s_objMultiClientPrevent.AddComponent<ZVCMultiClientPrevent>();
    }

    protected override void OnCreated()
    {
        m_hMutex = new Mutex(false, MutexName, out var isFirst);
        if (!isFirst)
        {
            App.Quit();
        }
    }

    protected override void OnDestroyed() => m_hMutex?.Dispose();
}
