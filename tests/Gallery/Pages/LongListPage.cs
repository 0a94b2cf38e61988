/*
 * Opens one layout that holds two LoopingLists and sets both up through the same Fill, which
 * supplies the delegates that get, return and fill cells. Returned cells wait on a stack and are
 * used again before new ones are created.
 */
namespace Veltrane.Gallery;

/// <summary>A list of ten thousand rows and a grid beside it, both with cells only for what is in view.</summary>
sealed class LongListPage : GalleryPage
{
    const int Count = 10_000;

    public override string Name => "LONG_LIST";

    public override void Show(SceneObject stage)
    {
        var page = AssetSource.Load<Layout>("gallery", "LONG_LISTS")!.Create(stage);
        // The index counts from zero, so the last one, 9,999, is shown as entry 10,000.
        Fill(
            page.FindDeep("Rows")!,
            "ROW_ENTRY",
            static (cell, index) => cell.Find("Text")!.GetComponent<Label>()!.Text = $"Entry {index + 1:N0}"
        );
        Fill(page.FindDeep("Cells")!, "SLOT", static (cell, index) => cell.Find("Count")!.GetComponent<Label>()!.Text = $"{index + 1:N0}");
    }

    static void Fill(SceneObject holder, string cell, Action<SceneObject, int> fill)
    {
        // Each call has its own stack, so row cells and grid cells never mix.
        var spare = new Stack<SceneObject>();
        var list = holder.GetComponent<LoopingList>()!;
        var template = AssetSource.Load<Layout>("kit", cell)!;
        list.GetCell = _ => spare.Count > 0 ? spare.Pop() : template.Create(holder);
        list.ReturnCell = returned =>
        {
            returned.Hide();
            returned.SetParent(holder, keepWorld: false);
            spare.Push(returned);
        };
        list.FillCell = fill;
        // The delegates are set before this point, so they are in place when PrepareCells runs.
        list.TotalCount = Count;
        list.PrepareCells();
    }
}
