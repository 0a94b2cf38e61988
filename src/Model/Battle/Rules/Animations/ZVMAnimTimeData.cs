namespace Veltrane.Model;

/// <summary>The animations of one model and their lengths in seconds.</summary>
public sealed class ZVMAnimTimeData
{
    public Dictionary<string, float> m_dicAnimTime = [];

    /// <summary>From the pairs {name, length} of the open table. The first length of a name counts.</summary>
    public void LoadFromLUA(ZVMLua cZVMLua)
    {
        foreach (var _ in cZVMLua.OpenRows())
        {
            var (name, length) = ("", 0f);
            cZVMLua.GetData(1, ref name);
            cZVMLua.GetData(2, ref length);
            m_dicAnimTime.TryAdd(name, length);
        }
    }
}
