/*
 * Shows the HUD's messages, counts, connection state and banners. The InitUI_ methods find the
 * objects and hide most of them, and the setters bring them back when there is something to say.
 * Banners pass through m_qHudAlert: PrepareAlerts and EnqueueHudAlert add them, UpdateHudAlert
 * plays them one at a time as m_currentHudAlert, and EndAlert puts the current one away. The
 * multiply reward waits in bReservedMultiply until no banner is playing or queued.
 */
using static Veltrane.Client.ZVCUtilString;

namespace Veltrane.Client;

// What the HUD says: messages, banners, counts and the state of the connection.
public partial class ZVCGameHud
{
    /// <summary>
    /// Played in order of arrival. The alert on screen has already left the queue, which is why
    /// IsAlertProcessFinished checks both places.
    /// </summary>
    readonly Queue<IGameHudAlert> m_qHudAlert = [];
    IGameHudAlert? m_currentHudAlert;
    ZVCGameHudAlertCommon? m_AlertEnv;
    ZVCGameHudAlertCommon? m_AlertPhase;
    ZVCGameHudKillCount? m_killCount;
    Animator? m_NUF_GAME_HUD_MSG_OBJECT;
    SceneObject? m_NUF_GAME_HUD_TIMEOVER;
    SceneObject? m_NUF_GAME_HUD_UI_NETWORK_WEAK;
    SceneObject? m_NUF_GAME_HUD_MULTIPLY_LABEL;
    Label? m_FX_UI_HUD_NETWORK_LEVEL_ICON_TEXT;
    Label? m_NUF_GAME_HUD_DECK_REMAINED_UNITS;
    Label? m_NUF_GAME_HUD_UNIT_MAX_COUNT_SAME_TIME;
    /// <summary>
    /// The live unit count last written to the label, or null before the first one. It spares
    /// formatting the same text again while the count stands still.
    /// </summary>
    int? m_shownUnitCount;
    bool bReservedMultiply;

    /// <summary>Shows why something was refused.</summary>
    public void SetMessage(string str)
    {
        if (m_NUF_GAME_HUD_MSG_OBJECT is { } line)
        {
            line.Object.Show();
            // The label is searched among inactive objects too, so it is found even if it is
            // itself switched off.
            line.Object.GetComponentBelow<Label>(withInactive: true)?.Text = str;
            line.Play("BASE");
        }
    }

    public void SetTimeOver(bool bSet) => m_NUF_GAME_HUD_TIMEOVER?.SetActive(bSet);

    /// <param name="level">From 1, the best, to 8: the number reddens.</param>
    public void SetNetworkLatencyLevel(int level)
    {
        if (m_FX_UI_HUD_NETWORK_LEVEL_ICON_TEXT is { } label)
        {
            // Each level takes a tenth from green and blue while red stays as it is: level 1 gives
            // 1.0, level 4 gives 0.7 and level 8 gives 0.3.
            var pale = 1 - (0.1f * (level - 1));
            label.Color = label.Color with { G = pale, B = pale };
            label.ShowNumber(level);
        }
    }

    public virtual void SetNetworkWeak(bool bOn) => m_NUF_GAME_HUD_UI_NETWORK_WEAK?.SetActive(bOn);

    public void UpdateRemainUnitCount(int count) =>
        m_NUF_GAME_HUD_DECK_REMAINED_UNITS?.Text = string.Format(GET_STRING_REMAIN_UNIT_COUNT_ONE_PARAM, count);

    public void SetKillCount(long killCount) => m_killCount?.SetKillCount(killCount);

