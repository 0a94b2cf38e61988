using static Veltrane.Client.ZVC_GAME_OPTION_SOUND_GROUP;

namespace Veltrane.Client;

/// <summary>Volumes are heard as they are moved.</summary>
public sealed class ZVCUIGameOptionSound : ZVCUIGameOptionContentBase
{
    /// <summary>By sound group.</summary>
    public ZVCUIGameOptionSliderWithButton[] m_SoundSliderWithButtons = [];
    public SceneObject m_objVoiceLanguageSelectSlot = null!;
    public ZVCUIComStateButton m_csbtnVoiceLanguage = null!;
    public ZVCUIComToggle m_tglMute = null!;
    public SceneObject m_objChatNotifySound = null!;
    public ZVCUIComToggle m_tglChatNotifySound = null!;

    public override void Init()
    {
        foreach (var (index, slider) in m_SoundSliderWithButtons.Index())
        {
            var group = (ZVC_GAME_OPTION_SOUND_GROUP)index;
            slider.Init(0, ZVCGameOptionDataSt.MAX_SOUND_VOLUME, Options.GetSoundVolume(group), null, () => ChangeSoundVolume(group));
        }

        m_objVoiceLanguageSelectSlot.SetActive(
            ZVCUIVoiceManager.GetAvailableVoiceCode().Count > 1 && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.VOICE_SWITCH)
        );
        m_csbtnVoiceLanguage.SetTitleText(ZVCUIVoiceManager.GetVoiceLanguageName(ZVCUIVoiceManager.CurrentVoiceCode));
        Bind(m_csbtnVoiceLanguage, OnSelectVoiceLanguage);
        Bind(m_tglMute, OnTglMute);
        Bind(m_tglChatNotifySound, OnClickChatNotifySound);
    }

    public override void SetContent()
    {
        foreach (var (index, slider) in m_SoundSliderWithButtons.Index())
        {
            slider.ChangeValue(Options.GetSoundVolume((ZVC_GAME_OPTION_SOUND_GROUP)index));
        }

        Show(m_tglMute, Options.SoundMute);
        Show(m_tglChatNotifySound, Options.UseChatNotifySound);
        m_objChatNotifySound.SetActive(ZVMOpenTagManager.IsOpened("CHAT_PRIVATE"));
    }

    /// <summary>Handles no key: those that are shown here work on every screen.</summary>
    public override bool Processhotkey(HotkeyEventType eventType)
    {
        if (eventType == HotkeyEventType.ShowHotkey)
        {
            var master = m_SoundSliderWithButtons[(int)ALL];
            ZVCUIComHotkeyDisplay.OpenInstance(master.m_PlusButton?.Object, HotkeyEventType.MasterVolumeUp);
            ZVCUIComHotkeyDisplay.OpenInstance(master.m_MinusButton?.Object, HotkeyEventType.MasterVolumeDown);
            ZVCUIComHotkeyDisplay.OpenInstance(m_tglMute.Object, HotkeyEventType.Mute);
        }

        return false;
    }

    static void OnSelectVoiceLanguage() => ZVCPopupVoiceLanguageSelect.Instance?.Open();

    static void OnClickChatNotifySound(bool bUse) => Options.UseChatNotifySound = bUse;

    static void OnTglMute(bool value)
    {
        Options.SoundMute = value;
        ZVCSoundManager.SetMute(value);
    }

    void ChangeSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP soundGroup)
    {
        Options.SetSoundVolume(soundGroup, m_SoundSliderWithButtons[(int)soundGroup].GetValue());
        Options.ApplyVolumes();
    }
}
