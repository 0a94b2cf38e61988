namespace Veltrane.Client;

/// <summary>Lets a unit say one of several things, never the same twice in a row.</summary>
public sealed class ZVCUIComRandomVoicePlayer : Component
{
    int m_prevVoiceIndex = -1;

    public int unitID;
    public List<VOICE_TYPE> m_voice = [];
    public bool m_voicePlay = true;

    /// <summary>Speaks each time it comes into sight.</summary>
    public bool m_playOnEnable;

    /// <summary>The sound's number; 0 when nothing plays.</summary>
    public int PlayRandomVoice()
    {
        if (!m_voicePlay || m_voice.Count == 0)
        {
            return 0;
        }

        m_prevVoiceIndex = Next();
        return ZVCUIVoiceManager.PlayVoice(
            m_voice[m_prevVoiceIndex],
            unitID,
            0,
            bIgnoreShowNormalAfterLifeTimeOption: false,
            bShowCaption: false
        );
    }

    protected override void OnActivated()
    {
        if (m_playOnEnable)
        {
            PlayRandomVoice();
        }
    }

    /// <summary>Steps from the last one by less than a whole round.</summary>
    int Next() =>
        m_prevVoiceIndex < 0 || m_voice.Count == 1
            ? ZVMRandom.Range(0, m_voice.Count)
            : (m_prevVoiceIndex + ZVMRandom.Range(1, m_voice.Count)) % m_voice.Count;
}
