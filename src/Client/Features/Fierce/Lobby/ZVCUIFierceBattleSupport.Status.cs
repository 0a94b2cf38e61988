using static Veltrane.Client.ZVCUIFierceBattleSupport.UI_STATUS;

namespace Veltrane.Client;

// The overview, getting ready, and the time after the season.
public sealed partial class ZVCUIFierceBattleSupport
{
    /// <summary>What the screen is told to become. It then is in the overview, ready, or at the season's end.</summary>
    public enum UI_STATUS
    {
        US_NONE,
        US_INTRO,
        US_READY,
        US_BACK,
        US_RESULT,
        US_INTRO_IDLE,
        US_READY_IDLE,
        US_RESULT_IDLE,
    }

    public Animator m_AB_UI_ZVM_UI_FIERCE_BATTLE_CONTENT = null!;

    /// <summary>The overview's part of the panel, that of getting ready, and that of the season's end.</summary>
    public SceneObject m_FIERCE_BATTLE_BOSS_INFO_TYPE_01 = null!;
    public SceneObject m_FIERCE_BATTLE_BOSS_INFO_TYPE_02 = null!;
    public SceneObject m_FIERCE_BATTLE_BOSS_INFO_TYPE_03 = null!;

    /// <summary>What the first two share: the levels and the conditions.</summary>
    public SceneObject m_objBossInfo = null!;

    public Animator m_aniNightMare = null!;

    UI_STATUS m_curUIStatus;

    static UI_STATUS Idle(UI_STATUS status) =>
        status switch
        {
            US_INTRO => US_INTRO_IDLE,
            US_READY => US_READY_IDLE,
            US_RESULT => US_RESULT_IDLE,
            _ => status,
        };

    static UI_STATUS Settled(UI_STATUS status) =>
        status switch
        {
            US_BACK or US_INTRO_IDLE => US_INTRO,
            US_READY_IDLE => US_READY,
            US_RESULT_IDLE => US_RESULT,
            _ => status,
        };

    void UpdateUIAni(UI_STATUS status, bool bForce = false)
    {
        if (status == US_NONE || (status == m_curUIStatus && !bForce))
        {
            return;
        }

        // The animator's triggers have these names.
        m_AB_UI_ZVM_UI_FIERCE_BATTLE_CONTENT.SetTrigger($"{status}"["US_".Length..]);
        m_curUIStatus = Settled(status);
        var (isReady, isOver) = (m_curUIStatus == US_READY, m_curUIStatus == US_RESULT);
        m_objBossInfo.SetActive(!isOver);
        m_FIERCE_BATTLE_BOSS_INFO_TYPE_01.SetActive(m_curUIStatus == US_INTRO);
        m_FIERCE_BATTLE_BOSS_INFO_TYPE_02.SetActive(isReady);
        m_FIERCE_BATTLE_BOSS_INFO_TYPE_03.SetActive(isOver);
        m_FIERCE_BATTLE_BUTTON_EnterLimit.SetActive(!isOver && SeasonRow?.DailyEnterLimit > 0);
        m_FIERCE_BATTLE_BUTTON_READY.Object.SetActive(!isReady);
        m_FIERCE_BATTLE_BUTTON_READY.SetLock(isOver);
        m_FIERCE_BATTLE_BUTTON_START.Object.SetActive(isReady);
        m_aniNightMare.Object.SetActive(isReady && IsNightmare);
        UpdatePenaltyUI();
        ShowTime();
    }
}