    public void SetMultiply(int multiply)
    {
        // Only reserves the reward, which UpdateHudAlert shows after the banners. A multiply of 1
        // or less hides the label and cancels a reservation still waiting.
        bReservedMultiply = multiply > 1;
        m_NUF_GAME_HUD_MULTIPLY_LABEL?.SetActive(multiply > 1);
        if (multiply > 1)
        {
            m_ZVCGameHUDRepeatOperation?.SetDisable();
            m_ZVCUIGameHUDMultiplyReward.View?.SetMultiply(multiply);
            m_NUF_GAME_HUD_MULTIPLY_LABEL?.GetComponent<ZVCUIGameHUDMultiplyReward>()?.SetMultiply(multiply);
        }
    }

    public void EnqueueHudAlert(IGameHudAlert alert) => m_qHudAlert.Enqueue(alert);

    public bool IsAlertProcessFinished() => m_currentHudAlert is null && m_qHudAlert.Count == 0;

    public void CleanupAllHudAlert()
    {
        // Only the current alert has been started and needs ending; those still queued are simply
        // dropped.
        EndAlert();
        m_qHudAlert.Clear();
    }

    protected virtual void InitUI_NetworkStrength()
    {
        m_NUF_GAME_HUD_UI_NETWORK_WEAK = FindHidden("NUF_GAME_HUD_UI_NETWORK_WEAK");
        m_FX_UI_HUD_NETWORK_LEVEL_ICON_TEXT = Find<Label>("FX_UI_HUD_NETWORK_LEVEL_ICON_TEXT");
        BindPress("FX_UI_HUD_NETWORK_LEVEL", OnClickedNetworkLevel)?.Object.Show();
    }

    protected virtual void InitUI_MessageAlertTimeover()
    {
        m_NUF_GAME_HUD_MSG_OBJECT = FindHidden("NUF_GAME_HUD_MSG_OBJECT")?.GetComponent<Animator>();
        m_AlertEnv = FindHidden("NUF_GAME_HUD_BC_ALERT")?.GetComponent<ZVCGameHudAlertCommon>();
        m_AlertPhase = FindHidden("PHASE")?.GetComponent<ZVCGameHudAlertCommon>();
        m_NUF_GAME_HUD_TIMEOVER = FindHidden("NUF_GAME_HUD_TIMEOVER");
        m_killCount = FindHidden("KILL_COUNT")?.GetComponent<ZVCGameHudKillCount>();
        m_NUF_GAME_HUD_UNIT_MAX_COUNT_SAME_TIME = FindHidden("NUF_GAME_HUD_UNIT_MAX_COUNT_SAME_TIME")?.GetComponent<Label>();
    }

    protected virtual void InitUI_Multiply() => m_NUF_GAME_HUD_MULTIPLY_LABEL = FindHidden("NUF_GAME_HUD_MULTIPLY_LABEL");

    static void OnClickedNetworkLevel(PointerEventData e) =>
        ZVCUITooltip.Instance?.Open(GET_STRING_TOOLTIP_ETC_NETWORK_TITLE, GET_STRING_TOOLTIP_ETC_NETWORK_DESC, e.Position);

    /// <summary>Shows how many units are left in raids, where the fallen do not come back.</summary>
    void SetEnableRemainUnitCountUI(ZVMGameData game)
    {
        var squad = game.m_ZVMGameTeamDataA;
        m_NUF_GAME_HUD_DECK_REMAINED_UNITS?.Object.SetActive(IsRaid);
        // Units in the tomb are taken off the whole squad: 8 units with 3 in the tomb leave 5. The
        // text is written outside raids too, where the label stays hidden.
        UpdateRemainUnitCount(squad.m_listUnitData.Count - squad.m_DeckData.GetListUnitDeckTombCount());
    }

    void SetUnitCountMaxSameTime(ZVCGameClient game)
    {
        // A battle without a dungeon templet gets a limit of 0, which means no limit to show and
        // hides the label.
        var (count, most) = (game.GetLiveUnitCountTeamA(), game.GetDungeonTemplet()?.m_DungeonTempletBase?.m_RespawnCountMaxSameTime ?? 0);
        m_NUF_GAME_HUD_UNIT_MAX_COUNT_SAME_TIME?.Object.SetActive(most > 0);
        if (most > 0 && count != m_shownUnitCount)
        {
            m_shownUnitCount = count;
            m_NUF_GAME_HUD_UNIT_MAX_COUNT_SAME_TIME?.Text = string.Format(GET_STRING_INGAME_UNIT_COUNT_MAX_SAME_TIME, count, most);
        }
    }

