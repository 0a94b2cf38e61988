namespace Veltrane.Client;

/// <summary>Still silent.</summary>
public static class ZVCUIVoiceManager
{
    public static void Init() { }

    public static ZVC_VOICE_CODE LoadLocalVoiceCode() => ZVC_VOICE_CODE.NVC_KOR;

    public static void SetVoiceCode(ZVC_VOICE_CODE code) { }

    /// <summary>The sound's number; 0 when nothing plays.</summary>
    public static int PlayVoice(VOICE_TYPE type, ZVMUnitData unitData, bool bIgnoreShowNormalAfterLifeTimeOption, bool bShowCaption) => 0;

    public static int PlayVoice(VOICE_TYPE type, int unitID, int skinID, bool bIgnoreShowNormalAfterLifeTimeOption, bool bShowCaption) => 0;

    public static int PlayVoice(VOICE_TYPE type, ZVMOperator operatorData, bool bShowCaption, bool bStopCurrentVoice) => 0;

    public static int PlayOperatorVoice(VOICE_TYPE type, ZVMOperator operatorData, bool bShowCaption) => 0;

    public static void StopVoice() { }

    public static void CleanUp() { }
}
