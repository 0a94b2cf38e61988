namespace Veltrane.Model;

/// <summary>
/// The few calls that the model makes upward. The client fills them at start; a server only takes those that are not one player's.
/// </summary>
public static class ModelCallbacks
{
    /// <summary>
    /// Takes every log line: level, text, and the object it is about, if any. Called from any thread.
    /// While it is empty, warnings and errors go to the standard error stream.
    /// </summary>
    public static Action<LogLevel, string, object?>? Log { get; set; }

    /// <summary>The lowest level that <see cref="Log"/> wants to get. Lines below it need not be put together.</summary>
    public static LogLevel LogFrom { get; set; }

    /// <summary>The player's level rose from the first value to the second.</summary>
    public static Action<int, int>? UserLevelChanged { get; set; }

    /// <summary>Something happened that contents may wait for; the number is the level, unit, dungeon ... it is about.</summary>
    public static Action<STAGE_UNLOCK_REQ_TYPE, int>? ContentsMayUnlock { get; set; }

    /// <summary>A change of the player's record that has no notice of its own.</summary>
    public static Action<PlayerChange>? PlayerChanged { get; set; }

    /// <summary>
    /// A reward is about to be applied to the player's record, which still shows what the player has never had. What only the client
    /// keeps (emoticons, bingo boards) or shows (popups of company buffs) is left to it.
    /// </summary>
    public static Action<ZVMUserData, ZVMRewardData>? RewardArrives { get; set; }

    /// <summary>
    /// The signed-in player, for the rules that are asked without one. A server has several, and has to say whose each question is.
    /// </summary>
    public static Func<ZVMUserData?>? CurrentUser { get; set; }

    /// <summary>The guild that a player belongs to, which is no part of his record.</summary>
    public static Func<ZVMUserData, ZVMGuildData?>? GuildOf { get; set; }
}
