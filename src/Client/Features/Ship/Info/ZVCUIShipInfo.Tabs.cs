/*
 * Switches the ship screen between its tabs. Tab clicks, the opening of the screen and the loss of
 * a module tab all go through ChangeState, which either takes the new state or tells the player
 * why not, and in both cases redraws from m_curUIState. The State values are the indices of
 * m_lstTab, so the enum and that list must keep the same order.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIShipInfo
{
    State m_curUIState;

    /// <summary>By state.</summary>
    public List<ZVCUIComToggle> m_lstTab = [];
    public SceneObject m_objInfoControls = null!;
    public Image m_imgBG = null!;
    public Sprite m_spInfoBG = null!;
    public Sprite m_spHangarBG = null!;

    public enum State
    {
        INFO,
        REPAIR,
        MODULE,
    }

    static bool IsShipyardOpen => ZVCContentManager.IsContentsUnlocked(ContentsType.HANGER_SHIPYARD);

    bool HasLimitBreaks => ZVMShipManager.GetShipLimitBreakTemplet(ZVMShipManager.GetMaxLevelShipID(m_curShipData.m_UnitID), 1) is not null;

    void InitTabs()
    {
        foreach (var (index, tab) in m_lstTab.Index())
        {
            // A locked tab has to report clicks too, since ChangeState is what explains the lock.
            // For the same reason the callback below ignores isOn when the tab is locked.
            tab.m_bGetCallbackWhileLocked = true;
            ZVCUtil.SetToggleValueChangedDelegate(
                tab,
                isOn =>
                {
                    if (isOn || tab.m_bLock)
                    {
                        ChangeState((State)index);
                    }
                }
            );
        }
    }

    void ChangeState(State newState)
    {
        if (newState == State.REPAIR && !IsShipyardOpen)
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.HANGER_SHIPYARD);
        }
        else if (newState == State.MODULE && !ZVMShipManager.IsModuleUnlocked(m_curShipData))
        {
            Prompts.Say(WhyNoModules());
        }
        else
        {
            m_curUIState = newState;
            m_Repair.SetData(m_curShipData);
        }

        // Runs after a refusal as well: m_curUIState is then unchanged, so the tab still in force
        // is selected again.
        ShowState();
        CheckTutorial();
        UpdateUpsideMenu();
    }

    /// <summary>
    /// A closed tag outweighs the rest. With both tags open, the text depends on whether the ship's
    /// highest form has a templet for limit break 1.
    /// </summary>
    string WhyNoModules() =>
        !ZVMOpenTagManager.IsOpened(ZVMShipManager.SHIP_LIMITBREAK_TAG)
        || !ZVMOpenTagManager.IsOpened(ZVMShipManager.SHIP_COMMONDMODULE_TAG)
            ? "SI_DP_COMING_SOON_SYSTEM"
        : HasLimitBreaks ? "SI_PF_SHIP_COMMAND_MODULE_NOT_LIMITBREAK"
        : "SI_PF_SHIP_INFO_COMMAND_MODULE_NO_LIMITBREAK";

    void ShowState()
    {
        var isInfo = m_curUIState == State.INFO;
        m_lstTab[(int)m_curUIState].Select(true, bForce: true);
        m_Overview.Object.SetActive(isInfo);
        m_Repair.Object.SetActive(m_curUIState == State.REPAIR);
        m_Module.Object.SetActive(m_curUIState == State.MODULE);
        m_objInfoControls.SetActive(isInfo);
        m_tglLock.Object.SetActive(isInfo);
        m_btnChangeShip.Object.SetActive(!isInfo);
        m_tglMoveRange.Select(false, bForce: true);
        m_MoveType.Object.Hide();
        m_imgBG.Sprite = isInfo ? m_spInfoBG : m_spHangarBG;
    }

    void CheckTabLock()
    {
        // A new ship without modules may arrive while this tab is open. ChangeState has no refusal
        // for INFO, so the move succeeds.
        if (m_curUIState == State.MODULE && !ZVMShipManager.IsModuleUnlocked(m_curShipData))
        {
            ChangeState(State.INFO);
        }

        m_lstTab[(int)State.REPAIR].SetLock(!IsShipyardOpen, bForce: true);
        m_lstTab[(int)State.MODULE].SetLock(!ZVMShipManager.IsModuleUnlocked(m_curShipData), bForce: true);
    }

    void CheckTutorial()
    {
        // Reads m_Repair.Status, so m_Repair must already hold the current ship.
        var isFirstLimit = m_curShipData.m_LimitBreakLevel == 0 && m_Repair.Status == ZVCUIShipInfoRepair.RepairState.LimitBreak;
        ZVCTutorialManager.TutorialRequired(
            m_curUIState switch
            {
                State.INFO => isFirstLimit ? TutorialPoint.ShipInfoMaxLevel : TutorialPoint.ShipInfo,
                State.REPAIR => isFirstLimit ? TutorialPoint.ShipLimitBreak : TutorialPoint.ShipOverhaul,
                _ => TutorialPoint.ShipModule,
            }
        );
    }
}
