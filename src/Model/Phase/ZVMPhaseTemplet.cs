/*
 * Describes a phase run and answers questions about the position of its dungeons. The steps come
 * from PhaseList, which Join looks up; until then, or for an unknown group, there are no steps and
 * the position checks say no. Positions count from 0 in the order of that list, and
 * ZVCPhaseManager uses them to follow the running run.
 */
namespace Veltrane.Model;

/// <summary>A stage's battle that is a run of dungeons: what it shows and what it gives.</summary>
public sealed partial class ZVMPhaseTemplet : IZVMTemplet
{
    /// <summary>
    /// Filled once by LoadFromLua and shown to callers through the read-only Rewards.
    /// </summary>
    readonly List<DungeonReward> rewards = [];
    int phaseGroupId;
    bool m_bBonus_Resource;

    /// <summary>0 for the player's own decks.</summary>
    public int m_UseEventDeck;

    public string m_CutScenStrIDBefore = "";
    public string m_CutScenStrIDAfter = "";

    /// <summary>Covers the way from one dungeon to the next, where the dungeons have nothing of their own.</summary>
    public string m_Intro = "";

    /// <inheritdoc cref="m_Intro"/>
    public string m_Outro = "";

    public string m_LoadingImage = "";
    public DUNGEON_GAME_MISSION_TYPE m_DGMissionType_1;
    public int m_DGMissionValue_1;
    public DUNGEON_GAME_MISSION_TYPE m_DGMissionType_2;
    public int m_DGMissionValue_2;
    public int m_RewardUserEXP;
    public int m_RewardUnitEXP;
    public int m_RewardCredit_Min;
    public int m_RewardCredit_Max;

    public static IReadOnlyCollection<ZVMPhaseTemplet> Values => ZVMTempletContainer<ZVMPhaseTemplet>.Values;

    public int Key => Id;

    public int Id { get; set; }

    public string StrId { get; set; } = "";

    public string Name { get; set; } = "";

    public string Desc { get; set; } = "";

    public string Icon { get; set; } = "";

    public int PhaseLevel { get; set; }

    /// <summary>
    /// Neither LoadFromLua nor Join sets it. ZVCPhaseManager finds the clear record through it, so
    /// while it is null the phase counts as not cleared.
    /// </summary>
    public ZVMStageTemplet? StageTemplet { get; set; }

    public ZVMPhaseGroupTemplet? PhaseList { get; set; }

    public ZVMDungeonEventDeckTemplet? EventDeckTemplet { get; set; }

    public bool BonusResult => m_bBonus_Resource;

    public IReadOnlyList<DungeonReward> Rewards => rewards;

    /// <summary>In the order in which they are fought.</summary>
    public IEnumerable<ZVMDungeonTempletBase> Dungeons =>
        PhaseList?.List.Select(static step => step.Dungeon).OfType<ZVMDungeonTempletBase>() ?? [];

    public static ZVMPhaseTemplet? Find(int key) => ZVMTempletContainer<ZVMPhaseTemplet>.Find(key);

    public static ZVMPhaseTemplet? Find(string key) => ZVMTempletContainer<ZVMPhaseTemplet>.Find(key);

    /// <summary>
    /// The index is the place in the list, not PhaseOrder. Null when it is out of range or there is
    /// no list.
    /// </summary>
    public ZVMPhaseOrderTemplet? GetPhase(int index) => PhaseList?.List.ElementAtOrDefault(index);

    public int GetPhaseCount() => PhaseList?.List.Count ?? 0;

    /// <summary>
    /// With three dungeons only index 2 is the last. Without a list the comparison with null is
    /// false.
    /// </summary>
    public bool IsLastStageIndex(int index) => PhaseList?.List.Count == index + 1;

    /// <summary>
    /// The null test matters: without it, a null dungeon would equal the missing dungeon of a phase
    /// that has no steps, and the answer would be true.
    /// </summary>
    public bool IsFirstPhase(ZVMDungeonTempletBase? dungeon) => dungeon is not null && GetPhase(0)?.Dungeon == dungeon;

    /// <summary>
    /// Compares the dungeon, not the position, so a dungeon that is fought twice and also ends the
    /// run counts as last both times. Without steps the index is -1, which GetPhase answers with
    /// null.
    /// </summary>
    public bool IsLastPhase(ZVMDungeonTempletBase? dungeon) => dungeon is not null && GetPhase(GetPhaseCount() - 1)?.Dungeon == dungeon;

    public bool HasDungeon(int dungeonID) => Dungeons.Any(dungeon => dungeon.m_DungeonID == dungeonID);

    public bool IsUsingEventDeck() => m_UseEventDeck != 0;

    /// <summary>
    /// Math.Max covers a maximum below the minimum, such as one left at 0: 100 and 0 give
    /// Range(100, 101), while 100 and 200 give Range(100, 201).
    /// </summary>
    public int DecideRewardCredit() => RandomGenerator.Range(m_RewardCredit_Min, Math.Max(m_RewardCredit_Min, m_RewardCredit_Max) + 1);
}
