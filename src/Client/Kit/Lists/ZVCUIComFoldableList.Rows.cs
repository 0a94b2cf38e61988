namespace Veltrane.Client;

public sealed partial class ZVCUIComFoldableList
{
    readonly Dictionary<int, ZVCUIComFoldableListSlot> m_dicMajorSlot = [];
    readonly Dictionary<(int, int), ZVCUIComFoldableListSlot> m_dicMinorSlot = [];

    /// <summary>Logs the first fault.</summary>
    public static bool ValidateInput(List<Element> lstElement)
    {
        HashSet<int> majors = [];
        HashSet<(int, int)> minors = [];
        foreach (var one in lstElement.OrderBy(static one => one.isMinor))
        {
            var fault =
                one.isMajor ? (majors.Add(one.MajorKey) ? null : "Major key duplicate!")
                : !majors.Contains(one.MajorKey) ? $"There is no Major Key {one.MajorKey}"
                : !minors.Add(one.KeyPair) ? $"Minor Key Duplicate : {one.MajorKey}, {one.MinorKey}"
                : null;
            if (fault is not null)
            {
                Log.Error(fault);
                return false;
            }
        }

        return true;
    }

    /// <summary>Sorts the given list. Afterwards nothing is selected, but a row that is used again keeps its toggle as it was.</summary>
    public void BuildList(List<Element> lstElement, OnSelectList? onSelect)
    {
        if (m_scrollRect?.Content is not { } content)
        {
            Log.Error(m_scrollRect is null ? "ScrollRect null!!" : "ScrollRect content null!!");
            return;
        }

        ValidateInput(lstElement);
        dOnSelectList = onSelect;
        (m_SelectedMajorIndex, m_SelectedMinorIndex) = (-1, -1);
        m_lstSelectableElements.Clear();
        Queue<ZVCUIComFoldableListSlot> spareMajors = new(m_dicMajorSlot.Values);
        Queue<ZVCUIComFoldableListSlot> spareMinors = new(m_dicMinorSlot.Values);
        m_dicMajorSlot.Clear();
        m_dicMinorSlot.Clear();
        lstElement.Sort(static (a, b) => a.CompareTo(b));
        foreach (var element in lstElement)
        {
            AddRow(element, element.isMajor ? spareMajors : spareMinors, content);
        }

        foreach (var spare in spareMajors.Concat(spareMinors))
        {
            spare.Object.Destroy();
        }

        foreach (var key in m_dicMajorSlot.Keys)
        {
            FoldSlot(key, bOpen: false);
        }
    }

    public ZVCUIComFoldableListSlot? GetSlot(bool bMajor, int majorKey, int minorKey) =>
        bMajor ? GetMajorSlot(majorKey) : GetMinorSlot(majorKey, minorKey);

    public ZVCUIComFoldableListSlot? GetMajorSlot(int majorKey) => m_dicMajorSlot.GetValueOrDefault(majorKey);

    public ZVCUIComFoldableListSlot? GetMinorSlot(int majorKey, int minorKey) => m_dicMinorSlot.GetValueOrDefault((majorKey, minorKey));

    void AddRow(Element element, Queue<ZVCUIComFoldableListSlot> spares, SceneObject content)
    {
        var major = GetMajorSlot(element.MajorKey);
        if (element.isMinor && major is null)
        {
            Log.Error($"Logic Error : MajorKey {element.MajorKey} slot not created! ");
            return;
        }

        if (GetSlot(element.isMajor, element.MajorKey, element.MinorKey) is not null)
        {
            return;
        }

        var row = spares.TryDequeue(out var spare) ? spare : (element.isMajor ? m_pfbMajor : m_pfbMinor).Copy(content);
        row.ClearChild();
        row.Object.Show();
        row.Object.MakeLast();
        row.SetData(element, OnSelectSlot);
        row.SetToggleGroup(element.isMajor ? m_MajorToggleGroup : m_MinorToggleGroup);
        if (element.isMajor)
        {
            m_dicMajorSlot[element.MajorKey] = row;
        }
        else
        {
            major?.AddChild(row);
            m_dicMinorSlot[element.KeyPair] = row;
        }

        if (element.isMinor || m_bCanSelectMajor)
        {
            m_lstSelectableElements.Add(element);
        }
    }
}
