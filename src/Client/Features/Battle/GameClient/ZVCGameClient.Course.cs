using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.Client;

// From the start of a battle to its end, with the banners that tell of it.
public sealed partial class ZVCGameClient
{
    /// <summary>Seconds in which the loser's ship sinks before the banner comes.</summary>
    const float DEFAULT_WIN_LOSE_WAIT_TIME = 3;
    const float WaveWinLoseWaitTime = 0.01f;
    const string BannerEffect = "AB_FX_UI_START_WIN_LOSE";
    const string DoubleCostEffect = "AB_FX_UI_RESOURCE_DOUBLE";

    float m_fWinLoseWaitTime;

    /// <summary>Seconds of play.</summary>
    float m_fLocalGameTime;
    int m_StartEffectUID;
    int m_EndEffectUID;

    /// <summary>The player has deployed somebody in this battle.</summary>
    bool m_bRespawnUnit;
    bool m_bCostSpeedVoicePlayed;

    /// <summary>The event for which the battle stood still when the scene ended. Who comes back into that battle gets it from its beginning.</summary>
    (long Game, int Lesson) brokenOff;
    bool resumesLesson;

    public override void StartGame(bool bIntrude)
    {
        base.StartGame(bIntrude);
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        if (!CanUseAutoRespawn(ZVCScenManager.CurrentUserData()))
        {
            GetMyRunTimeTeamData()?.m_bAutoRespawn = false;
        }

        Hud.StartGame(m_ZVMGameRuntimeData);
        PlayMusic();
        SetShowUI(bShowUI: true, bDev: true);
        if (IsPause())
        {
            StartPaused();
        }

        if (m_bIntrude)
        {
            ZVCLoadingScreenManager.CleanupIntroObject();
        }
        else
        {
            PlayGameIntro();
            ZVCSoundManager.PlaySound("FX_BATTLE_START", 1, 0, 0);
            PlayOperatorVoiceMyTeam(VOICE_TYPE.VT_FIGHT_START);
        }

        LogStart(game);
        ShowValidLand(bTracking: false);
    }

    public override void EndGame()
    {
        ZVCCamera.BattleEnd();
        base.EndGame();
        ZVCUIManager.m_NUF_GAME_TOUCH_OBJECT?.Hide();
        m_Map.Init();
        m_linklistHitEffect.Clear();
        (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE, m_ZVMGameRuntimeData.m_bPause) = (NGS_INVALID, false);
        m_BattleCondition.Close();
        UnloadUI();
        ZVCSoundManager.StopAllSound();
        CleanMemory();
        resumesLesson = false;
        if (ZVCGameEventManager.IsPauseEventPlaying())
        {
            brokenOff = (m_ZVMGameData?.m_GameUID ?? 0, ZVCGameEventManager.GetCurrentEventID());
        }

        ZVCGameEventManager.ClearEvent();
        m_bTutorialGameReRespawnAllowed = false;
    }

    public override void GameStateChange(ZVM_GAME_STATE newState, ZVM_TEAM_TYPE eWinTeam, int waveID)
    {
        var isNew = newState != State;
        base.GameStateChange(newState, eWinTeam, waveID);
        switch (newState)
        {
            case NGS_PLAY when isNew:
                BeginPlay();
                break;
            case NGS_PLAY when IsWaveDungeon:
                BeginWave();
                if (waveID > 1)
                {
                    PlayOperatorVoiceMyTeam(VOICE_TYPE.VT_WAVE_START);
                }

                break;
            case NGS_FINISH when isNew && GameType == ZVM_GAME_TYPE.NGT_TUTORIAL && GetMyRunTimeTeamData() is { m_bAutoRespawn: true }:
                Send_Packet_GAME_AUTO_RESPAWN_REQ(bAutoRespawn: false, bMsg: false);
                break;
            case NGS_END when isNew:
                ZVCScenManager.GetScenManager()?.Get_SCEN_GAME()?.EndGameWithReservedGameData();
                break;
        }
    }

    public void ResetWinLoseWaitTime() => m_fWinLoseWaitTime = IsWaveDungeon ? WaveWinLoseWaitTime : DEFAULT_WIN_LOSE_WAIT_TIME;

    public void PlayGameIntro()
    {
        if (m_ZVMGameData is { } game)
        {
            ZVCLoadingScreenManager.PlayDungeonIntro(game);
        }
    }

    public void PlayGameOutro()
    {
        if (m_ZVMGameData is { } game)
        {
            ZVCLoadingScreenManager.PlayDungeonOutro(game);
        }
    }

    /// <summary>The battle's seconds on this screen; no record of the host makes them jump.</summary>
    public float ShownTime => m_fLocalGameTime;

    public TextCrowd BuffTexts { get; } = new();

    public TextCrowd Numbers => field ??= new(BuffTexts, rise: 40);

    /// <summary>Where the buffs' texts stand in this step of the units.</summary>
    public TextCrowd MovingTexts { get; } = new();

    public Formation Formation { get; } = new();

    public ZVCASEffect? PlayWaveAlarmUI()
    {
        var banner = PlayBanner("WAVE");
        banner
            ?.m_EffectInstant?.Find("WAVE/WAVE_TEXT2")
            ?.GetComponent<Label>()
            ?.Text = $"{m_ZVMGameRuntimeData.m_WaveID} / {Hud.GetWaveCount()}";
        return banner;
    }

