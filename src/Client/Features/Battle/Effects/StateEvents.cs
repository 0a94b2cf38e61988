using System.Numerics;

namespace Veltrane.Client;

/// <summary>What the timed events of units and of damage effects have in common once they fire.</summary>
static class StateEvents
{
    /// <param name="radius">0: from anywhere.</param>
    public static bool IsCameraNear(float x, float radius) => radius <= 0 || ZVCCamera.GetDist(x) <= radius;

    public static void Shake(ZVMEventCameraCrash crash, float x)
    {
        if (!IsCameraNear(x, crash.m_fCrashRadius))
        {
            return;
        }

        switch (crash.m_CameraCrashType)
        {
            case ZVM_CAMERA_CRASH_TYPE.NCCT_UP:
                ZVCCamera.UpCrashCamera(crash.m_fCameraCrashSpeed, crash.m_fCameraCrashAccel);
                break;
            case ZVM_CAMERA_CRASH_TYPE.NCCT_DOWN:
                ZVCCamera.DownCrashCamera(crash.m_fCameraCrashSpeed, crash.m_fCameraCrashAccel);
                break;
            case ZVM_CAMERA_CRASH_TYPE.NCCT_UP_DOWN:
                ZVCCamera.UpDownCrashCamera(crash.m_fCameraCrashGap, crash.m_fCameraCrashTime);
                break;
            case ZVM_CAMERA_CRASH_TYPE.NCCT_UP_DOWN_NO_RESET:
                ZVCCamera.UpDownCrashCameraNoReset(crash.m_fCameraCrashGap, crash.m_fCameraCrashTime);
                break;
        }
    }

    /// <param name="voiceOf">The unit that says it, 0 for nobody in particular; null for a sound that is no voice.</param>
    /// <param name="endingWithState">Takes the sound if it is one of those.</param>
    public static void Play(ZVMEventSound sound, int skinID, float x, short? voiceOf, List<int> endingWithState)
    {
        if (ZVMRandom.Range(0f, 1f) > sound.m_PlayRate || !sound.GetRandomSound(skinID, out var name))
        {
            return;
        }

        var (volume, range) = (sound.m_fLocalVol, sound.m_fFocusRange);
        var uid = voiceOf is { } speaker
            ? ZVCSoundManager.PlayVoice(name, speaker, bClearVoice: true, bIgnoreSameVoice: true, volume, x, range, sound.m_bLoop)
            : ZVCSoundManager.PlaySound(name, volume, x, range, sound.m_bLoop);
        if (sound.m_bStopSound)
        {
            endingWithState.Add(uid);
        }
    }

    public static void StopSounds(List<int> sounds)
    {
        sounds.ForEach(ZVCSoundManager.StopSound);
        sounds.Clear();
    }

    /// <param name="point">What the event's offset counts from. Null: the offset is a place in the world, and is never mirrored.</param>
    public static ZVCASEffect? Show(
        ZVCEffectManager effects,
        ZVMEventEffect shown,
        short masterUID,
        int skinID,
        Vector3? point,
        bool isRight,
        bool isOfDamageEffect
    )
    {
        var (name, given) = (shown.GetEffectName(skinID), new Vector3(shown.m_OffsetX, shown.m_OffsetY, shown.m_OffsetZ));
        var (at, offset) = point is { } from ? (from, given) : (given, Vector3.Zero);
        return effects.UseEffect(
            masterUID,
            name,
            name,
            shown.m_ParentType,
            at.X,
            at.Y,
            at.Z,
            isRight,
            shown.m_fScaleFactor,
            offset.X,
            offset.Y,
            offset.Z,
            shown.m_bUseOffsetZtoY,
            shown.m_fAddRotate,
            shown.m_bUseZScale,
            shown.m_BoneName,
            shown.m_bUseBoneRotate,
            animName: shown.m_AnimName,
            bCutIn: shown.m_bCutIn,
            reserveTime: shown.m_fReserveTime,
            bDEEffect: isOfDamageEffect
        );
    }
}
