namespace Veltrane.Client;

/// <summary>A category of a side menu. Its entries slide open while it is selected.</summary>
public sealed class ZVCSideMenuSlot : Component
{
    readonly List<ZVCSideMenuSlotChild> m_lstSubSlot = [];
    Action? dOnCallBack;

    public Label m_TEXT = null!;
    public ZVCUIComToggle m_Toggle = null!;
    public SceneObject m_LOCK = null!;

    public void Init(string title, ZVCUIComToggleGroup toggleGroup)
    {
        m_TEXT.Text = title;
        m_Toggle.SetToggleGroup(toggleGroup);
        m_Toggle.OnValueChanged.Add(OnValueChange);
    }

    /// <summary>The category has no entries: selecting it does this.</summary>
    public void SetCallBackFunction(Action callback) => dOnCallBack = callback;

    public void AddSubSlot(ZVCSideMenuSlotChild child) => m_lstSubSlot.Add(child);

    public bool HasChild(string key) => m_lstSubSlot.Exists(child => child.KEY == key);

    /// <summary>Marks the entry of that key, wherever it was chosen.</summary>
    public void NotifySelectID(string key) => m_lstSubSlot.ForEach(child => child.OnSelected(key));

    public void ForceSelect(bool select) => m_Toggle.Select(select);

    public void Lock(bool isLocked)
    {
        m_LOCK.SetActive(isLocked);
        m_Toggle.SetLock(isLocked);
        m_TEXT.Color = isLocked ? Palette.Muted : Palette.Text;
    }

    void OnValueChange(bool bVal)
    {
        if (bVal && dOnCallBack is not null)
        {
            dOnCallBack();
            return;
        }

        m_lstSubSlot.ForEach(child => child.OnActive(bVal));
    }
}
