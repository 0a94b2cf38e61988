/*
 * Binds the HUD's camera, speed, auto-skill, auto-respawn and pause buttons, and decides when the
 * switches are visible. The InitUI_ methods must run first to find the objects; a missing one is
 * skipped by the null-conditional calls. A press on the speed or auto-skill button leaves the
 * stored setting alone: it sends a request worked out from that setting, and ChangeGameSpeedTypeUI
 * and ChangeGameAutoSkillTypeUI store and draw the new value when they are called.
 * TakeBackLockedSettings uses the same requests to undo settings the player has not unlocked.
 */
using System.Numerics;
using static Veltrane.Model.ZVM_GAME_AUTO_SKILL_TYPE;
using static Veltrane.Model.ZVM_GAME_SPEED_TYPE;

namespace Veltrane.Client;

// The buttons ask the game client, and show only what the host has answered.
public partial class ZVCGameHud
{
    /// <summary>
    /// The position is the meaning: InitUI_QuickCam and RepeatHeldQuickCam cast the index to
    /// ZVM_GAME_QUICK_MOVE, while the name completes the object's name in the layout. Reordering
    /// the names alone would make the buttons move the camera to the wrong places.
    /// </summary>
    static readonly string[] QuickCamNames = ["LEFT_END", "LEFT", "RIGHT", "RIGHT_END"];

    /// <summary>By <see cref="ZVM_GAME_QUICK_MOVE"/>.</summary>
    readonly ZVCUIComStateButton?[] m_quickCamButtons = new ZVCUIComStateButton?[QuickCamNames.Length];
    SceneObject? m_NUF_GAME_HUD_QUICK_CAMERA;
    SceneObject? m_NUF_GAME_HUD_TUTORIAL;
    SceneObject? m_ZVM_UI_HUD_PAUSE;
    HudSwitch? m_NUF_GAME_HUD_SPEED_BUTTON;
    HudSwitch? m_FX_UI_HUD_BUTTON_AUTO_RESPAWN;
    HudSwitch? m_FX_UI_HUD_BUTTON_AUTO_SKILL;
    ZVCGameHudPractice? m_GameHudPractice;
    ZVM_GAME_AUTO_SKILL_TYPE m_ZVM_GAME_AUTO_SKILL_TYPE;

    Image? PauseIcon => m_ZVM_UI_HUD_PAUSE?.Find("Icon")?.GetComponent<Image>();

    protected ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE { get; private set; }

    /// <summary>
    /// From NGST_1 the button goes to NGST_2 and back. NGST_3 steps down to NGST_05, which, like
    /// NGST_2 and NGST_10, leads to NGST_1, so NGST_3 is not reached again by pressing.
    /// </summary>
    protected ZVM_GAME_SPEED_TYPE NextSpeed =>
        m_ZVM_GAME_SPEED_TYPE switch
        {
            NGST_1 => NGST_2,
            NGST_3 => NGST_05,
            _ => NGST_1,
        };

    public virtual bool IsChangeGameSpeedVisible() => IsOpen(ContentsType.BATTLE_2X) && !ZVMGame.IsPVPSync(GameType);

    public virtual bool IsAutoSkillVisible() => IsOpen(ContentsType.BATTLE_AUTO_SKILL);

    /// <summary>
    /// The negated pattern fails only when a dungeon templet exists and forbids auto. A battle
    /// without a templet passes this last condition.
    /// </summary>
    public virtual bool IsAutoRespawnVisible() =>
        IsOpen(ContentsType.BATTLE_AUTO_RESPAWN)
        && GameType != ZVM_GAME_TYPE.NGT_TUTORIAL
        && m_GameClient?.GetDungeonTemplet() is not { m_bCanUseAuto: false };

    /// <summary>
    /// The comparison with true turns a missing game client into "not usable", so the switch can be
    /// visible and still be disabled.
    /// </summary>
    public bool IsAutoRespawnUsable() =>
        IsAutoRespawnVisible() && m_GameClient?.CanUseAutoRespawn(ZVCScenManager.CurrentUserData()) == true;

    public SceneObject? GetAutoButton() => m_FX_UI_HUD_BUTTON_AUTO_RESPAWN?.Object;

