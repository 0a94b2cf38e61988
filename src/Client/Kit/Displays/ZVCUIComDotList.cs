namespace Veltrane.Client;

/// <summary>A dot for each page, the present one in its own colour.</summary>
public sealed class ZVCUIComDotList : Component
{
    /// <summary>At least one: further ones are made like it.</summary>
    public List<Image> m_lstDots = [];

    public Color m_colSelected = new(1, 0.698f, 0.141f);
    public Color m_colBase = new(0.231f, 0.290f, 0.412f);

    [NotInLayout]
    public int m_MaxCount { get; private set; } = 1;

    public void SetMaxCount(int value)
    {
        if (value < 1 || m_lstDots.Count == 0)
        {
            return;
        }

        while (m_lstDots.Count < value)
        {
            m_lstDots.Add(m_lstDots[0].Object.Copy(m_lstDots[0].Object.Parent).GetComponent<Image>()!);
        }

        m_MaxCount = value;
        for (var i = 0; i < m_lstDots.Count; i++)
        {
            m_lstDots[i].Object.SetActive(i < value);
        }
    }

    public void SetIndex(int index)
    {
        for (var i = 0; i < m_lstDots.Count; i++)
        {
            m_lstDots[i].Color = i == index ? m_colSelected : m_colBase;
        }
    }
}
