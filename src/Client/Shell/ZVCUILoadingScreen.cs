namespace Veltrane.Client;

/// <summary>Covers a long change of scenes; still without a picture.</summary>
public sealed class ZVCUILoadingScreen : Component
{
    public void Init() => Object.Hide();

    public void ShowMainLoadingUI(ZVCLoadingScreenManager.eGameContentsType contentType, int contentValue = 0, int dungeonID = 0) => Object.Show();

    public void CloseLoadingUI() => Object.Hide();
}