    public void ChangeGameSpeedTypeUI(ZVM_GAME_SPEED_TYPE speedType)
    {
        m_ZVM_GAME_SPEED_TYPE = speedType;
        m_NUF_GAME_HUD_SPEED_BUTTON?.Object.SetActive(IsChangeGameSpeedVisible());
        m_NUF_GAME_HUD_SPEED_BUTTON?.IsOn = speedType != NGST_1;
        m_NUF_GAME_HUD_SPEED_BUTTON?.m_Text.Text = speedType switch
        {
            NGST_2 => "×2",
            NGST_3 or NGST_10 => "×3",
            NGST_05 => "×½",
            _ => "×1",
        };
    }

    public void ChangeGameAutoSkillTypeUI(ZVM_GAME_AUTO_SKILL_TYPE autoSkillType)
    {
        // Stored even when the button is missing or hidden, because SendGameAutoSkillChange picks
        // the opposite setting from it and TakeBackLockedSettings checks it.
        m_ZVM_GAME_AUTO_SKILL_TYPE = autoSkillType;
        m_FX_UI_HUD_BUTTON_AUTO_SKILL?.Object.SetActive(IsAutoSkillVisible());
        m_FX_UI_HUD_BUTTON_AUTO_SKILL?.IsOn = autoSkillType != NGST_OFF_HYPER;
    }

    public void SetAutoEnable()
    {
        m_FX_UI_HUD_BUTTON_AUTO_RESPAWN?.Object.SetActive(IsAutoRespawnVisible());
        m_FX_UI_HUD_BUTTON_AUTO_RESPAWN?.IsUsable = IsAutoRespawnUsable();
    }

    public void ToggleAutoRespawn(bool bOn) => m_FX_UI_HUD_BUTTON_AUTO_RESPAWN?.IsOn = bOn;

    public void SetLeftMenu(ZVMGameRuntimeData cZVMGameRuntimeData)
    {
        // Without data for the player's team the switch keeps its present look.
        if (cZVMGameRuntimeData.GetMyRuntimeTeamData(MyTeam) is { } team)
        {
            ToggleAutoRespawn(team.m_bAutoRespawn);
        }
    }

    /// <summary>
    /// Missing option data counts as consent: the guide is hidden only when the options exist and
    /// UseClassGuide is false.
    /// </summary>
    public void RefreshClassGuide() =>
        m_NUF_GAME_HUD_TUTORIAL?.SetActive(ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { UseClassGuide: false });

    public virtual void SendGameSpeed2X()
    {
        // Synchronised PvP sends no speed request at all. The test stands here as well as in
        // IsChangeGameSpeedVisible, so it holds for callers other than the button.
        if (!ZVMGame.IsPVPSync(GameType))
        {
            m_GameClient?.Send_Packet_GAME_SPEED_2X_REQ(NextSpeed);
        }
    }

    public void SendGameAutoSkillChange() =>
        m_GameClient?.Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(
            m_ZVM_GAME_AUTO_SKILL_TYPE == NGST_AUTO ? NGST_OFF_HYPER : NGST_AUTO,
            bMsg: true
        );

    /// <param name="isLesson">A lesson may ask for a card, which can also be clicked and then put down by a click.</param>
    public void TogglePause(bool bSet, bool isLesson)
    {
        PauseIcon?.Color = bSet ? Palette.Accent : Palette.Text;
        // TogglePause(true, false) turns the touch object off, while TogglePause(true, true)
        // leaves it on for the lesson. Ending the pause turns it on in both cases.
        ZVCUIManager.m_NUF_GAME_TOUCH_OBJECT?.SetActive(!bSet || isLesson);
        if (bSet)
        {
            // The pause panel's field only moves the camera.
            UnSelectUnitDeck();
            UnSelectShipSkillDeck();
        }
    }

    public bool IsOpenPause() => m_ZVCGameHudPause.View?.IsOpen() == true;

    public void OpenPause(Action onContinue) => m_ZVCGameHudPause.View?.Open(onContinue);

    public void ClosePause() => m_ZVCGameHudPause.View?.Close();

