namespace Veltrane.Model;

public static class ZVMWorldMapEventGroupEx
{
    public static void Clear(this ZVMWorldMapEventGroup group) => (group.worldmapEventID, group.eventUid) = (0, 0);
}
