/*
 * Builds the game's frame, hands it to a component that keeps it running, and then fills it. Show
 * creates the frame layout, attaches a FrameSteps to the stage, initialises ZVCUIManager and calls
 * the virtual Fill last. Fill reaches the menu, the message and the tooltip through static members
 * and not through the stage, so it depends on Init having run.
 */
using SlotData = Veltrane.Client.ZVCUISlot.SlotData;

namespace Veltrane.Gallery;

/// <summary>What surrounds every screen, as the game puts it together: top bar, banner, slots in their states.</summary>
class FramePage : GalleryPage
{
    public override string Name => "FRAME";

    public override float Settles => 0.8f;

    public override void Show(SceneObject stage)
    {
        // Create gets no parent here, so the frame is not placed under the stage. FrameSteps on
        // the next line is what ties it to the page and destroys it.
        var frame = AssetSource.Load<Layout>("zvm_scen_app", "ZVM_SCEN_UI")!.Create();
        stage.Attach(new FrameSteps { Frame = frame });
        ZVCUIManager.Init();
        Fill();
    }

    protected virtual void Fill()
    {
        ZVCUIManager.ZVCUIUpsideMenu?.Open([1, 2, 101], ZVCUIUpsideMenu.eMode.Normal, "Inventory", "GUIDE", disableSubMenu: false);
        ZVCUIManager.ZVCPopupMessage?.Open(new PopupMessage("The shop has new supplies", ZVCPopupMessage.eMessagePosition.Top));
        ShowSlots();
        ZVCUITooltip.Instance?.Open(
            "Reinforced bolts",
            "Hold a ship together a little longer.",
            Screen.Size * new System.Numerics.Vector2(0.75f, 0.2f)
        );
    }

    static void ShowSlots()
    {
        // The order here is the order in the grid: 14 entries in 7 columns give two rows, and 7 *
        // 123 + 6 * 20 = 981 fits the row's width of 1000.
        Action<ZVCUISlot>[] states =
        [
            static slot => slot.SetEmpty(),
            static slot => slot.SetEmptyMaterial(),
            static slot => slot.SetLock(),
            static slot => slot.SetSelected(true),
            static slot => slot.SetCompleteMark(true),
            static slot => slot.SetDisable(true, "Level 12"),
            static slot => slot.SetDenied(true),
            static slot => slot.SetFirstGetMark(true),
            static slot => slot.SetHaveCount(1200),
            static slot => slot.SetEventDropMark(true),
            static slot => slot.SetBonusRate(15),
            static slot => slot.m_animAwakenFX?.SetInteger("Grade", 1),
            static slot => slot.m_animAwakenFX?.SetInteger("Grade", 2),
            static slot => slot.SetEventGet(true),
        ];
        var row = new SceneObject("Slots", ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon));
        row.SetSize(new(1000, 400));
        row.Attach(
            new GridGroup
            {
                CellSize = new(123, 123),
                Spacing = new(20, 60),
                Columns = 7,
            }
        );
        for (var i = 0; i < states.Length; i++)
        {
            var slot = ZVCUISlot.GetNewInstance(row)!;
            slot.SetActive(true);
            // Data goes in before the state, so that the state has the last word. For i = 4 the id
            // is 2 and the count 1000.
            slot.SetData(SlotData.MakeMiscItemData(1 + (i % 3), 250 * i), true, true, false, null);
            states[i](slot);
        }
    }
}
