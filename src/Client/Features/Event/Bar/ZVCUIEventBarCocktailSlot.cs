using System.Numerics;

namespace Veltrane.Client;

/// <summary>A drink on the counter, and how many of it the player has. Pressing it tells what it is.</summary>
public sealed class ZVCUIEventBarCocktailSlot : Component
{
    public Label m_lbCockTailName = null!;
    public Label m_lbCockTailCount = null!;
    public Image m_imgCockTailIcon = null!;

    /// <summary>Lies over the plate of a drink that the player lacks.</summary>
    public SceneObject? m_objNone;

    /// <summary>Its own selection shows the choice.</summary>
    public ZVCUIComStateButton m_csbtnSlot = null!;

    /// <summary>Colour of the picture while the player has none of the drink.</summary>
    public Color m_iconColorNone = Palette.Muted;

    OnSelectSlot? m_dOnSelectSlot;
    Vector2 pressedAt;

    public delegate void OnSelectSlot(ZVCUIEventBarCocktailSlot slot);

    public int CockTailID { get; private set; }

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnSlot, () => m_dOnSelectSlot?.Invoke(this));
        m_csbtnSlot.PointerDown.RemoveAll();
        m_csbtnSlot.PointerDown.Add(press => pressedAt = press.Position);
        m_csbtnSlot.dOnPointerHolding = Explain;
    }

    public void SetData(int cockTailID, OnSelectSlot onSelect)
    {
        (CockTailID, m_dOnSelectSlot) = (cockTailID, onSelect);
        var count = Holdings.Count(cockTailID);
        var item = ZVMItemMiscTemplet.Find(cockTailID);
        m_lbCockTailName.Text = item?.GetItemName() ?? "";
        m_imgCockTailIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(item);
        m_imgCockTailIcon.Color = count > 0 ? Palette.White : m_iconColorNone;
        m_lbCockTailCount.Text = $"{count}";
        ZVCUtil.SetGameobjectActive(m_objNone, count <= 0);
        SetSelected(false);
    }

    public void SetSelected(bool isSelected) => m_csbtnSlot.Select(isSelected);

    /// <returns>Whether it is selected now.</returns>
    public bool Toggle()
    {
        SetSelected(!m_csbtnSlot.IsSelected());
        return m_csbtnSlot.IsSelected();
    }

    void Explain() => ZVCUITooltip.Instance?.Open(ZVCUISlot.SlotData.MakeMiscItemData(CockTailID, Holdings.Count(CockTailID)), pressedAt);
}
