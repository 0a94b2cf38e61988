/*
 * Wires the buttons and toggles of the practice panel to the local server and the game client.
 * Init must come first, as it keeps the HUD through which IsPractice learns the game type; without
 * it, or in another game type, the handlers do nothing. Bind wraps each action in InPractice, so
 * that the type is checked at the click and not when the handler is set. LoadComplete later fills
 * the two skill buttons from the first unit of team A, and SetEnable shows the panel with its
 * toggles at their starting values.
 */
namespace Veltrane.Client;

/// <summary>The bench on which a unit is tried out. It works on the host that runs on this device, without asking.</summary>
public sealed class ZVCGameHudPractice : Component
{
    ZVCGameHud? m_GameHud;

    public ZVCUIComStateButton m_btnUpsideBack = null!;
    public ZVCUIComToggle m_tglAI = null!;
    public ZVCUIComToggle m_tglHeal = null!;
    public ZVCUIComToggle m_tglFixedDamage = null!;
    public ZVCUIComStateButton m_csbtnResetPlayer = null!;
    public ZVCUIComStateButton m_csbtnResetEnemy = null!;
    public ZVCUIComStateButton m_csbtnSummonAir = null!;
    public ZVCUIComStateButton m_csbtnSummonGround = null!;
    public ZVCUIComStateButton m_csbtnSkill01 = null!;
    public ZVCUIComStateButton m_csbtnSkill02 = null!;
    public ZVCUISkillSlot m_ZVCUISkillSlot_Practice_1 = null!;
    public ZVCUISkillSlot m_ZVCUISkillSlot_Practice_2 = null!;

    static ZVCGameServerLocal Host => ZVCLocalServerManager.GetGameServerLocal();

    /// <summary>
    /// Asked for at each use instead of being kept, so handlers bound in Init work on whichever
    /// client the HUD holds at the click.
    /// </summary>
    ZVCGameClient? GameClient => m_GameHud?.GetGameClient();

    bool IsPractice => GameClient?.GetGameData()?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE;

    public void Init(ZVCGameHud gameHud)
    {
        m_GameHud = gameHud;
        // PracticeGoBack can also be called from outside and checks for practice itself, so it
        // needs no wrapping by Bind.
        ZVCUtil.SetButtonClickDelegate(m_btnUpsideBack, PracticeGoBack);
        Bind(m_tglAI, PracticeAIEnable);
        Bind(m_tglHeal, static isOn => Host.PracticeHealEnable(isOn));
        Bind(m_tglFixedDamage, static isOn => Host.PracticeFixedDamageEnable(isOn));
        Bind(m_csbtnResetPlayer, PracticeResetMy);
        Bind(m_csbtnResetEnemy, PracticeResetEnemy);
        Bind(m_csbtnSummonAir, PracticeRespawnAir);
        Bind(m_csbtnSummonGround, PracticeRespawnLand);
        Bind(m_csbtnSkill01, PracticeSkillReset);
        Bind(m_csbtnSkill02, PracticeHyperSkillReset);
        m_ZVCUISkillSlot_Practice_1.Init(null);
        m_ZVCUISkillSlot_Practice_2.Init(null);
    }

    public void SetEnable(bool value)
    {
        Object.SetActive(value);
        if (value)
        {
            // Showing the panel puts the toggles back to AI off, healing on and fixed damage off;
            // hiding it leaves them alone.
            m_tglAI.Select(false);
            m_tglHeal.Select(true);
            m_tglFixedDamage.Select(false);
        }
    }

    public void LoadComplete(ZVMGameData cZVMGameData)
    {
        if (IsPractice)
        {
            var unit = cZVMGameData.m_ZVMGameTeamDataA.GetFirstUnitData();
            ShowSkill(m_csbtnSkill01, m_ZVCUISkillSlot_Practice_1, unit, ZVM_SKILL_TYPE.NST_SKILL);
            ShowSkill(m_csbtnSkill02, m_ZVCUISkillSlot_Practice_2, unit, ZVM_SKILL_TYPE.NST_HYPER);
        }
    }

    public void PracticeGoBack()
    {
        if (IsPractice)
        {
            ZVC_SCEN_GAME.Current?.EndPracticeGame();
        }
    }

    /// <summary>
    /// The host's flag says the opposite of the toggle: switching AI on clears m_bAIDisable for
    /// team B.
    /// </summary>
    static void PracticeAIEnable(bool bOn) => Host.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataB.m_bAIDisable = !bOn;

    static void PracticeResetMy() => ZVCLocalServerManager.LocalGameUnitAllKill(bEnemy: false);

    static void PracticeResetEnemy() => ZVCLocalServerManager.LocalGameUnitAllKill(bEnemy: true);

    static void PracticeRespawnAir() => Host.PracticeBossStateChange("USN_RESPAWN_AIR");

    static void PracticeRespawnLand() => Host.PracticeBossStateChange("USN_RESPAWN_LAND");

    static void ShowSkill(ZVCUIComStateButton button, ZVCUISkillSlot slot, ZVMUnitData? unit, ZVM_SKILL_TYPE type)
    {
        // Not everybody has a skill of each kind.
        var skills = Enumerable.Range(0, unit?.GetUnitSkillCount() ?? 0).Select(slot => unit!.GetUnitSkillTempletByIndex(slot));
        // The last skill of the wanted type wins: if indexes 0 and 2 both match, index 2 is shown.
        // A null unit has a count of 0, so no skill is found.
        var skill = skills.LastOrDefault(one => one?.m_ZVM_SKILL_TYPE == type);
        // A skill can only come from a unit, so the unit is not null once the first test has
        // failed. Without a skill, both the slot and the button end up locked.
        var isLocked = skill is null || ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, unit!.m_LimitBreakLevel);
        slot.SetData(skill, bIsHyper: type == ZVM_SKILL_TYPE.NST_HYPER);
        slot.LockSkill(isLocked);
        button.SetLock(isLocked);
    }

    void PracticeSkillReset() => GameClient?.UI_GAME_SKILL_NORMAL_COOL_RESET(bEnemy: false);

    void PracticeHyperSkillReset() => GameClient?.UI_GAME_SKILL_HYPER_COOL_RESET(bEnemy: false);

    void Bind(ZVCUIComStateButton button, Action action) => ZVCUtil.SetButtonClickDelegate(button, () => InPractice(action));

    void Bind(ZVCUIComToggle toggle, Action<bool> action) =>
        ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => InPractice(() => action(isOn)));

    /// <summary>
    /// Serves both Bind overloads; for a toggle the new value is captured before the check.
    /// </summary>
    void InPractice(Action action)
    {
        if (IsPractice)
        {
            action();
        }
    }
}
