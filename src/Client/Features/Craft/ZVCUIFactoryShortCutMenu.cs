/*
 * Draws the toggles for crafting and the forge's tabs, and moves between those screens. SetData
 * records which content is shown, then sets each toggle's lock, selection and handler through
 * Offer. A click on another unlocked toggle runs its move: crafting closes the present screen and
 * opens the craft slots, while a forge tab is switched in place if the forge is already open. When
 * a move is refused, SetData runs again to restore the selection.
 */
using static Veltrane.Client.ZVC_SCEN_BASE;
using static Veltrane.Client.ZVCUIForge;

namespace Veltrane.Client;

/// <summary>The side column of the factory's screens: crafting and the three tabs of the forge.</summary>
public sealed class ZVCUIFactoryShortCutMenu : Component
{
    /// <summary>
    /// The content of the present screen. The toggle handlers compare against it, so it has to be
    /// set before the toggles are.
    /// </summary>
    ContentsType shown = ContentsType.None;
    Action? CraftCallBackFunc;

    public ZVCUIComToggle m_tglCraft = null!;
    public ZVCUIComToggle m_tglEnchant = null!;
    public ZVCUIComToggle m_tglTuning = null!;
    public ZVCUIComToggle m_tglHiddenOption = null!;
    public SceneObject m_objCraftEvent = null!;
    public SceneObject m_objEnchantEvent = null!;
    public SceneObject m_objTuningEvent = null!;

    /// <summary>Runs in place of the move to crafting, so that the screen can ask first.</summary>
    public void OnConfirmBeforeChangeToCraft(Action action) => CraftCallBackFunc = action;

    /// <summary>
    /// Any tab other than tuning and hidden option counts as enchanting.
    /// </summary>
    public void SetData(ZVC_FORGE_TAB tabType) =>
        SetData(
            tabType switch
            {
                ZVC_FORGE_TAB.NFT_TUNING => ContentsType.FACTORY_TUNING,
                ZVC_FORGE_TAB.NFT_HIDDEN_OPTION => ContentsType.FACTORY_HIDDEN_OPTION,
                _ => ContentsType.FACTORY_ENCHANT,
            }
        );

    public void SetData(ContentsType selectedType)
    {
        // Comes first because Offer selects the toggle whose content equals this value.
        shown = selectedType;
        Offer(m_tglCraft, ContentsType.FACTORY_CRAFT, OnCraft);
        Offer(m_tglEnchant, ContentsType.FACTORY_ENCHANT, OnEnchant);
        Offer(m_tglTuning, ContentsType.FACTORY_TUNING, OnTuning);
        Offer(m_tglHiddenOption, ContentsType.FACTORY_HIDDEN_OPTION, OnHiddenOption);
        // Hidden altogether while its tag is closed, whereas a locked content keeps its toggle and
        // answers with a message.
        m_tglHiddenOption.Object.SetActive(ZVMPotentialOptionGroupTemplet.EnableByTag);
        m_objCraftEvent.SetActive(ZVCUIBaseSceneMenu.IsEventEnabled(eUIOpenReserve.Factory_Craft));
        m_objEnchantEvent.SetActive(ZVCUIBaseSceneMenu.IsEventEnabled(eUIOpenReserve.Factory_Enchant));
        // Tuning has no event check of its own: its mark follows the enchant mark set just above.
        m_objTuningEvent.SetActive(m_objEnchantEvent.ActiveSelf);
    }

    /// <summary>Closes the screen itself: its back button would ask again about a roll whose cancelling is still under way.</summary>
    public void MoveToCraft()
    {
        ZVCUIManager.FindRootUIBase(Object)?.Close();
        ZVCUIForgeCraft.Instance?.Open();
    }

    /// <summary>
    /// A callback that was set replaces the move entirely, so the screen that set it must call
    /// MoveToCraft itself once the player agrees.
    /// </summary>
    void OnCraft() => (CraftCallBackFunc ?? MoveToCraft)();

    void OnEnchant() => MoveToForge(ZVC_FORGE_TAB.NFT_ENCHANT);

    void OnTuning() => MoveToForge(ZVC_FORGE_TAB.NFT_TUNING);

    void OnHiddenOption() => MoveToForge(ZVC_FORGE_TAB.NFT_HIDDEN_OPTION);

    void MoveToForge(ZVC_FORGE_TAB tab)
    {
        // With no forge open, the present screen is closed and the forge opens on the wanted tab.
        // An open forge only changes its tab.
        if (ZVCUIForge.OpenedInstance is not { } forge)
        {
            ZVCUIManager.FindRootUIBase(Object)?.Close();
            ZVCUIForge.Instance?.Open(tab);
        }
        else if (forge.IsHiddenOptionEffectStopped())
        {
            forge.SetTab(tab);
        }
        else
        {
            // The click has already moved the selection, though the forge keeps its tab while the
            // effect runs. Setting the data again puts the selection back on the shown content.
            SetData(shown);
        }
    }

    /// <summary>
    /// Safe to repeat on each SetData call, since it sets the lock, selection and handler anew from
    /// the content and the value of shown.
    /// </summary>
    void Offer(ZVCUIComToggle toggle, ContentsType content, Action move)
    {
        (toggle.m_bGetCallbackWhileLocked, toggle.m_bReverseSeqCallbackCall) = (true, true);
        toggle.SetLock(!ZVCContentManager.IsContentsUnlocked(content));
        toggle.Select(content == shown, bForce: true);
        ZVCUtil.SetToggleValueChangedDelegate(toggle, OnToggle);

        void OnToggle(bool bSet)
        {
            // Callbacks are enabled for locked toggles above so that a click on one can explain
            // the lock.
            if (toggle.m_bLock)
            {
                ZVCContentManager.ShowLockedMessagePopup(content);
            }
            else if (bSet && content != shown)
            {
                move();
            }
        }
    }
}
