/*
 * Lays widgets out from left to right in rows that wrap at a width of 1920. Show resets the cursor
 * and calls Fill, where a derived page adds its widgets. Add and its relatives end in AddObject,
 * which creates a layout at the cursor and moves the cursor on. The stage, the cursor and the
 * row's height are shared state that Show sets, so the adding methods work only after it.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>A page of widgets that are filled from the game's tables, laid out row by row.</summary>
abstract class CardShelf : GalleryPage
{
    const float Gap = 12;

    SceneObject stage = null!;
    /// <summary>
    /// Upper left corner of the next widget, with Y counted downwards.
    /// </summary>
    Vector2 next;
    /// <summary>
    /// Height of the tallest widget so far in this row; NextRow moves down by it.
    /// </summary>
    float rowHeight;

    public override void Show(SceneObject stage)
    {
        (this.stage, next, rowHeight) = (stage, new Vector2(Gap), 0);
        Fill();
    }

    protected static ZVMUnitData Unit(string name, int level = 52)
    {
        var unit = ZVCUtil.MakeDummyUnit(ZVMUnitManager.GetUnitID("ZVM_UNIT_" + name))!;
        unit.m_UnitLevel = level;
        return unit;
    }

    protected static ZVMOperator Operator(string name) =>
        ZVCOperatorUtil.GetDummyOperator(ZVMUnitManager.GetUnitID("ZVM_UNIT_OPR_" + name), true)!;

    protected static IEnumerable<T> All<T>()
        where T : class, IZVMTemplet => ZVMTempletContainer<T>.Values;

    protected abstract void Fill();

    /// <param name="gap">Room for what hangs below the widgets of the row that ends.</param>
    protected void NextRow(float gap = Gap) => (next, rowHeight) = (new Vector2(Gap, next.Y + rowHeight + gap), 0);

    protected void Skip(float width) => next.X += width;

    protected void EquipCard(int equipID, int setOptionID = 0) =>
        Add<ZVCUIInvenEquipSlot>("EQUIP_CARD", "ab_ui_item_equip_slot_card")
            .SetData(ZVCEquipSortSystem.MakeTempEquipData(equipID, setOptionID));

    protected ZVCUISlot Slot(ZVCUISlot.SlotData data, bool showsName = false)
    {
        var slot = Add<ZVCUISlot>("AB_ICON_SLOT", "ab_inven_icon");
        slot.Init();
        slot.SetData(data, showsName, ZVCUISlot.WillShowCount(data), false, null);
        Skip(showsName ? 30 : 0);
        return slot;
    }

    protected T Add<T>(string layout, string bundle = "kit")
        where T : Component => AddObject(layout, bundle).GetComponent<T>()!;

    protected SceneObject AddObject(string layout, string bundle)
    {
        var made = AssetSource.Load<Layout>(bundle, layout)!.Create(stage);
        // The size is known only once the object exists, so it is made first and placed
        // afterwards. At X 1700 a widget 250 wide goes to the next row, whose start does not yet
        // count this widget's height.
        if (next.X + made.Size.X > 1920)
        {
            NextRow();
        }

        // Pivot and anchors lie at the upper left, where up is positive, so the cursor's Y is
        // negated below.
        made.SetPivotAndAnchors(Vector2.UnitY);
        made.AnchoredPosition = next with { Y = -next.Y };
        (next.X, rowHeight) = (next.X + made.Size.X + Gap, Math.Max(rowHeight, made.Size.Y));
        return made;
    }
}
