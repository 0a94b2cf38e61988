namespace Veltrane.Engine;

/// <summary>A component whose content says how large its object should be: groups give it that size. A change of it is told to <see cref="LayoutPass.Mark"/>.</summary>
public interface ILayoutSized
{
    float PreferredWidth { get; }

    /// <summary>At the object's present width.</summary>
    float PreferredHeight { get; }
}
