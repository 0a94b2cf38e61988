using System.Globalization;

namespace Veltrane.Client;

/// <summary>
/// Texts that the server sends as a key with arguments, "KEY@@first@@second". An argument "&lt;MiscId&gt;501" stands for that item's
/// name.
/// </summary>
public static class ZVCServerStringFormatter
{
    public static readonly IReadOnlyList<string> Seperators = [ZVMConst.ServerString.Seperator];

    /// <summary>Empty where anything is wrong with it; the log says what.</summary>
    public static string TranslateServerFormattedString(string? targetString)
    {
        if (string.IsNullOrEmpty(targetString))
        {
            return "";
        }

        try
        {
            var parts = targetString.Split(ZVMConst.ServerString.Seperator);
            object?[] arguments = [.. parts[1..].Select(static part => ZVCStringTable.NumberIn(part) ?? TryPraseItemName(part))];
            return ZVCStringTable.ProcessParameteredString(ZVCStringTable.GetString(parts[0], true, null), arguments);
        }
        catch (Exception fault) when (fault is ArgumentException or FormatException)
        {
            Log.Warn(fault.Message);
            return "";
        }
    }

    /// <summary>The item's name where the argument names one, else the argument itself.</summary>
    public static string TryPraseItemName(string param) =>
        NameOf(param, "<MiscId>", "MiscId ", "MiscId", static id => ZVMItemManager.GetItemMiscTempletByID(id)?.GetItemName())
        ?? NameOf(param, "<EquipId>", "EquipId ", "EquipId", static id => ZVMItemManager.GetEquipTemplet(id)?.GetItemName())
        ?? NameOf(param, "<MoldId>", "", "MoldId", static id => ZVMItemManager.GetItemMoldTempletByID(id)?.GetItemName())
        ?? param;

    static string? NameOf(string param, string tag, string parseLabel, string label, Func<int, string?> find)
    {
        if (!param.StartsWith(tag, StringComparison.Ordinal))
        {
            return null;
        }

        var rest = param[tag.Length..];
        if (!int.TryParse(rest, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id))
        {
            throw new ArgumentException($"{parseLabel}TryPrase Fail string:{rest}");
        }

        return find(id) ?? throw new ArgumentException($"{label} Invalid Id:{id}");
    }
}
