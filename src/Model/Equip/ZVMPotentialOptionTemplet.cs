/*
 * Defines a hidden option and turns rolled precisions into the option that a relic carries.
 * LoadFromLUA reads a row with its three sockets and registers it in the static dictionary that
 * Find uses. GeneratePotentialOption then fills the sockets through GenerateSocket. Validate
 * should come before generating, because it settles whether a socket gives a value or a factor.
 */
namespace Veltrane.Model;

/// <summary>A hidden option that relics may carry: one stat, in three sockets that open one after the other.</summary>
public sealed class ZVMPotentialOptionTemplet
{
    const int SocketCount = 3;

    /// <summary>
    /// Keyed by optionKey alone, so a key must be unique across all groups.
    /// </summary>
    static readonly Dictionary<int, ZVMPotentialOptionTemplet> options = [];

    /// <summary>The enchant level from which each socket can be opened.</summary>
    static readonly int[] openLevels = [2, 5, 7];

    public int groupId;
    public int optionKey;
    public int precisionWeightId;
    public ZVMPotentialSocketTemplet?[] sockets = new ZVMPotentialSocketTemplet?[SocketCount];

    public ZVM_STAT_TYPE StatType { get; set; } = ZVM_STAT_TYPE.NST_RANDOM;

    public string DebugName => $"[{optionKey}|{StatType}]";

    public static ZVMPotentialOptionTemplet? Find(int optionKey) => options.GetValueOrDefault(optionKey);

    /// <summary>
    /// Replaces an option with the same key, whereas LoadFromLUA keeps the first one.
    /// </summary>
    public static void Add(ZVMPotentialOptionTemplet option) => options[option.optionKey] = option;

    [DropsTables]
    public static void Drop() => options.Clear();

    public static ZVMPotentialOptionTemplet? LoadFromLUA(ZVMLua lua)
    {
        // The stat is taken from the first socket's column and applies to all three sockets.
        var option = new ZVMPotentialOptionTemplet
        {
            groupId = lua.GetInt32("m_PotentialOptionGroupID"),
            optionKey = lua.GetInt32("OptionKey"),
            StatType = lua.GetEnum<ZVM_STAT_TYPE>("Socket1_StatType"),
            precisionWeightId = lua.GetInt32("PrecisionWeightId"),
        };
        for (var i = 0; i < SocketCount; i++)
        {
            option.sockets[i] = ZVMPotentialSocketTemplet.Create(option, i + 1, lua);
        }

        // The first row with a key wins; a later one is reported and left out of its group.
        if (options.TryAdd(option.optionKey, option))
        {
            return option;
        }

        ZVMTempletError.Add($"[PotentialOption] duplicated optionkey:{option.optionKey}");
        return null;
    }

    /// <summary>
    /// The index must be 0 to 2; others throw, while CanOpenSocket answers them with false.
    /// </summary>
    public static int OpenLevel(int socketIndex) => openLevels[socketIndex];

    /// <summary>
    /// Looks at the enchant level only, not at whether the earlier sockets are open. At level 5,
    /// sockets 0 and 1 pass and socket 2, which needs 7, does not.
    /// </summary>
    public static bool CanOpenSocket(ZVMEquipItemData equipItemData, int socketIndex) =>
        socketIndex is >= 0 and < SocketCount && equipItemData.m_EnchantLevel >= openLevels[socketIndex];

    /// <param name="precisions">One for each socket; a negative one leaves its socket closed, and those after it.</param>
    public ZVMPotentialOption? GeneratePotentialOption(IReadOnlyList<int> precisions)
    {
        if (precisions.Count != SocketCount)
        {
            Log.Error($"[PotentialOption] invalid precision count:{precisions.Count} optionKey:{optionKey}");
            return null;
        }

        if (precisions[0] < 0)
        {
            Log.Error($"[PotentialOption] invalid 1st precision value:{precisions[0]} optionKey:{optionKey}");
            return null;
        }

        var option = new ZVMPotentialOption { optionKey = optionKey, statType = StatType };
        // Ends at the first negative precision, so the open sockets have no gap: 40, -1, 70 opens
        // only socket 0 and ignores the 70.
        for (var i = 0; i < SocketCount && precisions[i] >= 0; i++)
        {
            option.sockets[i] = GenerateSocket(i, precisions[i]);
        }

        return option;
    }

    /// <summary>
    /// At most one of the two stats differs from 0, because each calculation returns 0 unless the
    /// socket's ApplyType is its own.
    /// </summary>
    public ZVMPotentialOption.SocketData GenerateSocket(int index, int precision) =>
        new()
        {
            precision = precision,
            statValue = sockets[index]?.CalcStatValue(precision) ?? 0,
            statFactor = sockets[index]?.CalcStatFactor(precision) ?? 0,
        };

    public void Validate()
    {
        if (!ZVMPotentialOptionGroupTemplet.EnableByTag)
        {
            return;
        }

        if (StatType is < 0 or >= ZVM_STAT_TYPE.NST_END)
        {
            ZVMTempletError.Add($"[Potential Option] Validate StatType:{StatType}");
        }

        foreach (var socket in sockets)
        {
            socket?.Validate(optionKey);
        }
    }
}
