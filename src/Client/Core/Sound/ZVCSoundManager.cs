/*
 * Plays sounds from pooled SoundData entries and takes each back once it ends. Init must run for a
 * scene first, because it finds the object that sources are made on and fills the pool. Update
 * then drives everything once a frame: delayed sounds leave the reserve list when their time is
 * up, finished ones return through Release, and the music moves on. The loops take a sound out of
 * its list before releasing it, so that it is not listed and pooled at once.
 */
namespace Veltrane.Client;

/// <summary>
/// Everything that is heard goes through here: effects and voices from a pool of places, and music that fades from one piece to the next.
/// </summary>
public static partial class ZVCSoundManager
{
    const int m_ReserveSoundDataCount = 20;
    const int MostAtOnce = 30;

    static readonly Queue<SoundData> m_qSoundDataPool = new();
    static readonly List<SoundData> m_linklistSoundData = [];
    static readonly List<SoundData> m_linklistSoundDataReserve = [];

    static SceneObject? m_ZVM_SOUND;
    static int m_UIDIndex = 1;
    /// <summary>
    /// EndFinished compares the two positions, so that volumes are worked out again only in frames
    /// where the camera moved.
    /// </summary>
    static float m_fCamPosXBefore;
    static float m_fCamPosX;

    public static bool IsInit() => m_ZVM_SOUND is { IsDestroyed: false };

    /// <summary>Called for each main scene, since the sound sources belong to it.</summary>
    public static void Init()
    {
        m_ZVM_SOUND = World.Find("ZVM_SOUND");
        m_qSoundDataPool.Clear();
        m_linklistSoundData.Clear();
        m_linklistSoundDataReserve.Clear();
        // With no object to make sources on, the pool stays empty, the music is not set up and
        // IsInit keeps Update idle.
        if (m_ZVM_SOUND is null)
        {
            return;
        }

        for (var i = 0; i < m_ReserveSoundDataCount; i++)
        {
            m_qSoundDataPool.Enqueue(new SoundData(m_ZVM_SOUND));
        }

        InitMusic();
    }

    /// <summary>Frees the spare sound sources that a loud scene has left behind.</summary>
    public static void Unload()
    {
        // Take makes extra sources when the pool runs dry, and Release pools those too. With 27
        // idle, seven are unloaded.
        while (m_qSoundDataPool.Count > m_ReserveSoundDataCount)
        {
            m_qSoundDataPool.Dequeue().Unload();
        }
    }

    /// <summary>Once a frame.</summary>
    public static void Update(float deltaTime)
    {
        if (!IsInit())
        {
            return;
        }

        (m_fCamPosXBefore, m_fCamPosX) = (m_fCamPosX, ZVCCamera.GetPosNowX());
        StartDelayed(deltaTime);
        EndFinished();
        UpdateMusic(deltaTime);
    }

    static void StartDelayed(float deltaTime)
    {
        for (var i = 0; i < m_linklistSoundDataReserve.Count; i++)
        {
            var sound = m_linklistSoundDataReserve[i];
            sound.m_fReserveTime -= deltaTime;
            if (sound.m_fReserveTime <= 0)
            {
                // Stepping back keeps the loop from skipping the sound that slides into this
                // place.
                m_linklistSoundDataReserve.RemoveAt(i--);
                if (ZVCPowerSaveMode.IsSilent)
                {
                    Release(sound);
                }
                else
                {
                    Start(sound);
                }
            }
        }
    }

    /// <summary>Ends the sounds that are over, and the oldest ones when too many play at once.</summary>
    static void EndFinished()
    {
        // With 33 sounds the excess is 3 and falls by one each pass, so just the first three are
        // let go.
        var excess = m_linklistSoundData.Count - MostAtOnce;
        for (var i = 0; i < m_linklistSoundData.Count; i++, excess--)
        {
            var sound = m_linklistSoundData[i];
            var isPlaying = sound.m_AudioSource.IsPlaying;
            // A source that has not begun is silent too, so only one that was seen playing can
            // count as over.
            sound.m_bPlayed |= isPlaying;
            if (excess > 0 || sound.IsGone || (sound.m_bPlayed && !isPlaying))
            {
                m_linklistSoundData.RemoveAt(i--);
                Release(sound);
            }
            else if (sound.m_fRange > 0 && m_fCamPosX != m_fCamPosXBefore)
            {
                sound.m_AudioSource.Volume = VolumeOf(sound);
            }
        }
    }

    static SoundData Take()
    {
        while (m_qSoundDataPool.TryDequeue(out var idle))
        {
            if (!idle.IsGone)
            {
                idle.m_SoundGameObj.Show();
                // A true left from the last use would let EndFinished end the sound before it
                // begins.
                idle.m_bPlayed = false;
                return idle;
            }

            EngineLog.Warning("invalid SoundData detected. try recovering...");
            idle.Unload();
        }

        var made = new SoundData(m_ZVM_SOUND!);
        made.m_SoundGameObj.Show();
        return made;
    }

    static void Release(SoundData sound)
    {
        sound.m_AudioSource.Stop();
        if (sound.IsGone)
        {
            sound.Unload();
            return;
        }

        sound.m_SoundGameObj.Hide();
        m_qSoundDataPool.Enqueue(sound);
    }
}
