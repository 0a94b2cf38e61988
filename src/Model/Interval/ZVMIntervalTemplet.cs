using System.Globalization;

namespace Veltrane.Model;

/// <summary>
/// A named period, once or on the same days of every month, that rows of other tables refer to. The server sends the
/// intervals at sign-in. Dates are in service time; starts belong to the period, ends do not.
/// </summary>
public sealed partial class ZVMIntervalTemplet : IZVMTemplet, IIntervalTemplet
{
    /// <summary>Stands for no interval at all and is always open.</summary>
    public static readonly ZVMIntervalTemplet Invalid = new();

    /// <summary>Never open.</summary>
    public static readonly ZVMIntervalTemplet Unuseable = new();

    public int Key { get; private init; }

    /// <summary>The text id by which other tables refer to the interval.</summary>
    public string StrKey { get; private init; } = "";

    public DateTime StartDate { get; private init; }

    public DateTime EndDate { get; private init; }

    /// <summary>First day of the month; 0 for a period that does not repeat.</summary>
    public int RepeatStartDate { get; private init; }

    /// <summary>The day of the month on which a repeated period is over.</summary>
    public int RepeatEndDate { get; private init; }

    public bool IsValid => this != Invalid;

    public bool IsRepeatDate => RepeatStartDate > 0;

    public static implicit operator ZVMIntervalTemplet(ZVMIntervalData data) =>
        new()
        {
            Key = data.key,
            StrKey = data.strKey ?? "",
            StartDate = data.startDate,
            EndDate = data.endDate,
            RepeatStartDate = data.repeatStartDate,
            RepeatEndDate = data.repeatEndDate,
        };

    public static implicit operator ZVMIntervalData(ZVMIntervalTemplet templet) =>
        new()
        {
            key = templet.Key,
            strKey = templet.StrKey,
            startDate = templet.StartDate,
            endDate = templet.EndDate,
            repeatStartDate = templet.RepeatStartDate,
            repeatEndDate = templet.RepeatEndDate,
        };

    public static ZVMIntervalTemplet? Find(int key) => ZVMTempletContainer<ZVMIntervalTemplet>.Find(key);

    public static ZVMIntervalTemplet? Find(string key) => ZVMTempletContainer<ZVMIntervalTemplet>.Find(key);

    /// <summary>For a column that may be empty: always open without a name, never with an unknown one.</summary>
    public static ZVMIntervalTemplet Named(string? key) => string.IsNullOrEmpty(key) ? Invalid : Find(key) ?? Unuseable;

    public static ZVMIntervalTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // Each service region has dates of its own.
        var country = ZVMContentsVersionManager.GetCountryTag();
        var suffix = country.Length == 0 ? "" : $"_{country}";
        return new()
        {
            Key = lua.GetInt32("m_DateID"),
            StrKey = lua.GetString("m_DateStrID") ?? "",
            StartDate = lua.GetDateTime($"m_DateStart{suffix}", DateTime.MinValue),
            EndDate = lua.GetDateTime($"m_DateEnd{suffix}", DateTime.MinValue),
            RepeatStartDate = lua.GetInt32("m_RepeatDateStart", 0),
            RepeatEndDate = lua.GetInt32("m_RepeatDateEnd", 0),
        };
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{StrKey} {StartDate} ~ {EndDate} repeated:{RepeatStartDate} {RepeatEndDate}");

    public string DumpBasicFormat(DateTime current) =>
        string.Create(CultureInfo.InvariantCulture, $"start:{CalcStartDate(current)} end:{CalcEndDate(current)}");
}
