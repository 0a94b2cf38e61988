using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.LocalServer;

/// <summary>
/// The steps of a dive. Each brings the change record that its answer carries, and applies it in the way in which the client does. So both
/// keep the same floor: the column that the squads stand on, from the first move on, and the two ahead.
/// </summary>
public sealed class DiveRun(ZVMDiveGameData dive)
{
    const int Offer = 3;

    /// <summary>Per cent.</summary>
    const int Repair = 30;
    const int StormDamage = 15;

    readonly ZVMDiveFloor floor = dive.Floor!;
    readonly ZVMDivePlayer player = dive.Player!;

    public ZVMDivePlayerState State => player.PlayerBase.State;

    /// <summary>Straight to the boss.</summary>
    public bool IsJump { get; } = dive is { Floor.SlotSets.Count: 1, Player.PlayerBase.Distance: 0 };

    /// <summary>The level of the enemies in the sector that is fought for.</summary>
    public int EnemyLevel => DiveSectors.LevelAt(Stage, IsJump ? Stage.RandomSetCount + 1 : player.PlayerBase.Distance + 1);

    /// <summary>What the squads have just met, where that was no battle.</summary>
    public ZVM_DIVE_EVENT_TYPE Met { get; private set; }

    ZVMDiveTemplet Stage => floor.Templet!;

    int LastColumn => Stage.RandomSetCount + 1;

    public static ZVMDiveGameData Begin(ZVMDiveTemplet stage, IEnumerable<ZVMDiveSquad> squads, bool isJump)
    {
        var dive = new ZVMDiveGameData
        {
            Floor = new() { stageID = stage.StageID },
            Player = new(),
        };
        var (first, boss) = (isJump ? stage.RandomSetCount + 1 : 1, stage.RandomSetCount + 1);
        for (var column = first; column <= Math.Min(boss, first + ZVMDiveFloor.MAX_DISCOVERED_SLOT_SET_COUNT - 1); column++)
        {
            dive.Floor.SlotSets.Add(DiveSectors.DrawColumn(stage, column));
        }

        foreach (var squad in squads)
        {
            dive.Player.Squads[squad.DeckIndex] = squad;
        }

        dive.Player.PlayerBase.LeaderDeckIndex = dive.Player.Squads.Values.First().DeckIndex;
        return dive;
    }

    /// <summary>Moves to a sector of the next column. The model's rules have allowed it already.</summary>
    public ZVMDiveSyncData Move(int slotIndex)
    {
        var (answer, at, column) = (new ZVMDiveSyncData(), player.PlayerBase.DeepCopy(), player.GetNextSlotSetIndex());
        var slot = floor.GetSlot(column, slotIndex)!;
        if (DiveSectors.Reveal(Stage, slot) is { } revealed)
        {
            answer.UpdatedSlots.Add(new(revealed, column, slotIndex));
            slot = revealed;
        }

        (at.PrevSlotSetIndex, at.PrevSlotIndex) = (Math.Max(at.SlotSetIndex, 0), at.SlotIndex);
        (at.SlotSetIndex, at.SlotIndex) = (column, slotIndex);
        if (slot.EventType is NDET_DUNGEON or NDET_DUNGEON_BOSS or NDET_BEACON_DUNGEON)
        {
            (at.State, at.ReservedDungeonID) = (BattleReady, slot.EventValue);
        }
        else
        {
            Met = slot.EventType;
            Arrive(at, answer);
            answer.UpdatedSquads.AddRange(Treat(slot.EventType));
        }

        answer.UpdatedPlayer = at;
        dive.UpdateDataByMove(answer);
        return answer;
    }

