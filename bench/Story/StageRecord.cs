namespace Veltrane.Bench;

/// <summary>What a stage of the story took somebody.</summary>
/// <param name="Repeats">Easier stages that he has fought once more for this one.</param>
/// <param name="Medals">Of the first victory.</param>
sealed record StageRecord(string Name, bool IsBoss, bool IsWon, int Tries, int Repeats, int Medals, int Evening, string Standing)
{
    public bool IsWonAtOnce => IsWon && Tries == 1;

    /// <summary>Battles that he would rather have done without.</summary>
    public int Wait => Tries + Repeats - (IsWon ? 1 : 0);

    public override string ToString() =>
        $"{Name}{(IsBoss ? ", a boss" : "")}: evening {Evening}, {(IsWon ? $"won at try {Tries}" : $"NOT WON in {Tries} tries")}, "
        + $"{Repeats} repeats, {Medals} medals, {Standing}";
}
