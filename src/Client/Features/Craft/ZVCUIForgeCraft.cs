/*
 * Shows the craft slots and passes their clicks on: an empty slot leads to the mold list, a
 * finished one sends the request to collect, and one at work asks about hastening. ResetUI redraws
 * everything when the screen opens or comes back into view. In between, OnFrame redraws only the
 * slots on a timer, because their remaining time changes without any message. Slot numbers start
 * at 1, list positions at 0.
 */
namespace Veltrane.Client;

/// <summary>The craft slots, with the smith beside them.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_CRAFT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIForgeCraft : SingleScreen<ZVCUIForgeCraft>
{
    const int InstantItem = ZVMMain.IMI_ITEM_MISC_MAKE_INSTANT;

    internal static readonly IReadOnlyList<int> RESOURCE_LIST = [InstantItem, ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ];

    /// <summary>
    /// Half a second between redraws keeps the countdowns moving without rebuilding the slots on
    /// each frame.
    /// </summary>
    readonly FrameTimer redraw = new(seconds: 0.5f);

    public SceneObject m_objUnlockEffect = null!;
    public List<ZVCUIForgeCraftSlot> m_lstZVCUIForgeCraftSlot = [];
    public Label m_ZVM_UI_FACTORY_CRAFT_INSTANT_TEXT = null!;
    public ZVCUIFactoryShortCutMenu m_ZVM_UI_FACTORY_SHORTCUT_MENU = null!;
    public ZVCUINPCFactoryRuridediv m_UINPC_Factory = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_FORGE_CRAFT;

    public override IReadOnlyList<int> UpsideMenuShowResourceList => RESOURCE_LIST;

    public override string GuideTempletID => "ARTICLE_EQUIP_MAKE";

    public void Open()
    {
        Object.Show();
        // Clears an unlock effect left over from an earlier visit.
        m_objUnlockEffect.Hide();
        m_UINPC_Factory.Init();
        ResetUI();
        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.FactoryCraft);
    }

    /// <summary>
    /// Redraws the slots with their icons, the number of instant-craft items held and the side
    /// menu. Call it after changes to any of these, as the timed redraw covers only the slots and
    /// leaves their icons alone.
    /// </summary>
    public void ResetUI()
    {
        m_lstZVCUIForgeCraftSlot.ForEach(static slot => slot.ResetUI(bUpdateIconSlot: true));
        m_ZVM_UI_FACTORY_CRAFT_INSTANT_TEXT.Text = ZVMItemMiscTemplet.Find(InstantItem) is { } item
            ? $"{item.GetItemName()} :  {Holdings.Count(InstantItem)}"
            : ZVCUtilString.GET_STRING_FORGE_CRAFT_ITEM_NO_FOUND;
        m_ZVM_UI_FACTORY_SHORTCUT_MENU.SetData(ContentsType.FACTORY_CRAFT);
    }

    /// <param name="index">From 1.</param>
    public ZVCUIForgeCraftSlot? GetSlot(int index) => m_lstZVCUIForgeCraftSlot.ElementAtOrDefault(index - 1);

    public void OnRecvSlotOpen(int unlockedSlotNum)
    {
        // GetSlot subtracts 1, so slot 1 is the first element. For 0 or a number past the end it
        // gives null, and no effect or sound plays.
        if (GetSlot(unlockedSlotNum) is { } slot)
        {
            // Hiding before moving and showing turns the effect off and on again, even if it is
            // still visible from an earlier unlock.
            m_objUnlockEffect.Hide();
            m_objUnlockEffect.Position = slot.Object.Position;
            m_objUnlockEffect.Show();
            ZVCSoundManager.PlaySound("FX_UI_CONTRACT_SLOT_OPEN", 1, 0, 0);
        }
    }

    public override void UnHide()
    {
        base.UnHide();
        // Molds may have been started or items spent while another screen covered this one.
        ResetUI();
    }

    protected override void InitUI()
    {
        foreach (var (i, slot) in m_lstZVCUIForgeCraftSlot.Index())
        {
            // Hands out the numbers from 1 that the slot later passes to its callbacks and to the
            // server requests.
            slot.Init(i + 1, OnClickSlotBySelectBtn, OnClickSlotByGetBtn, CraftSlots.AskToHasten);
        }
    }

    protected override void OnFrame()
    {
        if (redraw.IsDue())
        {
            // The icon is skipped because it depends on the mold and count, not on the passing
            // time.
            m_lstZVCUIForgeCraftSlot.ForEach(static slot => slot.ResetUI(bUpdateIconSlot: false));
        }
    }

    static void OnClickSlotBySelectBtn(int index) => ZVCUIForgeCraftMold.Instance?.Open(index);

    static void OnClickSlotByGetBtn(int index) => ZVCPacketSender.Send_ZVMPacket_CRAFT_COMPLETE_REQ(index);
}
