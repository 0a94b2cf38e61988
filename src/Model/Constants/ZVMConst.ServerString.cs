namespace Veltrane.Model;

public static partial class ZVMConst
{
    /// <summary>Markers inside texts of the server, which the client replaces by names.</summary>
    public static class ServerString
    {
        public const string Seperator = "@@";
        public const string GuildBanId = "<GuildBanId>";
        public const string MiscId = "<MiscId>";
        public const string EquipId = "<EquipId>";
        public const string MoldId = "<MoldId>";

        public static string BuildMiscId(int itemId) => $"{MiscId}{itemId}";

        public static string BuildMoldId(int itemId) => $"{MoldId}{itemId}";
    }
}
