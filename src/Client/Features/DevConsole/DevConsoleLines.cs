/*
 * Shows lines through a looping list that borrows cells and hands them back. Show sets the
 * callbacks and the count before it has the cells prepared; Keep stores returned cells for the
 * next request.
 */
namespace Veltrane.Client;

/// <summary>A list of any number of lines.</summary>
public sealed class DevConsoleLines : Component
{
    public LoopingList m_List = null!;
    public SceneObject m_pfbLine = null!;

    readonly Stack<SceneObject> spare = new();

    public void Show(IReadOnlyList<string> lines, bool fromEnd = false)
    {
        m_List.GetCell = _ => spare.Count > 0 ? spare.Pop() : m_pfbLine.Copy(Object);
        m_List.ReturnCell = Keep;
        // Reads the caller's list whenever a cell is filled, so the list must stay unchanged while
        // shown.
        m_List.FillCell = (cell, index) => cell.GetComponent<Label>()!.Text = lines[index];
        m_List.TotalCount = lines.Count;
        m_List.PrepareCells();
        if (fromEnd)
        {
            m_List.FillFromEnd();
        }
        else
        {
            m_List.JumpTo(0);
        }
    }

    void Keep(SceneObject cell)
    {
        cell.Hide();
        cell.SetParent(Object, keepWorld: false);
        spare.Push(cell);
    }
}
