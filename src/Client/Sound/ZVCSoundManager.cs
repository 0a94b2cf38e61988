/*
 * Holds two volume values and ignores all other calls: nothing is loaded, played or stopped. Both
 * volumes start at 1 and change only through their own setters, not through SetAllVolume.
 */
namespace Veltrane.Client;

/// <summary>Still silent.</summary>
public static class ZVCSoundManager
{
    public static float m_fSoundVol { get; set; } = 1;

    public static float m_fVoiceVol { get; set; } = 1;

    public static void Init()
    {
    }

    public static void LoadFromLUA(string fileName)
    {
    }

    public static void Update(float deltaTime)
    {
    }

    public static void Unload()
    {
    }

    public static void SetMute(bool bMute)
    {
    }

    public static void SetAllVolume(float fVol)
    {
    }

    public static void SetMusicVolume(float fVol)
    {
    }

    /// <summary>
    /// Gives 0 for every clip, so the result cannot be used to tell one sound from another.
    /// </summary>
    public static int PlaySound(
        string audioClipName, float fLocalVol, float fSoundPosX, float fRange, bool bLoop = false, float reserveTime = 0, bool bShowCaption = false,
        float fStartTime = 0) => 0;

    public static void PlayScenMusic(ZVM_SCEN_ID scenID, bool bForce)
    {
    }

    public static void PlayMusic(string audioClipName, bool bLoop, float fLocalVol, bool bForce, float fStartTime)
    {
    }

    public static void StopAllSound()
    {
    }
}
