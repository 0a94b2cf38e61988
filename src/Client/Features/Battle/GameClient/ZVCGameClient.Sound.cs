namespace Veltrane.Client;

// The battle's music, and what the operator says of its course.
public sealed partial class ZVCGameClient
{
    float m_lastMyShipHpRate;
    float m_lastEnemyShipHpRate;

    public string FindMusic()
    {
        if (IsPVP())
        {
            return m_ZVMMapTemplet?.m_PVPMusicName ?? "";
        }

        var dungeon = m_ZVMDungeonTemplet?.m_DungeonTempletBase;
        var warfare = GetGameData() is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_WARFARE } game
            ? ZVMWarfareTemplet.Find(game.m_WarfareID)
            : null;
        return OwnOrOpening(dungeon?.m_MusicName, dungeon?.m_CutScenStrIDBefore)
            ?? OwnOrOpening(warfare?.m_WarfareBGM, warfare?.m_CutScenStrIDBefore)
            ?? m_ZVMMapTemplet?.m_MusicName
            ?? "";

        static string? OwnOrOpening(string? music, string? cutscene) =>
            string.IsNullOrEmpty(music) ? ZVCCutScenManager.GetCutScenTemple(cutscene)?.GetLastMusicAssetName() : music;
    }

    /// <summary>Other music makes way. The battle's own begins with the play, so at once for a player who joins later.</summary>
    public void PlayMusic()
    {
        if (FindMusic() is not { Length: > 0 } music || ZVCSoundManager.IsSameMusic(music))
        {
            return;
        }

        if (State == ZVM_GAME_STATE.NGS_PLAY)
        {
            StartMusic();
        }
        else
        {
            ZVCSoundManager.FadeOutMusic();
        }
    }

    public void PlayOperatorVoiceMyTeam(VOICE_TYPE voiceType)
    {
        if (GetMyTeamData()?.m_Operator is { } speaker)
        {
            ZVCUIVoiceManager.PlayOperatorVoice(voiceType, speaker, bShowCaption: false);
        }
    }

    static void ChangeMusic(ZVMGameSyncData_DungeonEvent told)
    {
        const float secondsPerUnit = 0.01f;
        var music = told.m_strEventActionValue;
        var isTrack = told.m_eEventActionType == ZVM_EVENT_ACTION_TYPE.CHANGE_BGM_TRACK;
        if (string.IsNullOrEmpty(music))
        {
            ZVCSoundManager.FadeOutMusic();
        }
        else if (!isTrack && told.m_iEventActionValue != 0)
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: true, told.m_iEventActionValue * secondsPerUnit);
        }
        else if (!ZVCSoundManager.IsSameMusic(music))
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: isTrack, isTrack ? ZVCSoundManager.GetMusicTime() : 0);
        }
    }

    void StartMusic()
    {
        if (FindMusic() is { Length: > 1 } music)
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: false, 0);
        }
    }

    /// <summary>The voices tell of the landing zones: a hurt ship widens that of the other side.</summary>
    void ProcessShipVoices()
    {
        WatchShip(MyShip(), ref m_lastMyShipHpRate, VOICE_TYPE.VT_SHIP_ENEMY_AREA_2ND, VOICE_TYPE.VT_SHIP_ENEMY_AREA_3RD);
        WatchShip(EnemyShip(), ref m_lastEnemyShipHpRate, VOICE_TYPE.VT_SHIP_OUR_AREA_2ND, VOICE_TYPE.VT_SHIP_OUR_AREA_3RD);
    }

    void WatchShip(ZVMUnit? ship, ref float lastRate, VOICE_TYPE hurtVoice, VOICE_TYPE badlyHurtVoice)
    {
        const float hurt = 0.6f;
        const float badlyHurt = 0.3f;
        if (ship is null)
        {
            return;
        }

        var (before, now) = (lastRate, ship.GetHPRate());
        lastRate = now;
        if (State != ZVM_GAME_STATE.NGS_PLAY)
        {
            return;
        }

        if (before > hurt && now <= hurt)
        {
            PlayOperatorVoiceMyTeam(hurtVoice);
        }
        else if (before > badlyHurt && now <= badlyHurt)
        {
            PlayOperatorVoiceMyTeam(badlyHurtVoice);
        }
    }
}
