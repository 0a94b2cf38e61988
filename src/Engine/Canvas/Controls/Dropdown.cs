namespace Veltrane.Engine;

/// <summary>A choice out of a list that opens at a click. A press elsewhere closes it.</summary>
public sealed class Dropdown : Component, IPointerClick, ISelectable
{
    int value;

    public List<string> Options { get; set; } = [];

    /// <summary>The index of the chosen option. A different one is told to the listeners, whoever sets it.</summary>
    public int Value
    {
        get => value;
        set
        {
            var wanted = Math.Clamp(value, 0, Math.Max(Options.Count - 1, 0));
            if (this.value != wanted)
            {
                this.value = wanted;
                Show();
                ValueChanged.Invoke(wanted);
            }
        }
    }

    /// <summary>The chosen option's text.</summary>
    public string Chosen => Value < Options.Count ? Options[Value] : "";

    /// <summary>Shows the chosen option.</summary>
    public Label? Caption { get; set; }

    /// <summary>Shown while the list is open. Its group places the rows.</summary>
    public SceneObject? List { get; set; }

    /// <summary>The template of a row, with a label on or below it.</summary>
    public SceneObject? Row { get; set; }

    public ListenerList<int> ValueChanged { get; } = new();

    public bool CanSelect => true;

    public void OnPointerClick(PointerEventData eventData)
    {
        if (List is { ActiveSelf: true })
        {
            Close();
        }
        else
        {
            Open();
        }
    }

    public void Open()
    {
        if (List is null || Row is null)
        {
            return;
        }

        for (var i = 0; i < Options.Count; i++)
        {
            var row = Row.Copy(List);
            if (row.GetComponentBelow<Label>(withInactive: true) is { } label)
            {
                label.Text = Options[i];
            }

            row.Attach(new DropdownRow { Owner = this, Index = i });
            row.Show();
        }

        List.Show();
    }

    public void Close()
    {
        if (List is not { ActiveSelf: true })
        {
            return;
        }

        List.Hide();
        foreach (var row in List.GetComponentsBelow<DropdownRow>(withInactive: true))
        {
            row.Object.Destroy();
        }
    }

    /// <summary>Call it after a change of the options.</summary>
    public void Refresh()
    {
        value = Math.Clamp(value, 0, Math.Max(Options.Count - 1, 0));
        Show();
    }

    public void OnSelected() { }

    public void OnDeselected() => Close();

    protected override void OnCreated()
    {
        Row?.Hide();
        List?.Hide();
        Show();
    }

    protected override void OnDeactivated() => Close();

    void Show()
    {
        if (Caption is { } caption)
        {
            caption.Text = Chosen;
        }
    }
}
