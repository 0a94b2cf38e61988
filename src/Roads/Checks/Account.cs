using System.Globalization;

namespace Veltrane.Roads;

/// <summary>
/// What the company has gained and lost on a road, by name and number. It lies beside the road, so that a wrong amount, a reward paid twice
/// or a limit that does not renew shows at once, also where the road does not look.
/// </summary>
/// <param name="file">Where the account is that was accepted last.</param>
sealed class Account(string file)
{
    /// <summary>
    /// Left out by a part of the field's name: moments, the numbers of single things, what a battle measures, and what is drawn at random
    /// or arranged by the player.
    /// </summary>
    static readonly string[] Passing =
    [
        "Date",
        "date",
        "Time",
        "time",
        "Ticks",
        "SeasonI",
        "seasonI",
        "WeekI",
        "Uid",
        "UID",
        "uid",
        "PvpHistor",
        "tileValueList",
        "IDList",
        "IndexList",
        "LeaderIndex",
        "backGroundInfo",
        "furnitures",
        "presets",
        "m_UserOption",
        "tabId",
        "rewardData",
        nameof(ZVMUserData.m_DiveGameData),
    ];

    /// <summary>Parts of the record that say again what others say, that are days or under way, or that the client asks for only at times.</summary>
    static readonly string[] Repeated = ["Standings", "MissionDays", "BossDay", "RunningWarfare", "SeasonPass"];

    /// <summary>Counted by name instead.</summary>
    static readonly string[] Counted =
    [
        nameof(ZVMDungeonClearData.missionReward),
        nameof(ZVMArmyData.m_dicMyUnit),
        nameof(ZVMArmyData.m_dicMyShip),
        nameof(ZVMArmyData.m_dicMyOperator),
        nameof(ZVMArmyData.m_dicMyTrophy),
        nameof(ZVMInventoryData.m_ItemMiscData),
        nameof(ZVMInventoryData.m_ItemEquipData),
    ];

    /// <summary>By the player's number: a road may sign several in.</summary>
    readonly Dictionary<long, Dictionary<string, string>> openings = [];

    /// <summary>Called in every frame in which somebody is signed in.</summary>
    public void Open(ZVMUserData user)
    {
        if (!openings.ContainsKey(user.m_UserUID))
        {
            openings.Add(user.m_UserUID, Take(user));
        }
    }

    /// <param name="user">Null if nobody was ever signed in.</param>
    public void Close(ZVMUserData? user, bool isAccepted)
    {
        var lines = user is not null && openings.TryGetValue(user.m_UserUID, out var opening) ? Differences(opening, Take(user)) : [];
        if (isAccepted)
        {
            File.WriteAllLines(file, lines);
            return;
        }

        var accept = $"tools/accept {Path.GetFileNameWithoutExtension(file)}";
        if (!File.Exists(file))
        {
            throw new RoadFailure($"the road has no account yet of what the company gains and loses on it. To write one: {accept}");
        }

        var accepted = File.ReadAllLines(file);
        var changes = accepted
            .Except(lines)
            .Select(static line => $"  - {line}")
            .Concat(lines.Except(accepted).Select(static line => $"  + {line}"));
        if (string.Join('\n', changes) is { Length: > 0 } told)
        {
            throw new RoadFailure(
                $"the company gains and loses something else on this road than it did (-: before, +: now).\n{told}\nIf that is meant: {accept}"
            );
        }
    }

    static List<string> Differences(Dictionary<string, string> before, Dictionary<string, string> after)
    {
        var outdated = before
            .Concat(after)
            .Where(static line => line.Value == RecordCheck.Outdated)
            .Select(static line => line.Key)
            .ToList();
        return
        [
            .. before
                .Keys.Union(after.Keys)
                .Where(path => before.GetValueOrDefault(path) != after.GetValueOrDefault(path) && !outdated.Exists(path.StartsWith))
                .Order(StringComparer.Ordinal)
                .Select(path => $"{path} {Difference(path, before.GetValueOrDefault(path, "0"), after.GetValueOrDefault(path, "0"))}"),
        ];
    }

    static string Difference(string path, string before, string after) =>
        !path.EndsWith("id", StringComparison.OrdinalIgnoreCase) && Number(before) is { } from && Number(after) is { } to
            ? (to - from).ToString("+#,0.####;-#,0.####", CultureInfo.InvariantCulture)
            : $"{before} -> {after}";

    static decimal? Number(string text) =>
        text == "True" ? 1
        : decimal.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
        : null;

    static Dictionary<string, string> Take(ZVMUserData user)
    {
        Dictionary<string, string> lines = [];
        foreach (var (path, value) in RecordCheck.Lines(static name => Passing.Any(name.Contains) || Counted.Contains(name)))
        {
            // The name of an entry is mostly a field of it, too.
            if (!path.Contains($"[{value}].", StringComparison.Ordinal) && !Repeated.Any(path.StartsWith))
            {
                lines[path.Replace("Join.userData.", "").Replace("Join.", "")] = value;
            }
        }

        foreach (var one in Counts(user).Where(static one => one.Number != 0).GroupBy(static one => one.Name, static one => one.Number))
        {
            lines[one.Key] = one.Sum().ToString(CultureInfo.InvariantCulture);
        }

        return lines;
    }

    static IEnumerable<(string Name, long Number)> Counts(ZVMUserData user)
    {
        var (army, stock) = (user.m_ArmyData, user.m_InventoryData);
        foreach (var item in stock.MiscItems.Values)
        {
            yield return (item.GetTemplet()?.m_ItemMiscStrID ?? $"item {item.ItemID}", item.TotalCount);
        }

        foreach (var piece in stock.EquipItems.Values)
        {
            yield return (ZVMItemManager.GetEquipTemplet(piece.m_ItemEquipID)?.m_ItemEquipStrID ?? $"equipment {piece.m_ItemEquipID}", 1);
            yield return ("equipment, levels", piece.m_EnchantLevel);
            yield return ("equipment, experience", piece.m_EnchantExp);
            yield return ("equipment, sockets", piece.potentialOption is null ? 0 : 1);
        }

        foreach (var unit in army.m_dicMyUnit.Values.Concat(army.m_dicMyShip.Values).Concat(army.m_dicMyTrophy.Values))
        {
            yield return (NameOf(unit.m_UnitID), 1);
            yield return ("units, levels", unit.m_UnitLevel);
            yield return ("units, experience", unit.m_iUnitLevelEXP);
            yield return ("units, limits broken", unit.m_LimitBreakLevel);
            yield return ("units, skill levels", unit.m_aUnitSkillLevel.Sum());
            yield return ("units, loyalty", unit.loyalty);
            yield return ("units, for life", unit.isPermanentContract ? 1 : 0);
        }

        foreach (var one in army.m_dicMyOperator.Values)
        {
            yield return (NameOf(one.id), 1);
            yield return ("operators, levels", one.level);
            yield return ("operators, experience", one.exp);
            yield return ("operators, skill levels", (one.mainSkill?.level ?? 0) + (one.subSkill?.level ?? 0));
        }
    }

    static string NameOf(int unit) => ZVMUnitManager.GetUnitTempletBase(unit)?.m_UnitStrID ?? $"unit {unit}";
}
