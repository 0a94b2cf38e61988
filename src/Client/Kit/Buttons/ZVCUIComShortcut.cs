namespace Veltrane.Client;

/// <summary>Makes the button beside it lead to another part of the game. Without a way or a button there is nothing to see.</summary>
public sealed class ZVCUIComShortcut : Component
{
    public ZVM_SHORTCUT_TYPE m_ShortcutType;

    /// <summary>What to open there, in a form that the type knows.</summary>
    public string m_ShortcutParam = "";

    public bool m_bForce;

    protected override void OnCreated()
    {
        var button = m_ShortcutType == ZVM_SHORTCUT_TYPE.SHORTCUT_NONE ? null : GetComponent<ZVCUIComStateButton>();
        ZVCUtil.SetBindFunction(button, OnClickBtn);
        Object.SetActive(button is not null);
    }

    void OnClickBtn() => ZVCContentManager.MoveToShortCut(m_ShortcutType, m_ShortcutParam, m_bForce);
}
