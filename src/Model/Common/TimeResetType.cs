namespace Veltrane.Model;

public enum TimeResetType
{
    Day = 0,
    Week = 1,
    Month = 2,
}
