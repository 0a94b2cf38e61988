namespace Veltrane.Client;

/// <summary>The forms that one unit can take, in a row that slides the chosen one to the middle.</summary>
public sealed class ZVCUIRearmamentSubUISelectList : Component, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float DRAG_THRESHOLD = 100;

    List<int> forms = [];
    OnSelectedUnitID? dSelected;
    int selected;

    /// <summary>Null while no swipe is under way.</summary>
    float? m_fDragOffset;

    public List<ZVCUIUnitSelectListSlot> m_lstRearmUnitSlots = [];
    public Label m_lbRearmName = null!;
    public ZVCUIComStateButton m_csbtnLeftArrow = null!;
    public ZVCUIComStateButton m_csbtnRightArrow = null!;
    public float m_fSlotDistance = 216;

    /// <summary>Seconds.</summary>
    public float m_fSlotMoveSpeed = 0.1f;

    public delegate void OnSelectedUnitID(int unitID);

    public void Init(OnSelectedUnitID func)
    {
        dSelected = func;
        m_lstRearmUnitSlots.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_csbtnLeftArrow, () => Step(-1));
        ZVCUtil.SetBindFunction(m_csbtnRightArrow, () => Step(1));
    }

    /// <summary>The first form is chosen unless the unit can take the one that is named.</summary>
    public void SetData(int baseUnitID, int iSelectedRearmUnitID)
    {
        forms =
        [
            .. ZVCRearmamentUtil.GetRearmamentTargetTemplets(baseUnitID).Take(m_lstRearmUnitSlots.Count).Select(static row => row.rearmId),
        ];
        foreach (var (place, (slot, form)) in m_lstRearmUnitSlots.ShowFor(forms).Index())
        {
            slot.SetDataForRearm(
                ZVCUIRearmamentProcess.MakeForm(form),
                ZVMDeckIndex.None,
                false,
                (_, _, _, _, _) => Select(place),
                false,
                false
            );
        }

        Select(Math.Max(0, forms.IndexOf(iSelectedRearmUnitID)));
    }

    void IScroll.OnScroll(PointerEventData eventData)
    {
        if (Input.WheelStep != 0)
        {
            Step(-Input.WheelStep);
        }
    }

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => m_fDragOffset = 0;

    void IDrag.OnDrag(PointerEventData eventData)
    {
        m_fDragOffset += eventData.Delta.X;
        EndSwipeBeyond(2 * DRAG_THRESHOLD);
    }

    void IEndDrag.OnEndDrag(PointerEventData eventData) => EndSwipeBeyond(DRAG_THRESHOLD);

    void EndSwipeBeyond(float distance)
    {
        if (m_fDragOffset is { } offset && MathF.Abs(offset) > distance)
        {
            m_fDragOffset = null;
            Step(-MathF.Sign(offset));
        }
    }

    void Step(int direction) => Select(selected + direction);

    void Select(int index)
    {
        if (index < 0 || index >= forms.Count)
        {
            return;
        }

        selected = index;
        m_lbRearmName.Text = ZVMUnitTempletBase.Find(forms[index])?.GetUnitTitle() ?? "";
        m_csbtnLeftArrow.Object.SetActive(index > 0);
        m_csbtnRightArrow.Object.SetActive(index < forms.Count - 1);
        foreach (var (place, slot) in m_lstRearmUnitSlots.Index())
        {
            slot.SetSlotDisable(place != index);
            Tweens.Stop(slot.Object);
            slot.Object.TweenAnchored(new((place - index) * m_fSlotDistance, 0), m_fSlotMoveSpeed);
        }

        dSelected?.Invoke(forms[index]);
    }
}
