namespace Veltrane.Model;

/// <summary>Lays out the decks for the battle.</summary>
public sealed partial class ZVMGameData
{
    public void ShuffleDeck() => throw new NotImplementedException();

    public void ShuffleDeckForOnlyTeamA() => throw new NotImplementedException();

    public void ShuffleDeckForOnlyTeamB() => throw new NotImplementedException();

    public void DoNotShuffleDeck() => throw new NotImplementedException();

    public void ShuffleDeck(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    public void DoNotShuffleDeck(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();
}
