namespace Veltrane.Gallery;

/// <summary>One thing to look at. A class with a plain constructor appears in the list by itself.</summary>
abstract class GalleryPage
{
    public abstract string Name { get; }

    /// <summary>Whether the name begins so; that of a layout also without its bundle.</summary>
    public bool IsCalled(string start) =>
        Name.StartsWith(start, StringComparison.OrdinalIgnoreCase)
        || Name[(Name.IndexOf('@') + 1)..].StartsWith(start, StringComparison.OrdinalIgnoreCase);

    /// <summary>Seconds until a picture of it is worth taking.</summary>
    public virtual float Settles => 0.4f;

    /// <summary>False while a page that goes by the game's clock is not worth a picture yet.</summary>
    public virtual bool IsReady => true;

    /// <summary>Puts the page's objects below the stage, which is destroyed with them when another page opens.</summary>
    public abstract void Show(SceneObject stage);
}
