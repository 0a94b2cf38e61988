namespace Veltrane.Model;

public enum FiercePenalty
{
    /// <summary>Makes the fight easier, and lowers its score.</summary>
    BUFF,
    DEBUFF,
}
