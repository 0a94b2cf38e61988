namespace Veltrane.Engine;

/// <summary>
/// A package of assets. Names match without regard to case, folder and extension; an asset asked for as another type gives none.
/// Assets own their data: they stay usable when the bundle is unloaded.
/// </summary>
public interface IBundle
{
    IReadOnlyList<string> Names { get; }

    bool Contains(string name);

    T? Load<T>(string name)
        where T : class;

    IRequest<T> LoadAsync<T>(string name)
        where T : class;

    void Unload();
}
