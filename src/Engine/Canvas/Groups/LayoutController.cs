namespace Veltrane.Engine;

/// <summary>The base of what the layout pass works on: groups, and objects that take their content's size.</summary>
public abstract class LayoutController : Component
{
    /// <summary>Waits for the next pass.</summary>
    internal bool IsMarked { get; set; }

    protected override void OnActivated() => LayoutPass.Mark(Object);

    protected override void OnDeactivated() => LayoutPass.Mark(Object);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
        {
            return;
        }

        field = value;
        if (IsRunning)
        {
            LayoutPass.Mark(Object);
        }
    }
}
