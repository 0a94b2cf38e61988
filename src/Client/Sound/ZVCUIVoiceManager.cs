/*
 * Keeps no state: the voice code reads as Korean every time, whatever was passed to SetVoiceCode
 * before.
 */
namespace Veltrane.Client;

/// <summary>Still silent.</summary>
public static class ZVCUIVoiceManager
{
    public static void Init()
    {
    }

    public static ZVC_VOICE_CODE LoadLocalVoiceCode() => ZVC_VOICE_CODE.NVC_KOR;

    public static void SetVoiceCode(ZVC_VOICE_CODE code)
    {
    }

    public static void StopVoice()
    {
    }

    public static void CleanUp()
    {
    }
}
