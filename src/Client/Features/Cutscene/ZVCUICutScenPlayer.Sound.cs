using System.Globalization;

namespace Veltrane.Client;

public sealed partial class ZVCUICutScenPlayer
{
    /// <summary>The loops that this cutscene has started.</summary>
    readonly List<(string Name, int SoundUID)> m_dicLoopSounds = [];

    static void PlayMusic(string? music)
    {
        if (!string.IsNullOrEmpty(music))
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: false, 0);
        }
    }

    /// <param name="tokens">The music, and the second at which it begins: below 0, where the music before it has got to.</param>
    static void PlayMusicFrom(string[] tokens)
    {
        if (tokens is [var music, ..])
        {
            var start = float.TryParse(tokens.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out var given) ? given : 0;
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: true, start < 0 ? ZVCSoundManager.GetMusicTime() : start);
        }
    }

    void ApplySounds(ZVCCutTemplet cut)
    {
        var state = m_cZVCUICutState;
        PlayMusic(cut.m_StartBGMFileName);
        PlayEffect(cut.m_StartFXSoundName, cut.m_StartFXSoundControl);
        state.m_EndBGMFileName = cut.m_EndBGMFileName;
        (state.m_EndFXSoundName, state.m_EndFXSoundControl) = (cut.m_EndFXSoundName, cut.m_EndFXSoundControl);
        if (string.IsNullOrWhiteSpace(cut.m_VoiceFileName))
        {
            return;
        }

        var bundle = ZVCAssetResourceManager.GetBundleName(cut.m_VoiceFileName);
        if (ZVCAssetResourceManager.IsBundleExists(bundle, cut.m_VoiceFileName))
        {
            state.m_VoiceUID = ZVCSoundManager.PlayVoice(
                bundle,
                cut.m_VoiceFileName,
                0,
                bClearVoice: false,
                bIgnoreSameVoice: false,
                1,
                0,
                0
            );
        }
        else
        {
            Log.Warn($"컷신 보이스 {cut.m_VoiceFileName}가 있지만 번들파일 {bundle}이 존재하지 않음");
        }
    }

    void PlayReservedSoundNMusic()
    {
        var state = m_cZVCUICutState;
        PlayMusic(state.m_EndBGMFileName);
        PlayEffect(state.m_EndFXSoundName, state.m_EndFXSoundControl);
        state.m_EndBGMFileName = state.m_EndFXSoundName = "";
    }

    void PlayEffect(string name, ZVC_CUTSCEN_SOUND_CONTROL control)
    {
        if (name.Length == 0)
        {
            return;
        }

        switch (control)
        {
            case ZVC_CUTSCEN_SOUND_CONTROL.NCSC_STOP:
                StopSound(name);
                break;
            case ZVC_CUTSCEN_SOUND_CONTROL.NCSC_LOOP_PLAY:
                m_dicLoopSounds.Add((name, ZVCSoundManager.PlaySound(name, 1, 0, 0, bLoop: true)));
                break;
            default:
                ZVCSoundManager.PlaySound(name, 1, 0, 0);
                break;
        }
    }

    /// <param name="name">Null: all of them.</param>
    void StopSound(string? name = null)
    {
        m_dicLoopSounds.FindAll(IsMeant).ForEach(static loop => ZVCSoundManager.StopSound(loop.SoundUID));
        m_dicLoopSounds.RemoveAll(IsMeant);

        bool IsMeant((string Name, int SoundUID) loop) => name is null || loop.Name == name;
    }

    /// <summary>Plays the music with which the skipped cuts would have ended.</summary>
    void PlayLastMusicNotPlayed()
    {
        var unplayed = m_ZVCCutScenTemplet?.m_listCutTemplet.Skip(m_NextCutIndex) ?? [];
        PlayMusic(
            m_qNextCutScen.Count > 0
                ? ZVCCutScenManager.GetCutScenTemple(m_qNextCutScen.Last())?.GetLastMusicAssetName()
                : unplayed
                    .SelectMany(static cut => new[] { cut.m_StartBGMFileName, cut.m_EndBGMFileName, cut.ActionMusic })
                    .Prepend(m_cZVCUICutState.m_EndBGMFileName)
                    .LastOrDefault(static music => music.Length > 0)
        );
    }
}
