namespace Veltrane.Model;

/// <summary>The kind of reward that a stage gives more of.</summary>
public enum RewardTuningType
{
    None,
    UserExp,
    UnitExp,
    Credit,
    Zeroduze,
    Information,
}
