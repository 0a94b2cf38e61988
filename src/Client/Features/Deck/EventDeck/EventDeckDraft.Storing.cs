using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.Client;

// As the device keeps it: 0/1001&3/1004&s_2001o|3001l^355 is two units by slot, ship, operator, and leader 3 of the player 55.
public sealed partial class EventDeckDraft
{
    public string SaveDungeonDeck()
    {
        var (text, culture) = (new StringBuilder(), CultureInfo.InvariantCulture);
        foreach (var (index, uid) in Units.OrderBy(static entry => entry.Key))
        {
            text.Append(culture, $"{index}/{uid}&");
        }

        text.Append(Army.IsHaveShipFromUID(ShipUid) ? string.Create(culture, $"s_{ShipUid}") : "");
        text.Append(Army.IsHaveOperatorFromUID(OperatorUid) ? string.Create(culture, $"o|{OperatorUid}") : "");
        return text.Append(LeaderIndex != 0 ? string.Create(culture, $"l^{LeaderIndex}{user.m_UserUID}") : "").ToString();
    }

    /// <summary>Takes what the player still has and what still fits.</summary>
    public void LoadDungeonDeck(string stored)
    {
        foreach (Match entry in UnitEntry.Matches(stored))
        {
            Place((int)Number(entry, 1), Number(entry, 2));
        }

        var (ship, one, lead) = (Number(ShipEntry.Match(stored), 1), Number(OperatorEntry.Match(stored), 1), LeaderEntry.Match(stored));
        ShipUid = ZVMDungeonEventDeckTemplet.IsUnitFitInSlot(layout.ShipSlot, Army.GetShipFromUID(ship)) ? ship : 0;
        OperatorUid = layout.IsOperatorFitInSlot(Army.GetOperatorFromUId(one)) ? one : 0;
        if (lead.Success && Number(lead, 2) == user.m_UserUID)
        {
            SetAsLeader((int)Number(lead, 1));
        }
    }

    [GeneratedRegex(@"\G(\d)/(\d+)&")]
    private static partial Regex UnitEntry { get; }

    [GeneratedRegex(@"s_(\d+)")]
    private static partial Regex ShipEntry { get; }

    [GeneratedRegex(@"o\|(\d+)")]
    private static partial Regex OperatorEntry { get; }

    [GeneratedRegex(@"l\^(\d)(\d+)")]
    private static partial Regex LeaderEntry { get; }

    static long Number(Match match, int group) =>
        long.TryParse(match.Groups[group].ValueSpan, CultureInfo.InvariantCulture, out var n) ? n : 0;
}