    static void LogStart(ZVMGameData game)
    {
        Log.Debug($"StartGame: {game.m_ZVM_GAME_TYPE}");
        if (game.m_WarfareID > 0 && ZVMWarfareTemplet.Find(game.m_WarfareID) is { } warfare)
        {
            Log.Debug($"m_WarfareID: {warfare.m_WarfareStrID}");
        }

        if (game.m_DungeonID > 0 && ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID) is { } dungeon)
        {
            Log.Debug($"m_DungeonID: {dungeon.m_DungeonStrID}");
        }
    }

    void ResetCourse()
    {
        m_fLocalGameTime = m_lastMyShipHpRate = m_lastEnemyShipHpRate = 0;
        m_StartEffectUID = m_EndEffectUID = 0;
        m_fWinLoseWaitTime = DEFAULT_WIN_LOSE_WAIT_TIME;
        m_bRespawnUnit = m_bCostSpeedVoicePlayed = false;
        Numbers.Clear();
        BuffTexts.Clear();
        Formation.Clear();
        m_listSortUnitZ.Clear();
        m_bSortUnitZDirty = true;
    }

    /// <summary>The player comes back into a battle that waits.</summary>
    void StartPaused()
    {
        resumesLesson = brokenOff.Lesson > 0 && brokenOff.Game == m_ZVMGameData?.m_GameUID;
        ZVCGameEventManager.ResumeEvent();
        if (ZVCGameEventManager.IsPauseEventPlaying())
        {
            return;
        }

        if (ZVCRepeatOperaion.IsRunning)
        {
            CancelPause();
        }
        else if (IsPVE() && !IsLocal)
        {
            Hud.OpenPause(CancelPause);
        }
    }

    /// <summary>Once the player has gone on and there is somebody to point at: a host that stands still sends no units.</summary>
    void ResumeLesson()
    {
        if (resumesLesson && !IsPause() && m_listZVMUnit.Count > 0)
        {
            (var lesson, brokenOff, resumesLesson) = (brokenOff.Lesson, default, false);
            PauseForEvent();
            ZVCGameEventManager.PlayGameEvent(lesson, isPauseEvent: true, EventFinished);
        }
    }

    void BeginPlay()
    {
        StartMusic();
        ZVCRepeatOperaion.PlayAutomatically(this);
        if (IsWaveDungeon)
        {
            m_StartEffectUID = BeginWave()?.m_EffectUID ?? 0;
        }
        else if (GameType != ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            m_StartEffectUID = PlayBanner("START")?.m_EffectUID ?? 0;
        }
    }

    ZVCASEffect? BeginWave()
    {
        Hud.SetCurrentWaveUI(m_ZVMGameRuntimeData.m_WaveID);
        return PlayWaveAlarmUI();
    }

    void UpdatePlay()
    {
        const float longestSilence = 10;
        m_fLocalGameTime += m_fDeltaTime;
        CountSilence();
        if (m_fLastRecvTime > longestSilence)
        {
            Log.Error("Play State에서 10초간 패킷전달 없음, 재접속 시도");
            m_fLastRecvTime = 0;
            ZVCScenManager.GetScenManager()?.SetAppEnableConnectCheckTime(1);
        }

        if (m_StartEffectUID != 0 && !m_ZVCEffectManager.IsLiveEffect(m_StartEffectUID))
        {
            m_StartEffectUID = 0;
        }
    }

    void UpdateFinish(float deltaTime)
    {
        if (RunsOut(ref m_fFinishWaitTime, deltaTime))
        {
            GameStateChange(NGS_END, m_ZVMGameRuntimeData.m_WinTeam, m_ZVMGameRuntimeData.m_WaveID);
        }

        if (RunsOut(ref m_fWinLoseWaitTime, deltaTime))
        {
            Hud.SetTimeOver(false);
            m_EndEffectUID = AnnounceOutcome()?.m_EffectUID ?? 0;
        }

        if (m_EndEffectUID != 0 && !m_ZVCEffectManager.IsLiveEffect(m_EndEffectUID))
        {
            m_EndEffectUID = 0;
            PlayGameOutro();
        }
    }

    ZVCASEffect? AnnounceOutcome()
    {
        // A line about a medal's time would lie across the word.
        ZVCUIManager.ZVCPopupMessage?.Close();
        var winner = m_ZVMGameRuntimeData.m_WinTeam;
        if (winner == ZVM_TEAM_TYPE.NTT_DRAW)
        {
            return PlayBanner("DRAW");
        }

        var isLost = IsEnemy(m_MyTeam, winner);
        PlayOperatorVoiceMyTeam(isLost ? VOICE_TYPE.VT_SHIP_FIGHT_LOSE : VOICE_TYPE.VT_SHIP_FIGHT_VICTORY);
        ZVCSoundManager.PlayMusic(isLost ? "BATTLE_LOSE" : "BATTLE_WIN", bLoop: true, 1, bForce: false, 0);
        return PlayBanner(
            isLost ? "LOSE"
            : IsWaveDungeon ? "WIN"
            : "WIN_LATE"
        );
    }

    /// <summary>Counts down, and is true in the one step that ends the time.</summary>
    static bool RunsOut(ref float seconds, float deltaTime) => seconds > 0 && (seconds -= deltaTime) <= 0;
}
