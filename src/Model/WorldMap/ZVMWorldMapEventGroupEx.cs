namespace Veltrane.Model;

public static class ZVMWorldMapEventGroupEx
{
    extension(ZVMWorldMapEventGroup group)
    {
        public void Clear() => (group.worldmapEventID, group.eventUid) = (0, 0);

        /// <summary>The player's squads are in this dive.</summary>
        public bool IsDiveUnderWay(ZVMUserData? user) => group.eventUid > 0 && user?.m_DiveGameData?.DiveUid == group.eventUid;

        /// <summary>Its time has passed, or it was begun and left: all that remains is to clear it away.</summary>
        public bool IsDiveOver(ZVMUserData? user, DateTime utcNow) =>
            group.eventGroupEndDate < utcNow || (group.eventUid > 0 && !group.IsDiveUnderWay(user));
    }
}
