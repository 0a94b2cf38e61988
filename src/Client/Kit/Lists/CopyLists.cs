namespace Veltrane.Client;

/// <summary>For lists short enough to have an object for every entry; long ones take a <see cref="CellPool{T}"/>.</summary>
public static class CopyLists
{
    /// <summary>Copies the template until the list has that many, and shows just so many.</summary>
    public static void ShowCopies<T>(this List<T> copies, int count, T template, SceneObject parent, Action<T>? init = null)
        where T : Component
    {
        while (copies.Count < count)
        {
            copies.Add(template.Copy(parent));
            init?.Invoke(copies[^1]);
        }

        foreach (var (i, copy) in copies.Index())
        {
            copy.Object.SetActive(i < count);
        }
    }
}
