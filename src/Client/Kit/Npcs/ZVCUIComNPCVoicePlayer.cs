/*
 * Draws a clip from its own list and plays it in the voice of m_npcType, cutting off the current
 * line and showing a caption; an empty list or an empty name leaves the click without an answer.
 */
namespace Veltrane.Client;

/// <summary>Answers a click with one of several lines.</summary>
public sealed class ZVCUIComNPCVoicePlayer : Component, IPointerClick
{
    public NPC_TYPE m_npcType;
    public List<string> m_voiceFileName = [];

    public void OnPointerClick(PointerEventData eventData)
    {
        if (m_voiceFileName.Count > 0 && m_voiceFileName[ZVMRandom.Range(0, m_voiceFileName.Count)] is { Length: > 0 } clip)
        {
            ZVCUINPCBase.PlayVoice(m_npcType, clip, bStopCurrentSound: true, bShowCaption: true);
        }
    }
}
