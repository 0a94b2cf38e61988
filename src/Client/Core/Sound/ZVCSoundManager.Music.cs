/*
 * Plays one piece of music at a time and cross-fades to the next. InitMusic must have taken the
 * two places before anything can sound. PlayScenMusic turns a scene into a piece and a volume by
 * the table from LoadFromLUA, and PlayMusic starts that piece in the idle place. UpdateMusic then
 * moves the fades on, sets the volumes and stops a source that has faded out. The index current
 * and m_MusicName tell the methods what is playing.
 */
namespace Veltrane.Client;

// Two places take turns: the new piece fades in while the old one fades out.
public static partial class ZVCSoundManager
{
    const float FadeSeconds = 1;

    /// <summary>Each piece is a bundle of its own in here.</summary>
    const string MusicFolder = "ab_music/";

    static readonly Dictionary<ZVM_SCEN_ID, ZVCScenMusicData> m_dicScenMusicData = [];
    /// <summary>
    /// Each fade belongs to the place of the same index and is a factor from 0 to 1 on its volume.
    /// </summary>
    static readonly ZVMTrackingFloat[] fades = [new(), new()];
    static SoundData[] places = [];
    /// <summary>
    /// The place that plays or fades in; 1 - current is the other one.
    /// </summary>
    static int current;
    /// <summary>
    /// Empty after a stop or a fade-out, so that the same piece can be asked for again without
    /// force.
    /// </summary>
    static string m_MusicName = "";

    public static bool LoadFromLUA(string fileName)
    {
        using var lua = new ZVMLua();
        if (lua.LoadCommonPath("AB_SCRIPT", fileName, true) && lua.OpenTable("m_dicScenMusicData"))
        {
            // Lua lists begin at 1, and the first missing index ends the loop.
            for (var i = 1; lua.OpenTable(i); i++)
            {
                lua.GetDataEnum("m_ZVM_SCEN_ID", out ZVM_SCEN_ID scenID);
                lua.GetData("m_MusicName", out var name, "");
                m_dicScenMusicData[scenID] = new ZVCScenMusicData(scenID, name);
                lua.CloseTable();
            }

            lua.CloseTable();
        }

        return true;
    }

    public static bool IsSameMusic(string audioClipName) => audioClipName == m_MusicName;

    public static AudioSource? GetAudioSource() => places.Length > 0 ? places[current].m_AudioSource : null;

    /// <summary>Seconds.</summary>
    public static float GetMusicTime() => GetAudioSource()?.Position ?? 0;

    /// <param name="fValue">The part of the piece that is over.</param>
    public static void SetChangeMusicTime(float fValue)
    {
        if (GetAudioSource() is { Clip: { } clip } source)
        {
            // Kept short of the end: for a clip of 200 seconds, a value of 1 goes to second 198.
            source.Position = clip.Length * Math.Min(0.99f, fValue);
            if (!source.IsPlaying)
            {
                source.Play();
            }
        }
    }

    /// <summary>A piece that plays goes on undisturbed, unless it is forced to begin anew.</summary>
    public static void PlayMusic(string audioClipName, bool bLoop, float fLocalVol, bool bForce, float fStartTime)
    {
        if (places.Length == 0 || (!bForce && IsSameMusic(audioClipName)))
        {
            return;
        }

        var next = places[1 - current];
        var bundle = MusicFolder + audioClipName;
        // Tested before any state changes, so a missing piece leaves the present one playing. Open
        // replaces the clip of the other place, which cuts off a piece that is still fading out
        // there.
        if (!ZVCAssetResourceManager.IsBundleExists(bundle, audioClipName) || !next.Open(bundle, audioClipName))
        {
            return;
        }

        m_MusicName = audioClipName;
        // The old place must get its fade-out before current is switched, or the new one would get
        // it.
        fades[current].SetTracking(0, FadeSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
        current = 1 - current;
        fades[current].SetNowValue(0);
        fades[current].SetTracking(1, FadeSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
        next.m_fLocalVol = fLocalVol;
        next.m_AudioSource.Loop = bLoop;
        // The fade sets the volume only at the next UpdateMusic; until then the source would sound
        // at the volume left from its last piece.
        next.m_AudioSource.Volume = 0;
        next.m_AudioSource.Position = fStartTime;
        next.m_AudioSource.Play();
    }

    /// <summary>Reads a piece ahead of its first note. Whoever asks for it closes it.</summary>
    public static ZVCAssetResourceData? OpenMusic(string audioClipName) =>
        ZVCAssetResourceManager.IsBundleExists(MusicFolder + audioClipName, audioClipName)
            ? ZVCAssetResourceManager.OpenResource<AudioClip>(MusicFolder + audioClipName, audioClipName, bAsync: true)
            : null;

    public static void PlayScenMusic()
    {
        if (ZVCScenManager.GetScenManager() is { } manager)
        {
            PlayScenMusic(manager.GetNowScenID(), false);
        }
    }

    /// <summary>Scenes without a row leave the music as it is.</summary>
    public static void PlayScenMusic(ZVM_SCEN_ID eZVM_SCEN_ID, bool bForce)
    {
        if (!m_dicScenMusicData.TryGetValue(eZVM_SCEN_ID, out var music))
        {
            return;
        }

        var (name, volume) = (music.m_MusicName, 1f);
        if (name == ZVCScenMusicData.FollowLobby && ZVCScenManager.CurrentUserData() is { } user)
        {
            // The background's own music comes first. A piece that the player has chosen then
            // overrides it and brings its own volume.
            name = ZVCBackgroundTemplet.Find(user.BackgroundID)?.m_Background_Music ?? name;
            if (ZVCBGMInfoTemplet.Find(user.BackgroundBGMID) is { } chosen)
            {
                (name, volume) = (chosen.m_BgmAssetID, chosen.BGMVolume);
            }
        }

        PlayMusic(name, true, volume, bForce, 0);
    }

    public static void StopMusic()
    {
        foreach (var place in places)
        {
            place.m_AudioSource.Stop();
        }

        m_MusicName = "";
    }

    /// <summary>Silence until the next piece.</summary>
    public static void FadeOutMusic()
    {
        // Both, since the older piece may still be fading out. UpdateMusic stops the sources once
        // they are silent.
        foreach (var fade in fades)
        {
            fade.SetTracking(0, FadeSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
        }

        m_MusicName = "";
    }

    static void InitMusic()
    {
        places = [Take(), Take()];
        // Makes place 0 the first one that PlayMusic uses.
        current = 1;
        m_MusicName = "";
        foreach (var fade in fades)
        {
            fade.SetNowValue(0);
        }
    }

    static void UpdateMusic(float deltaTime)
    {
        for (var i = 0; i < places.Length; i++)
        {
            // Read before the update, so that the step in which a fade ends still sets its final
            // volume. The update after that finds the fade at 0 and stops the source.
            var wasFading = fades[i].IsTracking();
            fades[i].Update(deltaTime);
            if (wasFading)
            {
                ApplyMusicVolume(i);
            }
            else if (fades[i].GetNowValue() <= 0 && places[i].m_AudioSource.IsPlaying)
            {
                places[i].m_AudioSource.Stop();
            }
        }
    }

    static void ApplyMusicVolume()
    {
        for (var i = 0; i < places.Length; i++)
        {
            ApplyMusicVolume(i);
        }
    }

    static void ApplyMusicVolume(int place) =>
        places[place].m_AudioSource.Volume = GetFinalMusicVolume(places[place].m_fLocalVol) * fades[place].GetNowValue();
}