    public void OnClickContinueOnPause()
    {
        if (IsOpenPause())
        {
            m_ZVCGameHudPause.View?.OnClickContinue();
        }
    }

    public void PracticeGoBack() => m_GameHudPractice?.PracticeGoBack();

    public void ShowTooltip(int index, Vector2 touchPos) =>
        ZVCUITooltip.Instance?.Open(GetShipSkillDeck(index)?.m_ZVMShipSkillTemplet, touchPos);

    public void CloseTooltip() => ZVCUITooltip.CheckInstanceAndClose();

    protected virtual void InitUI_QuickCam()
    {
        m_NUF_GAME_HUD_QUICK_CAMERA = Find("NUF_GAME_HUD_QUICK_CAMERA");
        foreach (var (index, name) in QuickCamNames.Index())
        {
            // Each pass of the loop has its own index, so each handler keeps its own direction. A
            // button missing from the layout leaves null in its slot, which RepeatHeldQuickCam
            // accepts.
            m_quickCamButtons[index] = BindPress(
                $"NUF_GAME_HUD_QUICK_CAMERA_{name}",
                _ => m_GameClient?.QuickCamMove((ZVM_GAME_QUICK_MOVE)index)
            );
        }
    }

    protected virtual void InitUI_GameSpeed() =>
        m_NUF_GAME_HUD_SPEED_BUTTON = BindPress("NUF_GAME_HUD_SPEED_BUTTON", _ => SendGameSpeed2X())?.GetComponent<HudSwitch>();

    protected virtual void InitUI_AutoSkill() =>
        m_FX_UI_HUD_BUTTON_AUTO_SKILL = BindPress("FX_UI_HUD_BUTTON_AUTO_SKILL", _ => SendGameAutoSkillChange())?.GetComponent<HudSwitch>();

    protected virtual void InitUI_AutoRespawn()
    {
        m_FX_UI_HUD_BUTTON_AUTO_RESPAWN = BindClick("FX_UI_HUD_BUTTON_AUTO_RESPAWN", ZVCSystemEvent.UI_HUD_AUTO_RESPAWN)
            ?.GetComponent<HudSwitch>();
        m_NUF_GAME_HUD_TUTORIAL = Find("NUF_GAME_HUD_TUTORIAL");
        // The switch may still show the last battle's state, so it starts off until SetLeftMenu
        // brings the team's own setting.
        ToggleAutoRespawn(false);
    }

    protected virtual void InitUI_Pause() => m_ZVM_UI_HUD_PAUSE = BindClick("ZVM_UI_HUD_PAUSE", ZVCSystemEvent.UI_GAME_PAUSE)?.Object;

    /// <summary>
    /// Practice closes these contents even when the player has unlocked them, which hides the
    /// speed, auto-skill and auto-respawn buttons together.
    /// </summary>
    bool IsOpen(ContentsType content) => !IsPractice && ZVCContentManager.IsContentsUnlocked(content);

    /// <summary>Switches locked settings off, since without their button the player cannot.</summary>
    void TakeBackLockedSettings(ZVCGameClient game)
    {
        // Asks the content manager directly and not through IsOpen: practice hides the button too,
        // but must not count as a locked setting here.
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_AUTO_SKILL) && m_ZVM_GAME_AUTO_SKILL_TYPE != NGST_OFF_HYPER)
        {
            game.Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(NGST_OFF_HYPER, bMsg: false);
        }

        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_2X) && m_ZVM_GAME_SPEED_TYPE != NGST_1)
        {
            game.Send_Packet_GAME_SPEED_2X_REQ(NGST_1);
        }
    }

    void RepeatHeldQuickCam(ZVCGameClient game)
    {
        // The press handler fires once, so holding is found by polling the button states, and each
        // call with a button held moves the camera again. With two held, the lower index wins;
        // with none, FindIndex gives -1 and nothing moves.
        var held = Array.FindIndex(
            m_quickCamButtons,
            static button => button?.GetButtonState() == ZVCUIComStateButtonBase.ButtonState.Pressed
        );
        if (held >= 0)
        {
            game.QuickCamMove((ZVM_GAME_QUICK_MOVE)held);
        }
    }
}
