/*
 * Stores the chosen penalties as comma-separated keys in the device settings, and turns them back
 * into table rows for the text, the battle conditions and the request. Reading and writing both
 * build the settings key from the account and CurBossID, so a change of boss changes which set is
 * meant. SelfPenalties parses the stored text anew at each use, so nothing here has to be
 * refreshed after a write.
 */
using System.Globalization;

namespace Veltrane.Client;

// The penalties that a player has chosen stay on the device, for each account and boss.
public sealed partial class ZVCFierceBattleSupportDataMgr
{
    string StoredPenalties => StoredSettings.Store.GetString(GetCurPenaltyKey(CurBossID));

    /// <summary>
    /// A stored "101,205," splits into three pieces; the last is empty, fails to parse and is
    /// dropped, as is a number that the penalty table does not know.
    /// </summary>
    IEnumerable<ZVMFiercePenaltyTemplet> SelfPenalties =>
        StoredPenalties
            .Split(',')
            .Select(static piece => int.TryParse(piece, CultureInfo.InvariantCulture, out var id) ? ZVMFiercePenaltyTemplet.Find(id) : null)
            .OfType<ZVMFiercePenaltyTemplet>();

    public static string GetCurPenaltyKey(int targetBossID) =>
        $"FIERCE_PENALTY_{ZVCScenManager.CurrentUserData()?.m_UserUID}_{targetBossID}";

    public static void DeleteCurBossPenaltyData(int targetBossID) => StoredSettings.Store.Delete(GetCurPenaltyKey(targetBossID));

    public void SetSelfPenalty(List<int>? lstPenalyIDs)
    {
        if (lstPenalyIDs is { Count: > 0 })
        {
            var stored = string.Join(',', lstPenalyIDs) + ",";
            StoredSettings.Store.SetString(GetCurPenaltyKey(CurBossID), stored);
            Log.Debug($"<color=red>[격전지원:패널티]SetCurBossSelfPenalty - {stored}</color>");
        }
        else
        {
            DeleteCurBossPenaltyData(CurBossID);
        }
    }

    public List<int> GetSelfPenalty()
    {
        if (StoredPenalties is { Length: > 0 } stored)
        {
            Log.Debug($"<color=red>[격전지원:패널티]GetCurBossSelfPenalty - {stored}</color>");
        }

        return [.. SelfPenalties.Select(static penalty => penalty.Key)];
    }

    public List<ZVMBattleConditionTemplet> GetSelfPenaltyBattleCondList() =>
        [.. SelfPenalties.Select(static penalty => penalty.battleCondition).OfType<ZVMBattleConditionTemplet>()];

    public string GetStringCurBossSelfPenalty()
    {
        // Rates of 300 and 200 give 5 and the plus text. A set that cancels out to 0 still gets a
        // text; only an empty set gives none.
        var rate = SelfPenalties.Sum(static penalty => penalty.FierceScoreRate) / 100;
        var key = rate < 0 ? "SI_PF_FIERCE_BATTLE_PENALTY_INFO_MINUS_TEXT" : "SI_PF_FIERCE_BATTLE_PENALTY_INFO_PLUS_TEXT";
        return SelfPenalties.Any() ? ZVCStringTable.GetString(key, Math.Abs(rate)) : "";
    }

    /// <summary>Sends the chosen burdens. They count only against a boss at its highest level.</summary>
    public void SendPenaltyReq()
    {
        // Only a boss found below its highest level holds the request back; one that is not in the
        // list, or a missing list, does not.
        if (GetBossGroupList()?.Find(boss => boss.FierceBossID == CurBossID) is null or { IsBossMaxLevel: true })
        {
            ZVCPacketSender.Send_ZVMPacket_FIERCE_PENALTY_REQ(CurBossID, GetSelfPenalty());
        }
    }
}
