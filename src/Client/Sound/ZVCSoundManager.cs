namespace Veltrane.Client;

/// <summary>Still silent.</summary>
public static class ZVCSoundManager
{
    public static int PlaySound(
        string audioClipName, float fLocalVol, float fSoundPosX, float fRange, bool bLoop = false, float reserveTime = 0, bool bShowCaption = false,
        float fStartTime = 0) => 0;
}
