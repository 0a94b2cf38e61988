/*
 * Voices the lines of the people in the facilities and keeps an action from being spoken of again
 * too soon. A call by action draws a row through GetNPCTemplet; the row must pass its cool time
 * before Speak hands its clip to the sound manager. A call by clip name goes to Speak directly and
 * knows no cool time. The cool times, the person they belong to and the id of the current sound
 * are static, so that all callers share them.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUINPCBase
{
    /// <summary>When each action may be spoken of again, by the one who spoke last.</summary>
    static readonly Dictionary<NPC_ACTION_TYPE, double> m_dicCoolTimeInfo = [];
    static NPC_TYPE prevNPCType;
    static int m_CurrentSoundUID;

    /// <summary>
    /// The range follows the order of NPC_TYPE, so moving a member there can change who has a
    /// bundle. FACTORY_RURIDEDIV lies within the range and must therefore be matched before it.
    /// OPERATOR_LENA, for example, gives AB_NPC_VOICE_OPERATOR_LENA.
    /// </summary>
    public static string GetVoiceBundleName(NPC_TYPE npcType) =>
        npcType switch
        {
            NPC_TYPE.FACTORY_RURIDEDIV => "AB_NPC_VOICE_BLACKSMITH_RURIDEDIV",
            NPC_TYPE.ASSISTANT_RAROZOVOZUR => "AB_NPC_VOICE_ASSISTANT_LEE_YOON_JUNG",
            >= NPC_TYPE.STORE_VEZAZO and <= NPC_TYPE.HANGAR_DAVIVAVA => $"AB_NPC_VOICE_{npcType}",
            _ => "",
        };

    /// <summary>Begins the next cool time where the last one is over.</summary>
    public static bool VoiceCoolTimeElapsed(NPC_TYPE npcType, ZVCNPCTemplet npcTemplet, bool bIgnoreCoolTime)
    {
        // The table is keyed by action alone, so it must be emptied when the person changes, or
        // one person's cool time would silence another.
        if (npcType != prevNPCType)
        {
            m_dicCoolTimeInfo.Clear();
            prevNPCType = npcType;
        }

        // An action not yet spoken of counts as 0 here. When the cool time is ignored, the line
        // passes but the running time is not renewed: begun at 10 with 5 seconds, it still ends at
        // 15.
        if (Time.Now < m_dicCoolTimeInfo.GetValueOrDefault(npcTemplet.m_ActionType))
        {
            return bIgnoreCoolTime;
        }

        m_dicCoolTimeInfo[npcTemplet.m_ActionType] = Time.Now + npcTemplet.m_ActionCoolTime;
        return true;
    }

    /// <summary>For replies, which have nobody on the screen to move.</summary>
    public static void PlayVoice(NPC_TYPE npcType, NPC_ACTION_TYPE npcActionType, bool bStopCurrentSound = true) =>
        PlayVoice(npcType, [npcActionType], bStopCurrentSound);

    public static void PlayVoice(NPC_TYPE npcType, List<NPC_ACTION_TYPE> lstNpcActionType, bool bStopCurrentSound = true)
    {
        if (GetNPCTemplet(npcType, lstNpcActionType) is { } row)
        {
            PlayVoice(npcType, row, bStopCurrentSound);
        }
    }

    /// <returns>The clip, where it has begun.</returns>
    public static ZVMAssetName? PlayVoice(
        NPC_TYPE npcType,
        ZVCNPCTemplet npcTemplet,
        bool bStopCurrentSound = true,
        bool bIgnoreCoolTime = false,
        bool bShowCaption = false
    )
    {
        var clip = npcTemplet.m_VoiceFileName;
        // The order of the tests matters: the second one begins a cool time, so a row without a
        // clip has to drop out before it.
        return
            clip.Length > 0
            && VoiceCoolTimeElapsed(npcType, npcTemplet, bIgnoreCoolTime)
            && Speak(npcType, clip, npcTemplet.m_Volume, bStopCurrentSound, bShowCaption)
            ? new ZVMAssetName(ZVCAssetResourceManager.GetBundleName(clip), clip)
            : null;
    }

    public static void PlayVoice(NPC_TYPE npcType, string voiceFileName, bool bStopCurrentSound = true, bool bShowCaption = false) =>
        Speak(npcType, voiceFileName, 1, bStopCurrentSound, bShowCaption);

    public static void StopVoice() => ZVCSoundManager.StopSound(m_CurrentSoundUID);

    static bool Speak(NPC_TYPE npcType, string clip, float volume, bool interrupts, bool showsCaption)
    {
        // A line that may not interrupt gives way while a voice is playing; the false tells the
        // caller that nothing has begun.
        if (!interrupts && ZVCSoundManager.IsPlayingVoice())
        {
            return false;
        }

        StopVoice();
        Log.Debug("[Voice] play " + clip);
        var bundle = GetVoiceBundleName(npcType);
        m_CurrentSoundUID = ZVCSoundManager.PlayVoice(bundle, clip, 0, true, false, volume, 0, 0, bShowCaption: showsCaption);
        return m_CurrentSoundUID > 0;
    }
}
