namespace Veltrane.Engine;

/// <summary>
/// A package of assets. Names match without regard to case, folder and extension; an asset asked for as another type gives none.
/// Assets own their data: they stay usable when the bundle is unloaded. While somebody holds an asset, all callers get the same one.
/// </summary>
public interface IBundle
{
    IReadOnlyList<string> Names { get; }

    bool Contains(string name);

    object? Load(string name, Type type);

    IRequest<object> LoadAsync(string name, Type type);

    void Unload();

    T? Load<T>(string name)
        where T : class => Load(name, typeof(T)) as T;
}
