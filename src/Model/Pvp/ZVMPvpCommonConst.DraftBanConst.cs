namespace Veltrane.Model;

public sealed partial class ZVMPvpCommonConst
{
    /// <summary>How many different units and ships a player needs, so that a draft with bans still leaves a squad.</summary>
    public sealed class DraftBanConst
    {
        public int MinUnitCount { get; private set; }

        public int MinShipCount { get; private set; }

        public void LoadFromLua(ZVMLua lua)
        {
            using var table = lua.OpenTable("DraftBan", "DraftBan table failed.");
            MinUnitCount = lua.GetInt32("MinUnitCount");
            MinShipCount = lua.GetInt32("MinShipCount");
        }
    }
}
