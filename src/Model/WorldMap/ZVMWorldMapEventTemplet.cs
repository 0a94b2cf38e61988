namespace Veltrane.Model;

public sealed partial class ZVMWorldMapEventTemplet : IZVMTemplet
{
    public int worldmapEventID;
    public ZVM_WORLDMAP_EVENT_TYPE eventType;

    public int Key => worldmapEventID;

    public static ZVMWorldMapEventTemplet? Find(int key) => ZVMTempletContainer<ZVMWorldMapEventTemplet>.Find(key);
}
