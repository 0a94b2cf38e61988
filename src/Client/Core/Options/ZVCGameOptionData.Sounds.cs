/*
 * Volumes are whole numbers in an array indexed by sound group; alarms and pushes are flags in
 * arrays indexed by their own groups. Every setter goes through Change, which marks the options
 * for the next Save. Volumes are heard after ApplyVolumes, alarms are passed on to the push module
 * as they are set, and pushes are written to the store at once.
 */
namespace Veltrane.Client;

// Volumes and notifications.
public sealed partial class ZVCGameOptionData
{
    /// <summary>0 to 100.</summary>
    public int GetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP group) => m_DataSt.m_SoundVolumes[(int)group];

    /// <summary>0 to 1.</summary>
    public float GetSoundVolumeAsFloat(ZVC_GAME_OPTION_SOUND_GROUP group) =>
        (float)GetSoundVolume(group) / ZVCGameOptionDataSt.MAX_SOUND_VOLUME;

    /// <summary>
    /// Takes the volume as given, so the caller must keep it within 0 to 100.
    /// </summary>
    public void SetSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP group, int volume) => Change(ref m_DataSt.m_SoundVolumes[(int)group], volume);

    /// <summary>
    /// The sum is clamped: 95 with a delta of 10 gives 100, and 5 with -10 gives 0.
    /// </summary>
    public void ChangeSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP group, int delta) =>
        SetSoundVolume(group, Math.Clamp(GetSoundVolume(group) + delta, 0, ZVCGameOptionDataSt.MAX_SOUND_VOLUME));

    public void ApplyVolumes()
    {
        ZVCSoundManager.SetAllVolume(GetSoundVolumeAsFloat(ZVC_GAME_OPTION_SOUND_GROUP.ALL));
        ZVCSoundManager.SetMusicVolume(GetSoundVolumeAsFloat(ZVC_GAME_OPTION_SOUND_GROUP.BGM));
        ZVCSoundManager.SetSoundVolume(GetSoundVolumeAsFloat(ZVC_GAME_OPTION_SOUND_GROUP.SE));
        ZVCSoundManager.SetVoiceVolume(GetSoundVolumeAsFloat(ZVC_GAME_OPTION_SOUND_GROUP.VOICE));
    }

    public bool GetAllowAlarm(ZVC_GAME_OPTION_ALARM_GROUP group) => m_DataSt.m_bAllowAlarms[(int)group];

    public void SetAllowAlarm(ZVC_GAME_OPTION_ALARM_GROUP group, bool allow)
    {
        Change(ref m_DataSt.m_bAllowAlarms[(int)group], allow);
        ZVCPublisherModule.Push.SetAlarm(group, allow);
    }

    public void SetAllLocalAlarm(bool bAllow)
    {
        for (var group = ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM; group < ZVC_GAME_OPTION_ALARM_GROUP.MAX; group++)
        {
            SetAllowAlarm(group, bAllow);
        }
    }

    public bool GetAllowPush(ZVC_GAME_OPTION_PUSH_GROUP group) => m_DataSt.m_bAllowPushes[(int)group];

    /// <summary>Stored at once, whatever becomes of the other changes.</summary>
    public void SetAllowPush(ZVC_GAME_OPTION_PUSH_GROUP group, bool bAllow)
    {
        Change(ref m_DataSt.m_bAllowPushes[(int)group], bAllow);
        // SaveOnlyPush leaves m_bChanged set, so the other options still wait for Save.
        SaveOnlyPush();
    }

    public void SetAllPush(bool bPush) => SetAllowPush(ZVC_GAME_OPTION_PUSH_GROUP.PUSH, bPush);
}
