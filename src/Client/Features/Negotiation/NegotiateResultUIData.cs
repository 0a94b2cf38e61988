namespace Veltrane.Client;

/// <summary>What a negotiation has changed, for the screen that shows it.</summary>
public sealed class NegotiateResultUIData
{
    public NEGOTIATE_RESULT NegotiateResult;
    public long TargetUnitUID;
    public int UnitID;
    public int CreditUsed;
    public int UserLevelBefore;
    public int UserLevelAfter;
    public int UserExpBefore;
    public int UserExpAfter;
    public int UnitLevelBefore;
    public int UnitLevelAfter;
    public int UnitExpBefore;
    public int UnitExpAfter;
    public int LoyaltyBefore;
    public int LoyaltyAfter;
}
