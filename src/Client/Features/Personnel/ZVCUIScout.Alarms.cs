namespace Veltrane.Client;

// Pieces that suffice for a unit have a red dot until the player has looked at them.
public sealed partial class ZVCUIScout
{
    public static bool IsReddotNeeded(ZVMUserData? userData, int pieceID) =>
        userData is not null
        && ZVMTempletContainer<ZVMPieceTemplet>.Find(pieceID)?.CanExchange(userData) == ZVM_ERROR_CODE.NEC_OK
        && !IsAlarmOffRegistered(pieceID);

    public static bool IsAlarmOffRegistered(int pieceID) => StoredSettings.Store.GetInt(AlarmOffKey(pieceID)) == 1;

    /// <summary>The next saving takes it along, at the latest when the game ends: the frame that shows a piece must not wait for the disk.</summary>
    public static void RegisterAlarmOff(int pieceID) => StoredSettings.Store.SetInt(AlarmOffKey(pieceID), 1);

    public static void UnregisgerAlarmOff(int pieceID) => StoredSettings.Store.Delete(AlarmOffKey(pieceID));

    static string AlarmOffKey(int pieceID) => $"SCOUT_ALARM_OFF_{pieceID}";

    static ZVMPieceTemplet? FindReddotTargetUnit() =>
        Offered
            .Where(static piece => IsReddotNeeded(ZVCScenManager.CurrentUserData(), piece.m_PieceId))
            .OrderByDescending(static piece => ZVMUnitManager.GetUnitTempletBase(piece.m_PieceGetUintId)?.m_ZVM_UNIT_GRADE)
            .ThenBy(static piece => piece.m_PieceGetUintId)
            .FirstOrDefault();
}
