using System.Numerics;

namespace Veltrane.Client;

public sealed class ZVCUIResultRewardSlot : Component
{
    /// <summary>How much larger a thing is that has just begun to appear.</summary>
    const float Leap = 0.35f;
    const float NameGap = 8;

    /// <summary>A large slot has room for a larger picture: so much of what the slot has grown by.</summary>
    const float IconGrowth = 0.17f;

    /// <summary>Of the slot's own name label: below the slot, and its height.</summary>
    static readonly (float Gap, float Height) NameLabel = (6, 54);

    int idx;
    float size = 1;

    public ZVCUISlot m_ZVCUISlot = null!;
    public SceneObject m_objEffect = null!;
    public OpacityGroup m_canvasGroup = null!;

    /// <summary>The slot with its flash.</summary>
    public SceneObject m_objPiece = null!;

    /// <summary>From 0, not to be seen yet, to 1.</summary>
    public float Arrival
    {
        get => m_canvasGroup.Alpha;
        set
        {
            m_canvasGroup.Alpha = value;
            m_objPiece.LocalScale = new(size * (1 + (Leap * (1 - m_canvasGroup.Alpha))));
        }
    }

    public void Init() => m_ZVCUISlot.Init();

    public int GetIdx() => idx;

    public void SetData(ZVCUISlot.SlotData data, int index)
    {
        idx = index;
        m_ZVCUISlot.Set_EQUIP_BOX_BOTTOM_MENU_TYPE(ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE);
        m_ZVCUISlot.SetData(data, bShowName: true, ZVCUISlot.WillShowCount(data), bEnableLayoutElement: true, m_ZVCUISlot.OpenItemBox);
        m_ZVCUISlot.SetBonusRate(data.BonusRate);
    }

    /// <summary>The name grows less than the thing.</summary>
    public void Fit(ResultShelf shelf)
    {
        size = shelf.Scale;
        Arrival = m_canvasGroup.Alpha;
        m_ZVCUISlot.m_imgIcon.Object.LocalScale = new(1 + (Math.Max(size - 1, 0) * IconGrowth));
        var (name, share) = (m_ZVCUISlot.m_lbName.Object, shelf.NameScale / size);
        name.LocalScale = new(share);
        name.SizeDelta = new((shelf.Cell.X - NameGap) / shelf.NameScale, NameLabel.Height);
        name.AnchoredPosition = name.AnchoredPosition with { Y = -NameLabel.Gap - (NameLabel.Height * share) };
        m_objPiece.AnchoredPosition = new Vector2(0, -shelf.Top);
    }

    public void SetEffectEnable(bool bEnable) => m_objEffect.SetActive(bEnable);

    protected override void OnDeactivated() => SetEffectEnable(false);
}