    /// <summary>A run of phases counts on. Who joins in the middle does not know the count until the next kill.</summary>
    void StartKillCount(ZVCGameClient game)
    {
        if (GameData is not { } data || m_killCount is not { } counter)
        {
            return;
        }

        counter.Object.SetActive(ZVCKillCountManager.IsKillCountDungeon(data));
        if (game.GetIntrude())
        {
            counter.SetKillCount("-");
        }
        else
        {
            // Only a stage after the first of a running phase series takes over the stored kill
            // count; other battles begin at 0.
            var isLaterPhase = ZVCPhaseManager.IsPhaseOnGoing() && !ZVCPhaseManager.IsFirstStage(data.m_DungeonID);
            counter.SetKillCount(isLaterPhase ? ZVCKillCountManager.CurrentStageKillCount : 0);
        }
    }

    void PrepareAlerts(ZVMGameData game)
    {
        // The same two banner objects serve battle after battle, so they are cleaned up before
        // this battle's alerts are added.
        m_AlertPhase?.OnCleanup();
        m_AlertEnv?.OnCleanup();
        if (GameType == ZVM_GAME_TYPE.NGT_PHASE && m_AlertPhase is { } phase)
        {
            // phaseIndex counts from 0, so index 2 is announced as phase 3. Missing phase state is
            // announced as phase 1.
            phase.AddAlert(
                ZVCStringTable.GetString("SI_DP_GAME_PHASE_COUNT", (ZVCPhaseManager.PhaseModeState?.phaseIndex ?? 0) + 1),
                "",
                ""
            );
            // Queued ahead of the battle conditions, so the phase number is shown first.
            EnqueueHudAlert(phase);
        }

        var conditions = ZVCGameHUDArtifact.ConditionsOf(game, withPenalties: false);
        if (conditions.Count > 0 && m_AlertEnv is { } banner)
        {
            // The conditions are gathered in one banner, which is queued once and not once for
            // each condition.
            conditions.ForEach(each =>
                banner.AddAlert(each.BattleCondName_Translated, each.BattleCondDesc_Translated, each.BattleCondIngameIcon)
            );
            EnqueueHudAlert(banner);
        }
    }

    void UpdateHudAlert()
    {
        // A banner stands still while the HUD is hidden.
        if (!IsPlaying || m_NUF_GAME_HUD is not { IsActive: true })
        {
            return;
        }

        // Ending, starting and updating follow each other within one call, so the next banner
        // takes over without an empty update between them.
        if (m_currentHudAlert?.IsFinished() == true)
        {
            EndAlert();
        }

        // On an empty queue TryDequeue sets the field to null, which leads to the reward branch
        // below.
        if (m_currentHudAlert is null && m_qHudAlert.TryDequeue(out m_currentHudAlert))
        {
            m_currentHudAlert.SetActive(true);
            m_currentHudAlert.OnStart();
        }

        if (m_currentHudAlert is not null)
        {
            m_currentHudAlert.OnUpdate();
        }
        else if (bReservedMultiply)
        {
            // Cleared before showing, so the reward appears once for each reservation.
            bReservedMultiply = false;
            m_ZVCUIGameHUDMultiplyReward.View?.Object.Show();
        }
    }

    void EndAlert()
    {
        // CleanupAllHudAlert may come here with no alert playing, hence the null checks.
        m_currentHudAlert?.OnCleanup();
        m_currentHudAlert?.SetActive(false);
        m_currentHudAlert = null;
    }
}
