/*
 * Holds the guild co-op's play counts, ticket cost, text keys and reward limits per session.
 * LoadFromLua fills an instance from two tables; Validate belongs after it and passes a play count
 * below 1 to Log.ErrorAndExit. ArenaMaxPlayCount is computed from the current counts on each read,
 * so it follows whatever was loaded.
 */
namespace Veltrane.Model;

/// <summary>The game-wide numbers of the guild co-op.</summary>
public sealed class GuildDungeonConstTemplet
{
    public int ArenaTicketBuyCount = 1;
    public int ArenaPlayCountBasic = 3;
    public int BossPlayCountBasic = 1;

    /// <summary>Medals that an arena needs for one artifact.</summary>
    public int ArtifactFulificationCount = 10;

    public int TicketCost = 50;
    public int AdjustTime = 10;
    public string arenaEndString = "STR_GUILD_ARENA_END";
    public string artifactString = "STR_GUILD_ARTIFACT_ACHIEVE";
    public string bossEndString = "STR_GUILD_BOSS_END";
    public string bossClearString = "STR_GUILD_BOSS_CLEAR";

    /// <summary>How much of an item the rewards of one session may give.</summary>
    public readonly List<SessionItemLimit> sessionRewardLimitDatas = [];

    /// <summary>
    /// Plays from tickets come on top of the basic ones: the initial values give 1 + 3 = 4.
    /// </summary>
    public int ArenaMaxPlayCount => ArenaTicketBuyCount + ArenaPlayCountBasic;

    public void LoadFromLua(ZVMLua lua)
    {
        // AddRange appends, so loading twice into one instance would list the limits of both
        // loads.
        sessionRewardLimitDatas.AddRange(
            lua.ReadRows(
                "SESSION_REWARD_LIMIT",
                "GUILD_DUNGEON SESSION_REWARD_LIMIT table failed",
                static row => new SessionItemLimit(row.GetInt32("ITEM_ID"), row.GetInt32("ITEM_LIMIT_VALUE"))
            )
        );
        using (lua.OpenTable("BASIC_CONST", "Guild_Dungeon Const table failed."))
        {
            // GetData writes through ref, which C# allows for fields but not for properties, so
            // these members must stay fields.
            lua.GetData("ARENA_TICKET_BUY_COUNT", ref ArenaTicketBuyCount);
            lua.GetData("ARENA_PLAY_COUNT_BASIC", ref ArenaPlayCountBasic);
            lua.GetData("BOSS_PLAY_COUNT_BASIC", ref BossPlayCountBasic);
            lua.GetData("ARTIFACT_FULIFICATION_COUNT", ref ArtifactFulificationCount);
            lua.GetData("TICKET_COST", ref TicketCost);
        }
    }

    /// <summary>Reports the first count that is too low.</summary>
    public void Validate()
    {
        if (ArenaTicketBuyCount < 1)
        {
            Log.ErrorAndExit($"ArenaTicketBuyCount is invalid. arenaTicketBuyCount:{ArenaTicketBuyCount}");
        }
        else if (ArenaPlayCountBasic < 1)
        {
            Log.ErrorAndExit($"ArenaPlayCountBasic is invalid. ArenaPlayCountBasic:{ArenaPlayCountBasic}");
        }
        else if (BossPlayCountBasic < 1)
        {
            Log.ErrorAndExit($"BossPlayCountBasic is invalid. BossPlayCountBasic:{BossPlayCountBasic}");
        }
    }

    /// <summary>
    /// One row of SESSION_REWARD_LIMIT. Equal rows compare equal, yet both stay in the list, as
    /// loading removes no duplicates.
    /// </summary>
    public readonly record struct SessionItemLimit(int itemId, int limitValue);
}
