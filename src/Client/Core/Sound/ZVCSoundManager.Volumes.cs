/*
 * Keeps the volume settings and works out from them how loud effects, voices and music are. Each
 * kind has its own product of factors, with m_fAllVol in all three. Changes that concern music are
 * applied to its sources at once through ApplyMusicVolume, whereas the setters for effects and
 * voices only store a value for the next VolumeOf.
 */
namespace Veltrane.Client;

// All from 0 to 1.
public static partial class ZVCSoundManager
{
    /// <summary>Volume lost per world unit of distance.</summary>
    const float LossByDistance = 0.001f;
    /// <summary>
    /// Reached at a distance of 700; sounds farther off stay this loud.
    /// </summary>
    const float FaintestByDistance = 0.3f;

    static float m_fAllVol = 1;
    static float m_fMusicVol = 1;
    static float m_fMusicVolFactor = 1;
    static float m_fSoundVol = 1;
    static float m_fVoiceVol = 1;

    public static void SetSoundVolume(float fVol) => m_fSoundVol = fVol;

    public static void SetVoiceVolume(float fVolume) => m_fVoiceVol = fVolume;

    public static void SetAllVolume(float fVol)
    {
        m_fAllVol = fVol;
        ApplyMusicVolume();
    }

    public static void ChangeAllVolume(float delta) => SetAllVolume(m_fAllVol + delta);

    public static void SetMusicVolume(float fVol)
    {
        m_fMusicVol = fVol;
        ApplyMusicVolume();
    }

    /// <summary>For a scene that wants its music softer for a while.</summary>
    public static void SetMusicVolumeFactor(float fVolFactor)
    {
        m_fMusicVolFactor = fVolFactor;
        ApplyMusicVolume();
    }

    /// <summary>Without the focus there is silence, too.</summary>
    public static void SetMute(bool bMute) => Mixer.Volume = bMute || !App.HasFocus || ZVCPowerSaveMode.IsSilent ? 0 : 1;

    /// <summary>
    /// SoundMute silences effects alone, as the other two formulas do not ask for it. Without a
    /// manager or options nothing is muted.
    /// </summary>
    public static float GetFinalVol(float fSoundPosX, float fRange, float fLocalVol) =>
        ZVCScenManager.GetScenManager()?.GetGameOptionData() is { SoundMute: true }
            ? 0
            : m_fAllVol * m_fSoundVol * fLocalVol * GetNearness(fSoundPosX, fRange);

    /// <summary>Nobody speaks while power is saved, not even over the jukebox.</summary>
    public static float GetFinalVoiceVolume(float fSoundPosX, float fRange, float fLocalVol) =>
        ZVCPowerSaveMode.IsOn ? 0 : m_fAllVol * m_fVoiceVol * fLocalVol * GetNearness(fSoundPosX, fRange);

    /// <summary>
    /// Music has no place in the world, so nearness plays no part.
    /// </summary>
    public static float GetFinalMusicVolume(float fLocalVol) => m_fMusicVol * fLocalVol * m_fMusicVolFactor * m_fAllVol;

    static float VolumeOf(SoundData sound) =>
        sound.m_Track == SOUND_TRACK.VOICE
            ? GetFinalVoiceVolume(sound.m_fSoundPosX, sound.m_fRange, sound.m_fLocalVol)
            : GetFinalVol(sound.m_fSoundPosX, sound.m_fRange, sound.m_fLocalVol);

    static float GetNearness(float fSoundPosX, float fRange)
    {
        var distance = MathF.Abs(m_fCamPosX - fSoundPosX);
        // The loss counts from the camera, not from the edge of the range. With a range of 200, a
        // distance of 200 gives 1, 300 gives 0.7 and 900 gives 0.3.
        return fRange <= 0 || distance <= fRange ? 1 : Math.Max(1 - (distance * LossByDistance), FaintestByDistance);
    }
}
