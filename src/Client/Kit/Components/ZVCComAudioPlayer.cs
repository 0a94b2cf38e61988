namespace Veltrane.Client;

/// <summary>Plays a clip on its own object, as loud as the player wants effects; it ends when the object is hidden.</summary>
public sealed class ZVCComAudioPlayer : Component
{
    /// <summary>Not used where the object has a source already.</summary>
    public AudioClip? Clip;

    public float Volume = 1;

    protected override void OnActivated()
    {
        if (GetComponent<AudioSource>() is not { } source)
        {
            source = Object.AddComponent<AudioSource>();
            source.Clip = Clip;
        }

        source.Volume = ZVCSoundManager.GetFinalVol(0, 0, Volume);
        source.Play();
    }
}