    /// <summary>The battle for a sector is over. Whoever has lost it is lost.</summary>
    /// <param name="hp">What the ship has left.</param>
    public ZVMDiveSyncData Settle(int deckIndex, bool isWon, float hp)
    {
        var (answer, at, squad) = (new ZVMDiveSyncData(), player.PlayerBase.DeepCopy(), player.GetSquad(deckIndex)!.DeepCopy());
        var slot = floor.GetSlot(at.SlotSetIndex, at.SlotIndex)!;
        squad.ChangeSupply(-1);
        answer.UpdatedSquads.Add(squad);
        at.ReservedDeckIndex = -1;
        if (!isWon)
        {
            squad.Kill();
            Regroup(at, deckIndex);
        }
        else
        {
            squad.CurHp = Math.Clamp(hp, 1, squad.MaxHp);
            Arrive(at, answer);
            at.ReservedDungeonID = 0;
            if (slot.EventType == NDET_DUNGEON_BOSS)
            {
                at.State = Clear;
            }
            else if (RandomGenerator.Next(100) < DiveSectors.ArtifactChance(slot.SectorType))
            {
                (at.State, at.ReservedArtifacts) = (SelectArtifact, DrawArtifacts());
            }
        }

        answer.UpdatedPlayer = at;
        dive.UpdateData(isWon, answer);
        return answer;
    }

    /// <summary>A squad without supply makes room for the next.</summary>
    public ZVMDiveSyncData Abandon(int deckIndex)
    {
        var (at, squad) = (player.PlayerBase.DeepCopy(), player.GetSquad(deckIndex)!.DeepCopy());
        squad.Kill();
        Regroup(at, deckIndex);
        var answer = new ZVMDiveSyncData { UpdatedPlayer = at, UpdatedSquads = { squad } };
        dive.UpdateData(isWin: false, answer);
        return answer;
    }

    /// <param name="artifactId">0: none of those that are offered.</param>
    public ZVMDiveSyncData Take(int artifactId)
    {
        var at = player.PlayerBase.DeepCopy();
        (at.State, at.ReservedArtifacts) = (Exploring, []);
        if (artifactId > 0)
        {
            at.Artifacts.Add(artifactId);
        }

        var answer = new ZVMDiveSyncData { UpdatedPlayer = at };
        dive.UpdateData(isWin: false, answer);
        return answer;
    }

    void Arrive(ZVMDivePlayerBase at, ZVMDiveSyncData answer)
    {
        at.State = Exploring;
        at.Distance++;
        // The column that was passed is dropped, which makes the present one the first.
        at.SlotSetIndex = 0;
        var discovered = at.Distance + ZVMDiveFloor.MAX_DISCOVERED_SLOT_SET_COUNT;
        if (discovered <= LastColumn)
        {
            answer.AddedSlotSets.Add(DiveSectors.DrawColumn(Stage, discovered));
        }
    }

    /// <summary>The others stay where the battle is, and the first of them leads.</summary>
    void Regroup(ZVMDivePlayerBase at, int lost)
    {
        var left = player.Squads.Values.Where(squad => squad.DeckIndex != lost && !squad.isDead()).ToList();
        at.State = left.Count > 0 ? BattleReady : Annihilation;
        if (left.Count > 0 && !left.Exists(squad => squad.DeckIndex == at.LeaderDeckIndex))
        {
            at.LeaderDeckIndex = left[0].DeckIndex;
        }
    }

    /// <summary>Applies the effect of an event to the squads that are left.</summary>
    List<ZVMDiveSquad> Treat(ZVM_DIVE_EVENT_TYPE met)
    {
        Action<ZVMDiveSquad>? treat = met switch
        {
            NDET_REPAIR or NDET_LOSTSHIP_REPAIR => static squad => squad.ChangeHp(squad.MaxHp * Repair / 100, 0),
            NDET_SUPPLY or NDET_LOSTSHIP_SUPPLY => static squad => squad.ChangeSupply(1),
            NDET_BEACON_STORM => static squad => squad.ChangeHpByPercentage(-StormDamage),
            _ => null,
        };
        var squads = treat is null
            ? []
            : player.Squads.Values.Where(static squad => !squad.isDead()).Select(static squad => squad.DeepCopy()).ToList();
        squads.ForEach(squad => treat!(squad));
        return squads;
    }

    /// <summary>New ones first. Empty when no more can be carried: the client says so, and goes on.</summary>
    List<int> DrawArtifacts()
    {
        var held = player.PlayerBase.Artifacts;
        return player.CanGetMoreArtifact()
            ?
            [
                .. ZVMTempletContainer<ZVMDiveArtifactTemplet>
                    .Values.Select(static row => row.ArtifactID)
                    .OrderBy(id => held.Contains(id) ? 1 : 0)
                    .ThenBy(static _ => RandomGenerator.Next(int.MaxValue))
                    .Take(Offer),
            ]
            : [];
    }
}
