using static Veltrane.Client.ZVCUIResult.BATTLE_RESULT_TYPE;

namespace Veltrane.Client;

/// <summary>What a match has done to the standing, as one animation that closes the screen at its end.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_RESULT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletResult : SingleScreen<ZVCUIGauntletResult>
{
    /// <summary>Seconds. Anything longer is broken.</summary>
    const float DEFAULT_ANI_WAIT_TIME = 8;

    static ZVCUIResult.BattleResultData? m_BattleResultData;

    Action? dOnClose;
    float m_fDefaultAniTime;

    public Animator? m_Animator;
    public Label m_lbScore = null!;
    public Label m_lbAddScore = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;

    public ZVCUICharacterView m_Leader = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTier_After = null!;
    public Label m_lbPromoteTier = null!;
    public SceneObject m_objDemoteAlert = null!;
    public SceneObject m_objBGFallBack = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    [DropsPlayer]
    public static void ForgetResultData() => m_BattleResultData = null;

    /// <summary>Kept until the screen closes.</summary>
    public static void SetResultData(ZVCUIResult.BattleResultData? data) => m_BattleResultData = data;

    public void Open(Action? onClose)
    {
        if (m_BattleResultData is not { } data || ZVCScenManager.CurrentUserData() is not { } user)
        {
            GoHome();
            return;
        }

        dOnClose = onClose;
        UIOpened();
        Fill(data, ZVCPVPManager.GetState(user, data.m_ZVM_GAME_TYPE) ?? user.m_PvpData);
        ShowLeader(data, user);
        ZVCCamera.EnableBloom(false);
    }

    /// <summary>The result closes by itself.</summary>
    public override void OnBackButton() { }

    public override void CloseInternal()
    {
        base.CloseInternal();
        GauntletFilm.CleanUp();
        m_Leader.CloseImmediatelyIllust();
        m_BattleResultData = null;
        var close = dOnClose;
        dOnClose = null;
        close?.Invoke();
    }

    protected override void OnFrame()
    {
        if (!IsOpen)
        {
            return;
        }

        if (m_Animator is not { } animator)
        {
            BreakOff("m_Animator is null");
            return;
        }

        m_fDefaultAniTime -= Time.Delta;
        if (m_fDefaultAniTime <= 0)
        {
            BreakOff("Default Ani Time played");
        }
        else if (animator.Current.HasEnded)
        {
            Close();
        }
    }

    static void GoHome() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);

    static bool IsReplayLike(ZVM_GAME_TYPE type) => ZVCReplayMgr.IsPlayingReplay() || type == ZVM_GAME_TYPE.NGT_PVP_PRIVATE;

    /// <summary>The standing is the new one already; the record has what was before.</summary>
    void Fill(ZVCUIResult.BattleResultData data, PvpState state)
    {
        var type = data.m_ZVM_GAME_TYPE;
        var season = ZVMPVPManager.FindSeason(type, ZVCSynchronizedTime.GetServerUTCTime());
        var (before, after, change) = (
            season?.GetTier(data.m_OrgPVPTier),
            season?.GetTier(state.LeagueTierID),
            state.Score - data.m_OrgPVPScore
        );
        m_lbScore.Text = $"{state.Score:N0}";
        m_lbAddScore.Text = $"{change:+0;-0;#}";
        m_lbAddScore.Color = change < 0 ? Palette.Harm : Palette.Good;
        m_ZVCUILeagueTier.Object.SetActive(before is not null);
        m_ZVCUILeagueTier.SetUI(before);
        m_ZVCUILeagueTier_After.SetUI(after);
        m_lbPromoteTier.Text = after?.GetLeagueName() ?? "";
        m_fDefaultAniTime = DEFAULT_ANI_WAIT_TIME;

        var hasTierChanged = ZVMPVPManager.GetFinalTier(state.LeagueTierID) != ZVMPVPManager.GetFinalTier(data.m_OrgPVPTier);
        m_objDemoteAlert.SetActive(
            data.m_BATTLE_RESULT_TYPE == BRT_LOSE
                && !hasTierChanged
                && !IsReplayLike(type)
                && type is ZVM_GAME_TYPE.NGT_PVP_RANK or ZVM_GAME_TYPE.NGT_PVP_LEAGUE
                && ZVCUtil.IsPVPDemotionAlert(type, state)
        );
        var trigger = (data.m_BATTLE_RESULT_TYPE, IsReplayLike(type), hasTierChanged) switch
        {
            (BRT_WIN, true, _) => "RESULT_REPLAY_WIN",
            (BRT_WIN, _, true) => "RESULT_PROMOTION",
            (BRT_WIN, _, _) => "RESULT_WIN",
            (BRT_LOSE, true, _) => "RESULT_REPLAY_LOSE",
            (BRT_LOSE, _, true) => "RESULT_DEMOTE",
            (BRT_LOSE, _, _) => "RESULT_LOSE",
            (BRT_DRAW, true, _) => "RESULT_REPLAY_DRAW",
            (BRT_DRAW, _, _) => "RESULT_DRAW",
            _ => null,
        };
        ShowBackground(data.m_BATTLE_RESULT_TYPE == BRT_WIN);
        if (trigger is null)
        {
            Log.Warn("Gauntlet Unknown Result !!");
            return;
        }

        m_Animator?.SetTrigger(trigger);
    }

    /// <summary>Only a victory is worth the film.</summary>
    void ShowBackground(bool hasWon)
    {
        m_objBGFallBack.SetActive(!hasWon || !GauntletFilm.IsOn);
        if (hasWon && GauntletFilm.IsOn)
        {
            GauntletFilm.Play();
        }
    }

    /// <summary>Who gave up in a draft never had a squad: then whoever greets at home stands here.</summary>
    void ShowLeader(ZVCUIResult.BattleResultData data, ZVMUserData user)
    {
        m_Leader.SetCharacterIllust(
            data.m_battleData?.Fighters.FirstOrDefault() ?? user.m_ArmyData.GetUnitFromUID(user.GetBackgroundUnitInfo(0)?.unitUid ?? 0)
        );
        m_Leader.SetDefaultAnimation(
            data.m_BATTLE_RESULT_TYPE switch
            {
                BRT_WIN => ZVCASUIUnitIllust.eAnimation.UNIT_PRIDE,
                BRT_LOSE => ZVCASUIUnitIllust.eAnimation.UNIT_DESPAIR,
                _ => ZVCASUIUnitIllust.eAnimation.UNIT_SERIOUS,
            }
        );
    }

    void BreakOff(string reason)
    {
        dOnClose = null;
        Close();
        Prompts.Fail("SI_DP_ERROR_SERVER_GAME_DATA_AND_GO_LOBBY", GoHome);
        Log.Debug($"ZVCUIGauntletResult.Update : {reason}");
    }
}
