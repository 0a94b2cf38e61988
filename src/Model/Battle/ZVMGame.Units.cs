namespace Veltrane.Model;

public partial class ZVMGame
{
    public ZVMGameData? m_ZVMGameData;

    /// <summary>On the field, by game unit id.</summary>
    public Dictionary<short, ZVMUnit> m_dicZVMUnit = [];

    /// <summary>Loaded and not on the field.</summary>
    public Dictionary<short, ZVMUnit> m_dicZVMUnitPool = [];

    /// <summary>Looks on the field first, then in the pool, as far as asked.</summary>
    public ZVMUnit? GetUnit(short GameUnitUID, bool bChain, bool bPool)
    {
        if (bChain && m_dicZVMUnit.TryGetValue(GameUnitUID, out var unit))
        {
            return unit;
        }

        return bPool ? m_dicZVMUnitPool.GetValueOrDefault(GameUnitUID) : null;
    }

    /// <summary>Whether bans and boosts change the units of that team.</summary>
    public static bool ApplyUpBanByGameType(ZVMGameData? gameData, ZVM_TEAM_TYPE teamType) =>
        gameData?.m_ZVM_GAME_TYPE switch
        {
            ZVM_GAME_TYPE.NGT_PVP_RANK or ZVM_GAME_TYPE.NGT_PVP_PRIVATE or ZVM_GAME_TYPE.NGT_PVP_LEAGUE => true,
            ZVM_GAME_TYPE.NGT_PVP_STRATEGY or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE => IsBTeamStaticFunc(teamType),
            _ => false,
        };
}
