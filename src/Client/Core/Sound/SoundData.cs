namespace Veltrane.Client;

/// <summary>A place for one sound. It is used again and again, and keeps its last clip loaded while it waits.</summary>
sealed class SoundData
{
    ZVCAssetResourceData? m_ZVCAssetResourceData;

    public SoundData(SceneObject root)
    {
        m_SoundGameObj = new SceneObject("ZVM_SOUND_OBJ", root);
        m_AudioSource = m_SoundGameObj.AddComponent<AudioSource>();
        m_SoundGameObj.Hide();
    }

    public int m_SoundUID { get; set; }

    public SceneObject m_SoundGameObj { get; }

    public AudioSource m_AudioSource { get; }

    /// <summary>Seconds until it starts.</summary>
    public float m_fReserveTime { get; set; }

    /// <summary>It has been heard: once the source is silent, the sound is over.</summary>
    public bool m_bPlayed { get; set; }

    public float m_fLocalVol { get; set; } = 1;

    /// <summary>Along the lane of the battle.</summary>
    public float m_fSoundPosX { get; set; }

    /// <summary>Distance up to which it is heard in full; 0: everywhere.</summary>
    public float m_fRange { get; set; }

    public SOUND_TRACK m_Track { get; set; }

    /// <summary>Whose voice it is; 0 for nobody's.</summary>
    public short m_GameUnitUID { get; set; }

    /// <summary>Empty for a sound that is not subtitled.</summary>
    public string Caption { get; set; } = "";

    public string ClipName => m_ZVCAssetResourceData?.m_ZVMAssetName.m_AssetName ?? "";

    public bool IsGone => m_SoundGameObj.IsDestroyed;

    /// <summary>False when there is no such clip; the source is then empty.</summary>
    public bool Open(string bundleName, string audioClipName)
    {
        var opened = ZVCAssetResourceManager.OpenResource<AudioClip>(bundleName, audioClipName, false);
        CloseAsset();
        m_ZVCAssetResourceData = opened;
        m_AudioSource.Clip = opened?.GetAsset<AudioClip>();
        return m_AudioSource.Clip is not null;
    }

    public void Unload()
    {
        CloseAsset();
        m_SoundGameObj.Destroy();
    }

    void CloseAsset()
    {
        if (m_ZVCAssetResourceData is { } resource)
        {
            ZVCAssetResourceManager.CloseResource(resource);
            m_ZVCAssetResourceData = null;
        }
    }
}
