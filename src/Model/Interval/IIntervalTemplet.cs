namespace Veltrane.Model;

/// <summary>A period in which a content is available, in service time.</summary>
public interface IIntervalTemplet
{
    /// <summary>False for the stand-in of rows without an interval.</summary>
    bool IsValid { get; }

    bool IsValidTime(DateTime serviceTime);

    DateTime CalcStartDate(DateTime current);

    DateTime CalcEndDate(DateTime current);
}
