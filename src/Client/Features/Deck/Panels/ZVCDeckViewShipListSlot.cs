/*
 * Shows one ship in the side list, with the deck it serves, and slides itself in from the right.
 * GetNewInstance builds a row for a fixed index and binds its change button; SetData then fills it
 * as often as needed, so a row can be reused for another ship. FadeInMove starts the tracker
 * m_PosX, and OnFrame advances it and writes it into the X position.
 */
namespace Veltrane.Client;

/// <summary>A row of the side list of ships.</summary>
public sealed class ZVCDeckViewShipListSlot : Component
{
    /// <summary>
    /// Also the distance by which the whole side panel is moved out.
    /// </summary>
    public const float SlideDistance = 900;
    const float Height = 230;
    const float SlideSecondsPerRow = 0.2f;

    readonly ZVMTrackingFloat m_PosX = new();
    /// <summary>
    /// Kept so that OnDestroyed can close the loaded instance.
    /// </summary>
    ZVCAssetInstanceData? instance;
    int m_Index;

    public Animator m_Animator = null!;
    public ZVCUIComButton m_cbtnSlot = null!;
    public Image m_imgShip = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public SceneObject m_objRootHasDeck = null!;
    public SceneObject m_objRootNoDeck = null!;
    public Label m_lbDeckNumber = null!;
    public ZVCUIComStateButton m_cbtnChange = null!;

    public ZVMUnitData? ShipUnitData { get; private set; }

    public static float HeightOf(int rows) => rows * Height;

    public static ZVCDeckViewShipListSlot? GetNewInstance(int index, SceneObject parent, Action<long>? delegateOnShipChange)
    {
        var slot = LayoutInstances.Open<ZVCDeckViewShipListSlot>(
            "AB_UI_ZVM_UI_DECK_VIEW_SHIP_LIST_SLOT",
            "ZVM_UI_DECK_VIEW_SHIP_LIST_SLOT",
            parent,
            out var record
        );
        if (slot is not null)
        {
            (slot.m_Index, slot.instance) = (index, record);
            // Rows hang downwards from the top: index 2 lies at Y -460.
            slot.Object.AnchoredPosition = new(0, -HeightOf(index));
            // The ship is read at the click, so the button reports the one now in the row, or 0
            // for none.
            ZVCUtil.SetBindFunction(slot.m_cbtnChange, () => delegateOnShipChange?.Invoke(slot.ShipUnitData?.m_UnitUID ?? 0));
        }

        return slot;
    }

    public ZVCUIComButton GetZVCUIComButton() => m_cbtnSlot;

    public void SetData(ZVMUnitData? cShipUnitData, ZVM_DECK_TYPE eCurrentDeckType, ZVMDeckIndex deckIndex, bool bAnimate)
    {
        // Stored even when null, which hides the row and leaves its old texts in place unseen.
        ShipUnitData = cShipUnitData;
        Object.SetActive(cShipUnitData is not null);
        if (cShipUnitData is null)
        {
            return;
        }

        m_lbLevel.Text = $"{cShipUnitData.m_UnitLevel}";
        m_lbName.Text = ZVMUnitManager.GetUnitTempletBase(cShipUnitData)?.GetUnitName() ?? "";
        m_imgShip.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, cShipUnitData);
        // One of the two roots is on, depending on whether the ship's deck is of the type shown.
        m_objRootHasDeck.SetActive(deckIndex.m_eDeckType == eCurrentDeckType);
        m_objRootNoDeck.SetActive(deckIndex.m_eDeckType != eCurrentDeckType);
        m_lbDeckNumber.Text = ZVCUtilString.GetDeckNumberString(deckIndex);
        if (bAnimate)
        {
            FadeInMove();
        }
    }

    /// <summary>False for a row that is not in use.</summary>
    public bool FadeInMove()
    {
        if (!Object.ActiveSelf)
        {
            return false;
        }

        m_PosX.SetNowValue(SlideDistance);
        // Lower rows take longer, which staggers the list: row 0 needs 0.2 seconds, row 4 needs 1.
        m_PosX.SetTracking(0, (m_Index + 1) * SlideSecondsPerRow, TRACKING_DATA_TYPE.TDT_SLOWER);
        // Places the row at once, or it would stand at its old X until the next frame.
        Place();
        return true;
    }

    public void Select() => m_Animator.Play("START_ON");

    public void DeSelect() => m_Animator.Play("START_OFF");

    protected override void OnFrame()
    {
        m_PosX.Update(Time.Delta);
        Place();
    }

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(instance);

    void Place() => Object.AnchoredPosition = Object.AnchoredPosition with { X = m_PosX.GetNowValue() };
}
