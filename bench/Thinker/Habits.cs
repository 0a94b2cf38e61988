namespace Veltrane.Bench;

/// <summary>What a thinking player does and the game's own automatic one does not. Without one of them it shows what that is worth.</summary>
[Flags]
enum Habits
{
    HoldsShip = 1,
    SavesSupply = 2,
    PicksCards = 4,
    TakesBack = 8,
    All = HoldsShip | SavesSupply | PicksCards | TakesBack,
}
