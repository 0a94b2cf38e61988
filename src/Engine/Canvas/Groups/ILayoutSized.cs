namespace Veltrane.Engine;

/// <summary>A component whose content says how large its object should be: groups give it that size. A change of it is told to <see cref="LayoutPass.Mark"/>.</summary>
public interface ILayoutSized
{
    float PreferredWidth { get; }

    /// <summary>It gives way to its neighbours where a row is too short for all.</summary>
    bool CanNarrow => true;

    /// <summary>The height that the content needs at the object's present width.</summary>
    float PreferredHeight { get; }
}
