namespace Veltrane.Model;

public sealed partial class ZVMWarfareTemplet : IZVMTemplet
{
    public int m_WarfareID;
    public string m_WarfareStrID = "";
    public string m_WarfareName = "";
    public string m_CutScenStrIDBefore = "";
    public string m_CutScenStrIDAfter = "";

    public ZVMStageTemplet? StageTemplet { get; set; }

    public int Key => m_WarfareID;

    public static ZVMWarfareTemplet? Find(int key) => ZVMTempletContainer<ZVMWarfareTemplet>.Find(key);

    public static ZVMWarfareTemplet? Find(string key) => ZVMTempletContainer<ZVMWarfareTemplet>.Find(key);
}
