namespace Veltrane.Client;

/// <summary>What a key means in battle.</summary>
public enum InGamehotkeyEventType
{
    None,
    Unit0,
    Unit1,
    Unit2,
    Unit3,
    UnitAssist,
    ShipSkill0,
    ShipSkill1,
    Emoticon,
    Count,
}
