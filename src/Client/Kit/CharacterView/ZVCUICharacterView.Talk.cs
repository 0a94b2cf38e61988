namespace Veltrane.Client;

public sealed partial class ZVCUICharacterView
{
    const float CaptionSeconds = 1;

    ZVCComUITalkBox? m_talkBox;
    ZVCAssetInstanceData? m_talkInstance;

    /// <summary>The character says something, at its left or right side.</summary>
    public void OpenTalk(bool bLeft, ZVC_UI_TALK_BOX_DIR dir, string talk, float fadeTime = 0)
    {
        if (m_ZVCASUIUnitIllust?.GetTalkTransform(bLeft) is not { } anchor || OpenTalkBox() is not { } box)
        {
            return;
        }

        box.Object.SetParent(anchor, false);
        box.Object.LocalPosition = default;
        box.Object.Show();
        box.SetDir(dir);
        box.SetText(talk, fadeTime);
    }

    /// <summary>What the voice says, for those who may not understand it.</summary>
    public void OpenTalk(ZVMAssetName? voiceAssetName, bool bLeft, ZVC_UI_TALK_BOX_DIR dir)
    {
        if (
            ZVCStringTable.m_NationalCode != ZVM_NATIONAL_CODE.NNC_KOREA
            && ZVCUtilString.GetVoiceCaption(voiceAssetName) is { Length: > 0 } caption
        )
        {
            OpenTalk(bLeft, dir, caption, CaptionSeconds);
        }
    }

    public void CloseTalk()
    {
        if (m_talkInstance is not null)
        {
            ZVCAssetResourceManager.CloseInstance(m_talkInstance);
        }

        (m_talkInstance, m_talkBox) = (null, null);
    }

    ZVCComUITalkBox? OpenTalkBox()
    {
        if (m_talkBox is not null)
        {
            return m_talkBox;
        }

        m_talkInstance = ZVCAssetResourceManager.OpenInstance<Layout>("ab_ui_talk_box", "AB_UI_TALK_BOX");
        m_talkBox = m_talkInstance?.m_Instant?.GetComponentBelow<ZVCComUITalkBox>(withInactive: true);
        if (m_talkBox is null)
        {
            CloseTalk();
        }

        return m_talkBox;
    }
}
