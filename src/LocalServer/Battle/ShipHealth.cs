namespace Veltrane.LocalServer;

/// <summary>For runs whose ships keep their damage from one battle to the next.</summary>
static class ShipHealth
{
    public static float Full(ZVMUserData user, ZVMDeckIndex deck) =>
        Full(user.m_ArmyData.GetDeckShip(deck), user.m_ArmyData.GetOperatorFromUId(user.m_ArmyData.GetDeckData(deck)!.m_OperatorUID));

    public static float Full(ZVMUnitData? ship, ZVMOperator? helper) =>
        ship is null ? 1 : ZVMUnitStatManager.MakeFinalStat(ship, null, helper).GetStatFinal(ZVM_STAT_TYPE.NST_HP);

    /// <summary>Battles take 0 for a whole ship.</summary>
    public static float AtStart(float hp, float fullHp) => hp < fullHp ? hp : 0;

    /// <summary>The HP left of the ship, or of the enemy that stood in for one.</summary>
    public static float LeftOf(HostedBattle battle, bool isAlly)
    {
        var team = isAlly ? battle.Game.m_ZVMGameTeamDataA : battle.Game.m_ZVMGameTeamDataB;
        return team.m_MainShip?.m_listGameUnitUID.Sum(uid => battle.GetUnit(uid, true, true)?.GetNowHP()) ?? 0;
    }
}
