/*
 * Pairs a buff's id with the moment it ends, which callers can extend or replace; it does not test
 * whether that moment has passed.
 */
namespace Veltrane.Model;

/// <summary>An account-wide timed bonus in force.</summary>
public sealed partial class ZVMCompanyBuffData : ISerializable
{
    public int companyBuffId;

    /// <summary>UTC ticks.</summary>
    public long expireTicks;

    public ZVMCompanyBuffData() { }

    public ZVMCompanyBuffData(int companyBuffId, long expireTicks)
    {
        this.companyBuffId = companyBuffId;
        this.expireTicks = expireTicks;
    }

    /// <summary>
    /// The current time must be UTC: just its ticks are kept, and ExpireDate labels them as UTC
    /// later.
    /// </summary>
    public ZVMCompanyBuffData(ZVMCompanyBuffTemplet templet, DateTime current)
        : this(templet.m_CompanyBuffID, templet.GetExpireDate(current).Ticks) { }

    public int Id => companyBuffId;

    public long ExpireTicks => expireTicks;

    public DateTime ExpireDate => new(expireTicks, DateTimeKind.Utc);

    /// <summary>
    /// Counts from the stored end, not from now: 30 minutes added to an end at 12:00 give 12:30.
    /// </summary>
    public void UpdateExpireTicksAsMinutes(int minutes) => expireTicks += minutes * TimeSpan.TicksPerMinute;

    public void SetExpireTicks(long expireTicks) => this.expireTicks = expireTicks;

    public void SetExpireTime(DateTime expireTime) => expireTicks = expireTime.Ticks;
}
