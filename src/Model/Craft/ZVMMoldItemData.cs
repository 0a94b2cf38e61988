namespace Veltrane.Model;

public sealed partial class ZVMMoldItemData : ISerializable
{
    public int m_MoldID;
    public long m_Count;

    public ZVMMoldItemData() { }

    public ZVMMoldItemData(int moldID, long count)
    {
        m_MoldID = moldID;
        m_Count = count;
    }
}
