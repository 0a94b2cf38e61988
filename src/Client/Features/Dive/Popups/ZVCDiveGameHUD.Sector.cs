using static Veltrane.Client.ZVCDiveManager;

namespace Veltrane.Client;

// What waits in the chosen sector, and the way there.
public sealed partial class ZVCDiveGameHUD
{
    const float FadeSeconds = 0.6f;

    /// <summary>Of the place that the sector leaves to the squads.</summary>
    const float SectorHeight = 544;

    public SceneObject m_objFleet = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_INFO = null!;
    public OpacityGroup m_ZVM_UI_DIVE_PROCESS_INFO_CG = null!;
    public Image m_ZVM_UI_DIVE_PROCESS_SECTOR_THUMBNAIL = null!;
    public Image m_ZVM_UI_DIVE_PROCESS_SECTOR_ICON = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SECTOR_TITLE = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SECTOR_SUBTITLE = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_TEXT_DECO = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_TEXT = null!;
    public Label m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_DESC = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SECTOR_BIGSECTOR_TEXT = null!;
    public ZVCUIComStateButton m_ZVM_UI_DIVE_PROCESS_RESEARCH_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_DIVE_PROCESS_BATTLE_BUTTON = null!;

    /// <param name="bSameCol">The squads are there already: what is left is the battle.</param>
    /// <returns>Whether there is anything to tell.</returns>
    public bool OpenSectorInfo(ZVMDiveSlot slot, bool bSameCol)
    {
        if (slot.EventType == ZVM_DIVE_EVENT_TYPE.NDET_NONE)
        {
            return false;
        }

        Tweens.Stop(m_ZVM_UI_DIVE_PROCESS_INFO_CG);
        var wasOpen = m_ZVM_UI_DIVE_PROCESS_INFO.ActiveSelf;
        m_ZVM_UI_DIVE_PROCESS_INFO.Show();
        m_objFleet.AnchoredPosition = new(0, 0);
        m_ZVM_UI_DIVE_PROCESS_INFO_CG.Alpha = wasOpen ? 1 : 0;
        if (!wasOpen)
        {
            Tweens.Run(m_ZVM_UI_DIVE_PROCESS_INFO_CG, 0, 1, FadeSeconds, alpha => m_ZVM_UI_DIVE_PROCESS_INFO_CG.Alpha = alpha);
        }

        UpdateSectorInfoUI(slot, bSameCol);
        return true;
    }

    public void UpdateSectorInfoUI(ZVMDiveSlot slot, bool bSameCol)
    {
        if (!m_ZVM_UI_DIVE_PROCESS_INFO.ActiveSelf)
        {
            return;
        }

        if (LookOf(slot.SectorType) is var (picture, text))
        {
            m_ZVM_UI_DIVE_PROCESS_SECTOR_THUMBNAIL.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                "AB_UI_ZVM_UI_WORLD_MAP_DIVE_SECTOR_THUMBNAIL",
                $"ZVM_UI_WORLD_MAP_DIVE_SECTOR_{picture}"
            );
            m_ZVM_UI_DIVE_PROCESS_SECTOR_ICON.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                "AB_UI_ZVM_UI_WORLD_MAP_DIVE_SPRITE",
                $"AB_UI_DIVE_ICON_SECTOR_{picture}"
            );
            m_ZVM_UI_DIVE_PROCESS_SECTOR_TITLE.Text = ZVCStringTable.GetString($"SI_DIVE_EVENT_SECTOR_TITLE_{text}");
            m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_DESC.Text = ZVCStringTable.GetString($"SI_DIVE_EVENT_SECTOR_DESC_{text}");
        }

        var isBattle = !IsEuclidSectorType(slot.SectorType);
        m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_TEXT_DECO.SetActive(isBattle);
        m_ZVM_UI_DIVE_PROCESS_SECTOR_INFO_TEXT.Text = isBattle
            ? ZVCStringTable.GetString("SI_DP_DIVE_FLOOR_LEVEL_ONE_PARAM", Stage?.StageLevel ?? 0)
            : "";
        if ((isBattle ? "DUNGEON" : SignalOf(slot.EventType)) is { } signal)
        {
            m_ZVM_UI_DIVE_PROCESS_SECTOR_SUBTITLE.Text = ZVCStringTable.GetString($"SI_DIVE_EVENT_SUBTITLE_{signal}");
        }

        m_ZVM_UI_DIVE_PROCESS_SECTOR_BIGSECTOR_TEXT.SetActive(IsSectorHardType(slot.SectorType));
        m_ZVM_UI_DIVE_PROCESS_RESEARCH_BUTTON.Object.SetActive(!bSameCol);
        m_ZVM_UI_DIVE_PROCESS_BATTLE_BUTTON.Object.SetActive(bSameCol);
    }

    public void CloseSectorInfo()
    {
        m_ZVM_UI_DIVE_PROCESS_INFO.Hide();
        m_objFleet.AnchoredPosition = new(0, SectorHeight);
    }

    public void SetSectorInfoBottomButtonToBattle()
    {
        m_ZVM_UI_DIVE_PROCESS_RESEARCH_BUTTON.Object.Hide();
        m_ZVM_UI_DIVE_PROCESS_BATTLE_BUTTON.Object.Show();
    }

    static (string Picture, string Text)? LookOf(ZVM_DIVE_SECTOR_TYPE type) =>
        IsReimannSectorType(type) ? ("REIMANN", "RIEMANN")
        : IsBossSectorType(type) ? ("BOSS", "CORE")
        : IsPoincareSectorType(type) ? ("POINCARE", "POINCARE")
        : IsGauntletSectorType(type) ? ("GAUNTLET", "GUANTLET")
        : IsEuclidSectorType(type) ? ("EUCLID", "EUCLID")
        : null;

    static string? SignalOf(ZVM_DIVE_EVENT_TYPE type) =>
        IsItemEventType(type) ? "ITEM_SIGNAL"
        : IsLostContainerEventType(type) ? "SUPPLY"
        : IsRandomEventType(type) ? "NO_SIGNAL"
        : IsRescueSignalEventType(type) ? "HELP_SIGNAL"
        : IsLostShipEventType(type) ? "LOSTSHIP"
        : IsSafetyEventType(type) ? "SAFE"
        : IsRepairKitEventType(type) ? "REPAIR_KIT"
        : null;

    void InitSector(ZVCDiveGame game)
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_PROCESS_RESEARCH_BUTTON, game.OnClickSectorInfoSearch);
        ZVCUtil.SetHotkey(m_ZVM_UI_DIVE_PROCESS_RESEARCH_BUTTON, HotkeyEventType.Confirm);
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_PROCESS_BATTLE_BUTTON, game.OnClickBattle);
        ZVCUtil.SetHotkey(m_ZVM_UI_DIVE_PROCESS_BATTLE_BUTTON, HotkeyEventType.Confirm);
    }
}
