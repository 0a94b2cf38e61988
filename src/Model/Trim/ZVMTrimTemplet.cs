/*
 * Describes a trim and works out which dungeon and which penalty apply to a run. LoadFromLua reads
 * the trim's own columns; Join then gathers the bands and penalties from the static lists of
 * ZVMTrimDungeonTemplet and ZVMTrimCombatPenaltyTemplet, so those must be filled first. FindStage
 * turns a stage into a dungeon id and leaves the choice of band to FindDungeon. PenaltyFor relies
 * on the order that Join gives the penalties, and Validate checks the joined result.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A run of three stages, whose dungeons depend on the level at which it is played.</summary>
public sealed class ZVMTrimTemplet : IZVMTemplet
{
    public const int TrimDungeonCount = 3;

    public int TrimId;

    string m_OpenTag = "";

    public static IEnumerable<ZVMTrimTemplet> Values => ZVMTempletContainer<ZVMTrimTemplet>.Values;

    public int Key => TrimId;

    public int[] TrimDungeonIds { get; } = new int[TrimDungeonCount];

    public string TirmGroupName { get; private init; } = "";

    public string TirmGroupNameKOR { get; private init; } = "";

    public string TirmGroupDesc { get; private init; } = "";

    public string TirmGroupDescKOR { get; private init; } = "";

    public string TrimGroupBGPrefab { get; private init; } = "";

    public string TrimBGColor { get; private init; } = "";

    /// <summary>
    /// The highest level that a band of any stage reaches; 0 before Join, or when there are no
    /// bands.
    /// </summary>
    public int MaxTrimLevel { get; private set; }

    /// <summary>For each stage its bands of levels, the lowest first.</summary>
    public Dictionary<int, List<ZVMTrimDungeonTemplet>> TrimDungeonTemplets { get; } = [];

    /// <summary>The mildest first.</summary>
    public List<ZVMTrimCombatPenaltyTemplet> TrimCombatPenaltyList { get; private set; } = [];

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVMTrimTemplet? Find(int key) => ZVMTempletContainer<ZVMTrimTemplet>.Find(key);

    /// <param name="stage">From 0. A run has no stage behind its last one.</param>
    public ZVMTrimDungeonTemplet? FindStage(int stage, int trimLevel) =>
        stage is >= 0 and < TrimDungeonCount ? FindDungeon(TrimDungeonIds[stage], trimLevel) : null;

    /// <summary>
    /// Null for an unknown dungeon id as well as for a level outside its bands; of several matching
    /// bands the first is taken.
    /// </summary>
    public ZVMTrimDungeonTemplet? FindDungeon(int trimDungeonId, int trimLevel) =>
        TrimDungeonTemplets.GetValueOrDefault(trimDungeonId)?.Find(band => band.IsValidateLevel(trimLevel));

    /// <param name="shortfall">As <see cref="ZVMTrimPointTemplet.ShortfallOf"/> tells it.</param>
    public ZVMBattleConditionTemplet? PenaltyFor(int shortfall) =>
        shortfall > 0
        && (TrimCombatPenaltyList.Find(row => row.LowCombatRate > shortfall) ?? TrimCombatPenaltyList.LastOrDefault()) is { } row
            ? ZVMBattleConditionManager.GetTempletByStrID(row.BattleConditionId)
            : null;

    public static ZVMTrimTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMTrimTemplet
        {
            m_OpenTag = lua.GetText("m_OpenTag"),
            TirmGroupName = lua.GetText("TrimGroupName"),
            TirmGroupNameKOR = lua.GetText("TrimGroupName_KOR"),
            TirmGroupDesc = lua.GetText("TrimGroupDesc"),
            TirmGroupDescKOR = lua.GetText("TrimGroupDesc_KOR"),
            TrimGroupBGPrefab = lua.GetText("TrimGroupBGPrefab"),
            TrimBGColor = lua.GetText("TrimBGColor"),
        };
        // Stops at the first missing id. It is evaluated ahead of the return, so the stage ids are
        // read even if TrimID is missing.
        var hasStages = Enumerable.Range(0, TrimDungeonCount).All(i => lua.GetData($"TrimDungeonID_{i + 1}", ref row.TrimDungeonIds[i]));
        return lua.Whole(lua.GetData("TrimID", ref row.TrimId) && hasStages, row);
    }

    public void Join()
    {
        foreach (var id in TrimDungeonIds)
        {
            // Assigning by key lets Join run again and lets two stages share a dungeon id, where
            // Add would throw. FindAll keeps the order of TrimDungeonList, and the walk in
            // Validate depends on that order.
            TrimDungeonTemplets[id] = ZVMTrimDungeonTemplet.TrimDungeonList.FindAll(band => band.TrimDungeonId == id);
        }

        // DefaultIfEmpty supplies a 0 when there are no bands; Max would throw on an empty
        // sequence of ints.
        MaxTrimLevel = TrimDungeonTemplets
            .Values.SelectMany(static bands => bands)
            .Select(static band => band.TrimLevelHigh)
            .DefaultIfEmpty()
            .Max();
        // Ascending order makes PenaltyFor pick the nearest rate above the shortfall. With rates
        // 1000 and 2000, a shortfall of 1500 gets the second row, and so does 2500, as the last
        // one.
        TrimCombatPenaltyList =
        [
            .. ZVMTrimCombatPenaltyTemplet.PenaltyTempletList.Where(row => row.TrimId == TrimId).OrderBy(static row => row.LowCombatRate),
        ];
    }

    public void Validate()
    {
        Require(TrimCombatPenaltyList.Count > 0, $"[ZVMTrimTemplet] Trim에 Combat 패널티가 존재하지 않음 :{TrimId}");
        foreach (var (id, bands) in TrimDungeonTemplets)
        {
            Require(bands.Count > 0, $"[ZVMTrimTemplet] Trim 던전이 존재하지 않음 Trim ID :{TrimId} TrimDungeon ID : {id}");
            // The bands have to follow on from level 1 without a gap. After 1 to 10 the next one
            // must contain 11: 11 to 20 passes, 12 to 20 doesn't.
            var level = 1;
            foreach (var band in bands)
            {
                Require(
                    band.IsValidateLevel(level),
                    $"[ZVMTrimTemplet] TrimDungeon 레벨 범위가 벗어남 TrimDungeonId :{id}, High Level : {band.TrimLevelHigh}"
                );
                level = band.TrimLevelHigh + 1;
            }
        }
    }
}
