namespace Veltrane.Client;

/// <summary>Gives the label beside it a text by its key, or cuts what is too long for it.</summary>
public sealed class ZVCComText : Component
{
    public string m_StringKey = "";

    /// <summary>Ends in dots where there is no more room.</summary>
    public bool m_HideTextOutOfRect;

    Label? Label => GetComponent<Label>();

    public string text
    {
        get => Label?.Text ?? "";
        set
        {
            if (Label is not { } label)
            {
                return;
            }

            label.Text = value;
            if (m_HideTextOutOfRect)
            {
                label.Text = ZVCUtil.LabelLongTextCut(label);
            }
        }
    }

    protected override void OnFirstFrame() => text = string.IsNullOrWhiteSpace(m_StringKey) ? text : ZVCStringTable.GetString(m_StringKey);
}
