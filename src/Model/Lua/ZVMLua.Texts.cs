using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Veltrane.Model;

// Reads booleans, texts and dates.
public sealed unsafe partial class ZVMLua
{
    public bool GetData(string keyName, ref bool rValue) => TakeBoolean(PushField(keyName), ref rValue) || Miss(keyName);

    public bool GetData(int iIndex, ref bool rValue) => m_TableDepth > 0 && TakeBoolean(PushElement(iIndex), ref rValue);

    public bool GetData(string keyName, out bool rValue, bool defValue) =>
        Set(out rValue, defValue) && TakeBoolean(PushField(keyName), ref rValue);

    public bool GetData(int iIndex, out bool rValue, bool defValue) => Set(out rValue, defValue) && GetData(iIndex, ref rValue);

    /// <summary>Takes numbers too, as text.</summary>
    public bool GetData(string keyName, [AllowNull] ref string rValue) => TakeText(PushField(keyName), true, ref rValue) || Miss(keyName);

    public bool GetData(int iIndex, [AllowNull] ref string rValue) => m_TableDepth > 0 && TakeText(PushElement(iIndex), true, ref rValue);

    /// <summary>Refuses numbers, unlike the form without a default.</summary>
    public bool GetData(string keyName, [NotNullIfNotNull(nameof(defValue))] out string? rValue, string? defValue) =>
        Set(out rValue, defValue) && TakeText(PushField(keyName), false, ref rValue!);

    public bool GetData(int iIndex, [NotNullIfNotNull(nameof(defValue))] out string? rValue, string? defValue) =>
        Set(out rValue, defValue) && m_TableDepth > 0 && TakeText(PushElement(iIndex), false, ref rValue!);

    /// <summary>A column that may be left out: empty then. An id may stand there as a number.</summary>
    public string GetText(string keyName)
    {
        var text = "";
        TakeText(PushField(keyName), true, ref text);
        return text;
    }

    /// <summary>A text, or a number of days since 30 December 1899. A text that is no date leaves the earliest date.</summary>
    public bool GetData(string keyName, ref DateTime rValue) => TryDate(keyName, ref rValue) || Miss(keyName);

    public bool GetData(string keyName, out DateTime rValue, DateTime defValue) =>
        Set(out rValue, defValue) && TryDate(keyName, ref rValue);

    /// <summary>A text such as "1.02:30:00". One that is no time span leaves zero.</summary>
    public bool GetData(string keyName, ref TimeSpan rValue) => TryTimeSpan(keyName, ref rValue) || Miss(keyName);

    public bool GetData(string keyName, out TimeSpan rValue, TimeSpan defValue) =>
        Set(out rValue, defValue) && TryTimeSpan(keyName, ref rValue);

    bool TryDate(string keyName, ref DateTime rValue)
    {
        if (PushField(keyName) == LuaNative.TypeNumber)
        {
            return TakeNumber(out var days) && TryFromDays(days, ref rValue);
        }

        var text = "";
        return TakeText(LuaNative.lua_type(state, -1), false, ref text)
            && (DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out rValue) || InvalidDate(text));
    }

    bool TryTimeSpan(string keyName, ref TimeSpan rValue)
    {
        var text = "";
        return TakeText(PushField(keyName), false, ref text)
            && (TimeSpan.TryParse(text, CultureInfo.InvariantCulture, out rValue) || InvalidDate(text));
    }

    bool TakeBoolean(int type, ref bool value)
    {
        var found = type == LuaNative.TypeBoolean;
        if (found)
        {
            value = LuaNative.lua_toboolean(state, -1) != 0;
        }

        LuaNative.Pop(state);
        return found;
    }

    bool TakeText(int type, bool numbers, [AllowNull] ref string value)
    {
        var text = type == LuaNative.TypeString || numbers ? ToText(-1, type) : null;
        LuaNative.Pop(state);
        return text is not null && Set(out value, text);
    }

    string? ToText(int index, int type)
    {
        if (type is not (LuaNative.TypeString or LuaNative.TypeNumber))
        {
            return null;
        }

        nuint length;
        var text = LuaNative.lua_tolstring(state, index, &length);
        return TextPool.Get(new ReadOnlySpan<byte>(text, (int)length));
    }

    bool TryFromDays(double days, ref DateTime value)
    {
        try
        {
            value = DateTime.FromOADate(days);
            return true;
        }
        catch (ArgumentException)
        {
            value = DateTime.MinValue;
            return InvalidDate(days.ToString(CultureInfo.InvariantCulture));
        }
    }

    bool InvalidDate(string text)
    {
        Log.Error($"invalid date format:{text} filename:{Place}");
        return false;
    }
}
