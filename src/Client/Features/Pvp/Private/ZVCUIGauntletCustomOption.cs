namespace Veltrane.Client;

/// <summary>The rules of a match between friends. A layout has toggles to change those of the next one, or marks that tell of another's.</summary>
public sealed class ZVCUIGauntletCustomOption : Component
{
    /// <summary>Equipment does not count.</summary>
    public SceneObject? m_objApplyEquipStat;
    public SceneObject? m_objApplyAllUnitMaxLevel;
    public SceneObject? m_objApplyBanUp;
    public SceneObject? m_objDraftBanMode;

    /// <summary>While this is on, equipment does not count.</summary>
    public ZVCUIComToggle? m_tglApplyEquipStat;
    public ZVCUIComToggle? m_tglApplyAllUnitMaxLevel;
    public ZVCUIComToggle? m_tglApplyBanUp;
    public ZVCUIComToggle? m_tglDraftBanMode;

    /// <summary>The settings of the next match or room.</summary>
    static ZVMPrivateGameConfig Config =>
        ZVCPacketHandlersLobby.HasRooms ? ZVCPrivatePVPRoomMgr.PrivateGameConfig : ZVCPrivatePVPMgr.PrivateGameConfig;

    public void Init()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_tglApplyEquipStat, static isOn => Config.applyEquipStat = !isOn);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglApplyAllUnitMaxLevel, static isOn => Config.applyAllUnitMaxLevel = isOn);
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tglApplyBanUp,
            isOn =>
            {
                Config.applyBanUpSystem = isOn;
                GiveWay(isOn, m_tglDraftBanMode, ref Config.draftBanMode);
            }
        );
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tglDraftBanMode,
            isOn =>
            {
                Config.draftBanMode = isOn;
                GiveWay(isOn, m_tglApplyBanUp, ref Config.applyBanUpSystem);
            }
        );
    }

    public void ShowNext() => SetOption(Config);

    public void SetOption(ZVMPrivateGameConfig config)
    {
        Show(!config.applyEquipStat, m_tglApplyEquipStat, m_objApplyEquipStat);
        Show(config.applyAllUnitMaxLevel, m_tglApplyAllUnitMaxLevel, m_objApplyAllUnitMaxLevel);
        Show(config.applyBanUpSystem, m_tglApplyBanUp, m_objApplyBanUp);
        Show(config.draftBanMode, m_tglDraftBanMode, m_objDraftBanMode);
    }

    static void Show(bool holds, ZVCUIComToggle? toggle, SceneObject? mark)
    {
        toggle?.Select(holds, bForce: true);
        mark?.SetActive(holds);
    }

    /// <summary>A draft has bans of its own, so only one of the two rules can hold.</summary>
    static void GiveWay(bool isOn, ZVCUIComToggle? other, ref bool rule)
    {
        if (isOn && rule)
        {
            rule = false;
            other?.Select(false, bForce: true);
            Prompts.Say("SI_PF_PVP_FRIENDLY_OPTION_POPUP_BOX_DESC");
        }
    }
}
