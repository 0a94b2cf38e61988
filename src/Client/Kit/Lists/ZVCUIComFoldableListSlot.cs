using static Veltrane.Client.ZVCUIComFoldableList;

namespace Veltrane.Client;

/// <summary>A row of a <see cref="ZVCUIComFoldableList"/>. A screen derives its own, which shows what the keys stand for.</summary>
public class ZVCUIComFoldableListSlot : Component
{
    readonly List<ZVCUIComFoldableListSlot> m_lstChild = [];
    OnSelectSlot? dOnSelectSlot;

    public ZVCUIComToggle? m_Toggle;

    public delegate void OnSelectSlot(int majorKey, int minorKey, bool bToggleValue, bool isMajor);

    public int MajorKey { get; private set; }

    public int MinorKey { get; private set; }

    public bool isMajor { get; private set; }

    public ZVCUIComFoldableListSlot? FirstChild => m_lstChild.FirstOrDefault();

    public void SetData(Element element, OnSelectSlot onSelectSlot)
    {
        (MajorKey, MinorKey, isMajor) = (element.MajorKey, element.MinorKey, element.isMajor);
        ZVCUtil.SetToggleValueChangedDelegate(m_Toggle, OnToggle);
        SetData(element);
        dOnSelectSlot = onSelectSlot;
    }

    public void Select(bool bSelect, bool bForce = false) => m_Toggle?.Select(bSelect, bForce);

    public void SetToggleGroup(ZVCUIComToggleGroup? tglGroup) => m_Toggle?.SetToggleGroup(tglGroup);

    public void AddChild(ZVCUIComFoldableListSlot child) => m_lstChild.Add(child);

    public void ActivateChild(bool value) => m_lstChild.ForEach(child => child.Object.SetActive(value));

    public void ClearChild() => m_lstChild.Clear();

    protected virtual void SetData(Element element) { }

    void OnToggle(bool value) => dOnSelectSlot?.Invoke(MajorKey, MinorKey, value, isMajor);
}
