namespace Veltrane.Client;

/// <summary>Objects in the order of their names, of which the first few are shown: the segments of a bar.</summary>
static class NamedRow
{
    /// <summary>The listed objects, or the children where the list does not have as many.</summary>
    public static List<SceneObject> Of(SceneObject parent, List<SceneObject> listed) =>
        [
            .. (listed.Count == parent.ChildCount ? listed : parent.Children).OrderBy(
                static one => one.Name,
                StringComparer.InvariantCulture
            ),
        ];

    public static void ShowFirst(List<SceneObject> row, int count)
    {
        for (var i = 0; i < row.Count; i++)
        {
            row[i].SetActive(i < count);
        }
    }
}
