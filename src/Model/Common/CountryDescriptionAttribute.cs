namespace Veltrane.Model;

/// <summary>Describes a member for the game log of one country.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = true)]
public sealed class CountryDescriptionAttribute(string desc, CountryCode code) : Attribute
{
    public string Description => desc;

    public CountryCode CountryCode => code;
}
