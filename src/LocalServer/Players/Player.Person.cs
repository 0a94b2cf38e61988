namespace Veltrane.LocalServer;

// What others see of a player. All of it reads the record without drawing it into a change.
public sealed partial class Player : IPerson
{
    public ZVMUserData Sheet => record.Lobby.userData!;

    public string Nickname => Sheet.m_UserNickName;

    public int Level => Sheet.m_UserLevel;

    /// <summary>Without a choice, whoever stands first in the lobby, or else the oldest unit.</summary>
    public (int UnitId, int SkinId) Face
    {
        get
        {
            var army = Sheet.m_ArmyData;
            var shown = Peek<ProfilePage>();
            var unit =
                shown.UnitId > 0
                    ? null
                    : army.GetUnitFromUID(Sheet.GetBackgroundUnitInfo(0)?.unitUid ?? 0) ?? army.m_dicMyUnit.Values.FirstOrDefault();
            return unit is null ? (shown.UnitId, shown.SkinId) : (unit.m_UnitID, unit.m_SkinID);
        }
    }

    public int FrameId => Peek<ProfileFrame>().ItemId;

    public string Comment => record.Greeting;

    public IReadOnlyList<int> Emblems => Peek<ProfilePage>().Emblems;

    /// <summary>The squad on the profile: as it was when the player chose it, or as it is now if he wants that.</summary>
    public ZVMDummyDeckData? Squad =>
        (Sheet.m_UserOption.m_bAutoSyncFriendDeck ? null : Peek<ProfilePage>().Squad?.DeepCopy())
        ?? Squads.Public(Sheet, new(ZVM_DECK_TYPE.NDT_NORMAL, Peek<ProfilePage>().SquadIndex));

    public bool IsHere => Session is not null;

    /// <summary>A feature's state, only to be read: unlike <see cref="State"/> it does not draw the player into the change.</summary>
    public T Peek<T>()
        where T : class, new() => record.State<T>();

    /// <summary>Whether the company is far enough for a part of the game.</summary>
    public bool HasOpened(ContentsType content) =>
        Sheet.IsSuperUser()
        || ZVMTempletContainer<ZVMContentUnlockTemplet>
            .Values.Where(lockUp => lockUp.m_eContentsType == content)
            .All(lockUp => ZVMContentUnlockManager.IsContentUnlocked(Sheet, lockUp.m_UnlockInfo));

    /// <summary>When the player was last here. A server that was killed has not noted when he left, so his sign-in counts too.</summary>
    public DateTime LastVisit
    {
        get
        {
            var (came, left) = (ServiceTime.ToUtcTime(Sheet.m_ZVMUserDateData.m_LastLogInTime), Sheet.m_ZVMUserDateData.m_LastLogOutTime);
            return IsHere ? ServiceTime.UtcNow
                : came > left ? came
                : left;
        }
    }
}
