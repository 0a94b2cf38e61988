namespace Veltrane.Client;

// Between the two sides: the clock, waves or damage below it, and the small map.
public partial class ZVCGameHud
{
    /// <summary>Seconds before the end.</summary>
    const float CountDownTime = 10;
    const float AttackPointCountTime = 0.5f;

    SceneObject? m_NUF_GAME_HUD_TOP;
    SceneObject? m_UI_HUD_BG_FX;
    Label? m_NUF_GAME_HUD_MSG_GAME_TIME_Text;
    SceneObject? m_NUF_GAME_HUD_MINI_MAP;
    SceneObject? m_NUF_GAME_HUD_MINI_MAP_CAMERA_Panel;
    Label? m_ZVM_UI_HUD_WAVE_TEXT1;
    Label? m_ZVM_UI_HUD_ATTACK_POINT_TEXT1;
    Label? m_ZVM_UI_HUD_ATTACK_POINT_TEXT2;
    int? m_RemainGameTimeInt;
    bool m_bCountDownVoicePlayed;
    float m_fAttackPointLeftPivotValue;
    float m_fAttackPointLeftCurrValue;
    int m_AttackPointLeftTargetValue;
    float m_fElapsedTimeForAP;
    int m_WaveCount;

    /// <summary>From then on the clock is red: in a damage race for the last seconds, else as long as the dungeon says.</summary>
    float WarningTime => IsDamageRace ? CountDownTime : GameData?.m_fDoubleCostTime ?? 0;

    bool CountsDamage => IsDamageRace || IsRaid;

    /// <param name="bLeft">The damage done, to which the number counts up; else all that can be done.</param>
    public void SetAttackPoint(bool bLeft, int value)
    {
        if (!bLeft)
        {
            m_ZVM_UI_HUD_ATTACK_POINT_TEXT2?.ShowNumber(value, before: "/");
        }
        else if (value != m_AttackPointLeftTargetValue)
        {
            m_fAttackPointLeftPivotValue = value == 0 ? 0 : m_fAttackPointLeftCurrValue;
            (m_AttackPointLeftTargetValue, m_fElapsedTimeForAP) = (value, 0);
        }
    }

    public int GetWaveCount() => m_WaveCount;

    public void SetCurrentWaveUI(int waveID) => m_ZVM_UI_HUD_WAVE_TEXT1?.Text = $"{waveID}/{m_WaveCount}";

    public void SetUIByRuntimeData(ZVMGameData cZVMGameData, ZVMGameRuntimeData cZVMGameRuntimeData)
    {
        if (IsWaves)
        {
            SetCurrentWaveUI(cZVMGameRuntimeData.m_WaveID);
        }
    }

    /// <summary>The top glows while supply comes twice as fast.</summary>
    public void SetTimeWarningFX(bool bActive) => m_UI_HUD_BG_FX?.SetActive(bActive);

    protected virtual void InitUI_HudTop()
    {
        m_NUF_GAME_HUD_TOP = Find("NUF_GAME_HUD_TOP");
        m_UI_HUD_BG_FX = FindHidden("UI_HUD_BG_FX");
        m_NUF_GAME_HUD_MSG_GAME_TIME_Text = Find<Label>("NUF_GAME_HUD_MSG_GAME_TIME_Text");
        m_NUF_GAME_HUD_MINI_MAP = Find("NUF_GAME_HUD_MINI_MAP");
        m_NUF_GAME_HUD_MINI_MAP_CAMERA_Panel = Find("NUF_GAME_HUD_MINI_MAP_CAMERA_Panel");
        m_ZVM_UI_HUD_WAVE_TEXT1 = Find<Label>("ZVM_UI_HUD_WAVE_TEXT1");
        m_ZVM_UI_HUD_ATTACK_POINT_TEXT1 = Find<Label>("ZVM_UI_HUD_ATTACK_POINT_TEXT1");
        m_ZVM_UI_HUD_ATTACK_POINT_TEXT2 = Find<Label>("ZVM_UI_HUD_ATTACK_POINT_TEXT2");
        FindSides();
    }

    void SetAttackPointUI()
    {
        (m_fAttackPointLeftPivotValue, m_fAttackPointLeftCurrValue, m_AttackPointLeftTargetValue) = (0, 0, 0);
        Find("ZVM_UI_HUD_ATTACK_POINT")?.SetActive(CountsDamage);
    }

    void SetWaveUI()
    {
        m_WaveCount = IsWaves ? m_GameClient?.GetDungeonTemplet()?.m_listDungeonWave.Count ?? 0 : 0;
        Find("ZVM_UI_HUD_WAVE")?.SetActive(IsWaves);
        SetCurrentWaveUI(0);
    }

    void SetMinimapUI() => m_NUF_GAME_HUD_MINI_MAP?.SetActive(!CountsDamage);

    void UpdateGameTimeUI(ZVCGameClient game)
    {
        var time = game.GetGameRuntimeData().m_fRemainGameTime;
        if ((int)time == m_RemainGameTimeInt || m_NUF_GAME_HUD_MSG_GAME_TIME_Text is not { } clock)
        {
            return;
        }

        m_RemainGameTimeInt = (int)time;
        clock.ShowClock(time);
        clock.Color = time > WarningTime ? Palette.Text : Palette.Harm;

        // Before the battle has begun the clock is not set, and would use up the one count-down.
        if (time <= CountDownTime && !m_bCountDownVoicePlayed && IsPlaying)
        {
            m_bCountDownVoicePlayed = true;
            game.PlayOperatorVoiceMyTeam(VOICE_TYPE.VT_COUNT_DOWN);
        }
    }

    void UpdateAttackPointUI(float fDeltaTime)
    {
        if (m_ZVM_UI_HUD_ATTACK_POINT_TEXT1 is not { Object.IsActive: true } label)
        {
            return;
        }

        m_fElapsedTimeForAP = Math.Min(m_fElapsedTimeForAP + (fDeltaTime / AttackPointCountTime), 1);
        m_fAttackPointLeftCurrValue = float.Lerp(m_fAttackPointLeftPivotValue, m_AttackPointLeftTargetValue, m_fElapsedTimeForAP);
        var shown = m_fElapsedTimeForAP < 1 ? (int)m_fAttackPointLeftCurrValue : m_AttackPointLeftTargetValue;
        label.ShowNumber(shown);
    }

    /// <summary>The frame shows what part of the lane is in view.</summary>
    void UpdateMiniMapCamera(ZVCGameClient game)
    {
        if (game.GetMapTemplet() is not { } map || m_NUF_GAME_HUD_MINI_MAP_CAMERA_Panel is not { Parent: { } miniMap } frame)
        {
            return;
        }

        var (width, halfView) = (miniMap.Size.X, ZVCCamera.GetCameraSizeNow() * ZVCCamera.GetCameraAspect());
        var (left, right) = (PlaceOf(ZVCCamera.GetPosNowX() - halfView), PlaceOf(ZVCCamera.GetPosNowX() + halfView));
        frame.SizeDelta = frame.SizeDelta with { X = right - left };
        frame.AnchoredPosition = frame.AnchoredPosition with { X = (left + right) / 2 };

        float PlaceOf(float x) => Math.Clamp((x - map.m_fMinX) / (map.m_fMaxX - map.m_fMinX), 0, 1) * width;
    }
}
