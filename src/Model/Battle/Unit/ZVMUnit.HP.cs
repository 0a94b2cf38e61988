namespace Veltrane.Model;

public partial class ZVMUnit
{
    const float PracticeHealPeriod = 3;

    protected float m_fPracticeHPReset = PracticeHealPeriod;

    /// <summary>The HP that the unit keeps until its next phase; 0 or less for no limit.</summary>
    public float GetPhaseDamageLimit() => throw new NotImplementedException();

    /// <summary>What a follower expects the HP to change in this frame.</summary>
    public float RegenHPThisFrame(float fRegenRate) => throw new NotImplementedException();

    public float GetHPRateToValue(float fHPRate) => throw new NotImplementedException();

    /// <summary>Takes the damage and the regeneration of the frame.</summary>
    protected void HPProcess() => throw new NotImplementedException();
}
