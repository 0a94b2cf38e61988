namespace Veltrane.Client;

/// <summary>Plays a sound when its object comes into sight, or when asked.</summary>
public sealed class ZVCComSoundPlayer : Component
{
    public string AssetName = "";
    public float Volume = 1;
    public bool PlayOnEnable = true;

    /// <summary>Seconds.</summary>
    public float Delay;

    /// <summary>Seconds into the sound.</summary>
    public float PlayStartPos;

    public void Play()
    {
        if (ZVCSoundManager.IsInit() && !string.IsNullOrWhiteSpace(AssetName))
        {
            ZVCSoundManager.PlaySound(AssetName, Volume, 0, 0, fStartTime: PlayStartPos);
        }
    }

    public void Preload(bool bAsync) => ZVCResourceUtility.LoadAssetResourceTemp<AudioClip>(AssetName, bAsync);

    protected override void OnActivated()
    {
        if (PlayOnEnable && Delay > 0)
        {
            CallLater(Play, Delay);
        }
        else if (PlayOnEnable)
        {
            Play();
        }
    }

    protected override void OnDeactivated() => CancelCalls();
}
