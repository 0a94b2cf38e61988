namespace Veltrane.Client;

/// <summary>A banner that waits its turn: the HUD shows one at a time, and only while the battle is fought.</summary>
public interface IGameHudAlert
{
    void SetActive(bool value);

    void OnStart();

    void OnUpdate();

    void OnCleanup();

    bool IsFinished();
}
