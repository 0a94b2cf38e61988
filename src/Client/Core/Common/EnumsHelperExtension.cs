using System.ComponentModel;
using System.Reflection;

namespace Veltrane.Client;

public static class EnumsHelperExtension
{
    /// <summary>The value's description, or else its name.</summary>
    public static string ToDescription(this Enum value) =>
        value.GetType().GetField(value.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description ?? value.ToString();
}
