/*
 * Shows on the recruitment button whether a free contract can be had now and how long until the
 * next reset. ContentsUpdate picks one of three looks: free, not free yet, or no free contract at
 * all. It runs on the owner's refresh and again from OnFrame through the timer, so that the time
 * left keeps counting down.
 */
namespace Veltrane.Client;

/// <summary>The way to recruitment, with the time until the next free contract.</summary>
public sealed class ZVCUILobbyMenuContract : ZVCUILobbyMenuButtonBase
{
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objAlert;
    public SceneObject? m_CONTRACT_FREE_ON;
    public SceneObject? m_CONTRACT_FREE_OFF;
    public Label? m_ZVM_UI_LOBBY_RIGHT_MENU_1_CONTRACT_TEXT3_ON;
    public Label? m_ZVM_UI_LOBBY_RIGHT_MENU_1_CONTRACT_TEXT3_OFF;

    public void Init(ContentsType contentsType)
    {
        if (m_csbtnMenu is null)
        {
            // Without a menu button nothing is bound, and m_ContentsType keeps its default.
            return;
        }

        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        ZVCUtil.SetGameobjectActive(m_objAlert, false);
    }

    protected override void OnFrame()
    {
        if (!m_bLocked && everySecond.IsDue())
        {
            // Null will do, because ContentsUpdate reads the contract manager and not its
            // argument.
            ContentsUpdate(null);
        }
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        if (ZVCScenManager.GetScenManager()?.GetZVCContractDataMgr() is not { } contracts)
        {
            return;
        }

        var isFree = contracts.IsActiveNewFreeChance() || contracts.IsPossibleFreeChance();
        // A new free chance is enough to show the time, even when PossibleFreeContract is false.
        // With PossibleFreeContract true but neither chance open, isFree is false and the OFF look
        // shows the time to wait.
        if (!contracts.PossibleFreeContract && !contracts.IsActiveNewFreeChance())
        {
            ShowNoFreeContract();
            return;
        }

        ZVCUtil.SetGameobjectActive(m_CONTRACT_FREE_ON, isFree);
        ZVCUtil.SetGameobjectActive(m_CONTRACT_FREE_OFF, !isFree);
        ZVCUtil.SetLabelText(
            isFree ? m_ZVM_UI_LOBBY_RIGHT_MENU_1_CONTRACT_TEXT3_ON : m_ZVM_UI_LOBBY_RIGHT_MENU_1_CONTRACT_TEXT3_OFF,
            ZVCSynchronizedTime.GetTimeLeftString(contracts.GetNextResetTime())
        );
    }

    // With no free contract to come there is no time to tell, so the button stands without one.
    void ShowNoFreeContract()
    {
        ZVCUtil.SetGameobjectActive(m_CONTRACT_FREE_ON, false);
        ZVCUtil.SetGameobjectActive(m_CONTRACT_FREE_OFF, false);
    }

    void OnButton()
    {
        if (m_bLocked)
        {
            // A locked button is not refreshed, so an ON or OFF look from before would otherwise
            // stay beside the locked message.
            ShowNoFreeContract();
        }

        if (!RefuseWhileLocked())
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_CONTRACT);
        }
    }
}
