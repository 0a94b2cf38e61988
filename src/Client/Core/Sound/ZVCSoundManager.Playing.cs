namespace Veltrane.Client;

// Effects and voices. Every sound has a number by which its caller can stop it; 0 means that nothing was started.
public static partial class ZVCSoundManager
{
    public static int PlaySound(
        string audioClipName,
        float fLocalVol,
        float fSoundPosX,
        float fRange,
        bool bLoop = false,
        float reserveTime = 0,
        bool bShowCaption = false,
        float fStartTime = 0
    ) =>
        Play(
            SOUND_TRACK.NORMAL,
            ZVCAssetResourceManager.GetBundleName(audioClipName),
            audioClipName,
            0,
            fLocalVol,
            fSoundPosX,
            fRange,
            bLoop,
            reserveTime,
            fStartTime,
            bShowCaption
        );

    /// <param name="bClearVoice">The unit falls silent first.</param>
    /// <param name="bIgnoreSameVoice">Not while somebody is saying the same.</param>
    public static int PlayVoice(
        string audioClipName,
        short gameUnitUID,
        bool bClearVoice,
        bool bIgnoreSameVoice,
        float fLocalVol,
        float fSoundPosX,
        float fRange,
        bool bLoop = false,
        float reserveTime = 0,
        bool bShowCaption = false
    ) =>
        PlayVoice(
            ZVCAssetResourceManager.GetBundleName(audioClipName),
            audioClipName,
            gameUnitUID,
            bClearVoice,
            bIgnoreSameVoice,
            fLocalVol,
            fSoundPosX,
            fRange,
            bLoop,
            reserveTime,
            bShowCaption
        );

    /// <inheritdoc cref="PlayVoice(string, short, bool, bool, float, float, float, bool, float, bool)"/>
    public static int PlayVoice(
        string bundleName,
        string audioClipName,
        short gameUnitUID,
        bool bClearVoice,
        bool bIgnoreSameVoice,
        float fLocalVol,
        float fSoundPosX,
        float fRange,
        bool bLoop = false,
        float reserveTime = 0,
        bool bShowCaption = false
    )
    {
        if (bIgnoreSameVoice && (m_linklistSoundDataReserve.Exists(IsSame) || m_linklistSoundData.Exists(IsSame)))
        {
            return 0;
        }

        return Play(
            SOUND_TRACK.VOICE,
            bundleName,
            audioClipName,
            gameUnitUID,
            fLocalVol,
            fSoundPosX,
            fRange,
            bLoop,
            reserveTime,
            0,
            bShowCaption,
            bClearVoice
        );

        bool IsSame(SoundData sound) => sound.ClipName == audioClipName;
    }

    public static void StopSound(int soundUID)
    {
        if (soundUID != 0)
        {
            StopWhere(sound => sound.m_SoundUID == soundUID);
        }
    }

    /// <summary>Stops all sounds; the music plays on.</summary>
    public static void StopAllSound() => StopWhere(static _ => true);

    public static void StopAllSound(SOUND_TRACK trackType) => StopWhere(sound => sound.m_Track == trackType);

    /// <param name="soundUID">-1: any voice.</param>
    public static bool IsPlayingVoice(int soundUID = -1) =>
        m_linklistSoundData.Exists(sound =>
            sound.m_Track == SOUND_TRACK.VOICE && sound.m_AudioSource.IsPlaying && (soundUID == -1 || sound.m_SoundUID == soundUID)
        );

    static int Play(
        SOUND_TRACK track,
        string bundleName,
        string audioClipName,
        short gameUnitUID,
        float fLocalVol,
        float fSoundPosX,
        float fRange,
        bool bLoop,
        float reserveTime,
        float fStartTime,
        bool bShowCaption,
        bool bClearVoice = false
    )
    {
        if (!IsInit() || bundleName.Length == 0 || ZVCPowerSaveMode.IsSilent)
        {
            return 0;
        }

        // PERF: a battle holds its sounds open, and must not ask the disk for each hit.
        if (
            !ZVCAssetResourceManager.IsOpen(bundleName, audioClipName) && !ZVCAssetResourceManager.IsBundleExists(bundleName, audioClipName)
        )
        {
            EngineLog.Warning($"voice bundle {bundleName} for audioClip {audioClipName} not exists!");
            return 0;
        }

        // Only now: a line that does not exist must not cut off the one that is being said.
        if (bClearVoice)
        {
            StopWhere(said => said.m_Track == SOUND_TRACK.VOICE && said.m_GameUnitUID == gameUnitUID);
        }

        var sound = Take();
        sound.m_SoundUID = m_UIDIndex++;
        (sound.m_Track, sound.m_GameUnitUID, sound.m_fReserveTime) = (track, gameUnitUID, reserveTime);
        (sound.m_fLocalVol, sound.m_fSoundPosX, sound.m_fRange) = (fLocalVol, fSoundPosX, fRange);
        sound.Caption = bShowCaption ? ZVCUtilString.GetVoiceCaption(new ZVMAssetName(bundleName, audioClipName)) : "";
        sound.Open(bundleName, audioClipName);
        sound.m_AudioSource.Loop = bLoop;
        sound.m_AudioSource.Position = fStartTime;
        if (reserveTime > 0)
        {
            m_linklistSoundDataReserve.Add(sound);
        }
        else
        {
            Start(sound);
        }

        return sound.m_SoundUID;
    }

    static void Start(SoundData sound)
    {
        if (sound.m_Track == SOUND_TRACK.NORMAL)
        {
            sound.m_fLocalVol /= 1 + StillSounding(sound.m_AudioSource.Clip);
        }

        m_linklistSoundData.Add(sound);
        sound.m_AudioSource.Volume = VolumeOf(sound);
        sound.m_AudioSource.Play();
        if (sound.Caption.Length > 0)
        {
            ZVCUIManager.ZVCUIOverlayCaption?.OpenCaption(sound.Caption, sound.m_SoundUID);
        }
    }

    /// <summary>
    /// How often an effect is being heard already; one that is half over counts half. Ten equal shots in one moment would otherwise be one
    /// shot of ten times the loudness.
    /// </summary>
    static float StillSounding(AudioClip? clip)
    {
        var heard = 0f;
        foreach (var sound in m_linklistSoundData)
        {
            if (sound.m_AudioSource is { IsPlaying: true } source && source.Clip == clip)
            {
                heard += 1 - (source.Position / source.Clip!.Length);
            }
        }

        return heard;
    }

    static void StopWhere(Predicate<SoundData> isMeant)
    {
        StopWhere(m_linklistSoundData, isMeant);
        StopWhere(m_linklistSoundDataReserve, isMeant);
    }

    static void StopWhere(List<SoundData> sounds, Predicate<SoundData> isMeant)
    {
        for (var i = sounds.Count - 1; i >= 0; i--)
        {
            if (isMeant(sounds[i]))
            {
                var stopped = sounds[i];
                sounds.RemoveAt(i);
                Release(stopped);
            }
        }
    }
}
